/*
 * Lists the remote pages by route name, each with its component and a function that makes example
 * parameters. `remote` builds those from an id, a kind, a name and a mode, and the mode decides
 * the rest: STUDY gives a learned remote without a code set, any other mode a matched one with
 * `codeIndex` and `codeCmdData`.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { DeviceType } from "../../base/FeebiConstants";
import { AirControllerPage } from "./air/AirControllerPage";
import { BaseIrPage } from "./BaseIrPage";
import { CustomIrKeysPage } from "./CustomIrKeysPage";
import { IrOpener } from "./irPage";
import { StbPage } from "./StbPage";
import { TvPage } from "./TvPage";

/** A remote of the living room's repeater, with keys out of the gateway's library or learned ones. */
const remote = (id: number, deviceType: number, deviceName: string, mode: number) => () => ({
  device: {
    id,
    puid: 76291,
    deviceNo: "0,21,141,0,1,7,42,3",
    deviceType,
    deviceName,
    ...(mode === IrPageMode.STUDY ? { learnType: 1 } : { learnType: 0, codeIndex: 3, codeCmdData: "1300ff" }),
  },
  mode,
  type: IrOpener.settings,
});

/** The pages draw their own title bar. */
export const remoteRoutes = {
  // A remote without keys of its own.
  BaseIrPage: {
    // The component is read when this function is called, not while the table is being built.
    screen: () => BaseIrPage,
    isShowHead: false,
    example: remote(7033, DeviceType.IR_DVD, "客厅DVD", IrPageMode.ADD),
  },
  TvPage: {
    screen: () => TvPage,
    isShowHead: false,
    example: remote(7033, DeviceType.IR_TV, "客厅电视", IrPageMode.ADD),
  },
  StbPage: {
    // STUDY gives `learnType` 1, so the example's keys need codes of their own before they can be
    // sent.
    screen: () => StbPage,
    isShowHead: false,
    example: remote(7035, DeviceType.IR_STB, "客厅机顶盒", IrPageMode.STUDY),
  },
  CustomIrKeysPage: {
    screen: () => CustomIrKeysPage,
    isShowHead: false,
    example: remote(7038, DeviceType.IR_CUSTOM, "投影幕布", IrPageMode.STUDY),
  },
  AirControllerPage: {
    screen: () => AirControllerPage,
    isShowHead: false,
    example: remote(7034, DeviceType.IR_AIR, "客厅空调", IrPageMode.ADD),
  },
} satisfies RouteTable;
