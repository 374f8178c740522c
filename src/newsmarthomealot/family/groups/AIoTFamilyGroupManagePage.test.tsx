/*
 * Plays through the family group screen as a user reaches it, from the home through the settings.
 * `openGroups` does the way there and lets a test change the estate, the storage or the answers
 * just before. The tests then compare the screen and the toasts with what the simulated servers
 * and storage hold.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, sentTo, tap, toasts, type } from "../../../../test/kit";

type Phone = ReturnType<typeof open>;

async function openGroups(prepare?: (phone: Phone) => void): Promise<Phone> {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  // Marks the guide as seen, so it doesn't cover the list. `prepare` comes afterwards and can take
  // the mark away again, as the test of the guide does.
  phone.storage.values.set("hasShowFamilyManageGuidView", "true");
  prepare?.(phone);
  await tap("设置");
  await tap("家庭组管理");
  await pass(1000);
  return phone;
}

const names = ({ estate }: Phone) => estate.home.groups.map(({ groupName }) => groupName);

test("a group is made, named anew and deleted, and the home follows", async () => {
  const phone = await openGroups(({ estate }) => {
    const { home } = estate;
    // With this group gone, the new one is the last that the user leads once "我们家" is deleted. The
    // refusal at the end depends on it.
    home.groups = home.groups.filter(({ groupId }) => groupId !== "group-studio");
  });
  await tap("添加家庭组");
  // Exactly ten characters, the longest name that is accepted.
  await type("请输入名称", "海边的周末小屋三号楼");
  await tap("确 定");
  await pass(3000);
  // Back in the home, where a hint tells how to get to the new group.
  expect(screen.getByText(/海边的周末小屋三号楼/)).toBeTruthy();
  await pressBackKey();

  await tap("设置");
  await tap("家庭组管理");
  await pass(1000);
  await tap("编辑", "3栋1201");
  expect(screen.getByText("编辑家庭组名称")).toBeTruthy();
  // Twelve characters: the field takes them, as it allows twenty here, but confirming brings the
  // alert and leaves the dialog open for the shorter name.
  await type("请输入名称", "这个名字实在是太长了一点");
  await tap("确 定");
  await type("请输入名称", "我们家");
  await tap("确 定");
  await pass(1000);
  // Both groups get a stored red dot; only the one of the deleted group may go.
  phone.storage.values.set("group-homeredThree", "false");
  phone.storage.values.set("group-parentsredThree", "false");
  await tap("删除", "我们家");
  await tap("确定");
  await pass(1000);
  expect(names(phone)).toEqual(["爸妈家", "周敏的家", "海边的周末小屋三号楼"]);
  expect(screen.queryByText("我们家")).toBeNull();
  expect(phone.storage.values.has("group-homeredThree")).toBe(false);
  expect(phone.storage.values.has("group-parentsredThree")).toBe(true);

  await tap("删除", "海边的周末小屋三号楼");
  await pass(500);
  expect(toasts(phone)).toEqual(["家庭组名称不能超过10个字", "暂不支持删除所有组长身份的家庭组"]);
});

test("whoever leaves their last group is back in the home; a refusal keeps them here", async () => {
  const phone = await openGroups(({ estate: { home } }) => {
    home.groups = home.groups.filter(({ groupId }) => groupId === "group-parents");
  });
  expect(screen.getByText("1组员")).toBeTruthy();
  phone.answer("quitGroup", { code: "500", msg: "服务繁忙" });
  // The prepared refusal holds for one request, so the second turn succeeds.
  for (const _ of ["refused", "agreed"]) {
    await tap("退出");
    expect(screen.getByText("确定退出该家庭组吗？")).toBeTruthy();
    await tap("确定");
    await pass(1000);
  }
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(screen.queryByText("家庭组管理")).toBeNull();
});

test.each([
  ["createGroupSample", "创建家庭失败", () => tap("添加家庭组")],
  ["updateFamilyGroupName", "修改失败", () => tap("编辑", "爸妈家")],
])("a refused %s is told, and nothing else can be pressed meanwhile", async (path, text, begin) => {
  const phone = await openGroups();
  phone.answer(path, { code: "500", msg: "服务繁忙", delay: 3000 });
  await begin();
  await type("请输入名称", "新家");
  await tap("确 定");
  // The answer takes three seconds, and until then the loading layer blocks the screen.
  expect(phone.host.loading).toBe("blocking");
  await pass(3500);
  expect(phone.host.loading).toBe("none");
  // The page's own text is shown in place of the server's message.
  expect(toasts(phone)).toEqual([text]);
  expect(screen.getByText("爸妈家")).toBeTruthy();
});

test("a group whose answer was lost is shown, and another try makes no second one", async () => {
  const phone = await openGroups();
  phone.answer("createGroupSample", { lost: "answer" });
  // First the group is made but the answer is lost, then the look at the list is lost as well. In
  // the third turn the list arrives with the group in it, which counts as success without another
  // request.
  for (const look of ["first", "lost", "answered"]) {
    if (look === "lost") phone.answer("getGroupDetail", { lost: true });
    await tap("添加家庭组");
    await type("请输入名称", "新家");
    await tap("确 定");
    await pass(31_000);
  }
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！", "网络异常，请检查后重试！"]);
  expect(sentTo(phone, "createGroupSample")).toHaveLength(1);
});

test("a list that didn't arrive isn't an empty one", async () => {
  const phone = await openGroups(servers => servers.answer("getGroupDetail", { lost: true }));
  await pass(100_000);
  expect(screen.queryByText(/您当前暂无家庭组/)).toBeNull();
  // An empty array is a real answer, unlike the lost one before, so now the hint to create a group
  // appears.
  phone.answer("getGroupDetail", { data: [] });
  await tap(/点击屏幕重试/);
  await pass(500);
  await tap("创建");
  expect(screen.getByText("请输入新家庭组的名称")).toBeTruthy();
  // Ten is the limit for a first group; with groups in the list it would be twenty.
  expect(screen.getByPlaceholderText("请输入名称").props.maxLength).toBe(10);
});

test("the guide stays until it is understood, and never comes back", async () => {
  const phone = await openGroups(({ storage }) => storage.values.delete("hasShowFamilyManageGuidView"));
  // The back key must not dismiss the guide; the button below is still there to be pressed.
  await pressBackKey();
  await tap("我知道了");
  expect(screen.queryByText("我知道了")).toBeNull();
  expect(phone.storage.values.get("hasShowFamilyManageGuidView")).toBe("true");
});
