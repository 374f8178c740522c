import { Loaded } from "../../common/Loaded";
import type { Answer, Refused } from "../../common/Requests";
import { listed } from "../../common/replies";
import type { HostParams } from "../../host/HostLaunchProps";
import type { HouseRecord } from "../../host/HouseRecord";
import { askUnit } from "../askUnit";
import type { HouseholdMember } from "../HouseholdMember";
import { houseCodes } from "../houseCodes";

/** On whom the house is registered; everybody else is family. */
export const isResident = ({ type }: HouseholdMember): boolean => String(type) === "0";

/** A house, with those who are registered as living there. */
export class RegisteredHouse {
  readonly members: Loaded<HouseholdMember[]>;
  /** No screen tries to register the resident by itself more than once. */
  hasTriedToRegister = false;

  constructor(
    readonly house: HouseRecord,
    private readonly params: HostParams,
    refused: (answer: Refused) => void,
  ) {
    this.members = new Loaded(() => this.ask(), refused);
  }

  get isEmpty(): boolean {
    return !this.members.hasFailed && this.members.data?.length === 0;
  }

  private ask(): Promise<Answer<HouseholdMember[]>> {
    const page = { pageNo: 1, pageSize: 10 };
    return listed(askUnit<HouseholdMember[]>("family-member/list", { ...this.codes, ...page }));
  }

  /** The host's parameters, as if the resident had opened the function from this house. */
  get codes(): HostParams {
    return { ...this.params, ...houseCodes(this.house) };
  }

  /** Registers the resident, as the host knows them. */
  registerResident(): Promise<Answer<unknown>> {
    this.hasTriedToRegister = true;
    const { sex, IDCard, telephone } = this.params;
    const { buildingCode, roomCode } = houseCodes(this.house);
    const person = {
      sex: String(sex) === "1" ? "0" : "1",
      name: this.house.name ?? "",
      idCode: IDCard ?? "",
      telephone: telephone ?? "",
    };
    const body = { ...this.params, ...person, buildingCode, roomCode };
    return askUnit("family-member/refresh", body, { way: "1" });
  }
}
