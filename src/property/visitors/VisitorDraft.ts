import { DateFormat } from "../../common/DateFormat";
import { digitsOf } from "../../common/digitsOf";
import { FormHouse } from "../../common/houses/FormHouse";
import { makeStore } from "../../common/makeStore";
import { FormPhotos } from "../../common/photos/FormPhotos";
import type { ScreenLife } from "../../common/ScreenLife";
import type { HouseRecord } from "../../host/HouseRecord";
import type { VisitorRegistrationModel } from "./VisitorRegistrationModel";
import type { VisitorField, VisitTime } from "./visitorFields";

const MINUTE = 60_000;
const WEEK = 7 * 24 * 60 * MINUTE;
const LONGEST_NAME = 5;

/** A visitor whom a resident is about to announce. */
export class VisitorDraft {
  readonly house: FormHouse;
  readonly photos: FormPhotos;
  visitorName = "";
  telephone = "";
  plate = "";
  reason = "";
  /** Epoch milliseconds, as the next one. */
  visitTime?: number = undefined;
  leaveTime?: number = undefined;

  constructor(life: ScreenLife, unitId?: string) {
    this.house = new FormHouse(unitId);
    this.photos = new FormPhotos(life, { most: 1 });
    makeStore(this, { plain: ["house", "photos"] });
  }

  write(field: VisitorField | "reason", text: string): void {
    this[field] = field === "telephone" ? digitsOf(text) : text;
  }

  /** The first time from now on that will do. */
  firstTime(which: VisitTime): number {
    const { visitTime = 0, leaveTime = 0 } = this;
    return Math.max(Date.now(), which === "visitTime" ? leaveTime - WEEK : visitTime + MINUTE);
  }

  /** Answers why a time won't do: a visit ends after it has begun, and within a week. */
  setTime(which: VisitTime, at: number): string | undefined {
    const begins = which === "visitTime";
    const other = begins ? this.leaveTime : this.visitTime;
    const length = other && (begins ? other - at : at - other);
    if (length !== undefined && (length <= 0 || length > WEEK))
      return `请选择距离${begins ? "结束" : "开始"}时间七天内的日期`;
    this[which] = at;
    return undefined;
  }

  /** What the resident still has to put right. */
  get missing(): string | undefined {
    const { house, visitorName, telephone, visitTime, leaveTime, photos } = this;
    // The gate would have nobody to ask.
    if (!house.current) return "请选择当前房屋";
    if (!visitorName) return "请输入访客姓名";
    if (visitorName.length > LONGEST_NAME) return "访客姓名不能超过5个字符";
    if (!/^[\u4E00-\u9FA5]+$/.test(visitorName)) return "请输入正确的访客姓名";
    if (!/^1[3-9]\d{9}$/.test(telephone)) return "请输入正确的手机号码";
    if (!visitTime) return "请选择开始时间";
    // The form may have been open for longer than the visit was to last.
    if (!leaveTime || leaveTime < Date.now()) return "请选择结束时间";
    return photos.list.length > 0 ? undefined : "请上传访客图片";
  }

  /** Whether a registration is this one. */
  isIt({ buildingName, roomName, visitTime, leaveTime, ...held }: VisitorRegistrationModel): boolean {
    const { current } = this.house;
    return (
      held.visitorName === this.visitorName &&
      held.telephone === this.telephone &&
      (held.plate ?? "") === this.plate &&
      buildingName === current?.building_name &&
      roomName === current?.room_name &&
      DateFormat.parserDateString(visitTime)?.getTime() === this.visitTime &&
      DateFormat.parserDateString(leaveTime)?.getTime() === this.leaveTime
    );
  }

  /** The registration's fields, with the address of the uploaded photo. */
  fields(faceImage: string): object {
    const { reason, visitTime, leaveTime, visitorName, telephone, plate } = this;
    const house: Partial<HouseRecord> = this.house.current ?? {};
    const { bid = "", building_name = "", room_name = "", rid = "" } = house;
    return {
      reason,
      visitTime,
      leaveTime,
      buildingCode: bid,
      buildingName: building_name,
      roomName: room_name,
      roomCode: rid,
      visitorName,
      faceImage,
      telephone,
      plate,
    };
  }
}
