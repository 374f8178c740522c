/*
 * Starts the app's script inside the frame and joins it to the phone page around it. It takes the
 * page's side from the parent window, puts the host's modules, the network and the clock in place
 * of the real ones, then offers its own side and reports that it has loaded. Requests and replies
 * of the network cross as JSON text.
 */
import { AppRegistry, DeviceEventEmitter } from "react-native";
import "../../src/index";
import { pretendDevice } from "../../src/phone/device";
import { CommunityRouteTable } from "../../src/shell/CommunityRouteTable";
import { EntryKeyTable } from "../../src/shell/EntryKeyTable";
import { SmartHomeRouteTable } from "../../src/shell/SmartHomeRouteTable";
import { nativeModules } from "../host/bridge";
import "./finger/heldFinger";
import "./finger/mousePages";
import "./finger/stillFocus";
import type { Opening } from "../host/Host";
import { liveBy, ringOverdue } from "./clock";
import { expectedWarnings } from "./expectedWarnings";
import { LoneScreen, type LoneScreenProps } from "./LoneScreen";
import type { PhoneSide } from "./Runtime";
import { pressBackKey } from "./reactNative/backKey";

const { warn } = console;
console.warn = (...parts) => {
  if (!expectedWarnings.some(start => String(parts[0]).includes(start))) warn(...parts);
};

/**
 * Read once at loading, so the page must have set phoneSide before the frame loads.
 */
const { operations, call, phone, now, fetch: send } = window.parent.phoneSide as PhoneSide;
liveBy(now);

// A closed view has no page around it any more. What its script still does reaches nobody.
globalThis.hostModules = nativeModules(JSON.parse(operations), (...request) =>
  window.parent ? call(...request) : undefined,
);
globalThis.simulatedPhone = phone;
globalThis.fetch = async (address, { method = "GET", headers, body } = {}) => {
  const { body: text, ...reply } = JSON.parse(
    await send(JSON.stringify({ address: String(address), method, headers, body })),
  );
  // With the body taken out, the status and headers that remain serve as the options of the
  // Response.
  return new Response(text, reply);
};

AppRegistry.registerComponent("screen", () => LoneScreen);

/** What a root gets from the host, or one screen by itself. */
function rootOf(text: string): [name: string, props: object] {
  // An opening with a route shows that screen alone. Any other goes to its root, releaseStrip by
  // default, which gets params as text: {"keyPage":"smartHome","type":1} becomes keyPage, type and
  // params "{}".
  const opening: Opening | LoneScreenProps = JSON.parse(text);
  if ("route" in opening) return ["screen", opening];
  const { root = "releaseStrip", params = {}, ...props } = opening;
  return [root, { ...props, params: root === "releaseStrip" ? JSON.stringify(params) : params }];
}

window.scriptSide = {
  functions: JSON.stringify([...Object.keys(EntryKeyTable), "lifePayList"]),
  routes: JSON.stringify(Object.keys({ ...CommunityRouteTable, ...SmartHomeRouteTable }).sort()),
  start(text, device) {
    // The device is set before the app runs, so that the first render already sees it.
    pretendDevice({ ...device });
    const [root, initialProps] = rootOf(text);
    AppRegistry.runApplication(root, { rootTag: document.getElementById("root"), initialProps });
  },
  back: pressBackKey,
  hideKeyboard: () => (document.activeElement as HTMLElement | null)?.blur(),
  emit: (event, payload) => DeviceEventEmitter.emit(event, JSON.parse(payload)),
  ringOverdue,
};
// This comes last, because the page's handler reads scriptSide at once and gives up if it isn't
// there.
window.parent.scriptLoaded?.();
