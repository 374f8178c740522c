/*
 * Ties the names under which the strip forms are opened to their screens, with example parameters
 * for those that are about an existing strip.
 */
import type { RouteTable } from "../../common/RouteTable";
import { ReleaseApplyDetail } from "./apply/ReleaseApplyDetail";
import { ReleaseListComment } from "./comments/ReleaseListComment";
import { RemindToRead } from "./comments/RemindToRead";
import { ReleaseCheck } from "./ReleaseCheck";
import { ReleaseRevoke } from "./ReleaseRevoke";

/**
 * Builds a new object at each call, so a screen can't change another's example.
 */
const someStrip = () => ({ xid: "xid-1001", userId: "user-1001", id: 60_011 });

/**
 * `ReleaseRevoke` takes the strip's id as `releaseId`, hence its own example.
 */
export const stripFormRoutes = {
  ReleaseApplyDetail: { screen: () => ReleaseApplyDetail },
  ReleaseCheck: { screen: () => ReleaseCheck, example: someStrip },
  ReleaseListComment: { screen: () => ReleaseListComment, example: someStrip },
  RemindToRead: { screen: () => RemindToRead, example: someStrip },
  ReleaseRevoke: { screen: () => ReleaseRevoke, example: () => ({ xid: "xid-1001", releaseId: 60_011 }) },
} satisfies RouteTable;
