import { colours } from "../../common/colours";
import type { CustomAlertView } from "../../common/dialogs/CustomAlertView";
import { type HouseRecord, isCertified } from "../../host/HouseRecord";

/** Where the resident stands in the gateway home of a house; the home's house store knows it. */
export interface Standing {
  house?: HouseRecord;
  /** 0 no member, 1 applying, 2 a member. */
  joinHouseState: number;
  /** A gateway is bound to the house. */
  isAddMaster: boolean;
}

/** What a refused resident reads. */
export const refusals = {
  memberOnly: "您暂无权限操作，待管理员添加或者配置后使用",
  notJoined: "无权限操作，请点击页面右上角“申请加入”，待管理员同意后加入使用",
  noGateway:
    "该房屋管理员尚未添加相关智能设备，请等待管理员添加后再点击右上角“申请加入”按钮，管理员同意后加入使用",
};

/** Owners and officials of the property manage the gateway home of their house. */
export const isManager = (house?: HouseRecord): boolean => house !== undefined && isCertified(house);

const isMember = ({ joinHouseState }: Standing): boolean => Number(joinHouseState) === 2;

const outsiderRefusal = ({ isAddMaster }: Standing): string =>
  isAddMaster ? refusals.notJoined : refusals.noGateway;

/** For adding and setting up: what the resident is refused with; nothing for a manager. */
export function managerRefusal(standing: Standing): string | undefined {
  if (isManager(standing.house)) return undefined;
  return isMember(standing) ? refusals.memberOnly : outsiderRefusal(standing);
}

/** For using what is set up: what the resident is refused with; nothing for a member, or for a manager who is none. */
export const memberRefusal = (standing: Standing): string | undefined =>
  isManager(standing.house) || isMember(standing) ? undefined : outsiderRefusal(standing);

/** A refusal for `CustomAlertView`. Without a title it shows none. */
export const refusalAlert = (messText: string, title = ""): Parameters<CustomAlertView["show"]>[0] => ({
  title,
  messText,
  buttons: [{ txt: "知道了", txtStyle: { color: colours.green } }],
});
