/*
 * Ties the two page names of the matching flow to their screens and titles, with one set of
 * example parameters shared by both.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { MatchingControllerPage } from "./MatchingControllerPage";
import type { MatchingParams } from "./MatchingParams";
import { PairControllerPage } from "./PairControllerPage";

/**
 * `index` 2 picks the third entry, television, in the trial's tables of keys and texts.
 */
const televisions = (): MatchingParams => ({
  wifiDevice: { deviceId: "blaster", deviceName: "红外宝", deviceType: "D001", sn: "IR-9C20E711" },
  index: 2,
  brand: { brandName: "云帆", serialNum: 2008, facDeviceType: "2" },
});

export const matchingRoutes = {
  PairControllerPage: { screen: () => PairControllerPage, title: "尝试配对", example: televisions },
  MatchingControllerPage: {
    screen: () => MatchingControllerPage,
    title: "正在尝试匹配",
    example: televisions,
  },
} satisfies RouteTable;
