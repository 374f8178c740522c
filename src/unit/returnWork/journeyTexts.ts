import type { PassVoucher } from "../PassVoucher";

/** "02-10~02-20" */
export const journeyDays = ({ outDateBegin, outDateEnd }: PassVoucher): string =>
  [outDateBegin, outDateEnd].map(day => day?.slice(5)).join("~");

/** "08:30~19:00", of every day. */
export const journeyHours = ({ outTimeBegin, outTimeEnd }: PassVoucher): string =>
  [outTimeBegin, outTimeEnd].map(time => time?.slice(0, 5)).join("~");
