import { type Group, groupOfOwner, refuseFrozen } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";
import type { Community } from "./communities";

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

type Running = "securityRuns" | "parkRuns" | "entranceGuardRuns";

/** What a community does for a family group that has one of its houses, once the owner has agreed to it. */
export const communityServices: Service = (app, state) => {
  const { post } = answering(app, "/tessel-permission-management/app");
  const communityOf = ({ communityId = "" }: Group): Community | undefined =>
    state().communities[communityId];

  // 0 runs, 1 doesn't, 2 isn't offered there yet.
  post("/findIsRunning", ({ groupId }) => {
    const group = state().home.groups.find(known => known.groupId === groupId);
    if (!group) throw new Refusal("404", "家庭组不存在");
    const linkage = (runs?: boolean) => {
      if (communityOf(group)?.tellsPassing === false) return 2;
      return runs ? 0 : 1;
    };
    return {
      runningStatus: group.securityRuns ? 0 : 1,
      parkStatus: linkage(group.parkRuns),
      entranceGuardStatus: linkage(group.entranceGuardRuns),
    };
  });

  post("/isRunService", ({ isAllow, ...asked }) => {
    run(asked, "securityRuns", Number(isAllow) === 0);
  });

  post("/cancelParkLinkage", ({ isLinkageStatus, ...asked }) => {
    run(asked, "parkRuns", Number(isLinkageStatus) === 0);
  });

  post("/cancelEntranceGuardLinkage", ({ isLinkageStatus, ...asked }) => {
    run(asked, "entranceGuardRuns", Number(isLinkageStatus) === 0);
  });

  const run = ({ userId, groupId }: Record<string, string>, service: Running, runs: boolean): void => {
    const { home } = state();
    const group = groupOfOwner(home, userId, groupId);
    refuseFrozen(home, userId);
    if (runs && !group.addressNum) throw new Refusal("400", "请先绑定您在物业认证的房屋");
    if (runs && service !== "securityRuns" && !communityOf(group)?.tellsPassing)
      throw new Refusal("400", "您的小区暂未开通此服务");
    group[service] = runs;
  };
};
