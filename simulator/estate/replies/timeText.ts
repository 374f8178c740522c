import { DateFormat } from "../../../src/common/DateFormat";

/** "2024-05-31 09:05:00". */
export const timeText = (at: number): string => DateFormat.formatDate(at, "yyyy-MM-dd hh:mm:ss");
