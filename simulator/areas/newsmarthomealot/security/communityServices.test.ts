/*
 * Tests the services that a community offers a home, and the automations that passing cars set
 * off. Requests change the group, and the effect is read from the status answer or from the growth
 * of the automation log. Each test has its own estate.
 */
import { post } from "../../../../src/common/Requests";
import { ServiceUrlTable } from "../../../../src/shell/network/ServiceUrlTable";
import { outcome } from "../../../../test/answers";
import { simulate } from "../../../../test/kit";
import { passings } from "../scenes/running/passings";

const { GRUOP_URL, SCENE_URL } = ServiceUrlTable;

const resident = "aiot-1001";
const partner = "aiot-1002";

const dataOf = async (url: string, body: object) => outcome(await post(url, body));

test("a home's services begin with its owner's consent and end with its house", async () => {
  const { estate } = simulate();
  const status = (groupId = "group-home") => dataOf(GRUOP_URL.findIsRunning, { userId: resident, groupId });
  const agree = (userId: string, groupId = "group-home") =>
    dataOf(GRUOP_URL.authEntranceGuardServiceStatus, { userId, groupId, isLinkageStatus: 0 });
  // The partner isn't the owner, hence 403; the studio has no house yet, hence 400.
  expect([await agree(partner), await agree(resident, "group-studio")]).toEqual(["403", "400"]);
  // Services that were never switched are missing from the answer.
  expect(await status()).toEqual({ parkStatus: 0 });
  await agree(resident);
  // Here 0 comes as text and above as a number; the service converts both, and 0 means run.
  await dataOf(GRUOP_URL.isRunService, { userId: resident, groupId: "group-home", isAllow: "0" });
  expect(await status()).toEqual({ runningStatus: 0, parkStatus: 0, entranceGuardStatus: 0 });
  await dataOf(GRUOP_URL.cancelBindingFamilyGroup, { userId: resident, groupId: "group-home" });
  expect(await status()).toEqual({});

  const house = { communityId: "unit-9", addressNum: "unit-9room-2栋-1503" };
  await dataOf(GRUOP_URL.bindingFamilyGroup, { userId: resident, groupId: "group-studio", ...house });
  // This community offers no gate linkage, hence 2. Its park linkage is offered but was never
  // switched, so it has no status.
  expect(await status("group-studio")).toEqual({ entranceGuardStatus: 2 });
  // The house is bound by now, so this 400 comes from the community's missing offer.
  expect(await agree(resident, "group-studio")).toBe("400");
  expect(estate.home.groups[2]).toMatchObject(house);
});

test("a car that passes runs its own automations, and none once the service was stopped", async () => {
  const { estate } = simulate();
  const asked = { userId: resident, familyGroup: "group-home", mobile: "13800001001", communityId: "unit-7" };
  const linkagesOf = (carLicense: string) => dataOf(SCENE_URL.getGarageLinkage, { ...asked, carLicense });
  expect([await linkagesOf("粤B12345"), await linkagesOf("粤BD67890")]).toEqual([
    [{ type: "0", linkageAutoId: "scene-car-back", automaticName: "车回来了" }],
    [],
  ]);
  expect(await dataOf(SCENE_URL.getGateLinkage, asked)).toMatchObject([
    { type: "2", automaticName: "出门了" },
  ]);

  // A title that isn't among the passings does nothing and counts as 0 runs, just like a passing
  // without automations.
  const runsAfter = (title: string) => {
    const before = estate.automating.log.length;
    passings(estate)
      .find(passing => passing.title === title)
      ?.happen();
    return estate.automating.log.length - before;
  };
  // Only the first car has an automation, as the linkages above showed.
  expect([runsAfter("粤BD67890回到停车场"), runsAfter("粤B12345回到停车场")]).toEqual([0, 1]);
  await dataOf(GRUOP_URL.cancelParkLinkage, {
    userId: resident,
    groupId: "group-home",
    isLinkageStatus: "1",
  });
  // The gate service was never started in this estate, so leaving on foot runs nothing either.
  expect([runsAfter("粤B12345回到停车场"), runsAfter("林晓离开小区")]).toEqual([0, 0]);
});
