/*
 * Makes the orders a household already has by playing their history through `ServiceOrders`
 * instead of writing finished records. Each row of the table says what was ordered, how long ago
 * and how far it came; `wishOf` turns it into a wish, and `replay` files it and takes the steps up
 * to that point. `older` adds rated orders until repairs, complaints and praise reach their
 * totals. `pastOrders` numbers all rows first and then replays them from the oldest to the newest.
 */
import { DateFormat } from "../../../../src/common/DateFormat";
import { COMMUNITY, people, RESIDENT, ROOM } from "../../../estate/home/people";
import type { Scenario } from "../../../estate/state";
import { photoAddress } from "../../../host/handset/photos";
import { COMMUNITY_NAME } from "../../../host/houses";
import { dictionary } from "./dictionary";
import { OrderStatus, type OrderWish, ProjectType, ServiceOrders } from "./ServiceOrders";
import { staff } from "./staff";

const HOUR = 3_600_000;
const { complaint, praise, publicRepair, repair, report } = ProjectType;

/** How far the office and the resident have come with an order. */
type Step =
  "filed" | "read" | "working" | "quoted" | "toPay" | "toConfirm" | "paid" | "rated" | "withdrawn" | "closed";

interface Past extends Partial<OrderWish> {
  stars?: number;
  said?: string;
}

/** Ten o'clock. */
const tomorrow = (): string => `${DateFormat.formatDate(Date.now() + 24 * HOUR, "yyyy-MM-dd")} 10:00:00`;

type Row = [projectType: number, kind: string, hoursAgo: number, step: Step, detail: string, more?: Past];

const pipe = photoAddress("pipe.png");
const hallway = photoAddress("hallway.png");
/** As the photo store wrote it for a while: its own domain stands before the whole address. */
const doubled = (address: string): string =>
  address.startsWith("https://") ? `https://media.estate.invalid/${address}` : address;

/** The ids of those to which messages point are fixed: the kind, and the place in this table. */
const rows: Row[] = [
  [
    repair,
    "水管漏水",
    2,
    "filed",
    "厨房洗菜盆下方的水管一直滴水，地柜已经泡湿了。",
    {
      imgUrls: [pipe, hallway],
      startExpectDate: tomorrow(),
      expectPersonName: staff[0].userName,
    },
  ],
  [repair, "灯具维修", 9, "read", "主卧吸顶灯不亮，换过灯泡仍然不行。"],
  [
    repair,
    "空调维修",
    26,
    "quoted",
    "客厅空调制冷效果差，外机有异响。",
    { expectPersonName: staff[2].userName },
  ],
  [repair, "下水道堵塞", 50, "toPay", "卫生间地漏返水，需要疏通。", { imgUrls: [pipe] }],
  [repair, "门窗维修", 75, "toConfirm", "阳台推拉门滑轮损坏，关不严。"],
  [repair, "电路故障", 120, "paid", "厨房插座跳闸。"],
  [
    repair,
    "可视对讲",
    200,
    "rated",
    "室内对讲机没有声音。",
    { stars: 5, said: "师傅很准时，十分钟就修好了。" },
  ],
  [repair, "墙面渗水", 300, "withdrawn", "次卧外墙有水渍。"],
  [repair, "其他维修", 400, "closed", "窗外有施工噪音，以为是管道。"],
  [
    publicRepair,
    "灯具维修",
    30,
    "working",
    "小区东门路灯不亮。",
    { roomName: undefined, buildingName: undefined, imgUrls: [photoAddress("street-lamp.png")] },
  ],
  [
    complaint,
    "噪音扰民",
    1,
    "filed",
    "楼上晚上十一点以后还在拖动家具，已经连续三天了。",
    {
      imgUrls: [doubled(hallway), "", pipe],
    },
  ],
  [complaint, "停车秩序", 30, "working", "消防通道上总停着一辆白色轿车。", { imgUrls: [hallway] }],
  [
    complaint,
    "环境卫生",
    60,
    "toConfirm",
    "三栋负一层垃圾桶没有及时清理。",
    { imgUrls: [photoAddress("bins.png")] },
  ],
  [complaint, "装修违规", 150, "rated", "隔壁周末中午装修施工。", { stars: 3, said: "处理有点慢。" }],
  [complaint, "服务态度", 260, "withdrawn", "门岗态度生硬。"],
  [complaint, "其他投诉", 500, "closed", "快递柜位置不方便。"],
  [report, "电梯故障", 4, "filed", "三栋二号电梯关门时有异响。", { imgUrls: [photoAddress("lift.png")] }],
  [report, "消防隐患", 40, "working", "十二楼消防栓门关不上。"],
  [report, "道路照明", 90, "toConfirm", "中心花园的地灯坏了两盏。"],
  [report, "绿化养护", 220, "rated", "南门的桂花树倒了。", { stars: 4 }],
  [
    praise,
    "个人表扬",
    20,
    "filed",
    "孙管家帮我把遗失的钱包送到家里，非常感谢！",
    {
      praisePersonAccount: staff[5].userId,
      praisePersonName: staff[5].userName,
      imgUrls: [photoAddress("boxes.png"), "", hallway],
    },
  ],
  [praise, "团队表扬", 70, "toPay", "保安队暴雨天帮住户推车，点赞。"],
];

