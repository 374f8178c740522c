import type { RouteTable } from "../../common/RouteTable";
import type { SecurityTerminal } from "../SecurityGateway";
import { AcoustoOpticLinkPage } from "./AcoustoOpticLinkPage";
import { DevicesAddScan } from "./DevicesAddScan";
import { IThinkPairHelpPage } from "./IThinkPairHelpPage";
import { IThinkPairPage } from "./IThinkPairPage";
import { IThinkPairTestPage } from "./IThinkPairTestPage";
import { SecurityAlarmTerminalDetail } from "./SecurityAlarmTerminalDetail";

const siren: SecurityTerminal = { sn: "T1047000004", code: "104", name: "声光报警器" };
const setUp = () => ({ gatewayId: "ith-2001", currDevice: siren, terminals: [siren] });

export const terminalRoutes = {
  SecurityAlarmTerminalDetail: {
    screen: () => SecurityAlarmTerminalDetail,
    title: "声光报警器",
    example: () => ({ gateWayId: "ith-2001", item: siren, terminals: [siren] }),
  },
  AcoustoOpticLinkPage: { screen: () => AcoustoOpticLinkPage, title: "联动设备", example: setUp },
  DevicesAddScan: { screen: () => DevicesAddScan, title: "扫一扫", example: () => ({ id: "ith-2001" }) },
  IThinkPairPage: { screen: () => IThinkPairPage, title: "手动配对", example: setUp },
  IThinkPairTestPage: { screen: () => IThinkPairTestPage, title: "配对测试", example: setUp },
  IThinkPairHelpPage: { screen: () => IThinkPairHelpPage, title: "如何配对" },
} satisfies RouteTable;
