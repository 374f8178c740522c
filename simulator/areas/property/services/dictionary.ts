/*
 * Numbers the names under each parent code into flat entries, then serves those that match the
 * type and parent a request asks for. The past orders look up their second type in the same list.
 */
import { answering, type Service } from "../../../estate/service";

const DICTIONARY = "csServiceSecondType";

/** What residents ask of the property office, by the code under which the dictionary has it. */
const names: Record<string, string[]> = {
  2: ["噪音扰民", "环境卫生", "停车秩序", "装修违规", "服务态度", "其他投诉"],
  3: ["个人表扬", "团队表扬", "服务表扬"],
  5: [
    "水管漏水",
    "下水道堵塞",
    "电路故障",
    "灯具维修",
    "门窗维修",
    "墙面渗水",
    "空调维修",
    "可视对讲",
    "家具安装",
    "其他维修",
  ],
  6: ["公共设施", "电梯故障", "道路照明", "消防隐患", "绿化养护", "可疑人员"],
};

/**
 * Codes come from the place in the list: the first name under "5" is "501", the tenth "510".
 * Putting a name in the middle renumbers those after it.
 */
export const dictionary = Object.entries(names).flatMap(([parentItemCode, items]) =>
  items.map((itemName, index) => ({
    itemCode: `${parentItemCode}${String(index + 1).padStart(2, "0")}`,
    dictType: DICTIONARY,
    itemName,
    orderNo: index + 1,
    parentItemCode,
  })),
);

export const dictionaryService: Service = app => {
  answering(app, "/velt-server-api/outapi/veltapi/custapp/common/dict").get(
    "/itemList",
    ({ dictType, parentItemCode }) =>
      dictionary.filter(item => item.dictType === dictType && item.parentItemCode === parentItemCode),
  );
};
