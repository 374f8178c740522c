import type { RouteTable } from "../../../common/RouteTable";
import { FeebiHouseVm } from "../../base/house/FeebiHouseVm";
import type { FeebiDevice } from "../../base/records";
import { FeebiAlarmDeviceList } from "./alarms/FeebiAlarmDeviceList";
import { FeebiMessageList } from "./alarms/FeebiMessageList";
import { FeebiDefenseManagePage } from "./arming/FeebiDefenseManagePage";
import { FeebiHumitureChartView } from "./humiture/FeebiHumitureChartView";
import { FeebiHumitureDetail } from "./humiture/FeebiHumitureDetail";

const house = () => ({ houseVm: new FeebiHouseVm() });
const climate: FeebiDevice = { uId: 1, deviceId: 770, deviceName: "温湿度" };
const door: FeebiDevice = { uId: 2, deviceId: 1026, zoneType: 21, deviceName: "阳台门磁", defaultStatus: 3 };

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
    example: () => ({ ...house(), device: door, pwd: "" }),
  },
} satisfies RouteTable;
