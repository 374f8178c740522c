import { makeAutoObservable } from "mobx";
import { Animated, Easing } from "react-native";
import { controlRequest } from "../../home/base/devices/controlRequest";
import { HomeDeviceModel } from "../../home/base/devices/HomeDeviceModel";
import type { AIoTDeviceRecord } from "../../home/base/records";

/** What a curtain can be told, in its own numbers. */
export const Curtain = { CLOSE: 0, OPEN: 1, STOP: 2 } as const;
export type CurtainCommand = (typeof Curtain)[keyof typeof Curtain];

/** A curtain, and the picture that shows where it is. */
export class CurtainStore {
  /** How much of the closed curtain shows: 0 for an open window, 1 for a closed one. */
  readonly transparency = new Animated.Value(0);
  /** A command is out and not answered yet. */
  isControl = false;

  readonly model = new HomeDeviceModel();

  constructor(readonly deviceInfo: AIoTDeviceRecord) {
    makeAutoObservable(this, { transparency: false, model: false, deviceInfo: false }, { autoBind: true });
  }

  /** Answers whether the curtain is open. */
  getCurtainsState(
    { gatewayId, deviceId }: AIoTDeviceRecord,
    done: (open: boolean) => void,
    failed?: () => void,
  ): void {
    this.model.getDeviceState({ gatewayId, deviceIds: [deviceId] }, (_, data) => {
      const status = data?.deviceStates?.[0]?.state?.status;
      if (status === undefined) failed?.();
      else done(Number(status) !== 0);
    });
  }

  /** Answers whether the curtain obeys. One command at a time: those that come meanwhile are dropped. */
  controlCurtains(status: CurtainCommand, done: (accepted: boolean) => void): void {
    if (this.isControl) return;
    this.isControl = true;
    const request = controlRequest(this.deviceInfo, "OnOffStop", { status });
    this.model.controlDeivce(request, (_, result) => {
      const accepted = result === "success";
      this.isControl = false;
      // The home's tile shows it too.
      if (accepted && status !== Curtain.STOP) this.deviceInfo.deviceState = status;
      done(accepted);
    });
  }

  /** Draws the curtain from where it is to open or closed. */
  fade(open: boolean, duration: number): void {
    const toValue = open ? 0 : 1;
    Animated.timing(this.transparency, {
      toValue,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }
}
