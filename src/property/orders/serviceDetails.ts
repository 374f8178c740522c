import type { DetailLine } from "../details/RecordCard";
import { hasFee, type ServiceOrder, ServiceProjectType } from "./ServiceOrder";

interface ServiceDetail {
  title: string;
  /** The order's own without it. */
  projectType?: number;
  /** It can have a fee to pay, and its confirmation is called a rating. */
  isRepair?: boolean;
  /** The facts that stand over the resident's own words. */
  lines(order: ServiceOrder): DetailLine[];
}

/** Where the matter is. Some rooms already have their building in their name. */
export function locationOf({ areaName, buildingName, roomName }: ServiceOrder): string {
  if (!roomName) return "";
  const building = buildingName && !roomName.includes(buildingName) && buildingName;
  return [areaName, building, roomName].filter(Boolean).join(" ");
}

function repairLines(order: ServiceOrder): DetailLine[] {
  const inHouse = order.projectType === ServiceProjectType.repair;
  const { startExpectDate } = order;
  return [
    ...(inHouse || order.roomName ? [{ label: "我的房屋", value: locationOf(order) }] : []),
    { label: "报修类型", value: order.transMap?.projectSecondType },
    ...(inHouse ? [{ label: "预约人员", value: order.expectPersonName }] : []),
    { label: "维修人员", value: order.acceptUserName },
    ...(hasFee(order) ? [{ label: "维修费用", value: `${order.totalPrice}元` }] : []),
    ...(startExpectDate ? [{ label: "预约时间", value: startExpectDate }] : []),
    { label: "提交时间", value: order.submitTime },
  ];
}

/** The details of a resident's orders, by their routes. */
export const serviceDetails: Record<string, ServiceDetail> = {
  ComplaintDetailPage: {
    title: "投诉详情",
    projectType: ServiceProjectType.complaint,
    lines: order => [
      { label: "投诉时间", value: order.submitTime },
      { label: "投诉类型", value: order.transMap?.projectSecondType },
      { label: "具体位置", value: locationOf(order) },
    ],
  },
  ReportRepairsDetailPage: { title: "报修详情", isRepair: true, lines: repairLines },
  CounselDetailPage: {
    title: "报事详情",
    projectType: ServiceProjectType.report,
    lines: order => [
      { label: "报事时间", value: order.submitTime },
      { label: "报事类型", value: order.transMap?.projectSecondType },
    ],
  },
};
