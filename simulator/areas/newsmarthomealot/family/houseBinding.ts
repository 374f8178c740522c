/*
 * Keeps the tie between a house and a family group as four fields on the group itself. A house
 * counts as bound when some group carries its addressNum, so finding, binding and unbinding all
 * turn on that field.
 */
import { groupOfOwner, userOf } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";

/** Binds certified houses to family groups. What the community did for a group ends with the binding. */
export const houseBinding: Service = (app, state) => {
  const { post } = answering(app, "/tessel-permission-management/app");
  const home = () => state().home;
  const groupIn = (addressNum: string) => home().groups.find(group => group.addressNum === addressNum);

  post("/findIsAllBinding", ({ nums }) => {
    if (nums.length === 0) throw new Refusal("400", "参数错误");
    return nums.map(({ addressNum }: { addressNum: string }) => {
      const group = groupIn(addressNum);
      // The flag runs against intuition: 1 is a free house and 0 a bound one, which also names its
      // group and the owner's mobile.
      if (!group) return { isBinding: 1 };
      const owner = group.members.find(({ identity }) => identity === 0);
      const mobile = owner && userOf(home(), owner.userId).mobile;
      return { isBinding: 0, groupId: group.groupId, groupName: group.groupName, mobile };
    });
  });

  post("/bindingFamilyGroup", ({ userId, groupId, communityId, addressNum, room, plot }) => {
    const group = groupOfOwner(home(), userId, groupId);
    // This keeps a house to one group. Binding it again to the same group is refused too.
    if (groupIn(addressNum)) throw new Refusal("400", "该房屋已绑定其他家庭组");
    Object.assign(group, { communityId, addressNum, room, plot });
  });

  post("/cancelBindingFamilyGroup", ({ userId, groupId }) => {
    const group = groupOfOwner(home(), userId, groupId);
    for (const field of ["communityId", "addressNum", "room", "plot"] as const) delete group[field];
    // These go together with the house fields, or the group would keep community services without
    // a house.
    for (const service of ["securityRuns", "parkRuns", "entranceGuardRuns"] as const) delete group[service];
  });
};
