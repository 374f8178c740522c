import { act, fireEvent, type RenderResult, render, screen, within } from "@testing-library/react-native";
import { type PropsWithChildren, type ReactElement, useState } from "react";
import { DeviceEventEmitter, Modal, NativeModules, RootTagContext, ScrollView, View } from "react-native";
import type { ReactTestInstance } from "react-test-renderer";
import { idsAsTexts } from "../simulator/estate/numberedIds";
import type { Scenario } from "../simulator/estate/state";
import { bridgeTo, nativeModules, operationsOf } from "../simulator/host/bridge";
import type { HostCall, Opening } from "../simulator/host/Host";
import { deviceFrom, type PhoneChoice } from "../simulator/phone/devices";
import { LoneScreen, type ScreenOpening } from "../simulator/phone/LoneScreen";
import { pressBackKey as pressKey } from "../simulator/phone/reactNative/backKey";
import { closeWindows } from "../simulator/phone/reactNative/oneWindow";
import { homeDevice, loneScreen } from "../simulator/phone/residentsHome";
import { Simulator } from "../simulator/Simulator";
import { shared } from "../src/common/shared";
import type { HostMessage } from "../src/host/hostModule";
import type { NativeSdkRequest } from "../src/host/NativeSdk";
import { device, pretendDevice } from "../src/phone/device";
import { AppRoot } from "../src/shell/AppRoot";
import { kAppKey, kAppSecret } from "../src/shell/network/AppKeys";
import { keyManager } from "../src/shell/network/KeyManager";
import { replaceFB } from "../src/smartHome/FB";
import type { AIoTDeviceRecord } from "../src/smartHome/records";
import { openAlerts } from "./phoneAlert";
import { step } from "./testLife";

/** By then a page of a list has arrived and is drawn, in milliseconds. */
const SETTLED = 200;

/** Tests draw without sizes. With rows of this height a page of ten is taller than any phone, in points. */
const ROW_HEIGHT = 100;

interface Surroundings {
  phone?: PhoneChoice;
  scenario?: Scenario;
  /** Changes the surroundings before the product starts. */
  prepare?(simulator: Simulator): void;
}

type OpenPhone = Simulator & { view: RenderResult };

let roots = 0;

/** React Native numbers the views that the host opens. */
function Root({ children }: PropsWithChildren) {
  const [tag] = useState(() => ++roots);
  return <RootTagContext value={tag}>{children}</RootTagContext>;
}

export const inRoot = { wrapper: Root };

/** A phone with its host and the servers, all fresh; nothing of the product runs yet. */
export function simulate({ phone = {}, scenario, prepare }: Surroundings = {}): Simulator {
  const simulator = new Simulator();
  if (scenario) simulator.scenario(scenario);
  prepare?.(simulator);
  pretendDevice(deviceFrom(phone));
  Object.assign(NativeModules, nativeModules(operationsOf(simulator.host), bridgeTo(simulator.host)));
  // As on a phone, an event arrives after whatever the host was doing.
  simulator.host.onEvent((event, payload) => setTimeout(() => DeviceEventEmitter.emit(event, payload)));
  simulator.skipTime = milliseconds => act(() => fakeClock().jump(milliseconds));
  globalThis.simulatedPhone = simulator.phone;
  globalThis.fetch = (address, options) => simulator.servers.fetch(new Request(address, options));
  keyManager.initKey(kAppKey, kAppSecret);
  replaceFB({});
  openAlerts.length = 0;
  closeWindows();
  return simulator;
}

/** Jest's clock moves on by itself, or with all timers on the way; behind it is one that can skip time, as a phone's. */
const fakeClock = () => (setTimeout as unknown as { clock: { jump(milliseconds: number): void } }).clock;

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
    const view = render(<LoneScreen {...loneScreen(simulator.estate, opening)} />, inRoot);
    return Object.assign(simulator, { view });
  }
  simulator.host.open(opening);
  const { params, root: _, ...props } = opening;
  const view = render(
    <AppRoot
      {...props}
      params={simulator.servers.told(
        JSON.stringify({ ...simulator.host.account.params, ...params }),
        idsAsTexts,
      )}
    />,
    inRoot,
  );
  return Object.assign(simulator, { view });
}

