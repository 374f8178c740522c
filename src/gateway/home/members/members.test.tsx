/*
 * Plays the member list and the invitation screen of a gateway home against the simulated estate,
 * comparing what the resident sees with what the register of the house holds. All tests but the
 * last go through openMembers, which opens the list, waits for it to load and hands back the phone
 * with the register of ROOM. Reading that register after a pause shows what the server has really
 * taken on.
 */
import { screen } from "@testing-library/react-native";
import { ROOM } from "../../../../simulator/estate/home/people";
import { gatewayHouses } from "../../../../simulator/host/houses";
import type { Simulator } from "../../../../simulator/Simulator";
import { callsOf, open, pass, pressBackKey, tap, toasts } from "../../../../test/kit";

/**
 * The key page is fixed here and therefore left out of the accepted type; all else that open
 * takes, such as params or prepare, can still be given.
 */
async function openMembers(surroundings: Omit<Parameters<typeof open>[0], "keyPage"> = {}) {
  const phone = open({ keyPage: "userManager", ...surroundings });
  await pass(1000);
  const register = phone.estate.gatewayHomes.register(ROOM);
  return { phone, register };
}

const names = (people: { userName: string }[]) => people.map(({ userName }) => userName);

test("an applicant is let in, and a member removed", async () => {
  const { phone, register } = await openMembers();
  expect(names(register.applicants)).toEqual(["赵玉兰"]);
  await tap("同意赵玉兰");
  await pass(1000);
  expect(names(register.members)).toContain("赵玉兰");
  expect(screen.queryByText("申请列表")).toBeNull();

  await tap("删除赵玉兰");
  await tap("取消");
  await pass(1000);
  expect(names(register.members)).toContain("赵玉兰");
  await tap("删除赵玉兰");
  await tap("确定");
  await pass(1000);
  expect(names(register.members)).not.toContain("赵玉兰");
  expect(screen.queryByText("赵玉兰")).toBeNull();
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["userManager"]]);
});

test("the server decides, and a refusal leaves the list as it was", async () => {
  // openMembers returns the register of ROOM whatever roomCode says, so this test looks up that of
  // the parents' house itself.
  const { phone } = await openMembers({ params: { roomCode: gatewayHouses.parents.rid } });
  const { members } = phone.estate.gatewayHomes.register(gatewayHouses.parents.rid);
  const [first] = names(members);
  await tap(`删除${first}`);
  await tap("确定");
  await pass(1000);
  expect(screen.getByText(first)).toBeTruthy();
  expect(toasts(phone)).toEqual([]);
});

test.each<[string, (phone: Simulator) => void]>([
  ["has logged out", ({ host }) => host.login(false)],
  ["has lost the house", ({ host }) => host.changeHouses("none")],
])("nobody is removed any more once the resident %s", async (_, lose) => {
  const { phone, register } = await openMembers();
  const before = names(register.members);
  await tap(`删除${before[1]}`);
  // The loss comes while the question is still open: both the question and the buttons behind it
  // have to go.
  lose(phone);
  await pass(1000);
  expect([screen.queryByText("确定"), screen.queryByLabelText(/^(删除|同意)/)]).toEqual([null, null]);
  expect(names(register.members)).toEqual(before);
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["userManager"]]);
});

test("a list that didn't arrive isn't an empty one", async () => {
  const { register } = await openMembers({
    prepare: simulator => simulator.answer("feibit/users", { code: "500", times: 1 }),
  });
  expect(screen.queryByText("当前暂无成员")).toBeNull();
  // The register is emptied only after the refused first answer, so the text for an empty list can
  // appear only once the retry has been answered.
  Object.assign(register, { members: [], applicants: [] });
  await tap(/重试/);
  await pass(1000);
  expect(screen.getByText("当前暂无成员")).toBeTruthy();
});

test("who can be invited, and the way for others", async () => {
  const phone = open({ route: "FeebiInviteFamilyMember" });
  await pass(1000);
  expect(screen.getAllByText("已邀请").length).toBeGreaterThan(0);
  await tap("邀请赵玉兰");
  await tap("我的房屋");
  expect(callsOf(phone, "VezavaManager.jumpToAuthHouse")).toHaveLength(1);
});
