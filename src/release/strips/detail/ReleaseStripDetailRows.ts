/*
 * Turns a strip's record into the nested lists that the editing form receives from the detail
 * page. The rows are told apart by position, so their order in `detailRows` has to match the tuple
 * type. Gaps are filled on the way, so that names, icons and log contents are texts.
 */
import { listFrom } from "../../../common/replies";
import {
  type Code,
  type ReleaseStripLog,
  type ReleaseStripPerson,
  type ReleaseStripRecord,
  remindText,
} from "../ReleaseStrip";

type LogRow = Omit<ReleaseStripLog, "remind"> & { remind: string };

/** A strip as the form takes it that edits one: its rows, and its log. */
export type ReleaseStripDetailRows = [
  [
    head: { detailStr: Code; status: Code; statusStr: string },
    applicant: ReleaseStripPerson,
    address: { detailStr: string },
    releaseDay: { detailStr: string; postponeDays?: string; releaseDateStamp: number },
    reason: { detailStr: string },
    goods: { detailStr: string; imageArray: string[] },
    application: { detailStr: string; user: ReleaseStripPerson; owner?: ReleaseStripPerson },
  ],
  LogRow[],
];

/**
 * Keeps the other fields as they are. Without a person it gives an empty name and icon.
 */
const named = ({ name = "", icon = "", ...person }: ReleaseStripPerson = {}) => ({ ...person, name, icon });

export function detailRows(strip: ReleaseStripRecord): ReleaseStripDetailRows {
  const { id, status, statusStr, releaseDate, postponeDays, releaseDateStamp, owner } = strip;
  // Made once and used twice: the applicant's row and the application's row hold the same object.
  const user = named(strip.user);
  return [
    [
      { detailStr: id, status, statusStr },
      user,
      { detailStr: strip.fullAddress },
      { detailStr: releaseDate, postponeDays, releaseDateStamp },
      { detailStr: strip.reason },
      { detailStr: strip.items, imageArray: listFrom(strip.images) },
      { detailStr: strip.requestTime, user, owner },
    ],
    listFrom(strip.logs).map(entry => ({
      ...entry,
      content: entry.content ?? "",
      user: named(entry.user),
      images: listFrom(entry.images),
      remind: remindText(entry),
    })),
  ];
}
