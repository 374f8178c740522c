/*
 * Lists the terminal screens by route name, each with its class and, where it takes parameters, an
 * example of them.
 */
import type { RouteTable } from "../../common/RouteTable";
import type { SecurityTerminal } from "../SecurityGateway";
import { AcoustoOpticLinkPage } from "./AcoustoOpticLinkPage";
import { DevicesAddScan } from "./DevicesAddScan";
import { IThinkPairHelpPage } from "./IThinkPairHelpPage";
import { IThinkPairPage } from "./IThinkPairPage";
import { IThinkPairTestPage } from "./IThinkPairTestPage";
import { SecurityAlarmTerminalDetail } from "./SecurityAlarmTerminalDetail";

/**
 * One siren serves all the examples that need a terminal, so the detail screen's example shows the
 * siren's rows too.
 */
const siren: SecurityTerminal = { sn: "T1047000004", code: "104", name: "声光报警器" };
const setUp = () => ({ gatewayId: "ith-2001", currDevice: siren });

export const terminalRoutes = {
  SecurityAlarmTerminalDetail: {
    screen: () => SecurityAlarmTerminalDetail,
    // The key is gateWayId here but gatewayId in setUp, as the screens themselves read them.
    example: () => ({ gateWayId: "ith-2001", item: siren }),
  },
  AcoustoOpticLinkPage: { screen: () => AcoustoOpticLinkPage, example: setUp },
  DevicesAddScan: { screen: () => DevicesAddScan, example: () => ({ id: "ith-2001" }) },
  IThinkPairPage: { screen: () => IThinkPairPage, example: setUp },
  IThinkPairTestPage: { screen: () => IThinkPairTestPage, example: setUp },
  IThinkPairHelpPage: { screen: () => IThinkPairHelpPage },
} satisfies RouteTable;
