/*
 * Builds the household a scenario starts with. The family is registered in the owner's first
 * house, and then past temperatures are reported for its first two members through the ids that
 * registering gave them. So registration has to run before the reports.
 */
import { people } from "../../estate/home/people";
import { timeText } from "../../estate/replies/timeText";
import type { Scenario } from "../../estate/state";
import { photoAddress } from "../../host/handset/photos";
import { housings } from "../../host/houses";
import { resident } from "../../phone/resident";
import { Household } from "./Household";

const HOUR = 3_600_000;

const { partner, father } = people;
const [{ uid: unitId, bid: buildingCode = "", rid: roomCode }] = housings.owner;

const family = [
  {
    name: resident.realName,
    sex: "1",
    idCode: resident.IDCard,
    telephone: resident.telephone,
    imgUrl: resident.headImageUrl,
  },
  { name: partner.username, sex: "0", idCode: "440399198805120031", telephone: partner.mobile },
  { name: father.username, sex: "0", idCode: "440399590214003", telephone: father.mobile },
  { name: "赵玉兰", sex: "1", idCode: "44039919610823004X", telephone: "13800001006" },
  { name: "陈小满", sex: "0", idCode: "", telephone: resident.telephone },
];

/** The family at home, with the temperatures of two weeks. In the resident's other houses nobody is registered. */
export function pastHousehold(scenario: Scenario): Household {
  const household = new Household();
  // Leaves the household without members, which `pastPasses` takes as its sign to add no passes.
  if (scenario === "first-time") return household;
  // The resident stands first in `family` and is registered with 0, the others with 1.
  for (const [index, person] of family.entries())
    household.register({ unitId, buildingCode, roomCode }, person, index === 0 ? 0 : 1);
  const reports = scenario === "large" ? 500 : 14;
  // Counts down, so the oldest report goes in first.
  for (let index = reports; index > 0; index -= 1) {
    // The added hour puts the newest report, index 1, 23 hours back.
    const at = timeText(Date.now() - index * 24 * HOUR + HOUR);
    const photo = index % 4 === 0 ? photoAddress("lin-xiao.png") : "";
    // Index 14 gives 42 % 10 = 2, so 36.2; readings stay between 36.0 and 36.9.
    for (const { id } of household.members.slice(0, 2))
      household.report(id, `36.${(index * 3) % 10}`, at, photo);
  }
  return household;
}
