/*
 * Ties the names of the routes for adding a remote to their pages, as one table that is checked
 * against `RouteTable` yet keeps its literal keys. The pages come from functions, so a page class
 * is only read when its route's function is called. The examples that stand in the table are
 * functions too, and the ones built by `remote` make a fresh device on every call, so that what a
 * page changes on it can't reach the next.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { DeviceType } from "../../base/FeebiConstants";
import { AddIrMatchingPage } from "./AddIrMatchingPage";
import { AddIrStep1Page } from "./AddIrStep1Page";
import { AddIrStep2Page } from "./AddIrStep2Page";
import { BaseStepBarPage } from "./BaseStepBarPage";
import { SelectIrTemplatePage } from "./templates/SelectIrTemplatePage";
import { XMVideoShowPage } from "./XMVideoShowPage";

/** A remote as its adding has filled it so far. */
const remote = (deviceType: number, deviceName: string) => () => ({
  device: { deviceNo: "1", puid: 1, deviceType, deviceName },
});

/** The steps draw their own title bar. */
export const addingRoutes = {
  BaseStepBarPage: {
    screen: () => BaseStepBarPage,
    isShowHead: false,
    example: () => ({ title: "添加遥控器" }),
  },
  AddIrStep1Page: { screen: () => AddIrStep1Page, isShowHead: false, example: remote(0, "") },
  AddIrMatchingPage: { screen: () => AddIrMatchingPage, example: remote(DeviceType.IR_TV, "电视   ") },
  AddIrStep2Page: {
    screen: () => AddIrStep2Page,
    isShowHead: false,
    example: remote(DeviceType.IR_TV, "客厅电视"),
  },
  SelectIrTemplatePage: {
    screen: () => SelectIrTemplatePage,
    isShowHead: false,
    example: remote(DeviceType.IR_TV, "客厅电视"),
  },
  XMVideoShowPage: { screen: () => XMVideoShowPage },
} satisfies RouteTable;
