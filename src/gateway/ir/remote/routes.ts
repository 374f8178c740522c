import type { RouteTable } from "../../../common/RouteTable";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { DeviceType } from "../../base/FeebiConstants";
import { AirControllerPage } from "./air/AirControllerPage";
import { BaseIrPage } from "./BaseIrPage";
import { CustomIrKeysPage } from "./CustomIrKeysPage";
import { IrOpener } from "./irPage";
import { StbPage } from "./StbPage";
import { TvPage } from "./TvPage";

const remote = (deviceType: number, deviceName: string, mode: number) => () => ({
  device: {
    id: 1,
    puid: 1,
    deviceNo: "1",
    deviceType,
    deviceName,
    learnType: mode === IrPageMode.STUDY ? 1 : 0,
  },
  mode,
  type: IrOpener.settings,
});

/** The pages draw their own title bar. */
export const remoteRoutes = {
  // A remote without keys of its own.
  BaseIrPage: {
    screen: () => BaseIrPage,
    isShowHead: false,
    example: remote(DeviceType.IR_DVD, "客厅DVD", IrPageMode.ADD),
  },
  TvPage: {
    screen: () => TvPage,
    isShowHead: false,
    example: remote(DeviceType.IR_TV, "客厅电视", IrPageMode.STUDY),
  },
  StbPage: {
    screen: () => StbPage,
    isShowHead: false,
    example: remote(DeviceType.IR_STB, "机顶盒", IrPageMode.STUDY),
  },
  CustomIrKeysPage: {
    screen: () => CustomIrKeysPage,
    isShowHead: false,
    example: remote(DeviceType.IR_CUSTOM, "投影仪", IrPageMode.STUDY),
  },
  AirControllerPage: {
    screen: () => AirControllerPage,
    isShowHead: false,
    example: remote(DeviceType.IR_AIR, "卧室空调", IrPageMode.ADD),
  },
} satisfies RouteTable;
