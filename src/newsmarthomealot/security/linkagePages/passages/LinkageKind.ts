import type { ImageSourcePropType } from "react-native";
import backIcon from "../../../images/lab_back_gray.png";
import leaveIcon from "../../../images/lab_leave_gray.png";
import { AutomationType } from "../../../scenes/automation/AutomationRecord";
import { communityServices } from "../../linkage/communityServices";
import { ServiceTag } from "../../linkage/LabFuncItem";
import { IoType } from "./passages";

interface Side {
  ioType: IoType;
  text: string;
  icon: ImageSourcePropType;
}

/** In what the linkages of cars and those of residents differ. */
export interface LinkageKind {
  automaticType: number;
  /** Stands in the scene editor in place of the conditions. */
  description: string;
  back: IoType;
  leave: IoType;
  /** In the order of the rows. */
  sides: Side[];
  /** What is said when the linkages didn't arrive. */
  failure: string;
  stopQuestion: string;
  service: string;
}

export const carLinkage: LinkageKind = {
  automaticType: AutomationType.CAR_PARK,
  description: "车场联动场景",
  back: IoType.CAR_BACK,
  leave: IoType.CAR_LEAVES,
  sides: [
    { ioType: IoType.CAR_LEAVES, text: " 车辆离开停车场", icon: leaveIcon },
    { ioType: IoType.CAR_BACK, text: " 车辆回到停车场", icon: backIcon },
  ],
  failure: "获取车辆联动信息失败",
  stopQuestion: '温馨提示：车辆进出联动正在运行中，如需停用请点击"停止运行"。',
  service: communityServices[ServiceTag.carPark].service,
};

export const doorLinkage: LinkageKind = {
  automaticType: AutomationType.ENTRANCE,
  description: "门禁联动场景",
  back: IoType.RESIDENT_BACK,
  leave: IoType.RESIDENT_LEAVES,
  sides: [
    { ioType: IoType.RESIDENT_BACK, text: " 人回到小区", icon: backIcon },
    { ioType: IoType.RESIDENT_LEAVES, text: " 人离开小区", icon: leaveIcon },
  ],
  failure: "获取门禁联动信息失败",
  stopQuestion: '温馨提示：用户进出联动正在运行中，如需停用请点击"停止运行"。',
  service: communityServices[ServiceTag.entranceGuard].service,
};
