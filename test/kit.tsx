import { shared } from "../src/common/shared";
import { act, fireEvent, type RenderResult, render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { DeviceEventEmitter, Modal, NativeModules } from "react-native";
import type { Scenario } from "../simulator/estate/state";
import { bridgeTo, nativeModules, operationsOf } from "../simulator/host/bridge";
import type { HostCall, Opening } from "../simulator/host/Host";
import { pressBackKey as pressKey } from "../simulator/phone/backKey";
import { deviceFrom, type PhoneChoice } from "../simulator/phone/devices";
import { LoneScreen, type ScreenOpening } from "../simulator/phone/LoneScreen";
import { resident } from "../simulator/phone/resident";
import { homeDevice, loneScreen } from "../simulator/phone/residentsHome";
import { Simulator } from "../simulator/Simulator";
import { clearFB } from "../src/newsmarthomealot/home/base/FB";
import type { AIoTDeviceRecord } from "../src/newsmarthomealot/home/base/records";
import { pretendDevice } from "../src/phone/device";
import { AppRoot } from "../src/shell/AppRoot";
import { kAppKey, kAppSecret } from "../src/shell/network/AppKeys";
import { keyManager } from "../src/shell/network/KeyManager";

interface Surroundings {
  phone?: PhoneChoice;
  scenario?: Scenario;
  /** Changes the surroundings before the product starts. */
  prepare?(simulator: Simulator): void;
}

type OpenPhone = Simulator & { view: RenderResult };

/** A phone with its host and the servers, all fresh; nothing of the product runs yet. */
export function simulate({ phone = {}, scenario, prepare }: Surroundings = {}): Simulator {
  const simulator = new Simulator();
  if (scenario) simulator.scenario(scenario);
  prepare?.(simulator);
  pretendDevice(deviceFrom(phone));
  Object.assign(NativeModules, nativeModules(operationsOf(simulator.host), bridgeTo(simulator.host)));
  // As on a phone, an event arrives after whatever the host was doing.
  simulator.host.onEvent((event, payload) => setTimeout(() => DeviceEventEmitter.emit(event, payload)));
  globalThis.simulatedPhone = simulator.phone;
  globalThis.fetch = (address, options) => simulator.servers.fetch(new Request(address, options));
  keyManager.initKey(kAppKey, kAppSecret);
  clearFB();
  return simulator;
}

/**
 * Opens a function as the host does, or a screen by itself:
 * `open({ keyPage: "MyMSgCenter" })`, `open({ route: "AloTCurtains", device: "living-curtain" })`.
 */
export function open({
  phone,
  scenario,
  prepare,
  ...opening
}: (Opening | ScreenOpening) & Surroundings): OpenPhone {
  return openOn(simulate({ phone, scenario, prepare }), opening);
}

/** The same on a phone that is there already. */
export function openOn(simulator: Simulator, opening: Opening | ScreenOpening): OpenPhone {
  if ("route" in opening) {
    simulator.host.open({});
    const view = render(<LoneScreen {...loneScreen(simulator.estate, opening)} />);
    return Object.assign(simulator, { view });
  }
  simulator.host.open(opening);
  const { params, root: _, ...props } = opening;
  const view = render(<AppRoot {...props} params={JSON.stringify({ ...resident, ...params })} />);
  return Object.assign(simulator, { view });
}

/** The record of a device, by its id, as the home hands it to a screen. */
export const deviceOn = ({ estate }: Simulator, deviceId: string): AIoTDeviceRecord =>
  shared(homeDevice(estate.home, deviceId));

/** Draws a widget alone, on a phone of choice. */
export function show(widget: ReactElement, surroundings?: Surroundings): OpenPhone {
  return Object.assign(simulate(surroundings), { view: render(widget) });
}

/** Lets time pass, and everything that happens in it. */
export async function pass(milliseconds: number): Promise<void> {
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
}

/** Taps what a resident sees under a text or hears as a label, and lets the answers arrive. */
export async function tap(name: string | RegExp): Promise<void> {
  fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name));
  await pass(20);
}

/** The Android back key. An open dialog or sheet hears it before the screens do. */
export async function pressBackKey(): Promise<void> {
  const layer = screen.UNSAFE_queryAllByType(Modal).findLast(({ props }) => props.visible !== false);
  act(() => {
    if (layer) layer.props.onRequestClose?.();
    else pressKey();
  });
  await pass(20);
}

/** The calls of one operation of the host, each with its arguments. */
export const callsOf = ({ calls }: { calls: HostCall[] }, operation: string): unknown[][] =>
  calls.filter(call => `${call.module}.${call.operation}` === operation).map(call => call.args);
