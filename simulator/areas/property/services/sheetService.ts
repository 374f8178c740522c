/*
 * Serves the release sheets of residents and makes the ones a household starts with. Requests and
 * past entries both go through `wishOf`, which fills in the names of house and applicant, and then
 * through `ReleaseSheets.apply`. Past sheets are then moved on with `decide`, as often as their
 * row says.
 */
import { people, RESIDENT, ROOM } from "../../../estate/home/people";
import { timeText } from "../../../estate/replies/timeText";
import { answering, Refusal, type Service } from "../../../estate/service";
import type { Scenario } from "../../../estate/state";
import { photoAddress } from "../../../host/handset/photos";
import { communityName, houseOf, housings } from "../../../host/houses";
import { Step } from "../../release/ReleaseStrips";
import { pageRecord } from "./pageRecord";
import { ReleaseSheets, type SheetWish } from "./ReleaseSheets";

const DAY = 24 * 3_600_000;
const { username, mobile } = people.resident;

interface Wish extends Pick<SheetWish, "xid" | "reason" | "items" | "imgList" | "userIcon"> {
  unitId: string;
  roomCode: string;
  releaseDateStamp: number;
}

function wishOf({ unitId, roomCode, releaseDateStamp, ...wish }: Wish): SheetWish {
  const house = houseOf(roomCode);
  // Checked against the house found by its room, so a room can't be paired with another unit. The
  // names below come from that house and the resident, not from the request.
  if (house?.uid !== unitId) throw new Refusal("500", "房屋不存在");
  return {
    ...wish,
    unitId,
    roomCode,
    unitName: communityName(unitId),
    buildingCode: house.bid,
    buildingName: house.building_name,
    roomName: house.room_name,
    userName: username,
    userPhone: mobile,
    releaseDate: timeText(releaseDateStamp),
  };
}

/** What was carried out, how many days ago, and who agreed before the last decided. */
const rows: [items: string, reason: string, daysAgo: number, agreed: number, refusal?: string][] = [
  ["双人沙发一张、茶几一张", "搬家", 0, 0],
  ["旧冰箱一台", "家电回收", 0, 1],
  ["钢琴一台", "送修", 1, 2],
  ["书柜两个、书桌一张", "搬家", 6, 3],
  ["洗衣机一台", "以旧换新", 12, 1, "请先缴清搬运押金"],
  ["床垫一张", "退货", 20, 0, ""],
  ["装修余料十二袋", "装修", 33, 2, "物品与登记不符"],
  ["健身车一台", "转让", 45, 2],
];

export function pastSheets(household: Scenario): ReleaseSheets {
  const sheets = new ReleaseSheets();
  if (household === "first-time") return sheets;
  const count = household === "large" ? 500 : 12;
  // Counts down to apply the oldest first. With 12 sheets and 8 rows, places 8 to 11 repeat the
  // first four rows, 60 days older.
  for (let index = count - 1; index >= 0; index -= 1) {
    const [items, reason, daysAgo, agreed, refusal] = rows[index % rows.length];
    // The extra hour leaves room for what follows: agreements 10, 20 and 30 minutes after applying
    // and a refusal after 50 all lie in the past, even for a sheet of today.
    const at = Date.now() - (daysAgo + Math.floor(index / rows.length) * 60) * DAY - 3_600_000;
    const sheet = sheets.apply(
      wishOf({
        xid: RESIDENT,
        unitId: housings.owner[0].uid,
        roomCode: ROOM,
        items,
        reason,
        imgList: index % 3 ? [] : [photoAddress("sofa.png"), "", photoAddress("boxes.png")],
        userIcon: index % 4 ? photoAddress("lin-xiao.png") : "",
        releaseDateStamp: new Date(at + DAY).setHours(0, 0, 0, 0),
      }),
      at,
    );
    for (let step = 1; step <= agreed; step += 1) sheets.decide(sheet, true, "", at + step * 600_000);
    // An empty refusal is still a refusal, as with the mattress; only `undefined` means that
    // nobody refused.
    if (refusal !== undefined) sheets.decide(sheet, false, refusal, at + 3_000_000);
  }
  sheets.note(sheets.all[1], Step.commented, "孙丽华", "请在上午搬运");
  return sheets;
}

export const sheetService: Service = (app, state) => {
  const { get, post } = answering(app, "/velt-server-api/outapi/veltapi/custapp/visitor/releaseScrip");
  const sheets = () => state().releaseSheets;

  get("/list", query =>
    pageRecord(
      sheets().all.filter(({ xid, unitId }) => xid === query.xid && unitId === query.unitId),
      query,
    ),
  );

  post("/operation", (body: Wish) => {
    if (!body.reason || !body.items) throw new Refusal("500", "请填写完整");
    sheets().apply(wishOf(body));
  });

  // Comes after `/list`, which this pattern would match too. The id is compared as text, the form
  // it has in a path.
  get("/:id", ({ id }) => {
    const sheet = sheets().all.find(one => String(one.id) === id);
    if (!sheet) throw new Refusal("404", "放行申请不存在");
    return sheet;
  });
};
