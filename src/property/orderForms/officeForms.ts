/*
 * Holds the wording and the project type for the complaint form and the report form. OrderDraft
 * sends the project type with the order, while the texts only serve the screen, so a third form of
 * this sort needs a route of its own.
 */
import { ServiceProjectType } from "../orders/ServiceOrder";

/** What tells the complaint and the report form apart. */
interface OfficeForm {
  title: string;
  projectType: number;
  house: string;
  type: string;
  placeholder: string;
  noHouse: string;
  noType: string;
  noDetail: string;
}

/** By the names of their routes. */
export const officeForms: Record<string, OfficeForm> = {
  ComplaintPage: {
    title: "投诉",
    projectType: ServiceProjectType.complaint,
    house: "我的房屋",
    type: "投诉类型",
    placeholder: "请描述投诉内容与具体位置(限100字)",
    noHouse: "请选择我的房屋",
    noType: "请选择投诉类型",
    noDetail: "请填写投诉内容",
  },
  CounselPage: {
    title: "报事",
    projectType: ServiceProjectType.report,
    house: "当前房屋",
    type: "报事类型",
    placeholder: "请描述报事内容与具体位置(限100字)",
    noHouse: "请选择当前房屋",
    noType: "请选择报事类型",
    noDetail: "请填写报事内容",
  },
};
