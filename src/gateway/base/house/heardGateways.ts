import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import type { HouseRecord } from "../../../host/HouseRecord";
import { FB } from "../../../smartHome/FB";

/** The gateways that the phone has been told to listen to, by account: who wanted that, and for which house. */
const heard = new Map<string, { xid?: string; roomCode?: string }>();

const tell = (gatewayName: string, enable: 1 | 0): void =>
  DevovuVazaroz.resetFeebiPushServiceEnable({ gatewayName, enable });

/** Whether the alarms of a gateway reach this phone. */
export function setAlarms(gatewayName: string, enable: 1 | 0): void {
  const { xid, roomCode } = FB();
  if (enable) heard.set(gatewayName, { xid, roomCode });
  else heard.delete(gatewayName);
  tell(gatewayName, enable);
}

/** After a logout or the loss of a house nobody hears its alarms; whoever comes back to it hears them again. */
export function hearAs({ xid, houseList = [] }: { xid?: string; houseList?: HouseRecord[] }): void {
  for (const [gatewayName, house] of heard) {
    const isTheirs = house.xid === xid && houseList.some(({ rid }) => String(rid) === String(house.roomCode));
    tell(gatewayName, isTheirs ? 1 : 0);
  }
}
