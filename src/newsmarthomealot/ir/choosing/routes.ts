/*
 * Registers the screens for choosing a remote, with their titles and sample parameters. The
 * samples share one made-up blaster, so that each screen can be opened by itself with the
 * parameters it reads.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { AddControllerPage } from "./AddControllerPage";
import { ChooseControllerBrandPage } from "./ChooseControllerBrandPage";
import { MyWifiControllerPage } from "./MyWifiControllerPage";
import { AIoTShopDetail } from "./shop/AIoTShopDetail";
import { HouseholdList } from "./shop/HouseholdList";

const blaster = { deviceId: "blaster", deviceName: "万能遥控器", deviceType: AIoTDeviceType.ID_IR_CONTROL };
/**
 * A function, so that each call gives a new object.
 */
const underBlaster = () => ({ wifiDevice: blaster });

/**
 * satisfies checks the table against RouteTable but keeps the exact route names in its type.
 */
export const choosingRoutes = {
  MyWifiControllerPage: {
    // The class is looked up when the function is called, not when the table is built.
    screen: () => MyWifiControllerPage,
    title: "万能遥控器",
    example: () => ({ device: blaster }),
  },
  AddControllerPage: { screen: () => AddControllerPage, title: "万能遥控器", example: underBlaster },
  ChooseControllerBrandPage: {
    screen: () => ChooseControllerBrandPage,
    title: "选择品牌",
    // Index 2 is the third kind, the television.
    example: () => ({ ...underBlaster(), index: 2 }),
  },
  AIoTShopDetail: { screen: () => AIoTShopDetail, title: "Tessel社区万能红外遥控器" },
  HouseholdList: { screen: () => HouseholdList, title: "支持控制的家电品牌" },
} satisfies RouteTable;
