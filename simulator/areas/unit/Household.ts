import { makeAutoObservable } from "mobx";
import { Refusal } from "../../estate/service";
import { houseOf } from "../../host/houses";

/** Who lives in a house, in the form in which screens get them. */
export interface StoredMember {
  id: string;
  name: string;
  /** "0" male, "1" female. */
  sex: string;
  idCode: string;
  telephone: string;
  /** 0: the resident on whom the house is registered. */
  type: number;
  unitId: string;
  buildingCode: string;
  roomCode: string;
  imgUrl?: string;
}

/** The codes by which requests name a house. */
export interface HouseCodes {
  unitId: string;
  buildingCode: string;
  roomCode: string;
}

/** A house, if all of its codes belong to it. */
export function namedHouse({ unitId, buildingCode, roomCode }: HouseCodes) {
  const house = houseOf(roomCode);
  if (!house || house.bid !== buildingCode || house.uid !== unitId)
    throw new Refusal("500", "房屋信息有误，请重新选择房屋");
  return house;
}

interface StoredTemperature {
  memberId: string;
  temperature: string;
  /** As text, "2024-05-31 09:05:00". */
  createTime: string;
  picUrl: string;
}

type Person = Pick<StoredMember, "name" | "sex" | "idCode" | "telephone"> & { imgUrl?: string };

/** Who lives in the estate's houses, and the temperatures that were reported of them. */
export class Household {
  members: StoredMember[] = [];
  /** The newest first. */
  temperatures: StoredTemperature[] = [];
  private registered = 0;

  constructor() {
    makeAutoObservable(this);
  }

  membersOf(codes: HouseCodes): StoredMember[] {
    const { rid } = namedHouse(codes);
    return this.members.filter(({ roomCode }) => roomCode === rid);
  }

  /** The first in a house is its resident. */
  register(codes: HouseCodes, { name, sex, idCode, telephone, imgUrl }: Person, type: 0 | 1): StoredMember {
    const { unitId, buildingCode, roomCode } = codes;
    const others = this.membersOf(codes);
    if (type === 0 && others.length > 0) throw new Refusal("500", "该房屋已登记住户");
    if (!name || !/^1\d{10}$/.test(telephone)) throw new Refusal("500", "成员信息不完整");
    if (others.some(other => other.name === name && other.telephone === telephone))
      throw new Refusal("500", "该成员已登记");
    this.registered += 1;
    const id = `member-${this.registered}`;
    const person = { name, sex, idCode, telephone, imgUrl };
    this.members.push({ ...person, id, type, unitId, buildingCode, roomCode });
    return this.members[this.members.length - 1];
  }

  remove(id: string): void {
    const member = this.memberOf(id);
    if (member.type === 0) throw new Refusal("500", "住户信息不能删除");
    this.members = this.members.filter(other => other !== member);
  }

  report(memberId: string, temperature: string, createTime: string, picUrl = ""): void {
    this.memberOf(memberId);
    if (!/^[34]\d\.\d$/.test(temperature)) throw new Refusal("500", "体温有误");
    this.temperatures.unshift({ memberId, temperature, createTime, picUrl });
  }

  memberOf(id: string): StoredMember {
    const member = this.members.find(one => one.id === id);
    if (!member) throw new Refusal("404", "成员不存在");
    return member;
  }
}
