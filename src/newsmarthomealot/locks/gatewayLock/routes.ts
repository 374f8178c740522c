/*
 * Registers the four screens of a gateway lock under the names that the pages give to
 * `openScreen`. Renaming a key here therefore means changing those strings too.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { typeList } from "../../../smartHome/lock/typeList";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { AloTDoorLockHelpPage } from "./AloTDoorLockHelpPage";
import { AloTDoorLockMainPage } from "./AloTDoorLockMainPage";
import { AloTDoorLockPasswordInputPage } from "./AloTDoorLockPasswordInputPage";
import { AloTDoorLockTypeList } from "./AloTDoorLockTypeList";

/**
 * A function, so that each call builds a new object and no two users of the example share one.
 */
const example = () => ({
  device: { deviceId: "lock", deviceName: "大门门锁", deviceType: AIoTDeviceType.ID_DOOR_LOCK },
});

export const gatewayLockRoutes = {
  AloTDoorLockMainPage: { screen: () => AloTDoorLockMainPage, title: "智能门锁", example },
  AloTDoorLockPasswordInputPage: { screen: () => AloTDoorLockPasswordInputPage, title: "智能门锁", example },
  AloTDoorLockTypeList: { screen: () => AloTDoorLockTypeList, title: "远程开锁激活帮助" },
  AloTDoorLockHelpPage: {
    screen: () => AloTDoorLockHelpPage,
    title: "唤醒步骤",
    // The page takes its title and steps from the brand, so its example needs a real one.
    example: () => ({ lockInfo: typeList[0] }),
  },
} satisfies RouteTable;
