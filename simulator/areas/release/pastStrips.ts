/*
 * Makes the strips a household starts with by applying for each one and then deciding as its row
 * says, so that statuses and logs come from `ReleaseStrips` itself. The order counts: a strip is
 * applied for, then agreed to, then refused or withdrawn. Once all exist, `chat` adds talk to one
 * of them.
 */
import type { HouseRecord } from "../../../src/host/HouseRecord";
import type { Scenario } from "../../estate/state";
import { photoAddress } from "../../host/handset/photos";
import { housings } from "../../host/houses";
import { approverOf, guard, neighbour, nextToDecide, office, partner, residentIn } from "./peopleOfStrips";
import { dayOf, type Person, ReleaseStrips, Step } from "./ReleaseStrips";

const DAY = 24 * 3_600_000;
const MINUTE = 60_000;

const [home, letOut] = housings.owner;
const [rented] = housings.tenant;

interface Past {
  items: string;
  reason: string;
  daysAgo: number;
  house: HouseRecord;
  /** The resident, unless named. */
  user?: Person;
  /** How many have agreed. */
  agreed: number;
  /** Why the next one didn't. */
  refusal?: string;
  withdrawn?: string;
}

const past: Past[] = [
  { items: "婴儿床一张、玩具两箱", reason: "送给朋友", daysAgo: 0, house: home, user: partner, agreed: 0 },
  { items: "书桌一张、转椅一把", reason: "搬到办公室", daysAgo: 0, house: home, agreed: 0 },
  { items: "洗衣机一台", reason: "以旧换新", daysAgo: 1, house: home, agreed: 1 },
  {
    items: "行李箱四个、电脑一台",
    reason: "退租搬家",
    daysAgo: 1,
    house: letOut,
    user: neighbour,
    agreed: 0,
  },
  { items: "钢琴一台", reason: "送修", daysAgo: 2, house: home, agreed: 2 },
  {
    items: "装修余料十二袋",
    reason: "装修",
    daysAgo: 4,
    house: home,
    agreed: 1,
    refusal: "请先预约垃圾清运",
  },
  { items: "双人沙发一张", reason: "二手转让", daysAgo: 9, house: home, agreed: 3 },
  { items: "冰箱一台", reason: "退货", daysAgo: 15, house: home, agreed: 0, withdrawn: "不再需要搬出" },
  {
    items: "电视机一台、音箱两只",
    reason: "借给亲戚",
    daysAgo: 21,
    house: home,
    user: partner,
    agreed: 0,
    refusal: "周末还要用",
  },
  { items: "自行车两辆", reason: "郊外骑行", daysAgo: 33, house: home, agreed: 2, refusal: "物品与登记不符" },
  { items: "衣物八箱、床垫一张", reason: "搬入新居", daysAgo: 90, house: rented, agreed: 3 },
  { items: "餐桌一张、餐椅六把", reason: "旧家具回收", daysAgo: 120, house: home, agreed: 3 },
];

const pictures = ["boxes.png", "hallway.png", "pipe.png"].map(photoAddress);

/** The strips of a household up to now, each moved on by those who had to decide. */
export function pastStrips(household: Scenario): ReleaseStrips {
  const strips = new ReleaseStrips();
  if (household === "first-time") return strips;
  const count = household === "large" ? 500 : past.length;
  // Counts down because `apply` puts each strip at the front and numbers it by the length so far.
  // Of the usual 12, row 0 comes last, stands first and gets id 60012, to which the link in
  // `release` points.
  for (let index = count - 1; index >= 0; index -= 1) {
    const { daysAgo, house, user = residentIn(house), agreed, ...rest } = past[index % past.length];
    const { items, reason, refusal, withdrawn } = rest;
    // Rounds are 150 days apart, more than the 120 of the oldest row, which keeps the order. The
    // 90 minutes leave room for all steps: agreements come 10 to 30 minutes after applying, a
    // refusal or withdrawal after 60, still half an hour ago.
    const at = Date.now() - (daysAgo + Math.floor(index / past.length) * 150) * DAY - 90 * MINUTE;
    const owner = approverOf(house);
    const strip = strips.apply(
      {
        items,
        reason,
        images: pictures.slice(0, (index * 2) % 4),
        releaseDateStamp: dayOf(at + DAY),
      },
      { user, owner, house },
      at,
    );
    // Whose turn it is has to be asked anew at each step, since every agreement changes it. Three
    // agreements lead from applied to let out.
    for (let step = 1; step <= agreed; step += 1)
      strips.decide(strip, true, nextToDecide(strip), { at: at + step * 10 * MINUTE });
    const after = { at: at + 60 * MINUTE };
    if (refusal) strips.decide(strip, false, nextToDecide(strip), { ...after, content: refusal });
    // Works only while the strip is as applied for or was refused by owner or office; a row with
    // `withdrawn` and one agreement would throw.
    if (withdrawn) strips.withdraw(strip, withdrawn, after.at);
  }
  chat(strips);
  return strips;
}

/** One strip is much talked about, so that its log has more than a page. */
function chat(strips: ReleaseStrips): void {
  // Place 4 is the piano, which the gate still has to decide about; comments leave its status
  // alone.
  const strip = strips.all[4];
  const remind = [guard, partner].map(({ name }) => ({ userName: name }));
  const { user } = strip;
  const lines: [Person, string][] = [
    [office, "钢琴请走货梯"],
    [user, "好的，搬运公司上午到"],
    [guard, "货梯九点以后可用"],
    [user, "有四位师傅，一辆货车"],
    [office, "请提前登记车牌"],
    [user, "车牌粤B12345"],
    [guard, "已登记"],
    [user, "大概需要半小时"],
    [office, "请注意保护电梯内饰"],
  ];
  // These run from 40 to 16 minutes ago, 3 minutes apart. The last comment below has no time and
  // so is stamped now, which keeps the log newest first.
  for (const [index, [by, content]] of lines.entries())
    strips.note(strip, Step.commented, by, { content, at: Date.now() - (40 - index * 3) * MINUTE });
  strips.note(strip, Step.commented, user, { content: "师傅已经出发", remind, images: pictures.slice(0, 2) });
}
