import type { RouteTable } from "../../../common/RouteTable";
import { FilterScene } from "./FilterScene";
import { FeeDetailScene } from "./order/FeeDetailScene";
import { PayRecordDetailScene } from "./order/PayRecordDetailScene";
import { PayRecordList } from "./PayRecordList";

export const recordRoutes = {
  PayRecordList: { screen: () => PayRecordList, title: "交易记录" },
  FilterScene: { screen: () => FilterScene, title: "费用筛选", example: () => ({ needRefresh: () => {} }) },
  PayRecordDetailScene: { screen: () => PayRecordDetailScene, title: "交易详情" },
  FeeDetailScene: {
    screen: () => FeeDetailScene,
    title: "费用详情",
    example: () => ({ name: "水费", amount: "38.70", calcText: "4.30元/吨", dosage: "9吨" }),
  },
} satisfies RouteTable;
