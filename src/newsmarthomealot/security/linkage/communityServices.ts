import type { RouteName } from "../../../common/Navigation";
import { ALARM_EXPLAINED, ALARM_SERVICE } from "../consent/texts";
import { type Service, ServiceTag } from "./LabFuncItem";

/** What a home's owner reads on the way to a service of the estate. */
interface CommunityService {
  title: string;
  access: string;
  /** What the service is about, where no risk comes with it. */
  explained?: string;
  risk?: { text: string; page: RouteName };
  scenes?: string;
  agreement: { text: string; page: RouteName };
  /** What a house that has just been bound opens the way to. */
  offer: string;
  /** What the estate does once the service runs. */
  service: string;
}

const byOffice = {
  title: "Tessel社区物业系统访问授权",
  access: "开启小区门禁联动家居设备功能，您需要先同意本授权，使得小区物业系统获得您家居设备的控制权限。",
  offer: "开启小区联动",
};
const OFFICE_AGREEMENT = "同意小区物业访问协议";

export const communityServices: Record<Service, CommunityService> = {
  [ServiceTag.alarmPush]: {
    ...byOffice,
    explained: ALARM_EXPLAINED,
    agreement: { text: OFFICE_AGREEMENT, page: "AIoTPropertyVisitProtocol" },
    service: ALARM_SERVICE,
  },
  [ServiceTag.carPark]: {
    title: "Tessel社区车场系统访问授权",
    access: "开启车辆联动家居设备功能，您需要先同意本授权，使得小区车场系统获得您家居设备的控制权限。",
    risk: {
      text: "仔细阅读风险说明，充分了解小区车场系统获得家庭设备控制权限可能会带来的风险。",
      page: "AIoTParkVisitRisk",
    },
    scenes: [
      "推荐构建场景（可自定义）：",
      "当车辆离开时，自动关闭屋内所有电器和窗户",
      "当车辆回到车场时，自动提前打开空调预冷屋子",
    ].join("\n"),
    agreement: { text: "同意小区车场访问协议", page: "AIoTParkVisitProtocol" },
    offer: "开启车辆联动",
    service: "车辆进出小区，联动智能场景",
  },
  [ServiceTag.entranceGuard]: {
    ...byOffice,
    risk: {
      text: "仔细阅读风险说明，充分了解小区物业系统获得家庭设备控制权限可能会带来的风险。",
      page: "AIoTEntranceGuardVisitRisk",
    },
    scenes: ["推荐构建场景（可自定义）：", "当您回到小区，自动提前打开家里空调预冷；"].join("\n"),
    agreement: { text: OFFICE_AGREEMENT, page: "AIoTEntranceGuardVisitProtocol" },
    service: "用户进出小区，联动智能场景",
  },
};
