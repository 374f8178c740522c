import type { ServiceProcessEntry } from "../../property/details/ProgressList";

/** A resident's request to carry large things out of the estate, as the platform keeps it. */
export interface ReleaseSheetModel {
  id: number;
  status: number;
  reason?: string | null;
  items?: string | null;
  imgList?: string[] | null;
  userName?: string | null;
  /** The address of their picture. */
  userIcon?: string | null;
  unitName?: string | null;
  buildingName?: string | null;
  roomName?: string | null;
  /** "2024-05-31 00:00:00", as the next one. */
  releaseDate?: string | null;
  reqTime?: string | null;
  /** The oldest first. */
  log?: ReleaseSheetLogModel[] | null;
}

interface ReleaseSheetLogModel {
  fromUserName?: string | null;
  opType?: number | null;
  opTime: string;
  /** Why, or a comment. */
  content?: string | null;
}

/** By `status`. */
const statuses = new Map([
  [1, "待业主审核"],
  [2, "待物业审核"],
  [3, "已拒绝"],
  [4, "待放行"],
  [5, "已放行"],
  [6, "已过期"],
]);

const steps = new Map([
  [1, "发起申请"],
  [2, "业主同意"],
  [3, "业主拒绝"],
  [4, "物业同意"],
  [5, "物业拒绝"],
  [6, "门卫放行"],
  [7, "门卫拒绝"],
  [8, "评论"],
  [9, "已取消"],
  [10, "编辑"],
]);

export const sheetStatus = ({ status }: ReleaseSheetModel): string => statuses.get(status) ?? "";

export const sheetHouse = ({ unitName, buildingName, roomName }: ReleaseSheetModel): string =>
  [unitName, buildingName, roomName].join("");

/** What has become of a sheet, the newest first. */
export const sheetProgress = ({ log }: ReleaseSheetModel): ServiceProcessEntry[] =>
  (log ?? []).map(entry => ({ content: stepText(entry), createDate: entry.opTime })).reverse();

function stepText({ opType, fromUserName, content }: ReleaseSheetLogModel): string {
  if (!opType) return `${fromUserName ?? ""}发起申请`;
  return [steps.get(opType), content].filter(Boolean).join("，");
}
