/*
 * Serves the requests by which members list, make, change, switch and delete a group's pairs, all
 * kept in the one array `automating.pairs`. Reading takes only membership, whereas changes go
 * through `authorIn` first, by way of `pairFor` or `groupForPair`. Both throw a `Refusal` before
 * anything is written, so a refused request leaves the pairs as they were. The helpers are
 * constants declared below the routes, so handlers can run only once this service has been set up.
 */
import { deviceOf, type Group, membership, nextNumber } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";
import { authorIn, type Concerned } from "./rights";
import type { StoredPair } from "./running/Automating";

/** Pairs of devices that follow each other. */
export const doubleControl: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");
  const home = () => state().home;

  post("/queryBilateralAutoList", ({ userId, familyGroup }) => {
    const { group } = membership(home(), userId, familyGroup);
    // Devices come in the order of `deviceIds`; one that the group no longer has is dropped, so
    // `devList` may hold fewer than two.
    return pairsOf(group).map(({ automaticId, automaticState, deviceIds }) => ({
      automaticId,
      automaticState,
      devList: deviceIds.flatMap(id =>
        group.devices
          .filter(({ deviceId }) => deviceId === id)
          .map(({ deviceId, deviceName, deviceType }) => ({ deviceId, deviceName, deviceType })),
      ),
    }));
  });

  post("/getBilateralState", ({ userId, familyGroup }) => {
    return pairsOf(membership(home(), userId, familyGroup).group).length > 0;
  });

  post("/createBilateralAuto", ({ userId, familyGroup, deviceIds, triggerDevAttrs }) => {
    const { groupId } = groupForPair(userId, familyGroup, deviceIds);
    const automaticId = `pair-${nextNumber(home())}`;
    state().automating.pairs.push({ automaticId, groupId, automaticState: 1, deviceIds, triggerDevAttrs });
  });

  post("/updateBilateralAuto", ({ deviceIds, triggerDevAttrs, ...asked }) => {
    const pair = pairFor(asked);
    // The pair itself is passed along so that its own devices don't count as taken: a pair of A
    // and B can become A and C.
    groupForPair(asked.userId, asked.familyGroup, deviceIds, pair);
    Object.assign(pair, { deviceIds, triggerDevAttrs });
  });

  post("/updateBilateralAutoState", ({ automaticState, ...asked }) => {
    pairFor(asked).automaticState = automaticState;
  });

  post("/delBilateralAuto", (asked: Concerned) => {
    const pair = pairFor(asked);
    state().automating.pairs = state().automating.pairs.filter(other => other !== pair);
  });

  const pairsOf = ({ groupId }: Group): StoredPair[] =>
    state().automating.pairs.filter(pair => pair.groupId === groupId);

  const pairFor = ({ userId, familyGroup, automaticId }: Concerned): StoredPair => {
    const { group } = authorIn(home(), userId, familyGroup);
    // Only this group's pairs are searched, so the id of a pair in another group is answered with
    // 404.
    const pair = pairsOf(group).find(known => known.automaticId === automaticId);
    if (!pair) throw new Refusal("404", "双控不存在");
    return pair;
  };

  /** Refuses devices that the user may not use, or that another pair holds. */
  const groupForPair = (
    userId: string,
    familyGroup: string,
    deviceIds: string[],
    changed?: StoredPair,
  ): Group => {
    const { group, member } = authorIn(home(), userId, familyGroup);
    // A set counts a device named twice once: A and A give 1 and are refused.
    if (new Set(deviceIds).size !== 2) throw new Refusal("400", "请选择两个设备");
    for (const id of deviceIds) deviceOf(group, id);
    if (deviceIds.some(id => member.withheld.includes(id)))
      throw new Refusal("403", "您没有使用该设备的权限");
    // A pair that has lost a device no longer holds the other one.
    const isWhole = (pair: StoredPair) =>
      pair.deviceIds.every(id => group.devices.some(({ deviceId }) => deviceId === id));
    const taken = pairsOf(group).filter(pair => pair !== changed && isWhole(pair));
    if (taken.some(pair => pair.deviceIds.some(id => deviceIds.includes(id))))
      throw new Refusal("409", "设备已设置双控");
    return group;
  };
};
