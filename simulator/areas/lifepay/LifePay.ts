import { makeAutoObservable, observable } from "mobx";
import type { HouseRecord } from "../../../src/host/HouseRecord";

/** How a property office takes payments for what its houses owe. */
export interface Office {
  /** Which of the two generations of screens its residents get. */
  edition: 1 | 2;
  /** What they may leave out of a payment: 1 single fees, 2 whole months, 3 nothing. */
  choice: 1 | 2 | 3;
}

/** What life payment's services keep besides the ledger. */
export class LifePay {
  /** From where the servers see the phone come. */
  publicIp = "203.0.113.24";
  /** The houses that the resident has proved to be theirs. */
  houses: HouseRecord[] = [];
  readonly offices = observable.map<string, Office>();
  /** What each fee of an order would have cost without discounts, in fen, by the order's number. */
  readonly prices = new Map<string, number[]>();

  constructor() {
    makeAutoObservable(this, { prices: false });
  }

  office(unitId: string): Office {
    return this.offices.get(unitId) ?? { edition: 2, choice: 1 };
  }

  change(unitId: string, changed: Partial<Office>): void {
    this.offices.set(unitId, { ...this.office(unitId), ...changed });
  }

  setPublicIp(ip: string): void {
    this.publicIp = ip;
  }

  setHouses(houses: HouseRecord[]): void {
    this.houses = houses;
  }

  housesIn(unitId: string): HouseRecord[] {
    return this.houses.filter(({ uid }) => uid === unitId);
  }
}
