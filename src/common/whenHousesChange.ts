import type { HouseRecord } from "../host/HouseRecord";
import { listFrom, parsed } from "./replies";
import type { ScreenLife } from "./ScreenLife";

/** Runs a step with the resident's houses in this community when they have changed, and with nothing after a logout. */
export function whenHousesChange(life: ScreenLife, step: (houses?: HouseRecord[]) => void): void {
  life.listen("refreshHouse", text => {
    const houses = parsed(text);
    if (Array.isArray(houses)) step(listFrom<HouseRecord>(houses));
  });
  life.listen("kNotify_logout", isLoggedIn => isLoggedIn || step());
}
