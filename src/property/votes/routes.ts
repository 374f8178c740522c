/*
 * Maps the names of the vote screens to their classes, with example parameters for those that need
 * a vote. Each class sits behind a function, so it is looked up when the screen is asked for.
 */
import type { RouteTable } from "../../common/RouteTable";
import { CommunityList } from "./list/CommunityList";
import { CommunityResult } from "./result/CommunityResult";
import { VoteInfo } from "./VoteInfo";
import { CommunityDescription } from "./voting/CommunityDescription";
import { CommunityDetailPage } from "./voting/CommunityDetailPage";

const election = () => ({ xid: "xid-1001", unitId: "unit-7", id: 316 });

/**
 * Built anew at each call, as choosing changes a VoteInfo's options. The ids 0 and 1 become the
 * texts "0" and "1".
 */
const candidates = () =>
  new VoteInfo({
    status: "2",
    beginTime: 0,
    endTime: Date.now(),
    serverTimeStamp: Date.now(),
    enableOption: 1,
    voteOptions: ["周敏", "林建国"].map((title, id) => ({
      id,
      title,
      voteCount: 0,
      detail: `<p>${title}</p>`,
    })),
  });

export const voteRoutes = {
  CommunityList: { screen: () => CommunityList },
  CommunityDetailPage: { screen: () => CommunityDetailPage, example: election },
  CommunityDescription: {
    screen: () => CommunityDescription,
    example: () => ({ selectIndex: 0, vote: { data: candidates() } }),
  },
  CommunityResult: { screen: () => CommunityResult, example: election },
} satisfies RouteTable;