/** The record of a device, by its id, as the home hands it to a screen. */
export const deviceOn = ({ estate }: Simulator, deviceId: string): AIoTDeviceRecord =>
  shared(homeDevice(estate.home, deviceId));

/** Draws a widget alone, on a phone of choice. */
export function show(widget: ReactElement, surroundings?: Surroundings): OpenPhone {
  return Object.assign(simulate(surroundings), { view: render(widget, inRoot) });
}

/** Lets time pass, and everything that happens in it. */
export async function pass(milliseconds: number): Promise<void> {
  await step(async () => act(() => jest.advanceTimersByTimeAsync(milliseconds)));
}

/**
 * Taps what a resident sees under a text or hears as a label, and lets the answers arrive. While the phone's own alert
 * is open, only its buttons can be tapped. Of several with one name it takes that in the dialog or sheet on top, or the
 * one beside another text: `tap("删除", "粤B67890")`. Only quick taps need the spot where the finger comes down.
 */
export async function tap(
  name: string | RegExp,
  beside?: string | RegExp,
  spot?: { pageX: number; pageY: number },
): Promise<void> {
  if (openAlerts.length > 0) pressAlert(name);
  else {
    const found = beside === undefined ? called(name) : nearest(name, beside);
    fireEvent.press(found, spot && { nativeEvent: spot });
  }
  await pass(20);
}

/** Taps one after the other, each on the screen that the one before has led to. */
export async function tapSlowly(...names: string[]): Promise<void> {
  for (const name of names) {
    await tap(name);
    await pass(1500);
  }
}

/** Turns a wheel one entry on. */
export const turn = (wheel: string, actionName: "increment" | "decrement" = "increment"): void =>
  fireEvent(screen.getByLabelText(wheel), "accessibilityAction", { nativeEvent: { actionName } });

/** In the dialog or sheet on top, if there is one, or else anywhere. */
function called(name: string | RegExp): ReactTestInstance {
  const layer = openLayer();
  const above = layer && (within(layer).queryByLabelText(name) ?? within(layer).queryByText(name));
  return above ?? screen.queryByLabelText(name) ?? screen.getByText(name);
}

/** Types into the field that has a placeholder or a label, in the place of what stands there. */
export async function type(field: string | RegExp, text: string): Promise<void> {
  fireEvent.changeText(fieldCalled(field), text);
  await pass(20);
}

/**
 * Types Chinese at the end of a field, as an iPhone does: letters stand there until a character is chosen for them. Where
 * `maxLength` leaves no room for them, or the screen changes them meanwhile, there is none to choose.
 */
export async function compose(field: string | RegExp, ...words: [letters: string, characters: string][]) {
  const { value = "", maxLength } = fieldCalled(field).props;
  const [[letters, characters], ...rest] = words;
  await type(field, (value + letters).slice(0, maxLength));
  if (fieldCalled(field).props.value !== value + letters) return;
  await type(field, value + characters);
  if (rest.length > 0) await compose(field, ...rest);
}

const fieldCalled = (name: string | RegExp) =>
  screen.queryByPlaceholderText(name) ?? screen.getByLabelText(name);

/** The dialog or sheet on top. */
const openLayer = () => screen.UNSAFE_queryAllByType(Modal).findLast(({ props }) => props.visible !== false);

/** Whatever has a name and shares the smallest part of the screen with a text. */
function nearest(name: string | RegExp, text: string | RegExp): ReactTestInstance {
  let part = screen.getByText(text).parent;
  while (part) {
    const [found] = [...within(part).queryAllByLabelText(name), ...within(part).queryAllByText(name)];
    if (found) return found;
    part = part.parent;
  }
  return screen.getByText(name);
}

function pressAlert(name: string | RegExp): void {
  const { text, buttons } = openAlerts[openAlerts.length - 1];
  const button = buttons.find(one =>
    name instanceof RegExp ? name.test(one.text ?? "") : name === one.text,
  );
  if (!button) throw new Error(`The phone's alert "${text}" is open, and has no button ${name}`);
  openAlerts.pop();
  act(() => void button.onPress?.());
}

/** Title and message of the phone's own alert; nothing while none is open. */
export const alertText = (): string | undefined => openAlerts.at(-1)?.text;

