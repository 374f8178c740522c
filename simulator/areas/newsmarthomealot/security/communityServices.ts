import { type Group, groupOfOwner, refuseFrozen } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";

declare module "../../../estate/home/SmartHome" {
  interface Group {
    /** The property office hears of its alarms. */
    securityRuns?: boolean;
    /** Its automations follow the car park's barriers. */
    parkRuns?: boolean;
    /** Its automations follow the community's gates. */
    entranceGuardRuns?: boolean;
  }
}

type Linkage = "park" | "entranceGuard";

const stateOf = (runs?: boolean): number | undefined => (runs === undefined ? undefined : Number(!runs));

/** What a community does for a family group that has one of its houses, once the owner has agreed to it. */
export const communityServices: Service = (app, state) => {
  const { post } = answering(app, "/tessel-permission-management/app");
  const isOffered = (linkage: Linkage, { communityId = "" }: Group): boolean =>
    state().communities[communityId]?.linkages[linkage] ?? true;

  // 0 runs, 1 doesn't, 2 isn't offered there yet. What was never switched has no state.
  post("/findIsRunning", ({ groupId }) => {
    const group = state().home.groups.find(known => known.groupId === groupId);
    if (!group) throw new Refusal("404", "家庭组不存在");
    const status = (linkage: Linkage) => {
      if (!isOffered(linkage, group)) return 2;
      return stateOf(group[`${linkage}Runs`]);
    };
    return {
      runningStatus: stateOf(group.securityRuns),
      parkStatus: status("park"),
      entranceGuardStatus: status("entranceGuard"),
    };
  });

  post("/isRunService", ({ userId, groupId, isAllow }) => {
    const runs = Number(isAllow) === 0;
    groupFor(userId, groupId, runs).securityRuns = runs;
  });

  const switchLinkage =
    (linkage: Linkage) =>
    ({ userId, groupId, isLinkageStatus }: Record<string, string>): void => {
      const runs = Number(isLinkageStatus) === 0;
      const group = groupFor(userId, groupId, runs);
      if (runs && !isOffered(linkage, group)) throw new Refusal("400", "您的小区暂未开通此服务");
      group[`${linkage}Runs`] = runs;
    };
  post("/cancelParkLinkage", switchLinkage("park"));
  post("/cancelEntranceGuardLinkage", switchLinkage("entranceGuard"));

  /** A group whose services its owner switches. Without a house there is nothing to begin. */
  const groupFor = (userId: string, groupId: string, runs: boolean): Group => {
    const group = groupOfOwner(state().home, userId, groupId);
    refuseFrozen(state().home, userId);
    if (runs && !group.addressNum) throw new Refusal("400", "请先绑定您在物业认证的房屋");
    return group;
  };
};
