/*
 * Drives the management page of a family group on a simulated phone: the tests press what a user
 * would press, then read the screen and often the simulated estate's groups too. An answer set
 * with `answer` serves one request, which is why a second try gets through.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, tap, toasts } from "../../../../test/kit";

/**
 * Goes the user's way from the home to the page. What `prepare` changes is the state that the page
 * starts from.
 */
async function openManagement(prepare?: Parameters<typeof open>[0]["prepare"]) {
  const phone = open({ keyPage: "smartHome", prepare });
  await pass(1000);
  await tap(/切换家庭组/);
  fireEvent.press(screen.getAllByText("管理")[0]);
  await pass(1000);
  return phone;
}

test("a leader releases the home's house and binds it again", async () => {
  const phone = await openManagement(({ estate }) => {
    estate.home.groups[0].securityRuns = true;
  });
  const [home] = phone.estate.home.groups;
  const { addressNum } = home;
  expect(screen.getByText("正在运行1项服务")).toBeTruthy();

  phone.answer("cancelBindingFamilyGroup", { code: "500" });
  // The first round meets the refusal and has to leave the binding alone, the second succeeds.
  // Each needs two taps, since the row's button and the one that confirms bear the same text.
  for (const outcome of ["正在运行1项服务", "需先绑定认证房屋"]) {
    await tap("解除绑定");
    await tap("解除绑定");
    await pass(500);
    expect(screen.getByText(outcome)).toBeTruthy();
  }
  expect(toasts(phone)).toEqual(["解绑失败，请重试"]);
  expect(home.addressNum).toBeUndefined();

  await tap("小区安全服务");
  await pass(500);
  await tap("3栋1201绑定");
  await pass(500);
  expect(screen.getByText("绑定成功")).toBeTruthy();
  expect(home.addressNum).toBe(addressNum);
  await tap("关闭");
  expect(screen.getByText("暂无运行的安全服务前往查看")).toBeTruthy();
});

test("houses are offered once it is known which are bound; another group's is released first", async () => {
  const phone = await openManagement(simulator => {
    const [home, parents] = simulator.estate.home.groups;
    const { addressNum, communityId } = home;
    Object.assign(home, { addressNum: undefined, communityId: undefined });
    Object.assign(parents, { addressNum, communityId });
    // Spoils the question that the page asks on opening, so the press below has to ask again
    // before it can offer houses.
    simulator.answer("findIsAllBinding", { code: "500" });
  });
  for (const member of phone.estate.home.groups[1].members) member.identity = 0;
  await tap("小区安全服务");
  await pass(500);
  await tap("3栋1201已绑定");
  expect(screen.getByText(/与家庭组【爸妈家】解绑吗/)).toBeTruthy();
  await tap("确定");
  await pass(500);
  expect(phone.estate.home.groups[1].addressNum).toBeUndefined();
});

test("who has no certified house is told so", async () => {
  await openManagement(simulator => {
    simulator.host.account.setHousing("none");
    Object.assign(simulator.estate.home.groups[0], { addressNum: undefined, communityId: undefined });
  });
  // No time needs to pass here: without houses the store answers at once and sends no request.
  await tap("小区安全服务");
  expect(screen.getByText("您暂无物业认证房屋")).toBeTruthy();
});

test("a house that was bound although the answer got lost counts at the next press", async () => {
  let house = {};
  const phone = await openManagement(({ estate }) => {
    const [home] = estate.home.groups;
    const { addressNum, communityId } = home;
    house = { addressNum, communityId };
    Object.assign(home, { addressNum: undefined, communityId: undefined });
  });
  await tap("小区安全服务");
  await pass(500);
  // The group gets its house on the estate's side while the request is refused, which is how a
  // change looks whose answer got lost.
  Object.assign(phone.estate.home.groups[0], house);
  phone.answer("bindingFamilyGroup", { code: "500" });
  await tap("3栋1201绑定");
  await pass(500);
  expect(toasts(phone)).toEqual(["绑定失败，请重试"]);
  // After the failure the states were asked for again and named this group as the owner, so this
  // press leads on to the services and not to the list.
  await tap("小区安全服务");
  await pass(1000);
  expect(screen.queryByText("请先绑定您在物业认证的房屋")).toBeNull();
  expect(screen.queryByText("家庭管理")).toBeNull();
});

test("a house that was released although the answer got lost is no longer the home's", async () => {
  const phone = await openManagement();
  phone.answer("cancelBindingFamilyGroup", { lost: "answer" });
  await tap("解除绑定");
  await tap("解除绑定");
  // Long enough for the request to be given up and for the states to be learnt again.
  await pass(32_000);
  expect(phone.estate.home.groups[0].addressNum).toBeUndefined();
  expect(screen.getByText("需先绑定认证房屋")).toBeTruthy();
});

test("a released house doesn't come back with what was asked before", async () => {
  const phone = await openManagement();
  phone.answer("cancelBindingFamilyGroup", { code: "500" });
  const data = [{ isBinding: "0", groupId: "group-home", groupName: "3栋1201" }];
  // Asked for after the refused release, this answer still calls the house bound and arrives only
  // after the second release has succeeded. By then it is outdated and has to be dropped.
  phone.answer("findIsAllBinding", { data, delay: 3000 });
  for (const _ of ["refused", "agreed"]) {
    await tap("解除绑定");
    await tap("解除绑定");
    await pass(500);
  }
  await pass(5000);
  expect(screen.getByText("需先绑定认证房屋")).toBeTruthy();
});

test("the ways on are marked until they are first taken", async () => {
  await openManagement();
  // Two entries but one dot: the one for the services is looked up only while the group has no
  // house.
  expect(screen.getAllByLabelText("新")).toHaveLength(1);
  await tap("成员管理");
  await pressBackKey();
  await pass(500);
  expect(screen.queryAllByLabelText("新")).toEqual([]);
});
