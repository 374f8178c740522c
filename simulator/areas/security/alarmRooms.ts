/*
 * Sets up the rooms and alarm gateways that each kind of household starts with. `AlarmSdk`
 * searches this list by room and adds to it when another of the resident's houses is initialised.
 * Gateways and terminals are made anew on each call, so changes to them don't carry over, while
 * the house records are shared.
 */
import type { HouseRecord } from "../../../src/host/HouseRecord";
import type { Scenario } from "../../estate/state";
import { housings } from "../../host/houses";
import { AlarmGateway } from "./AlarmGateway";
import { newTerminal } from "./terminals";

export interface AlarmRoom {
  room: HouseRecord;
  /** The current one first. */
  gateways: AlarmGateway[];
}

const [home, second] = housings.several;
const [, free] = housings.owner;
/** A room in which the resident may not add gateways. */
const guarded = { ...housings.tenant[0], type: 4 };

function gatewayAtHome(): AlarmGateway {
  const gateway = new AlarmGateway("ith-2001", "客厅网关", [
    newTerminal("T0017000001", "入户门磁"),
    newTerminal("T0037000002", "客厅红外"),
    newTerminal("T0047000003", "厨房烟感"),
    newTerminal("T1047000004"),
    newTerminal("T0067000005", "爸爸的SOS按钮"),
  ]);
  // The first terminal starts out linked, so its alarms reach a siren bound to this gateway.
  gateway.terminals[0].isaomrel = "1";
  gateway.armed = true;
  return gateway;
}

function gatewayOutOfReach(): AlarmGateway {
  const gateway = new AlarmGateway("ith-2003", "阳台网关", [newTerminal("T0087000006", "阳台幕帘")]);
  // For requests that need the gateway itself, which end with "OFFLINE" here.
  gateway.online = false;
  return gateway;
}

function oneOfTen(index: number): AlarmRoom {
  // Index 0 gives room 102 with one terminal, index 9 gives room 1002 with ten. Index and place
  // both stay within 0 to 9, which keeps the serial numbers distinct and equally long.
  const number = `${index + 1}02`;
  const terminals = Array.from({ length: index + 1 }, (_, place) => newTerminal(`T00180${index}000${place}`));
  return {
    room: { ...home, rid: `room-9-${number}`, building_name: "9栋", room_name: number },
    gateways: [new AlarmGateway(`ith-30${10 + index}`, `${number}网关`, terminals)],
  };
}

/** The resident's rooms with alarm systems, or still without. */
export function alarmRooms(household: Scenario): AlarmRoom[] {
  if (household === "first-time") return [{ room: free, gateways: [] }];
  if (household === "large") return Array.from({ length: 10 }, (_, index) => oneOfTen(index));
  // Covers the different cases side by side: a room with two gateways, one whose gateway is
  // offline, and two without any.
  return [
    { room: home, gateways: [gatewayAtHome(), new AlarmGateway("ith-2002", "书房网关")] },
    { room: second, gateways: [gatewayOutOfReach()] },
    { room: free, gateways: [] },
    { room: guarded, gateways: [] },
  ];
}
