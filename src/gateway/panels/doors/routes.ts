import type { RouteTable } from "../../../common/RouteTable";
import { zigbeeLocks } from "../../../newsmarthomealot/locks/lock/typeList";
import { FeebiDoorBellAddSuccess } from "./bell/FeebiDoorBellAddSuccess";
import { FeebiDoorBellDeviceList } from "./bell/FeebiDoorBellDeviceList";
import { FeebiDoorLockHelpPage } from "./lock/FeebiDoorLockHelpPage";
import { FeebiDoorLockInputPage } from "./lock/FeebiDoorLockInputPage";
import { FeebiDoorLockTypeList } from "./lock/FeebiDoorLockTypeList";
import { FeebiLockMainPage } from "./lock/FeebiLockMainPage";

const lock = () => ({ device: { deviceName: "入户门锁", deviceId: 10, uId: 1, snid: "LK20F7B301" } });

export const doorRoutes = {
  FeebiLockMainPage: { screen: () => FeebiLockMainPage, title: "智能门锁", example: lock },
  FeebiDoorLockInputPage: { screen: () => FeebiDoorLockInputPage, title: "智能门锁", example: lock },
  FeebiDoorLockTypeList: { screen: () => FeebiDoorLockTypeList, title: "远程开锁激活帮助" },
  FeebiDoorLockHelpPage: {
    screen: () => FeebiDoorLockHelpPage,
    title: "",
    example: () => ({ lockInfo: zigbeeLocks[0] }),
  },
  FeebiDoorBellDeviceList: { screen: () => FeebiDoorBellDeviceList, title: "添加智能可视门铃" },
  FeebiDoorBellAddSuccess: {
    screen: () => FeebiDoorBellAddSuccess,
    title: "添加智能可视门铃",
    example: () => ({ device: { deviceId: "80012345", deviceName: "可视门铃" } }),
  },
} satisfies RouteTable;
