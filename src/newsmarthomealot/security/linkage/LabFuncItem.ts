import type { ImageSourcePropType } from "react-native";
import { shared } from "../../../common/shared";

/** What a row offers. The estate's services have the same numbers everywhere. */
export enum ServiceTag {
  doubleControl = 0,
  /** On the lab's page a switch for several lights takes this number. */
  alarmPush = 1,
  carPark = 2,
  entranceGuard = 3,
}

/** What the estate does for a home. */
export type Service = Exclude<ServiceTag, ServiceTag.doubleControl>;
/** What lets a passage through the estate's gates run an automation. */
export type Linkage = Exclude<Service, ServiceTag.alarmPush>;

/** A function with how far it has got. */
export interface LabFuncItem {
  title: string;
  subTitle: string;
  stateTitle: string;
  tag: ServiceTag;
  /** Nobody knows the state: it couldn't be asked for. */
  hasFailed?: boolean;
  imageSource?: ImageSourcePropType;
}

/** Rows that change one by one. */
export const rows = (...items: LabFuncItem[]): LabFuncItem[] => items.map(item => shared(item));

export const COMING = "即将推出";
export const TO_TRY = "点击尝试";
export const RUNNING = "正在运行";

export const carPark = {
  title: "车辆进出联动",
  subTitle: "车辆进入小区，联动智能场景",
  stateTitle: COMING,
  tag: ServiceTag.carPark,
};
export const entranceGuard = {
  title: "小区进出联动",
  subTitle: "用户进入小区，联动智能场景",
  stateTitle: COMING,
  tag: ServiceTag.entranceGuard,
};
