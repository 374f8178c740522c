/*
 * Makes a household's past visitors, lists them by resident and unit, and takes new ones. Times of
 * a new visit come in as numbers, are compared as such and are stored as text. New visitors go to
 * the front of the state's list, so the latest entry comes first.
 */
import { COMMUNITY, RESIDENT, ROOM } from "../../../estate/home/people";
import { timeText } from "../../../estate/replies/timeText";
import { answering, Refusal, type Service } from "../../../estate/service";
import type { Scenario } from "../../../estate/state";
import { photoAddress } from "../../../host/handset/photos";
import { COMMUNITY_NAME, communityName } from "../../../host/houses";
import { pageRecord } from "./pageRecord";

const HOUR = 3_600_000;
const WEEK = 7 * 24 * HOUR;

/** A visitor whom a resident expects, and the house to which they come. */
export interface Visitor {
  id: number;
  visitorId: number;
  xid: string;
  unitId: string;
  unitName: string;
  buildingCode: string;
  buildingName: string;
  roomCode: string;
  roomName: string;
  visitorName: string;
  telephone: string;
  /** As texts, "2024-05-31 09:05:00". */
  visitTime: string;
  leaveTime: string;
  reason: string;
  plate?: string;
  faceImage?: string;
}

const house = {
  xid: RESIDENT,
  unitId: COMMUNITY,
  unitName: COMMUNITY_NAME,
  buildingCode: "building-3栋",
  buildingName: "3栋",
  roomCode: ROOM,
  roomName: "1201",
};

const guests: Pick<Visitor, "visitorName" | "telephone" | "reason" | "plate" | "faceImage">[] = [
  {
    visitorName: "何雨晴",
    telephone: "13900002001",
    reason: "老同学来家里吃饭",
    plate: "粤B12345",
    faceImage: photoAddress("lin-xiao.png"),
  },
  { visitorName: "马师傅", telephone: "13900002002", reason: "安装空调" },
  { visitorName: "林建国", telephone: "13800001003", reason: "", plate: "粤A66B08" },
];

/** The newest first; the first of them is still to come. */
export const pastVisitors = (household: Scenario): Visitor[] =>
  Array.from({ length: household === "first-time" ? 0 : 13 }, (_, index) => {
    // Visits are 80 hours apart: the first comes in 5 hours, the second came 75 hours ago, the
    // last of the 13 came 955 hours ago.
    const comes = Date.now() + (5 - index * 80) * HOUR;
    return {
      ...house,
      ...guests[index % guests.length],
      id: 700 - index,
      visitorId: 1700 - index,
      visitTime: timeText(comes),
      leaveTime: timeText(comes + 4 * HOUR),
    };
  });

export const visitorService: Service = (app, state) => {
  const { get, post } = answering(app, "/velt-server-api/outapi/veltapi/custapp/visitor");

  get("/list", query =>
    pageRecord(
      state().visitors.filter(({ xid, unitId }) => xid === query.xid && unitId === query.unitId),
      query,
    ),
  );

  post("/add", ({ visitTime, leaveTime, ...body }) => {
    const { visitors } = state();
    if (!body.visitorName || !body.telephone || !body.faceImage) throw new Refusal("500", "请填写完整");
    // Written as a negated test so that missing times, whose comparisons are false, are refused
    // too. Exactly seven days passes; leaving at the moment of arrival doesn't.
    if (!(leaveTime > visitTime && leaveTime - visitTime <= WEEK))
      throw new Refusal("500", "来访时间须在七天以内");
    // Starts above the past ids 688 to 700: with 13 visitors the next is 714, with none 701. It
    // has to be taken before `unshift` lengthens the list, and stays unique as long as no visitor
    // is removed.
    const id = 701 + visitors.length;
    visitors.unshift({
      ...body,
      id,
      visitorId: 1000 + id,
      unitName: communityName(body.unitId),
      visitTime: timeText(visitTime),
      leaveTime: timeText(leaveTime),
    });
  });
};
