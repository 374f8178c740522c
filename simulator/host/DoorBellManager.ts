import type { DoorBellManagerModule } from "../../src/host/DoorBellManager";
import type { HostCallback } from "../../src/host/hostModule";
import type { Host, HostModule } from "./Host";

/** A bell as the SDK lists it. */
interface Bell {
  deviceId: string;
  deviceName: string;
  ipAddress: string;
  customID: string;
  macAddress: string;
  /** 1 once somebody has given it a password; it must be reset before it can be added. */
  isInitPassword: 0 | 1;
}

const bell = (deviceId: string, address: number, isInitPassword: 0 | 1 = 0): Bell => ({
  deviceId,
  deviceName: "可视门铃",
  ipAddress: `192.168.1.${address}`,
  customID: `custom-${deviceId}`,
  macAddress: `5C:CF:7F:00:00:${address}`,
  isInitPassword,
});

/** The wired bells on the home's network. */
export const bells = {
  none: [],
  two: [bell("80012345", 61), bell("80012346", 62)],
  initialised: [bell("80012347", 63, 1)],
} satisfies Record<string, Bell[]>;

/** How the bells' SDK answers: at once, after 8 seconds, with an error, never. */
export type BellAnswers = "prompt" | "late" | "failing" | "missing";

export const doorBellManager = (host: Host): DoorBellManagerModule & HostModule => ({
  request({ requestId, parameters }, answer: HostCallback = () => {}) {
    const { answers } = host.doorBells;
    if (answers === "missing") return;
    if (answers === "failing") {
      answer(JSON.stringify({ code: "-1", desc: "门铃没有响应" }));
      return;
    }
    const reply = JSON.stringify({ code: "200", desc: "", data: replyTo(requestId, parameters, host) });
    setTimeout(() => answer(null, reply), answers === "late" ? 8000 : 300);
  },
  jumpToDoorBellNative: ({ deviceNo }) => host.showDevicePage("可视门铃", deviceNo),
  hideTabbar: () => host.setTabbar(false),
});

function replyTo(requestId: string, { deviceId, password }: Record<string, unknown>, host: Host): unknown {
  const { found, owned } = host.doorBells;
  switch (requestId) {
    case "102": // Searches the network …
    case "109": // … and searches it again.
      return bells[found].map(bell => (owned.has(bell.deviceId) ? { ...bell, isInitPassword: 1 } : bell));
    case "104": // Gives a bell a password.
      owned.add(String(deviceId));
      return { deviceId, password };
    default:
      return {};
  }
}
