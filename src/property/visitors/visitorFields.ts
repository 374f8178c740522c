/*
 * Describes the text fields and times of a visit once, for the form and the read-only view alike.
 */
import type { TextInputProps } from "react-native";

/**
 * Each name is a key of both the draft and the record, so one table can index either.
 */
export type VisitorField = "visitorName" | "telephone" | "plate";

interface Field extends Pick<TextInputProps, "maxLength" | "keyboardType"> {
  name: VisitorField;
  title: string;
}

/** Who comes. */
export const visitorFields: readonly Field[] = [
  { name: "visitorName", title: "访客姓名", maxLength: 50 },
  { name: "telephone", title: "手机号码", keyboardType: "numeric" },
  { name: "plate", title: "车牌号码", maxLength: 18 },
];

/** From when until when. */
export const visitTimes = { visitTime: "开始时间", leaveTime: "结束时间" } as const;
/**
 * Derived from the labels, so a time can't lack one.
 */
export type VisitTime = keyof typeof visitTimes;
