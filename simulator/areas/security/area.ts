/*
 * Describes the security area as a single `Area` value. `state` builds the SDK, the messages and
 * the records from the same `household`, the two services work on the stored lists, and `modules`
 * gives the phone its gateway SDK. The tiles open the warning, message and record screens, and the
 * link goes straight to the devices of one home.
 */
import message from "@mdi/svg/svg/bell-alert-outline.svg?raw";
import record from "@mdi/svg/svg/clipboard-text-clock-outline.svg?raw";
import shield from "@mdi/svg/svg/shield-home-outline.svg?raw";
import { COMMUNITY, ROOM } from "../../estate/home/people";
import type { Area } from "../Area";
import { AlarmControls } from "./AlarmControls";
import { AlarmSdk } from "./AlarmSdk";
import { acts } from "./acts";
import { type AlarmMessage, alarmMessageService, createAlarmMessages } from "./alarmMessages";
import { type AlarmRecord, alarmRecordService, createAlarmRecords } from "./alarmRecords";
import { alarmRooms } from "./alarmRooms";
import { smartHomeManager } from "./smartHomeManager";

declare module "../../estate/state" {
  // These three keys must stay in step with what `state` returns below, because other areas' code
  // sees the estate's state through this merged type.
  interface EstateState {
    alarmSdk: AlarmSdk;
    /** What the gateways have told the resident, and what the smart home has noted, by house. */
    alarmMessages: AlarmMessage[];
    alarmRecords: Record<string, AlarmRecord[]>;
  }
}

const group = "智能家居";

/** The alarm gateways in the resident's rooms. */
export const alarmGateway: Area = {
  state: household => ({
    alarmSdk: new AlarmSdk(alarmRooms(household)),
    alarmMessages: createAlarmMessages(household),
    alarmRecords: createAlarmRecords(household),
  }),
  services: [alarmMessageService, alarmRecordService],
  modules: host => ({ SmartHomeManager: smartHomeManager(host) }),
  tiles: {
    alarmWarning: {
      title: "家庭安防",
      icon: shield,
      colour: "#20bf7a",
      group,
      // Params carry texts, so the rooms travel as one JSON string. Only the `room` part of each
      // entry goes along; its gateways stay in the SDK.
      launch: ({ alarmSdk }) => ({
        params: { roomList: JSON.stringify(alarmSdk.rooms.map(({ room }) => room)) },
      }),
    },
    alarmMsg: { title: "报警消息", icon: message, colour: "#f2685f", group },
    smartHomeMessage: { title: "报警记录", icon: record, colour: "#429bfa", group },
  },
  links: [
    {
      title: "3栋1201的安防设备",
      opening: { keyPage: "alarmWarning", params: { uid: `${COMMUNITY}_${ROOM}` } },
    },
  ],
  acts,
  controls: [AlarmControls],
};
