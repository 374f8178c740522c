import { runInAction } from "mobx";
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import { Refusal } from "../../../estate/service";
import type { EstateState } from "../../../estate/state";
import type { Host } from "../../../host/Host";
import type { Gateway, GatewayDevice } from "../home/Gateway";
import { react } from "../scenes/runScene";
import type { Operations } from "../sdk/Operation";
import { RecordType } from "./deviceRecord";

const MINUTE = 60_000;

/** How a lock is opened, by the numbers of the maker's cloud. */
export const openings = { 0: "code", 2: "finger", 3: "card", 4: "app" } as const;

const tell = (host: Host, uid: number, state: 0 | 1) => host.emit("onLockControlState", { uid, state });

/** Somebody wakes a lock and enters the sequence of its brand. For a minute it can be opened from afar. */
export function activateLock(host: Host, gateway: Gateway, { uId }: GatewayDevice): void {
  const until = Date.now() + MINUTE;
  runInAction(() => (gateway.awake[uId] = until));
  tell(host, uId, 1);
  setTimeout(() => gateway.awake[uId] === until && tell(host, uId, 0), MINUTE);
}

export function openLock(
  state: EstateState,
  gateway: Gateway,
  lock: GatewayDevice,
  operation: number,
  user = 1,
): void {
  state.cloudRecords.add(gateway, lock, { type: RecordType.lockState, value: 2, operation, user });
  react(state, gateway, lock.uId, () => true);
}

const isAwake = (gateway: Gateway, uId: number): boolean => (gateway.awake[uId] ?? 0) > Date.now();

/** The door locks of the connected gateway. */
export const lockOperations: Operations = {
  // Whether it is activated comes by an event, like any later news.
  [Code.GET_DOORLOCK_CONTROLABLE](gateway, { device }, host) {
    const { uId } = gateway.device(device.uId);
    if (isAwake(gateway, uId)) setTimeout(() => tell(host, uId, 1));
  },

  [Code.SET_DOORLOCK_STATE](gateway, { uId, password, snid }, { estate }) {
    const lock = gateway.reachable(uId);
    if (!isAwake(gateway, lock.uId)) throw new Refusal("500", "门锁尚未激活");
    if (lock.snid !== snid || password !== gateway.lockPassword) throw new Refusal("500", "密码错误");
    gateway.awake[lock.uId] = 0;
    openLock(estate.state, gateway, lock, 4);
  },
};
