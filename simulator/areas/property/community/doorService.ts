/*
 * Answers the app's requests about doors that open from afar: which communities and doors the
 * resident has, opening a door, and asking whether it has opened. The door rows are fixed here,
 * while the running state sits in the state's Doors, which is looked up anew for each request.
 * Opening gives a cmdId, and the later query has to bring it back.
 */
import type { HouseRecord } from "../../../../src/host/HouseRecord";
import { COMMUNITY, RESIDENT } from "../../../estate/home/people";
import { answering, Refusal, type Service } from "../../../estate/service";
import { COMMUNITY_NAME, housings } from "../../../host/houses";
import { type Door, type DoorAnswer, Doors } from "./Doors";

const [home, letOut] = housings.owner;
const NEXT = letOut.uid;

/** The resident's communities. The last one has no doors that open from afar. */
const communities = [
  { unitId: COMMUNITY, unitName: COMMUNITY_NAME },
  { unitId: NEXT, unitName: letOut.unit_name },
  { unitId: "unit-12", unitName: "湖畔里" },
];

/** A hall belongs to a house of the resident's. */
const rows: [unitId: string, deviceName: string, answer: DoorAnswer, house?: HouseRecord][] = [
  [COMMUNITY, "3栋大堂", "told", home],
  [COMMUNITY, "东门", "told"],
  [COMMUNITY, "地下车库", "silent"],
  [COMMUNITY, "会所", "never"],
  [NEXT, "东门", "told"],
  [NEXT, "2栋大堂", "told", letOut],
];

/**
 * Ids come from the position: the first row gets deviceId AC4F00DE and doorCode door-1, so moving
 * a row changes both.
 */
export const createDoors = (): Doors =>
  new Doors(
    rows.map(([unitId, deviceName, answer, house], index) => ({
      unitId,
      deviceName,
      answer,
      buildingCode: house?.bid ?? "",
      roomCode: house?.rid ?? "",
      deviceId: `AC4F0${index}DE`,
      deviceType: "1",
      doorCode: `door-${index + 1}`,
      version: "2",
      overtime: 5,
    })),
  );

/**
 * Leaves out answer, so that a reply doesn't give away the outcome set for the door.
 */
const shown = ({ answer: _, ...door }: Door) => door;

export const doorService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/app/remoteopen/community");
  const doors = () => state().doors;
  const doorsOf = (unitId: string) => doors().all.filter(door => door.unitId === unitId);

  post("/unit/list", ({ unitId }) => {
    // An unknown unitId leaves first undefined and puts all communities into others.
    const here = communities.find(one => one.unitId === unitId);
    return {
      first: here && { ...here, unitDoors: doorsOf(unitId).map(shown) },
      others: communities.filter(one => one !== here),
    };
  });

  post("/avalibledoor/list", ({ unitId }) => doorsOf(unitId).map(shown));

  post("/avalibledoor/open", ({ xid, unitId, deviceId }) => {
    const door = doorsOf(unitId).find(one => one.deviceId === deviceId);
    // The search covers the doors of unitId alone, so a deviceId from another community is refused
    // like an unknown one.
    if (!door || xid !== RESIDENT) throw new Refusal("500", "您没有该门的开门权限");
    return { cmdId: doors().open(door) };
  });

  post("/dooropen/query", ({ cmdId }) => {
    if (!doors().hasOpened(cmdId)) throw new Refusal("500", "门未打开");
  });
};
