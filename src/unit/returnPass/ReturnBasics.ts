/*
 * Holds the answers of the first step, names the first one that is missing and turns them into the
 * fields of the application. House and person live in the holder, the two times in the journey,
 * and only the origin is kept here. `missing` should be empty before `uploadData` is used, since
 * the upload fills gaps with blanks and zeros instead of refusing.
 */
import { makeStore } from "../../common/makeStore";
import type { HostParams } from "../../host/HostLaunchProps";
import { TimeSpan } from "../form/TimeSpan";
import { houseCodes } from "../houseCodes";
import { PassHolder } from "../PassHolder";
import { ApplyType, PassType } from "../PassVoucher";

/**
 * Null and undefined become "", but a 0 stays "0", which `||` would have lost.
 */
const text = (value: unknown): string => String(value ?? "");

/**
 * The same pair goes to the holder and into the upload, so the two can't disagree.
 */
const kind = { passType: text(PassType.returnHome), applyType: text(ApplyType.self) };

/** Who comes home, from where and when. */
export class ReturnBasics {
  readonly holder: PassHolder;
  readonly journey = new TimeSpan({
    begin: "出发时间必须早于返回时间",
    end: "返回时间必须晚于出发时间",
  });
  /** The city, after its province. */
  origin = "";

  constructor(private readonly params: HostParams) {
    this.holder = new PassHolder(params, kind, "该房屋下已有凭证，无法再次申请！");
    makeStore(this, { plain: ["params", "holder", "journey"] });
  }

  chooseOrigin(origin: string): void {
    this.origin = origin;
  }

  /** What the resident still has to put right. */
  get missing(): string | undefined {
    // Gives one message at a time, in the order of the form. A chosen person without a name counts
    // as nobody chosen.
    const { house, chosen, nobodyChosen } = this.holder;
    if (!house.chosen) return "请选择房屋";
    if (!this.origin) return "请输入来源地";
    if (!this.journey.begin) return "请输入出发时间";
    if (!this.journey.end) return "请输入返回时间";
    return chosen?.name ? undefined : nobodyChosen;
  }

  /** For this application the service wants texts, but for the times. What is left out is undefined. */
  uploadData() {
    const { params, journey } = this;
    const { chosen: member, house } = this.holder;
    // Without a house the codes are undefined and `unitId` is 0. The default replaces undefined
    // only, not null.
    const { unitId = 0, buildingCode, roomCode } = house.chosen ? houseCodes(house.chosen) : {};
    return {
      houseName: text(house.chosen?.address),
      unitId,
      buildingCode: text(buildingCode),
      roomNo: text(house.chosen?.room_name),
      roomCode: text(roomCode),
      ...kind,
      reason: "",
      destination: this.origin,
      remark: "",
      proveImg: "",
      familyMemberId: text(member?.id),
      outTime: Number(journey.begin ?? 0),
      entryTime: Number(journey.end ?? 0),
      name: text(member?.name),
      idcardNo: text(member?.idcardNo) || undefined,
      sex: text(member?.sex) || undefined,
      telephone: text(member?.telephone),
      imgUrl: text(member?.imgUrl),
      createBy: text(params.userId),
    };
  }
}
