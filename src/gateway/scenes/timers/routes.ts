/*
 * Names the timer screens for navigation, with example parameters for the two that can't open
 * without a device.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiDeviceTimingPage } from "./FeebiDeviceTimingPage";
import type { TimingDevice } from "./FeebiTimer";
import { FeebiTimingAddPage } from "./FeebiTimingAddPage";
import { FeebiTimingManagePage } from "./FeebiTimingManagePage";

const device: TimingDevice = { uId: 76301, deviceId: 2, deviceName: "书房灯" };
/**
 * Copies the device at each call, so that no screen shares the object with another.
 */
const example = () => ({ device: { ...device } });

export const timerRoutes = {
  FeebiTimingManagePage: { screen: () => FeebiTimingManagePage },
  FeebiDeviceTimingPage: { screen: () => FeebiDeviceTimingPage, example },
  FeebiTimingAddPage: { screen: () => FeebiTimingAddPage, example },
} satisfies RouteTable;
