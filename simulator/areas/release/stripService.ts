/*
 * Answers the app's requests about release strips: lists, details, applications, edits, the
 * owner's decision, comments and withdrawals. Handlers for an existing strip look it up through
 * `stripOf` or `ownStripOf`, which refuse strips the caller may not see or change, then check the
 * request and leave the change itself to the `ReleaseStrips` in the state. Screens get strips
 * through `told`, which derives the texts from the status and from a clock that the simulator can
 * put ahead.
 */
import { DateFormat } from "../../../src/common/DateFormat";
import { people, RESIDENT } from "../../estate/home/people";
import { pageOf } from "../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../estate/service";
import { houseOf } from "../../host/houses";
import { approverOf, guard, neighbour, office, partner, Role, residentIn } from "./peopleOfStrips";
import {
  dayOf,
  isOpen,
  type Person,
  type ReleaseStrips,
  Step,
  type StoredStrip,
  type StripWish,
} from "./ReleaseStrips";

const DAY = 24 * 3_600_000;

const statusTexts: Record<number, string> = {
  [Step.applied]: "待业主审批",
  [Step.ownerAgreed]: "待物业审批",
  [Step.ownerRefused]: "业主已拒绝",
  [Step.officeAgreed]: "待门岗放行",
  [Step.officeRefused]: "物业已拒绝",
  [Step.letOut]: "已放行",
  [Step.gateRefused]: "门岗已拒绝",
  [Step.withdrawn]: "已撤回",
};

/** What residents give as reasons for taking a strip back. The last one they put in their own words. */
const withdrawReasons = [
  { typeId: 1, remark: "不再需要搬出物品" },
  { typeId: 2, remark: "放行日期有变" },
  { typeId: 3, remark: "其他原因" },
];

/** Whom a comment can be brought to. */
const readers: Person[] = [office, guard, partner, neighbour];

/**
 * The check for an empty text is needed because `"".split(",")` gives `[""]`, which would count as
 * one image.
 */
const splitImages = (imageStr?: string): string[] => (imageStr ? imageStr.split(",") : []);

/** Whether a person may see a strip. */
const concerns = ({ user, owner }: StoredStrip, xid: string): boolean =>
  xid === RESIDENT && [user, owner].some(({ id }) => id === people.resident.hostUserId);

function stripOf({ all }: ReleaseStrips, { xid, id }: { xid: string; id: string | number }): StoredStrip {
  // Ids are compared as text because a request may carry a number or a string. A strip that
  // doesn't concern the caller gets the same 404 as one that doesn't exist.
  const strip = all.find(one => String(one.id) === String(id) && concerns(one, xid));
  if (!strip) throw new Refusal("404", "放行条不存在");
  return strip;
}

/** The applicant's own strip. */
function ownStripOf(strips: ReleaseStrips, body: { xid: string; id: string | number }): StoredStrip {
  const strip = stripOf(strips, body);
  // Seeing a strip isn't enough here: the resident also sees strips as their owner, and may decide
  // on those but not edit or withdraw them.
  if (strip.user.id !== people.resident.hostUserId) throw new Refusal("500", "只有申请人可以修改或撤回");
  return strip;
}

/** The strip as screens read it. */
function told(strip: StoredStrip, now: number) {
  // `house` and `logs` are split off so that they don't go out with the rest: the house is told as
  // an address, and `/detail` adds a few logs itself.
  const { house, logs, ...rest } = strip;
  const { status, user, releaseDateStamp } = rest;
  // Whole days since the release date. With a stamp of midnight on 31 May and a clock at 10:00 on
  // 2 June, 58 hours make 2 days and the text is "已延期2天". On the release day itself the result is
  // 0, and before it negative, so no delay is told.
  const late = Math.floor((now - releaseDateStamp) / DAY);
  const text = statusTexts[status];
  // For applicants with a role above the gate, "待业主审批" turns into "待管理员审批". Status texts without
  // "业主" come through `replace` unchanged.
  return {
    ...rest,
    statusStr: user.type > Role.gate ? text.replace("业主", "管理员") : text,
    fullAddress: `${house.unit_name}${house.building_name}${house.room_name}`,
    releaseDate: DateFormat.formatDate(releaseDateStamp, "yyyy-MM-dd"),
    postponeDays: isOpen(strip) && late > 0 ? `已延期${late}天` : "",
  };
}

interface WishBody {
  reason: string;
  items: string;
  /** "2024-5-31". */
  date: string;
  imageStr?: string;
  unitId: string;
  roomCode: string;
  userType: string | number;
}

/**
 * A date that gives no time, or `NaN`, falls back to today through the `||`.
 */
