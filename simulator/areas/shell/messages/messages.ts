/**
 * Defines a stored message and builds the starting list by going through nine texts five times.
 * The index decides everything: the text, the age, and whether the message is unread, which holds
 * for the first five. `createTimes` is in seconds, not milliseconds.
 */
export interface StoredMessage {
  reqId: string;
  isView: "0" | "1";
  typeB: string;
  title: string;
  message: string;
  createTimes: number;
}

const texts: [typeB: string, title: string, message: string][] = [
  ["1", "停水通知", "因二次供水水箱清洗，明日9:00至17:00暂停供水，请提前储水。"],
  ["4", "物业费缴费成功", "您已成功缴纳12月物业管理费，感谢您的支持。"],
  ["3", "元旦亲子手工坊", "本周六下午两点，社区活动室，欢迎带孩子一起来做灯笼。"],
  ["2", "新设备登录提醒", "您的账号在一台新设备上登录，如非本人操作请及时修改密码。"],
  ["1", "电梯年检公告", "3栋电梯将于周四进行年度检验，期间请使用货梯。"],
  ["4", "维修工单已完成", "您报修的厨房水龙头已更换，请对本次服务作出评价。"],
  ["2", "门禁权限已更新", "您的访客通行权限已延长至本月底。"],
  ["3", "邻里篮球赛报名", "每周日晚七点，东门球场，满十人开赛。"],
  ["7", "快递代收提醒", "您有一件包裹已放入2号柜，请尽快领取。"],
];

/** 45 messages, the newest a moment old: two full pages and a part of a third. */
export function createMessages(now = Date.now()): StoredMessage[] {
  return Array.from({ length: 45 }, (_, index) => {
    // Index 9 starts over with the first text, and its title gets the number 10 so that repeats
    // can be told apart.
    const [typeB, title, message] = texts[index % texts.length];
    // In seconds, and growing with the index, which keeps the newest first: index 3 gives 13,500,
    // or 3 hours 45 minutes, and index 6 gives 54 hours.
    const age = index < 6 ? index * index * 25 * 60 : index * 9 * 3600;
    return {
      reqId: `message-${index + 1}`,
      isView: index < 5 ? "0" : "1",
      typeB,
      title: index < texts.length ? title : `${title}（${index + 1}）`,
      message,
      createTimes: Math.floor(now / 1000) - 30 - age,
    };
  });
}
