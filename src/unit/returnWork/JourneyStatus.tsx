/*
 * Turns the status of an application into a badge, rose for a refusal and green otherwise.
 */
import { colours } from "../../common/colours";
import { PassStatus, type PassVoucher } from "../PassVoucher";
import { StatusBadge } from "../StatusBadge";

/**
 * A status without an entry here gives the badge no text.
 */
const texts: Record<number, string> = {
  [PassStatus.underReview]: "已提交",
  [PassStatus.valid]: "已通过",
  [PassStatus.refused]: "未通过",
};

/**
 * Converted first, so a status that comes as a string also matches.
 */
export const isRefused = ({ entryRecordStatus }: PassVoucher): boolean =>
  Number(entryRecordStatus) === PassStatus.refused;

/** What the estate has decided. */
export const JourneyStatus = ({ journey }: { journey: PassVoucher }) => (
  <StatusBadge
    text={texts[Number(journey.entryRecordStatus)]}
    colour={isRefused(journey) ? colours.rose : colours.green}
  />
);
