import { digitsOf } from "../../common/digitsOf";
import { makeStore } from "../../common/makeStore";
import { namedCamera } from "../../common/permissions";
import { FormPhotos } from "../../common/photos/FormPhotos";
import type { ScreenLife } from "../../common/ScreenLife";
import type { HostParams } from "../../host/HostLaunchProps";
import { type HouseholdMember, sexes } from "../HouseholdMember";
import { houseCodes } from "../houseCodes";
import type { PassControlModel } from "../PassControlModel";
import { PassHolder } from "../PassHolder";
import { ApplyType, PassType } from "../PassVoucher";
import { isIdentityNumber, isPhone } from "../personalNumbers";

export type PassField = "reason" | "destination" | "remark" | "name" | "idNumber" | "phone" | "plate";

/** What the estate's records can hold: Latin and Chinese text with their signs, but no emoji. */
const UNPRINTABLE =
  /[^\u0020-\u007E\u0080-\u009F\u00A0-\u00BE\u2000-\u201F\u2022\u2026\u20AC\u2E80-\uA4CF\uF900-\uFAFF\uFE30-\uFE4F\uFF00-\uFFEF\r\n]/g;

/** An application for a pass to go out and in, for the resident or for somebody of the family. */
export class PassApplication {
  readonly holder: PassHolder;
  readonly proofs: FormPhotos;
  readonly face: FormPhotos;
  reason = "";
  destination = "";
  remark = "";
  name = "";
  /** One of `sexes`, or empty. */
  sex = "";
  idNumber = "";
  phone = "";
  /** Whether they go by car; unknown until it is answered. */
  drives?: boolean = undefined;
  plate = "";
  needFacePhoto = true;
  needAuth = true;

  constructor(
    private readonly params: HostParams,
    readonly isOwner: boolean,
    life: ScreenLife,
  ) {
    this.holder = new PassHolder(
      params,
      { passType: PassType.entryAndExit, applyType: this.applyType },
      isOwner
        ? "该房屋下已有凭证，无法再次申请！"
        : "每人只能有一张凭证！如果想要申请新的凭证，请先在居家成员中添加新成员",
    );
    this.proofs = new FormPhotos(life, { camera: namedCamera });
    this.face = new FormPhotos(life, { most: 1, replaces: true, camera: namedCamera });
    makeStore(this, { plain: ["params", "isOwner", "holder", "proofs", "face"] });
  }

  private get applyType(): ApplyType {
    return this.isOwner ? ApplyType.self : ApplyType.family;
  }

  /** What the community asks for; where it doesn't say, things stay as they are. */
  setRules({ needPic, authRealname }: PassControlModel): void {
    this.needFacePhoto = isNeeded(needPic) ?? this.needFacePhoto;
    this.needAuth = isNeeded(authRealname) ?? this.needAuth;
  }

  write(field: PassField, text: string): void {
    this[field] = field === "phone" ? digitsOf(text) : text.replace(UNPRINTABLE, "");
  }

  chooseSex(place: number): void {
    this.sex = sexes[place];
  }

  chooseDriving(drives: boolean): void {
    this.drives = drives;
  }

  choosePerson(place: number): void {
    this.holder.choose(place);
    const person = this.holder.chosen;
    if (!person) return;
    this.name = person.name;
    this.sex = sexOf(person);
    this.idNumber = person.idCode ?? "";
    this.phone = person.telephone ?? "";
  }

  /** What the resident still has to put right. */
  get missing(): string | undefined {
    const { holder, idNumber, drives } = this;
    if (!holder.house.chosen) return "请选择房屋";
    if (!this.reason) return "请填写出入事由";
    if (!this.destination) return "请填写常去目的地";
    if (!holder.chosen) return holder.nobodyChosen;
    if (this.needFacePhoto && this.face.list.length === 0) return "请添加人脸照片";
    if (!this.name) return "请输入真实姓名";
    if (this.needAuth && !isIdentityNumber(idNumber)) return "请输入真实的身份证信息";
    if (!isPhone(this.phone)) return "请填写手机号码";
    if (drives === undefined) return "请选择是否驾驶车辆";
    return drives && !this.plate ? "请填写车牌号" : undefined;
  }

  /** The application without its photos, as it stands now. What is left out is undefined. */
  get fields(): object {
    const { params, holder, sex } = this;
    const house = holder.house.chosen;
    return {
      ...params,
      ...(house && houseCodes(house)),
      roomNo: house?.room_name,
      passType: PassType.entryAndExit,
      applyType: this.applyType,
      reason: this.reason,
      destination: this.destination,
      remark: this.remark || undefined,
      familyMemberId: holder.chosen?.id,
      name: this.name,
      idcardNo: this.idNumber || undefined,
      // The host's own `sex` among the parameters is the resident's, and is counted in another way.
      sex: sex ? sexes.indexOf(sex) : undefined,
      telephone: this.phone,
      createBy: params.userId,
      driveCarPlate: (this.drives && this.plate) || undefined,
    };
  }
}

function isNeeded(code?: number | string): boolean | undefined {
  if (String(code) === "0") return true;
  return String(code) === "1" ? false : undefined;
}

function sexOf({ sex }: HouseholdMember): string {
  if (sex === undefined || sex === null || sex === "") return "";
  return Number(sex) === 0 ? sexes[0] : sexes[1];
}
