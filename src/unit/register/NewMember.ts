import { digitsOf } from "../../common/digitsOf";
import { makeStore } from "../../common/makeStore";
import { sexes } from "../HouseholdMember";
import type { PassControlModel } from "../PassControlModel";
import { isIdentityNumber, isPhone } from "../personalNumbers";

/** Somebody whom a resident is about to register. */
export class NewMember {
  name = "";
  /** One of `sexes`. */
  sex = sexes[0];
  idNumber = "";
  phone = "";
  /** The community asks for the number of the identity card. */
  needsNumber = false;

  constructor() {
    makeStore(this);
  }

  setRules(rules?: PassControlModel): void {
    this.needsNumber = Boolean(rules) && String(rules?.authRealname) !== "1";
  }

  writeName(text: string): void {
    this.name = text;
  }

  chooseSex(place: number): void {
    this.sex = sexes[place];
  }

  writeIdNumber(text: string): void {
    this.idNumber = text.replace(/\W/g, "");
  }

  writePhone(text: string): void {
    this.phone = digitsOf(text);
  }

  /** What the resident still has to put right. */
  get missing(): string | undefined {
    const { name, idNumber, phone } = this;
    if (name.length < 2 || name.length > 20) return "请输入正确的姓名";
    if (this.needsNumber && !isIdentityNumber(idNumber)) return "请输入正确的身份证号码";
    return isPhone(phone) ? undefined : "请输入正确的手机号码";
  }

  get fields(): object {
    const { name, sex, idNumber, phone } = this;
    return { name, idCode: idNumber, telephone: phone, sex: String(sexes.indexOf(sex)) };
  }
}
