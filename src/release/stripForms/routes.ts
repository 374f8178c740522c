import type { RouteTable } from "../../common/RouteTable";
import { ReleaseApplyDetail } from "./apply/ReleaseApplyDetail";
import { ReleaseListComment } from "./comments/ReleaseListComment";
import { RemindToRead } from "./comments/RemindToRead";
import { ReleaseCheck } from "./ReleaseCheck";
import { ReleaseRevoke } from "./ReleaseRevoke";

const someStrip = () => ({ xid: "xid-1001", userId: "user-1001", id: 60_011 });

export const stripFormRoutes = {
  ReleaseApplyDetail: { screen: () => ReleaseApplyDetail, title: "放行申请" },
  ReleaseCheck: { screen: () => ReleaseCheck, title: "放行审批", example: someStrip },
  ReleaseListComment: { screen: () => ReleaseListComment, title: "评论", example: someStrip },
  RemindToRead: { screen: () => RemindToRead, title: "提醒谁看", example: someStrip },
  ReleaseRevoke: {
    screen: () => ReleaseRevoke,
    title: "撤回放行条",
    example: () => ({ xid: "xid-1001", releaseId: 60_011 }),
  },
} satisfies RouteTable;
