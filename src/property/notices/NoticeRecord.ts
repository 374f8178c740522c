/** What the property office has published. */
export interface NoticeRecord {
  /** A `NoticeSubType`; some servers send it as a text. */
  subType?: number | string;
  title: string;
  /** The address of its picture. */
  img?: string | null;
  /** The address of its page. */
  url?: string | null;
  /** Local date and time. */
  publishTime?: string | null;
}

/** The kinds of notices, as residents read them. */
export const NoticeSubType: Record<string, string> = {
  1: "小区公告",
  2: "单元公告",
  3: "住户公告",
  4: "维修通知",
  5: "水电煤气",
  6: "安全提醒",
  7: "公益服务",
  8: "收费标准",
  9: "服务标准",
  10: "维修基金使用",
  11: "温馨提示",
  12: "紧急通知",
  13: "物业缴费单",
  14: "新闻资讯",
  "-1": "满意度调查",
};

/** A survey is answered on its page, so the page must know who reads it. */
export const isSurvey = ({ subType }: NoticeRecord): boolean => String(subType) === "-1";
