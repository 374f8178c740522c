import type { RouteTable } from "../../common/RouteTable";
import { CommunityList } from "./list/CommunityList";
import { CommunityResult } from "./result/CommunityResult";
import { VoteInfo } from "./VoteInfo";
import { CommunityDescription } from "./voting/CommunityDescription";
import { CommunityDetailPage } from "./voting/CommunityDetailPage";

const election = () => ({ xid: "xid-1001", unitId: "unit-7", id: 316 });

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
  CommunityList: { screen: () => CommunityList, title: "社区投票" },
  CommunityDetailPage: { screen: () => CommunityDetailPage, title: "投票详情", example: election },
  CommunityDescription: {
    screen: () => CommunityDescription,
    title: "选项详情",
    example: () => ({ selectIndex: 0, vote: { data: candidates() } }),
  },
  CommunityResult: { screen: () => CommunityResult, title: "投票结果", example: election },
} satisfies RouteTable;
