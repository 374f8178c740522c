import type { ImageSourcePropType } from "react-native";
import { colours } from "../../common/colours";
import { DateFormat } from "../../common/DateFormat";
import { CardState, type CarPlate, isShared } from "../CarPlate";
import expired from "../images/icon_expire.png";
import refused from "../images/icon_fail.png";
import waiting from "../images/icon_wait.png";

const DAY = 24 * 3600 * 1000;
/** Fewer are told in red. */
const MANY_DAYS = 10;

/** What stands in the corner of a plate's card. */
export interface PlateMark {
  text: string;
  colour?: string;
  /** A stamp in the place of the text, which then says what it shows. */
  stamp?: ImageSourcePropType;
}

interface PlateCard {
  mark?: PlateMark;
  note?: string;
  action?: "去缴费" | "申请月租车";
  deletable?: boolean;
}

/** What a resident reads of a plate and can do about it: it follows from the state of its monthly card. */
export function plateCard(plate: CarPlate): PlateCard {
  const { chargename = "", rate, memo } = plate;
  const charge = `${chargename}（${rate || ""}元/月）`;
  if (isShared(plate))
    return {
      mark: { text: "共享车牌", colour: colours.red },
      note: "亲，您的车牌是共享车牌，不支持申请月租车",
    };
  switch (Number(plate.useState ?? CardState.none)) {
    case CardState.none:
      return {
        mark: { text: "临时车牌", colour: colours.red },
        note: validity(plate),
        action: "申请月租车",
        deletable: true,
      };
    case CardState.valid:
      return { mark: timeLeft(plate), note: validity(plate), action: "去缴费" };
    case 3:
    case 5:
    case 6:
      return { mark: { text: "审核中", stamp: waiting }, note: charge };
    case CardState.unpaid:
      return { mark: { text: "未缴费", colour: colours.red }, note: charge, action: "去缴费" };
    case 7:
    case 8:
      return { mark: { text: "申请失败", stamp: refused }, note: memo, deletable: true };
    default:
      return { note: validity(plate) };
  }
}

function validity({ end }: CarPlate): string | undefined {
  return Number(end) ? `有效期${DateFormat.formatDate(Number(end) * 1000, "yyyy-MM-dd")}` : undefined;
}

function timeLeft({ end }: CarPlate): PlateMark | undefined {
  if (!Number(end)) return undefined;
  const days = Math.floor((Number(end) * 1000 - new Date().setHours(0, 0, 0, 0)) / DAY);
  if (days <= 0) return { text: "已过期", stamp: expired };
  return { text: `剩余${days}天`, colour: days > MANY_DAYS ? colours.green : colours.red };
}