/** The list on top, or the one that shows a text. */
function listWith(prop: "refreshControl" | "onEndReached", text?: string | RegExp) {
  const lists = screen.UNSAFE_queryAllByType(ScrollView).filter(({ props }) => props[prop]);
  const list =
    text === undefined ? lists.at(-1) : lists.findLast(one => within(one).queryAllByText(text).length > 0);
  if (!list) throw new Error("There is no such list");
  return list;
}

/** Pulls the list on top, or the one that shows a text, so that it reloads. */
export async function pull(text?: string | RegExp): Promise<void> {
  const { refreshControl } = listWith("refreshControl", text).props;
  act(() => void refreshControl.props.onRefresh());
  await pass(SETTLED);
}

/**
 * Scrolls the list on top, or the one that shows a text, down to its end. Whether it then asks for more rows is its own
 * decision; a list that fits on the screen doesn't scroll.
 */
export async function reachEnd(text?: string | RegExp): Promise<void> {
  const list = listWith("onEndReached", text);
  const { width, height } = device();
  const content = { width, height: list.props.getItemCount(list.props.data) * ROW_HEIGHT };
  fireEvent(list, "layout", { nativeEvent: { layout: { width, height } } });
  fireEvent(list, "contentSizeChange", content.width, content.height);
  await pass(SETTLED);
  const end = content.height - height;
  for (const y of end > 0 ? [0, end] : [])
    fireEvent.scroll(list, {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize: content, layoutMeasurement: { width, height } },
    });
  await pass(SETTLED);
}

/** The Android back key. The phone's own alert keeps it; an open dialog or sheet hears it before the screens do. */
export async function pressBackKey(): Promise<void> {
  if (openAlerts.length > 0) return;
  const layer = openLayer();
  act(() => {
    if (layer) layer.props.onRequestClose?.();
    else pressKey();
  });
  await pass(20);
}

/** Taps what the host offers on a page of its own: in a wallet, or at a bank. */
export async function tapOnHost({ host }: Simulator, text: string): Promise<void> {
  const { page } = host;
  const action = page?.kind === "plain" ? page.actions.find(one => one.text === text) : undefined;
  if (!action) throw new Error(`The host shows no page with ${text}`);
  await act(async () => action.run());
  await pass(100);
}

/** Has every view stand at one place of the window: tests draw without sizes. */
export function placeViews(x: number, y: number, width: number, height: number): void {
  type Measured = { measure(tell: (...frame: number[]) => void): void };
  jest
    .spyOn(View.prototype as unknown as Measured, "measure")
    .mockImplementation(tell => tell(0, 0, width, height, x, y));
}

/** Whether a text is in sight, once or more often. */
export const shows = (text: string | RegExp): boolean => screen.queryAllByText(text).length > 0;

/** The bodies of all requests to an address, of which the end of its path is enough. */
export const sentTo = ({ requests }: Simulator, path: string): Record<string, unknown>[] =>
  requests
    .filter(({ url }) => new URL(url).pathname.endsWith(path))
    .map(({ body }) => body as Record<string, unknown>);

/** The calls of one operation of the host, each with its arguments. */
export const callsOf = ({ calls }: { calls: HostCall[] }, operation: string): unknown[][] =>
  calls.filter(call => `${call.module}.${call.operation}` === operation).map(call => call.args);

/** What a device SDK of the host was asked under a code: the parameters of each request. */
export const askedSdk = (phone: Simulator, module: string, code: string): NativeSdkRequest["parameters"][] =>
  callsOf(phone, `${module}.request`)
    .map(([request]) => request as NativeSdkRequest)
    .filter(({ requestId }) => requestId === code)
    .map(({ parameters }) => parameters);

/**
 * The texts of all toasts, whichever module of the host showed them. Some hosts take a toast along when their indicator
 * ends, so what is told right before that goes unseen.
 */
export const toasts = ({ calls }: { calls: HostCall[] }): unknown[] =>
  calls
    .filter(({ operation, at }, place) => {
      const next = calls.slice(place).find(one => one.operation.endsWith("Loading"));
      return operation === "logErrorMsg" && !(next?.operation === "closeLoading" && next.at === at);
    })
    .map(({ args }) => (args[0] as HostMessage)?.desc);
