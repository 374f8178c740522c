/*
 * Lists the two screens that follow a camera's adding, each with its title and example parameters.
 * `screen` is a function, so the class is read only when asked for.
 */
import type { RouteTable } from "../../common/RouteTable";
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import { AIotCatEyeDevInfoPage } from "./AIotCatEyeDevInfoPage";
import { AIotXMSetPasswordPage } from "./AIotXMSetPasswordPage";

/**
 * Builds new objects on each call, so examples share none.
 */
const added = () => ({
  xmType: DeviceCategory.CAT_EYE,
  device: { sn: "XM-ID7a21f0c9", deviceName: "智能猫眼", deviceId: "cat-eye" },
});

export const accessRoutes = {
  AIotXMSetPasswordPage: { screen: () => AIotXMSetPasswordPage, title: "雄迈设备设置密码", example: added },
  AIotCatEyeDevInfoPage: {
    screen: () => AIotCatEyeDevInfoPage,
    title: "修改设备信息",
    example: () => ({ ...added(), isAdd: true }),
  },
} satisfies RouteTable;
