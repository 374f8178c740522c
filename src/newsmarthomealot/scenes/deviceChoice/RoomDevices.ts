import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { type Answer, post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord, RoomRecord } from "../../../smartHome/records";
import { isAllowed } from "../../base/isAllowed";
import { toast } from "../../base/toasts";
import type { RoomChoice } from "./RoomTabLabel";

const { DEVICE_URL } = ServiceUrlTable;

/** The rooms of the current family group, and the devices in the one that is chosen. Refusals are toasted. */
export class RoomDevices {
  /** First the entry that stands for all of them; none until they have come. */
  rooms: RoomChoice[] = [];
  private devices: AIoTDeviceRecord[] = [];

  constructor() {
    makeStore(this, { ref: ["rooms", "devices"] });
  }

  /** Those that the user may use. */
  get inChosenRoom(): AIoTDeviceRecord[] {
    const chosen = this.rooms.find(({ isSelect }) => isSelect)?.groupId;
    return this.devices.filter(
      device => isAllowed(device) && (chosen === undefined || String(device.groupId) === String(chosen)),
    );
  }

  choose(chosen: RoomChoice): void {
    for (const room of this.rooms) room.isSelect = room === chosen;
  }

  async loadRooms(): Promise<void> {
    const rooms = await listOf<RoomRecord>(DEVICE_URL.queryDevGroups);
    if (!rooms) return;
    const choices = rooms.map(room => shared<RoomChoice>({ ...room, isSelect: false }));
    runInAction(() => {
      this.rooms = [shared<RoomChoice>({ groupName: "全部", isSelect: true }), ...choices];
    });
  }

  /** Answers whether they have come. */
  async loadDevices(): Promise<boolean> {
    const devices = await listOf<AIoTDeviceRecord>(DEVICE_URL.deviceList);
    runInAction(() => {
      this.devices = devices ?? this.devices;
    });
    return devices !== undefined;
  }
}

async function listOf<T>(address: string): Promise<T[] | undefined> {
  const answer: Answer<T[] | null> = await post(address, userInGroup());
  if (answer.ok) return listFrom(answer.data);
  toast(answer.desc);
  return undefined;
}
