/*
 * Builds the votes that a household starts with, with all times counted back or forward from now.
 * createVotes asks the ended ones from the oldest to the newest and the current ones last, in
 * reverse, because the order of asking decides the order of the list. Neighbours' votes and the
 * resident's own are added after asking, since both need the vote that ask returns.
 */
import type { Scenario } from "../../../estate/state";
import { photoAddress } from "../../../host/handset/photos";
import { type Question, SPOILT, type VoteOption, Votes } from "./Votes";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Nine in the morning, so many days ago. */
const morning = (daysAgo: number): number => new Date(Date.now() - daysAgo * DAY).setHours(9, 0, 0, 0);

const option = (id: number, title: string, detail = ""): VoteOption => ({
  id: String(id),
  title,
  detail,
  voteCount: 0,
  sys: 0,
  waiver: 0,
});
const abstention = (id: number): VoteOption => ({ ...option(id, "弃权"), sys: 1, waiver: 1 });
/**
 * The 0 is only a filler: SPOILT replaces the id that option makes of it.
 */
const spoilt: VoteOption = { ...option(0, "无效票"), id: SPOILT, sys: 1 };

/**
 * Builds new objects on every call, the spoilt one copied too, so that no two questions share an
 * option whose count may change.
 */
const motionOptions = (): VoteOption[] => [
  { ...option(1, "同意"), sys: 1 },
  { ...option(2, "不同意"), sys: 1 },
  abstention(3),
  { ...spoilt },
];

/** A question to agree with or not. */
export const motion = (title: string, content: string, begins: number, days: number): Question => ({
  title,
  content,
  detail: `<p>${content}</p><p>请各位住户在截止时间前投票，结果将在公告栏公示。</p>`,
  beginTime: begins,
  endTime: begins + days * DAY,
  ownerOnly: 0,
  enableOption: 0,
  options: motionOptions(),
});

const profile = (name: string, house: string, work: string, promise: string): string =>
  `<h3>${name}</h3><p>${house}业主，${work}。</p><p><b>参选宣言</b></p><ul><li>${promise}</li><li>每季度公开账目</li></ul>`;

const candidates = [
  option(
    11,
    "周敏",
    `<img src="${photoAddress("hallway.png")}" style="width:100%">${profile("周敏", "2栋", "小学教师", "为孩子们改造游乐场")}`,
  ),
  option(12, "林建国", profile("林建国", "5栋", "退休工程师", "三个月内修好地下车库的照明")),
  option(13, "王芳", profile("王芳", "6栋", "会计", "公共收益每月公示")),
  option(14, "何志强", profile("何志强", "8栋", "消防员", "每半年组织一次消防演练")),
  abstention(15),
];

/** The votes that go on. The first begins within minutes, the last ends within minutes. */
const currentVotes = (now: number): Question[] => [
  motion("儿童游乐场周末是否延长开放", "周六、周日的开放时间拟延长至晚上九点。", now + 3 * MINUTE, 7),
  {
    ...motion("业主委员会换届选举", "从四位候选人中选出新一届委员。", morning(2), 12),
    enableOption: 1,
    several: { least: 2, most: 3 },
    options: [...candidates.map(one => ({ ...one })), { ...spoilt }],
  },
  {
    ...motion("动用维修资金更换3栋电梯", "3栋两部电梯已使用十五年，拟整体更换。", morning(1), 14),
    ownerOnly: 1,
  },
  {
    ...motion("新增充电桩选址", "小区拟新增二十个充电桩，请选择位置。", morning(5), 0),
    endTime: now + 6 * MINUTE,
    enableOption: 1,
    options: [option(21, "地下车库B区"), option(22, "东门停车场"), option(23, "会所后方空地")],
  },
];

const topics = [
  ["外墙清洗方案", "拟于秋季清洗全部楼栋外墙。"],
  ["物业服务合同续签", "现行合同即将到期，拟续签三年。"],
  ["公共收益用于绿化", "电梯广告收益拟用于补种树木。"],
  ["门禁系统升级", "拟将刷卡门禁更换为手机开门。"],
  ["垃圾投放点调整", "拟将八个投放点合并为四个。"],
];

/** The votes of a household's estate: those that go on before those that have ended. */
export function createVotes(household: Scenario): Votes {
  // A first-time household gets a Votes to which nothing has been asked.
  const votes = new Votes();
  if (household === "first-time") return votes;
  const now = Date.now();
  // The newest past vote has index 1. With 10 days between votes it began 15 days ago and, lasting
  // 10 days, ended 5 days ago; with 60 it began 65 days ago. A gap of 5 days or less would leave
  // it open.
  const [count, daysApart] = household === "large" ? [500, 10] : [13, 60];
  for (let index = count; index > 0; index -= 1) {
    const [title, content] = topics[index % topics.length];
    const begins = morning(5 + index * daysApart);
    const vote = votes.ask(motion(`${new Date(begins).getFullYear()}年${title}`, content, begins, 10));
    votes.neighboursVote(vote, 280 + (index % 4) * 50);
    // Odd votes have the resident's agreement, option "1", dated one day after the beginning and
    // so within the ten days.
    if (index % 2) votes.cast(vote, ["1"], begins + DAY);
    // Vote 3 is odd, so it is cast first and cancelled afterwards.
    if (index === 3) votes.cancel(vote);
  }
  for (const question of currentVotes(now).reverse()) {
    const vote = votes.ask(question);
    // The playground vote begins three minutes from now, so no neighbour has voted in it yet.
    if (question.beginTime < now) votes.neighboursVote(vote, 210);
  }
  return votes;
}
