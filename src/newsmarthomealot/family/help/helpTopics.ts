import { settings } from "../../../shell/network/Settings";

/** In the order of their pages on the help site, which are numbered from 1. */
const titles = [
  "如何使用网关",
  "如何使用WIFI门锁",
  "如何使用传感器",
  "更改设备所属房间",
  "如何查看设备是否在离线",
  "什么是场景，如何创建场景",
  "如何触发场景",
  "编辑、删除场景",
  "如何使用家庭安防应用",
  "什么是小区安全推送服务",
  "如何使用车辆进出联动场景功能",
  "如何使用人员进出联动场景功能",
];

export const helpTopics = titles.map((title, at) => ({
  title,
  url: `${settings.APP_HELP_HOST}smart-home/${at + 1}.html`,
}));
