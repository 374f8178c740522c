import type { ImageSourcePropType } from "react-native";
import { FeebiDeviceBean } from "../../base/devices/FeebiDeviceBean";
import { DeviceType } from "../../base/FeebiConstants";
import { IrOpener, type IrPageParams } from "../remote/irPage";
import type { FeebiIrRemote } from "../remotes/FeebiIrRemote";
import air from "./images/kind_air.png";
import selectedAir from "./images/kind_air_selected.png";
import custom from "./images/kind_custom.png";
import selectedCustom from "./images/kind_custom_selected.png";
import stb from "./images/kind_stb.png";
import selectedStb from "./images/kind_stb_selected.png";
import tv from "./images/kind_tv.png";
import selectedTv from "./images/kind_tv_selected.png";

export interface RemoteKind {
  deviceType: number;
  /** Blanks make all as wide as the longest. */
  label: string;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
}

/** What can be added under an infrared repeater. */
export const remoteKinds: readonly RemoteKind[] = [
  { deviceType: DeviceType.IR_TV, label: "电视   ", icon: tv, selectedIcon: selectedTv },
  { deviceType: DeviceType.IR_AIR, label: "空调   ", icon: air, selectedIcon: selectedAir },
  { deviceType: DeviceType.IR_STB, label: "机顶盒", icon: stb, selectedIcon: selectedStb },
  { deviceType: DeviceType.IR_CUSTOM, label: "自定义", icon: custom, selectedIcon: selectedCustom },
];

/**
 * Opens the page on which a new remote gets its name and is saved. It gets a record of its own: whoever comes back from
 * there adds another remote and doesn't write over the first.
 */
export const newRemoteParams = (device: FeebiIrRemote, mode: number): IrPageParams => ({
  device: Object.assign(new FeebiDeviceBean(), device),
  mode,
  type: IrOpener.adding,
  backStep: 4,
});
