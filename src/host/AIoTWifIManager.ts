import { hostModule, type PlainCallback } from "./hostModule";

/** The payload of the event `selectedWifiCallback`: the phone has joined another Wi-Fi. */
export interface SelectedWifi {
  /** The phone is on the hotspot of a new device. */
  isRightSelected: boolean;
  name: string;
}

/** The phone's Wi-Fi, and the way to bring a device onto it. */
export interface AIoTWifIManagerModule {
  /** Answers the name of the Wi-Fi that the phone is on, or an empty text. */
  getWifiNameWithCallBack(answer: PlainCallback): void;
  /** Opens the phone's Wi-Fi settings. */
  openSystemSetting(): void;
  /** Tells the device on whose hotspot the phone is which Wi-Fi to join; answers the device's sign. */
  connectWifiWithName(name: string, password: string, answer: PlainCallback): void;
  /** Ends an attempt of `connectWifiWithName`. */
  cancelTimer(): void;
  /** Whether the host may skip choosing a Wi-Fi: "0" for no. */
  setSystemSetting(setting: string): void;
}

export const AIoTWifIManager = hostModule<AIoTWifIManagerModule>("AIoTWifIManager");
