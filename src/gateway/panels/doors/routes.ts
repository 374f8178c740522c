/*
 * Names the door screens for navigation and gives example parameters to those that take some. The
 * keys are the names that openScreen is called with, so both have to change together. Each screen
 * stands behind a function, so its class is read when that is called and not while the table is
 * built.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { zigbeeLocks } from "../../../smartHome/lock/typeList";
import { FeebiDoorBellAddSuccess } from "./bell/FeebiDoorBellAddSuccess";
import { FeebiDoorBellDeviceList } from "./bell/FeebiDoorBellDeviceList";
import { FeebiDoorLockHelpPage } from "./lock/FeebiDoorLockHelpPage";
import { FeebiDoorLockInputPage } from "./lock/FeebiDoorLockInputPage";
import { FeebiDoorLockTypeList } from "./lock/FeebiDoorLockTypeList";
import { FeebiLockMainPage } from "./lock/FeebiLockMainPage";

/**
 * Serves the main page and the keypad, which both need a device; each call makes a new object.
 */
const lock = () => ({ device: { deviceName: "入户门锁", deviceId: 10, uId: 1, snid: "LK20F7B301" } });

export const doorRoutes = {
  FeebiLockMainPage: { screen: () => FeebiLockMainPage, example: lock },
  FeebiDoorLockInputPage: { screen: () => FeebiDoorLockInputPage, example: lock },
  FeebiDoorLockTypeList: { screen: () => FeebiDoorLockTypeList },
  FeebiDoorLockHelpPage: {
    screen: () => FeebiDoorLockHelpPage,
    // Comes from the same list that the brand screen offers.
    example: () => ({ lockInfo: zigbeeLocks[0] }),
  },
  FeebiDoorBellDeviceList: { screen: () => FeebiDoorBellDeviceList },
  FeebiDoorBellAddSuccess: {
    screen: () => FeebiDoorBellAddSuccess,
    example: () => ({ device: { deviceId: "80012345", deviceName: "可视门铃" } }),
  },
} satisfies RouteTable;
