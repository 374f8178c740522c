import { makeStore } from "../../../common/makeStore";
import { TimeSpan } from "../../form/TimeSpan";
import { NumberedRows } from "./NumberedRows";

export type RideField = "trafficNumber" | "intoSite" | "outSite";

/** One ride on a train, a plane or a bus. */
export class Ride {
  trafficNumber = "";
  intoSite = "";
  outSite = "";
  /** From getting on to getting off. */
  readonly time = new TimeSpan({
    begin: "上乘时间必须早于下乘时间",
    end: "下乘时间必须晚于上乘时间",
  });

  constructor() {
    makeStore(this, { plain: ["time"] });
  }

  write(field: RideField, text: string): void {
    this[field] = text;
  }
}

/** How somebody came home: in a car, or else on public transport. */
export class Traffic {
  drives = true;
  plate = "";
  readonly rides = new NumberedRows(() => new Ride());

  constructor() {
    makeStore(this, { plain: ["rides"] });
  }

  setEverDriveCar(drives: boolean): void {
    this.drives = drives;
  }

  setEverTakeBus(rides: boolean): void {
    this.drives = !rides;
  }

  writePlate(plate: string): void {
    this.plate = plate;
  }

  /** What the resident still has to put right. */
  get missing(): string | undefined {
    if (this.drives) return this.plate ? undefined : "请输入车牌号";
    const { list } = this.rides;
    if (list.some(({ trafficNumber }) => !trafficNumber)) return "请输入车次号";
    if (list.some(({ time }) => !time.begin)) return "请输入上乘时间";
    if (list.some(({ intoSite }) => !intoSite)) return "请输入上乘站点";
    if (list.some(({ time }) => !time.end)) return "请输入下乘时间";
    return list.some(({ outSite }) => !outSite) ? "请输入下乘站点" : undefined;
  }

  /** Only the answer that holds. */
  uploadData() {
    if (this.drives) return { driveCarPlate: this.plate };
    const publicTrafficList = this.rides.list.map(({ trafficNumber, intoSite, outSite, time }) => ({
      trafficNumber,
      outTime: Number(time.end ?? 0),
      outSite,
      intoTime: Number(time.begin ?? 0),
      intoSite,
    }));
    return { publicTrafficList };
  }
}
