/*
 * Lists the screens about sensors and arming by name, and for all but the chart a function that
 * makes example parameters. Every call of `house` builds a new view model, so the examples share
 * no house; the two devices are shared constants.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiHouseVm } from "../../base/house/FeebiHouseVm";
import type { FeebiDevice } from "../../base/records";
import { FeebiAlarmDeviceList } from "./alarms/FeebiAlarmDeviceList";
import { FeebiMessageList } from "./alarms/FeebiMessageList";
import { FeebiDefenseManagePage } from "./arming/FeebiDefenseManagePage";
import { FeebiHumitureChartView } from "./humiture/FeebiHumitureChartView";
import { FeebiHumitureDetail } from "./humiture/FeebiHumitureDetail";

/** The resident's own, with its gateway. */
function house() {
  const houseVm = new FeebiHouseVm();
  // The store of the humiture page decrypts this `pwd` before use, so it has to be in encrypted
  // form.
  Object.assign(houseVm.houseBean, { username: "rz200701", pwd: "V1316c356b2e66242c" });
  return { houseVm };
}

const climate: FeebiDevice = { uId: 76295, deviceId: 770, deviceName: "主卧温湿度" };
const door: FeebiDevice = {
  uId: 76296,
  deviceId: 1026,
  zoneType: 21,
  deviceName: "阳台门磁",
  defaultStatus: 3,
};

/**
 * `satisfies` checks the table yet keeps its exact keys in the type.
 */
export const sensorRoutes = {
  FeebiHumitureDetail: {
    screen: () => FeebiHumitureDetail,
    example: () => ({ ...house(), device: climate }),
  },
  FeebiHumitureChartView: { screen: () => FeebiHumitureChartView },
  FeebiDefenseManagePage: { screen: () => FeebiDefenseManagePage, example: house },
  FeebiAlarmDeviceList: { screen: () => FeebiAlarmDeviceList, example: house },
  FeebiMessageList: {
    screen: () => FeebiMessageList,
    example: () => ({ ...house(), device: door, pwd: "k7m2p9xq" }),
  },
} satisfies RouteTable;
