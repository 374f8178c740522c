import { makeStore } from "../../../common/makeStore";
import { TimeSpan } from "../../form/TimeSpan";
import { NumberedRows } from "./NumberedRows";

/** Where somebody stopped on their way, and for how long. */
export class StayPlace {
  place = "";
  readonly time = new TimeSpan({
    begin: "开始时间必须早于结束时间",
    end: "结束时间必须晚于开始时间",
  });

  constructor() {
    makeStore(this, { plain: ["time"] });
  }

  write(place: string): void {
    this.place = place;
  }
}

/** Every stop before the estate. */
export class StayPlaces {
  readonly rows = new NumberedRows(() => new StayPlace());

  /** What the resident still has to put right. */
  get missing(): string | undefined {
    const { list } = this.rows;
    if (list.some(({ place }) => !place)) return "请输入到达小区前中途停留的地点";
    return list.some(({ time }) => !(time.begin && time.end)) ? "请输入起止时间" : undefined;
  }

  uploadData() {
    const stayPlaceList = this.rows.list.map(({ place, time }) => ({
      stayPlace: place,
      beginTime: Number(time.begin ?? 0),
      endTime: Number(time.end ?? 0),
    }));
    return { stayPlaceList };
  }
}
