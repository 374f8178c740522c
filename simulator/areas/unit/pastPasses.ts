/*
 * Fills a `Passes` with a history that ends in different states. First come the resident's
 * back-to-work journeys, each settled as soon as it is applied for, then a handful of visits home
 * and entry passes for three family members. `wish` makes the common form from a house and an
 * applicant, and `journey` lays travel details over it. The household must be registered
 * beforehand, since its members are the applicants.
 */
import { DateFormat } from "../../../src/common/DateFormat";
import type { HouseRecord } from "../../../src/host/HouseRecord";
import { people } from "../../estate/home/people";
import type { Scenario } from "../../estate/state";
import { photoAddress } from "../../host/handset/photos";
import { housings } from "../../host/houses";
import type { Household, StoredMember } from "./Household";
import { type PassControl, Passes, PassType, type PassWish } from "./Passes";

const DAY = 24 * 3_600_000;

const [home, next] = housings.owner;

/**
 * Keyed by house uid. The first house asks for nothing extra, the second sets all three switches,
 * so both kinds can be tried. The owner needs at least two houses, or `next.uid` throws.
 */
const controls = (): Record<string, PassControl> => ({
  [home.uid]: { controlModel: 0, needPic: 0, authRealname: 0 },
  [next.uid]: { controlModel: 1, needPic: 1, authRealname: 1 },
});

type Applicant = Pick<StoredMember, "name" | "telephone"> & { id?: string };

/**
 * An applicant with the resident's own name gets `applyType` 1, anyone else 2. Without an id, as
 * in `journey`, `familyMemberId` stays undefined.
 */
const wish = (house: HouseRecord, passType: number, { id, name, telephone }: Applicant): PassWish => ({
  userId: people.resident.hostUserId,
  unitId: house.uid,
  passType,
  applyType: name === people.resident.username ? 1 : 2,
  familyMemberId: id,
  name,
  telephone,
  address: house.address ?? "",
  unitName: house.unit_name,
  buildingName: house.building_name,
  roomName: house.room_name,
  frequency: passType === PassType.entryAndExit ? "每天限出入2次" : "仅限使用1次",
  proveImg: "",
});

/**
 * The spread comes first so that the fields below replace the frequency and the empty `proveImg`
 * from `wish`.
 */
const journey = (begin: number, index: number): PassWish => ({
  ...wish(home, PassType.returnToWork, { name: people.resident.username, telephone: people.resident.mobile }),
  frequency: ["2", "1", "不限"][index % 3],
  proveImg: photoAddress("hallway.png"),
  driveCarPlate: index % 2 ? "粤B12345" : undefined,
  outDateBegin: DateFormat.formatDate(begin, "yyyy-MM-dd"),
  outDateEnd: DateFormat.formatDate(begin + 10 * DAY, "yyyy-MM-dd"),
  outTimeBegin: "08:30:00",
  outTimeEnd: "19:00:00",
  homeIsolation: 0,
});

/** What the household has applied for. The resident has no pass for going out yet, and no journey that waits. */
export function pastPasses(household: Scenario, { members }: Household): Passes {
  const passes = new Passes(controls());
  // The destructuring below counts on three members, so an empty household stops here, with its
  // controls set.
  if (members.length === 0) return passes;
  const count = household === "large" ? 500 : 23;
  for (let index = count; index > 0; index -= 1) {
    // Journeys start 12 days apart and last 10, so they never overlap: the latest began 12 days
    // ago and ended 2 days ago. Each is applied for a day before it starts.
    const begin = Date.now() - index * 12 * DAY;
    const pass = passes.apply(journey(begin, index), begin - DAY);
    // With 23 journeys this refuses 22, 17, 12, 7 and 2.
    if (index % 5 === 2) passes.refuse(pass, "单位证明不清晰，请重新上传");
    else passes.approve(pass);
  }

  // Goes by position, so it relies on the order in which `pastHousehold` registers the family.
  const [resident, partner, father] = members;
  const { entryAndExit, returnHome } = PassType;
  const apply = (passType: number, member: StoredMember, daysAgo: number) =>
    passes.apply(wish(home, passType, member), Date.now() - daysAgo * DAY);
  passes.expire(apply(entryAndExit, resident, 60));
  const left = apply(entryAndExit, partner, 45);
  passes.approve(left);
  // Approved first, then removed.
  passes.remove(left);
  passes.refuse(apply(returnHome, father, 30), "来源地信息有误");
  passes.refuse(apply(entryAndExit, father, 20), "");
  passes.approve(apply(entryAndExit, partner, 10));
  passes.approve(apply(returnHome, resident, 3));
  // The one application left undecided.
  apply(returnHome, partner, 1);
  return passes;
}
