/*
 * Maps route names to the screens of payment records. Each class sits behind a function, so it is
 * looked up only when that function is called.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FilterScene } from "./FilterScene";
import { FeeDetailScene } from "./order/FeeDetailScene";
import { PayRecordDetailScene } from "./order/PayRecordDetailScene";
import { PayRecordList } from "./PayRecordList";

export const recordRoutes = {
  PayRecordList: { screen: () => PayRecordList },
  FilterScene: { screen: () => FilterScene, example: () => ({ needRefresh: () => {} }) },
  PayRecordDetailScene: { screen: () => PayRecordDetailScene },
  FeeDetailScene: {
    screen: () => FeeDetailScene,
    // The sum has no unit, while the standard and the usage bring their own.
    example: () => ({ name: "水费", amount: "38.70", calcText: "4.30元/吨", dosage: "9吨" }),
  },
} satisfies RouteTable;
