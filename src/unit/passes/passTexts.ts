/*
 * Turns the fields of a pass into what is shown for it: the content of its code, its title, and
 * the words and colour of its status. Types and statuses go through `Number` first, so digits that
 * arrive as text work as well.
 */
import { colours } from "../../common/colours";
import { ApplyType, PassStatus, PassType, type PassVoucher } from "../PassVoucher";

/** What the code of a pass says to whoever scans it. */
export const passQrText = ({ passType, id }: Pick<PassVoucher, "passType" | "id">): string =>
  `passVoucher_${Number(passType)}_${Number(id)}`;

/**
 * Whatever isn't `self` reads as family, and whatever isn't `entryAndExit` as a return pass, so a
 * missing type still gives a title.
 */
export const passTitle = ({ applyType, passType }: PassVoucher): string =>
  (Number(applyType) === ApplyType.self ? "个人" : "家属") +
  (Number(passType) === PassType.entryAndExit ? "出入凭证" : "返程小区凭证");

const statuses: Record<number, { text: string; colour: string }> = {
  [PassStatus.underReview]: { text: "审核中", colour: colours.green },
  [PassStatus.valid]: { text: "有效", colour: colours.green },
  [PassStatus.refused]: { text: "拒绝", colour: colours.rose },
  [PassStatus.deleted]: { text: "已删除", colour: colours.grey },
  [PassStatus.expired]: { text: "失效", colour: colours.grey },
};

/**
 * An undefined status becomes NaN, finds no entry and falls back to 失效, as does an unknown number.
 */
export const passStatus = ({ entryRecordStatus }: PassVoucher) =>
  statuses[Number(entryRecordStatus)] ?? { text: "失效", colour: colours.green };
