/*
 * Loads the rooms and the devices of the current family group separately, and joins them by
 * `groupId` when `inChosenRoom` is read. The choice is kept as a mark on the room entries
 * themselves, so `choose` needs no new request.
 */
import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { type Answer, post, type Refused } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord, RoomRecord } from "../../../smartHome/records";
import { devicesIn } from "../../base/devices/devicesIn";
import { isAllowed } from "../../base/isAllowed";
import type { RoomChoice } from "./RoomTabLabel";

const { DEVICE_URL } = ServiceUrlTable;

/** The rooms of the current family group, and the devices in the one that is chosen. */
export class RoomDevices {
  /** First the entry that stands for all of them. */
  readonly rooms: Loaded<RoomChoice[]>;
  readonly devices: Loaded<AIoTDeviceRecord[]>;

  /** `refused` tells the resident. */
  constructor(refused: (answer: Refused) => void) {
    this.rooms = new Loaded(askRooms, refused);
    // The group is asked for inside the function, so each load uses the one that is current then.
    this.devices = new Loaded(() => devicesIn(userInGroup()), refused);
    makeStore(this, { plain: ["rooms", "devices"] });
  }

  /** Those that the user may use. */
  get inChosenRoom(): AIoTDeviceRecord[] {
    const { rooms, devices } = this;
    // Undefined for the entry of all rooms, and also while no rooms have come; in both cases no
    // device is left out for its room. Ids are compared as text, so 12 matches "12".
    const chosen = rooms.data?.find(({ isSelect }) => isSelect)?.groupId;
    return (devices.data ?? []).filter(
      device => isAllowed(device) && (chosen === undefined || String(device.groupId) === String(chosen)),
    );
  }

  choose(chosen: RoomChoice): void {
    // Compares by identity: `chosen` has to be an entry of this list, as an equal copy would leave
    // no room marked.
    for (const room of this.rooms.data ?? []) room.isSelect = room === chosen;
  }
}

async function askRooms(): Promise<Answer<RoomChoice[]>> {
  const answer = await listed(post<RoomRecord[]>(DEVICE_URL.queryDevGroups, userInGroup()));
  // A refusal passes unchanged, so the entry for all rooms doesn't appear alone.
  if (!answer.ok) return answer;
  const rooms = answer.data.map(room => shared<RoomChoice>({ ...room, isSelect: false }));
  return { ...answer, data: [shared<RoomChoice>({ groupName: "全部", isSelect: true }), ...rooms] };
}
