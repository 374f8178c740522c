/*
 * Supplies the title, labels, prompts and project type 2 for a complaint to the property office.
 */
import { type OfficeForm, OfficeFormPage } from "./OfficeFormPage";

export class ComplaintPage extends OfficeFormPage {
  protected about(): OfficeForm {
    return {
      title: "投诉",
      projectType: 2,
      house: "我的房屋",
      type: "投诉类型",
      placeholder: "请描述投诉内容与具体位置(限100字)",
      noHouse: "请选择我的房屋",
      noType: "请选择投诉类型",
      noDetail: "请填写投诉内容",
    };
  }
}
