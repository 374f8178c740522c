import type { PassVoucher } from "../PassVoucher";

/** "02-10~02-20" */
export const journeyDays = ({ outDateBegin = "", outDateEnd = "" }: PassVoucher): string =>
  `${outDateBegin.slice(5)}~${outDateEnd.slice(5)}`;

/** "08:30~19:00", of every day. */
export const journeyHours = ({ outTimeBegin = "", outTimeEnd = "" }: PassVoucher): string =>
  `${outTimeBegin.slice(0, 5)}~${outTimeEnd.slice(0, 5)}`;
