import { groupOfOwner, userOf } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";

declare module "../../../estate/home/SmartHome" {
  interface Group {
    /** The estate's security service runs for it. */
    securityRuns?: boolean;
  }
}

/** Binds certified houses to family groups, and tells whether the estate's security service runs for one. */
export const houseBinding: Service = (app, state) => {
  const { post } = answering(app, "/tessel-permission-management/app");
  const home = () => state().home;
  const groupIn = (addressNum: string) => home().groups.find(group => group.addressNum === addressNum);

  post("/findIsAllBinding", ({ nums }) =>
    nums.map(({ addressNum }: { addressNum: string }) => {
      const group = groupIn(addressNum);
      if (!group) return { isBinding: 1 };
      const owner = group.members.find(({ identity }) => identity === 0);
      const mobile = owner && userOf(home(), owner.userId).mobile;
      return { isBinding: 0, groupId: group.groupId, groupName: group.groupName, mobile };
    }),
  );

  post("/bindingFamilyGroup", ({ userId, groupId, communityId, addressNum, room, plot }) => {
    const group = groupOfOwner(home(), userId, groupId);
    if (groupIn(addressNum)) throw new Refusal("400", "该房屋已绑定其他家庭组");
    Object.assign(group, { communityId, addressNum, room, plot });
  });

  post("/cancelBindingFamilyGroup", ({ userId, groupId }) => {
    const group = groupOfOwner(home(), userId, groupId);
    for (const field of ["communityId", "addressNum", "room", "plot", "securityRuns"] as const)
      delete group[field];
  });

  post("/findIsRunning", ({ groupId }) => {
    const group = home().groups.find(known => known.groupId === groupId);
    if (!group) throw new Refusal("404", "家庭组不存在");
    return { runningStatus: group.securityRuns ? 0 : 1 };
  });
};