const wishOf = ({ reason, items, date, imageStr }: WishBody): StripWish => ({
  reason,
  items,
  images: splitImages(imageStr),
  releaseDateStamp: DateFormat.parserDateString(date)?.getTime() || dayOf(Date.now()),
});

/** The house that a request names, if the resident has the role there that the request claims. */
function claimedHouse({ unitId, roomCode, userType }: WishBody) {
  const house = houseOf(roomCode);
  // Community and role have to match as well as the room, and all are compared as text, since
  // `userType` may come as a number or a string.
  if (!house || String(house.uid) !== String(unitId) || String(house.type) !== String(userType))
    throw new Refusal("500", "您没有该房屋的权限");
  return house;
}

export const stripService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl/releasescrip");
  // Strips and clock are functions so that each request reads the present state. A value taken
  // here would stay as it was when the service was set up.
  const strips = () => state().releaseStrips;
  const now = () => Date.now() + state().clockAhead;

  post("/list", ({ xid, pageNo, pageSize }) => {
    // Filtering comes before paging, so that strips of others leave no gaps in a page.
    const seen = strips().all.filter(strip => concerns(strip, xid));
    return { list: pageOf(seen, pageNo, pageSize).map(strip => told(strip, now())) };
  });

  post("/detail", query => {
    const strip = stripOf(strips(), query);
    // Only the first three logs go with the details. The whole list is paged by `/log/list`.
    return { ...told(strip, now()), logs: strip.logs.slice(0, 3) };
  });

  post("/log/list", ({ pageNo, pageSize, ...body }) => ({
    list: pageOf(stripOf(strips(), body).logs, pageNo, pageSize),
  }));

  post("/add", body => {
    const house = claimedHouse(body);
    strips().apply(wishOf(body), { user: residentIn(house), owner: approverOf(house), house });
  });

  post("/updateReleaseScrip", body => {
    const strip = ownStripOf(strips(), body);
    // `/add` derives the owner from the house, and `edit` is given only the wish, so a strip moved
    // to another house would keep the wrong approver.
    if (claimedHouse(body).rid !== strip.house.rid) throw new Refusal("500", "放行条的房屋不能修改");
    strips().edit(strip, wishOf(body));
  });

  post("/op", ({ opType, reason, imageStr, ...body }) => {
    const strip = stripOf(strips(), body);
    if (strip.owner.id !== people.resident.hostUserId) throw new Refusal("500", "您没有审批权限");
    // Only the owner's step is decided here. Once the status has left `applied`, a second decision
    // on the same strip is refused.
    if (strip.status !== Step.applied) throw new Refusal("500", "该放行条已审批");
    // Whatever isn't "1" counts as a refusal, and a refusal needs a reason.
    const agreed = String(opType) === "1";
    if (!agreed && !reason) throw new Refusal("500", "请输入拒绝理由");
    strips().decide(strip, agreed, strip.owner, { content: reason, images: splitImages(imageStr) });
  });

  // The app only guesses the role of whoever comments. The strip's own people are known here.
  post("/review", ({ content, remindStr, imageStr, ...body }) => {
    const strip = stripOf(strips(), body);
    if (!content) throw new Refusal("500", "请输入评论内容");
    strips().note(strip, Step.commented, residentIn(strip.house), {
      content,
      images: splitImages(imageStr),
      remind: remindStr ? JSON.parse(remindStr) : [],
    });
  });

  post("/remind/users", query => {
    const { user, owner } = stripOf(strips(), query);
    const others = [user, owner, ...readers].filter(({ id }) => id !== people.resident.hostUserId);
    // Keeps the first entry of each id. If the neighbour applied to the resident, the list is
    // neighbour, office, guard, partner, neighbour, and the last is dropped because its id is
    // already found at index 0.
    const once = others.filter(({ id }, index) => others.findIndex(other => other.id === id) === index);
    return {
      list: once.map(({ id, name, type, icon }) => ({
        userId: id,
        userName: name,
        userType: type,
        userIcon: icon,
      })),
    };
  });

  post("/withdraw", ({ withdrawType, withdrawOther, ...body }) => {
    const reason = withdrawReasons.find(({ typeId }) => String(typeId) === String(withdrawType));
    if (!reason) throw new Refusal("500", "请选择撤回原因");
    // Own words count only with the last reason, which is recognised by its place in the list, so
    // new reasons have to go before it. If the words are empty, the reason's own remark is used.
    const inOwnWords = reason === withdrawReasons.at(-1) && withdrawOther;
    strips().withdraw(ownStripOf(strips(), body), inOwnWords || reason.remark);
  });

  // The app asks for withdrawal reasons as complaint type 8. It has to get the same list that
  // `/withdraw` checks `withdrawType` against.
  answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl/complaint").post(
    "/type",
    ({ complaintType }) => (String(complaintType) === "8" ? withdrawReasons : []),
  );
};
