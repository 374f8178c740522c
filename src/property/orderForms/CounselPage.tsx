import { type OfficeForm, OfficeFormPage } from "./OfficeFormPage";

/** Reports what a resident has seen in the community. */
export class CounselPage extends OfficeFormPage {
  protected about(): OfficeForm {
    return {
      title: "报事",
      projectType: 6,
      house: "当前房屋",
      type: "报事类型",
      placeholder: "请描述报事内容与具体位置(限100字)",
      noHouse: "请选择当前房屋",
      noType: "请选择报事类型",
      noDetail: "请填写报事内容",
    };
  }
}
