/*
 * Builds a household's notices from a table of titles and ages, and serves them in pages, with a
 * web page for each bulletin. Notices without an address of their own get one that carries their
 * place in the list, and the bulletin route reads the same list by that number. The list therefore
 * has to keep its order once made.
 */
import { pageOf } from "../../../estate/replies/pages";
import { timeText } from "../../../estate/replies/timeText";
import { webPage } from "../../../estate/replies/webPage";
import { answering, type Service } from "../../../estate/service";
import type { Scenario } from "../../../estate/state";
import { photoAddress } from "../../../host/handset/photos";

/**
 * Seconds here; `createNotices` turns ages into milliseconds only when it takes them from the
 * clock.
 */
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const SURVEY = -1;

export interface Notice {
  subType: number | string;
  title: string;
  img?: string;
  /** In small letters: the screens take no others for an address. */
  url: string;
  publishTime: string;
}

const page = (path: string): string => `https://community.estate.invalid/${path}`;

/** Kinds 1 to 14 and surveys, from seconds to 100 days old, in seconds. */
const texts: [subType: number | string, title: string, age: number, url?: string][] = [
  [12, "紧急通知：三栋二号电梯停运检修，请乘坐一号电梯", 20],
  [1, "关于小区东门改造期间车辆绕行的公告", 4 * MINUTE],
  [5, "明日9:00至17:00二次供水水箱清洗，暂停供水", 50 * MINUTE, page("notice/water")],
  [SURVEY, "年度物业服务满意度调查，邀您打分", 3 * HOUR, page("survey?id=12")],
  [4, "三栋大堂门禁维修通知", 9 * HOUR],
  [6, "冬季用电用气安全提醒", 22 * HOUR],
  [2, "三单元消防演练安排", 2 * DAY],
  [3, "1201户：您的包裹已代收", 3 * DAY],
  [11, "天气转凉，夜间请关好门窗", 5 * DAY],
  [7, "周六上午义诊进小区", 8 * DAY],
  [8, "停车服务收费标准公示", 12 * DAY],
  [9, "物业服务标准公示", 15 * DAY],
  [10, "外墙维修基金使用情况公示", 20 * DAY],
  [13, "本季度物业缴费单已生成", 25 * DAY],
  [14, "小区获评市级绿色社区", 29 * DAY],
  ["5", "燃气表入户检查", 40 * DAY],
  [1, "关于规范电动自行车停放与充电、禁止在楼道内充电以及新增东门充电棚启用时间的公告", 50 * DAY],
  [SURVEY, "儿童乐园改造方案意见征集", 60 * DAY, page("survey?id=13")],
  [11, "国庆假期物业值班安排", 70 * DAY, ""],
  [6, "台风来临前的安全提醒", 80 * DAY],
  [15, "物业服务中心搬迁", 89 * DAY],
  [4, "中心花园步道翻新", 95 * DAY],
  [14, "业主羽毛球赛圆满结束", 100 * DAY],
];

const pictures = [
  photoAddress("hallway.png"),
  photoAddress("pipe.png"),
  undefined,
  photoAddress("boxes.png"),
];

export const createNotices = (household: Scenario): Notice[] =>
  Array.from({ length: household === "large" ? 500 : texts.length }, (_, index) => {
    // The 23 texts repeat for a large household, each round 100 days older. Entry 23 is thus 100
    // days and 20 seconds old, just behind entry 22 with its 100 days, and the list stays newest
    // first.
    const round = Math.floor(index / texts.length);
    // Only a missing address gets the bulletin page; the empty one in the table stays empty.
    const [subType, title, age, url = page(`bulletin/${index + 1}`)] = texts[index % texts.length];
    return {
      subType,
      title,
      url,
      img: pictures[index % pictures.length],
      publishTime: timeText(Date.now() - (age + round * 100 * DAY) * 1000),
    };
  });

export const noticeService: Service = (app, state) => {
  answering(app, "/velt-server-api/outapi/veltapi/custapp/notice").get("/getPage", ({ current, size }) =>
    pageOf(state().notices, current, size),
  );

  app.get("/bulletin/:number", context => {
    // Numbers start at 1, so bulletin 1 is entry 0. Zero, a number past the end or a word finds no
    // entry and is answered as not found.
    const notice = state().notices[Number(context.req.param("number")) - 1];
    if (!notice) return context.notFound();
    const { title, publishTime } = notice;
    return context.html(
      webPage(title, `<p>各位业主：</p><p>${title}。</p><p>物业服务中心<br>${publishTime}</p>`),
    );
  });
};