function wishOf([projectType, kind, , , detail, more]: Row): OrderWish {
  // The dictionary lookup treats public repairs as repairs, so a broken lamp has the same code in
  // both. A kind that isn't found gives an empty code.
  const parent = String(projectType === publicRepair ? repair : projectType);
  const { itemCode = "" } =
    dictionary.find(({ itemName, parentItemCode }) => itemName === kind && parentItemCode === parent) ?? {};
  // `more` is spread last so that it wins, even with `undefined`: the public repair clears the
  // room and building names that way.
  return {
    xid: RESIDENT,
    areaId: COMMUNITY,
    areaName: COMMUNITY_NAME,
    projectType,
    projectSecondType: itemCode,
    detail,
    imgUrls: [],
    buildingName: "3栋",
    buildingCode: "building-3栋",
    roomName: "1201",
    roomCode: ROOM,
    userName: people.resident.username,
    userTel: people.resident.mobile,
    ...more,
  };
}

/** Lets the office and the resident do what they have done since. */
function replay(orders: ServiceOrders, row: Row, id: number): void {
  const [, , hoursAgo, step, , { stars = 5, said, expectPersonName = staff[1].userName } = {}] = row;
  // A moment between filing and now, as a fraction of the way: for an order of 200 hours ago,
  // `at(0)` is the filing, `at(0.5)` 100 hours ago and `at(0.7)` 60 hours ago. With fractions from
  // 0 to 1 no step falls into the future.
  const at = (part: number) => Date.now() - hoursAgo * HOUR * (1 - part);
  const order = orders.file(wishOf(row), id, at(0));
  if (step === "filed") return;
  if (step === "read") order.status = OrderStatus.read;
  else if (step === "withdrawn") orders.withdraw(order, at(0.1));
  else if (step === "closed") orders.close(order, at(0.2));
  else {
    // The remaining steps share one path and leave it at different points: work under way stops
    // after the acceptance, a quote after the charge, and the others go on to be finished.
    orders.accept(order, expectPersonName, at(0.1));
    if (step === "working") return;
    if (step === "quoted") {
      orders.charge(order, 80_00, 40_00);
      return;
    }
    const hasFee = step === "toPay" || step === "paid";
    orders.finish(order, hasFee ? 60_00 : 0, hasFee ? 25_50 : 0, at(0.5));
    if (step === "paid") orders.paid(order, at(0.6));
    // A paid order is confirmed as well, after the payment; its row names no stars, so it gets the
    // default of 5.
    if (step === "rated" || step === "paid") orders.confirm(order, stars, said, at(0.7));
  }
}

/** Older repairs fill two pages and a part of a third; complaints fill exactly one. A large household has 500 of
 * each. */
function older(household: Scenario): Row[] {
  // Totals that include the table above: 23 repairs less the 9 listed leaves 14 to add, 10
  // complaints less 6 leaves 4.
  const counts = household === "large" ? [500, 500, 500] : [23, 10, 12];
  return [repair, complaint, praise].flatMap((projectType, place) => {
    const known = rows.filter(row => row[0] === projectType);
    return Array.from({ length: counts[place] - known.length }, (_, index): Row => {
      const [, kind, , , detail] = known[index % known.length];
      // Starts at 600 hours, beyond the 500 of the oldest row in the table, and goes back 70 hours
      // each time. Stars run 3, 4, 5 and over again.
      return [projectType, kind, 600 + index * 70, "rated", detail, { stars: 3 + (index % 3) }];
    });
  });
}

export function pastOrders(household: Scenario): ServiceOrders {
  const orders = new ServiceOrders();
  if (household === "first-time") return orders;
  // Ids are given before sorting, from the type and the place in the table, so age doesn't affect
  // them. A row put in the middle moves the ids of all after it.
  const all = [...rows, ...older(household)].map((row, index) => ({ row, id: row[0] * 10_000 + index }));
  for (const { row, id } of all.sort((a, b) => b.row[2] - a.row[2])) replay(orders, row, id);
  return orders;
}
