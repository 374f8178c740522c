/*
 * Describes the area for passes, household members and health reports. Its services work on the
 * `household` and `passes` that `state` creates, and the panel's controls change the same passes.
 * The tiles lead to passes, journeys to work and the health register.
 */
import journey from "@mdi/svg/svg/briefcase-outline.svg?raw";
import pass from "@mdi/svg/svg/card-account-details-outline.svg?raw";
import health from "@mdi/svg/svg/thermometer.svg?raw";
import type { Area } from "../Area";
import { cityService } from "./cityService";
import type { Household } from "./Household";
import { memberService } from "./memberService";
import { PassControls } from "./PassControls";
import type { Passes } from "./Passes";
import { passService } from "./passService";
import { pastHousehold } from "./pastHousehold";
import { pastPasses } from "./pastPasses";
import { ThermometerControls } from "./ThermometerControls";
import { placeThermometers } from "./thermometers";

declare module "../../estate/state" {
  interface EstateState {
    household: Household;
    passes: Passes;
  }
}

const group = "物业服务";

/** Passes for residents, and who lives in their houses. */
export const unit: Area = {
  state(scenario) {
    // The household comes first because the past passes are made with it, and both go into the
    // state as the same pair.
    const household = pastHousehold(scenario);
    return { household, passes: pastPasses(scenario, household) };
  },
  // Called for its effect on the host: it puts the thermometers near the phone, and the empty
  // object adds no module.
  modules(host) {
    placeThermometers(host);
    return {};
  },
  services: [passService, memberService, cityService],
  tiles: {
    certificate: { title: "出入登记", icon: pass, colour: "#20bf7a", group },
    returnWork: { title: "复工出行", icon: journey, colour: "#429bfa", group },
    EpidemicRegister: { title: "健康登记", icon: health, colour: "#ff8a3c", group },
  },
  links: [
    {
      title: "家庭成员测温登记",
      opening: { root: "EpidemicRegister", keyPage: "EpidemicRegister" },
    },
  ],
  controls: [PassControls, ThermometerControls],
};
