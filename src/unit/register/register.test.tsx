/*
 * Drives the register, its forms and the temperature screen through the simulated phone, the way a
 * resident would: by texts, taps and the back key. Each test prepares answers or data, lets time
 * pass for loading and transitions, and then checks the screen, the toasts, the requests sent or
 * the simulated estate. Refusals are set with `times: 1`, so that the next try succeeds.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { askForPhoto } from "../../../test/forms";
import { alertText, open, pass, pressBackKey, sentTo, simulate, tap, toasts, type } from "../../../test/kit";
import { EpidemicRegisterRoot } from "../../shell/EpidemicRegisterRoot";

type Phone = ReturnType<typeof open>;

/**
 * `surroundings` are spread last and can add a scenario or a `prepare` step that runs with the
 * phone. The 1500 ms let the first screen load before a test looks at it.
 */
async function openRegister(surroundings = {}): Promise<Phone> {
  const phone = open({ keyPage: "EpidemicRegister", ...surroundings });
  await pass(1500);
  return phone;
}

/**
 * The long press is fired on the name and handled by the row around it. The question comes for
 * whoever is pressed, the resident included.
 */
async function remove(name: string): Promise<void> {
  fireEvent(screen.getByText(name), "longPress");
  expect(alertText()).toContain("确定删除居家成员信息？");
  await tap("确定");
  await pass(500);
}

test("a resident sees who lives at home, and takes away family, but not themself", async () => {
  const phone = await openRegister();
  screen.getByText("身份证:4403991988****0031");
  expect(screen.getAllByText("住户")).toHaveLength(1);
  // The resident is refused only after confirming, and no delete request may leave the phone.
  await remove("林晓");
  expect(toasts(phone)).toEqual(["住户信息不能删除"]);
  expect(sentTo(phone, "family-member/delete")).toEqual([]);
  await remove("陈小满");
  expect(screen.queryByText("陈小满")).toBeNull();
  expect(phone.estate.household.members).toHaveLength(4);
});

test("a house without anybody gets its resident once, also when that is refused", async () => {
  const phone = await openRegister({
    scenario: "first-time",
    // Only the automatic attempt is refused. `hasTriedToRegister` is set before the request goes
    // out, so the refusal doesn't lead to another one.
    prepare: (phone: Phone) =>
      phone.answer("family-member/refresh", { code: "500", msg: "系统繁忙", times: 1 }),
  });
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  // Tapping the house again must not register anybody: the list below still holds a single
  // request.
  await tap("3栋1201");
  await pass(500);
  expect(sentTo(phone, "family-member/refresh")).toEqual([
    expect.objectContaining({
      sex: "1",
      name: "林晓",
      roomCode: expect.any(String),
      idCode: expect.any(String),
    }),
  ]);
  // Asked for by hand, registration is still possible, and the refusal has been used up by now.
  await tap("暂无登记成员，点击登记住户");
  await pass(1000);
  screen.getByText("住户");
});

test("a new member is checked, sent once, and then shown in the house that the form was opened for", async () => {
  const phone = await openRegister({ prepare: ({ host }: Phone) => host.account.setHousing("several") });
  await tap("8栋302");
  await pass(1000);
  // The rules are refused once, so the form and its button must be absent until the retry.
  phone.answer("illnesses-control/detail", { code: "500", msg: "系统繁忙", times: 1 });
  await tap("+添加家属", "8栋302");
  await pass(1000);
  expect(screen.queryByText("确定")).toBeNull();
  await tap(/网络异常/);
  const refused = async (text: string) => {
    await tap("确定");
    expect(toasts(phone).at(-1)).toBe(text);
  };
  // The refusals follow the order of checks in `missing`: name, identity number, phone. One
  // character is too short for a name, which needs 2 to 20.
  await type("姓名", "周");
  await refused("请输入正确的姓名");
  await type("姓名", "周小雨");
  // The space and the hyphen are dropped on typing, which leaves 17 characters, one fewer than the
  // number accepted below.
  await type("身份证", "4401011990 0101-123");
  expect(screen.getByLabelText("身份证").props.value).toBe("44010119900101123");
  await refused("请输入正确的身份证号码");
  await type("身份证", "44010119900101123X");
  await type("电话", "23800001001");
  await refused("请输入正确的手机号码");
  // Full-width digits and spaces must come out as a number that `isPhone` accepts, or the save
  // below would never be sent.
  await type("电话", "１３８ 0000 1009");
  await tap("性别");
  await pass(300);
  await tap("女");
  await pass(300);
  // None of the refused attempts may have reached the server.
  expect(sentTo(phone, "family-member/save")).toEqual([]);

  // The delay keeps the first request under way during the second tap, which must not send
  // another. The 4000 ms then outlast it.
  phone.answer("family-member/save", { delay: 2000 });
  await tap("确定");
  await tap("确定");
  await pass(4000);
  expect(sentTo(phone, "family-member/save")).toEqual([
    expect.objectContaining({
      name: "周小雨",
      sex: "1",
      idCode: "44010119900101123X",
      createByUserId: "user-1001",
    }),
  ]);
  screen.getByText("家庭成员");
  screen.getByText("周小雨");
});

test("where a community doesn't ask for identity cards, neither does the form", async () => {
  const phone = await openRegister({
    // A number here, while `setRules` compares with "1" as text: both forms have to count.
    prepare: ({ estate }: Phone) => Object.assign(estate.passes.controls["unit-7"], { authRealname: 1 }),
  });
  await tap("+添加家属");
  await pass(1000);
  expect(screen.queryByText("身份证")).toBeNull();
  await type("姓名", "周小雨");
  await type("电话", "13800001009");
  await tap("确定");
  await pass(1000);
  // The untouched choice is sent as "0", the place of the first of `sexes`.
  expect(phone.estate.household.members.at(-1)).toMatchObject({ name: "周小雨", idCode: "", sex: "0" });
});

test("a temperature is typed, completed and reported with its photo", async () => {
  const phone = await openRegister();
  await tap("测温登记", "林晓");
  await pass(1000);
  // The first record of this member is the one whose time must be on the screen.
  const [latest] = phone.estate.household.temperatures.filter(({ memberId }) => memberId === "member-1");
  screen.getByText(latest.createTime);
  await tap("打卡提交");
  expect(toasts(phone)).toEqual(["请输入正确的温度"]);

  phone.phone.choosePhotos = async () => [{ path: "file:///reading.jpg", width: 4, height: 3 }];
  await askForPhoto("相册");
  // Only "37" is typed; submitting completes it to the "37.0" expected below.
  await type("温度(°C)", "37");
  await tap("打卡提交");
  await pass(3000);
  expect(phone.estate.household.temperatures[0]).toMatchObject({
    memberId: "member-1",
    temperature: "37.0",
    picUrl: expect.stringContaining("reading.jpg"),
  });
  screen.getByText("家庭成员");
});

test("what couldn't be loaded says so, and comes on another try", async () => {
  const phone = await openRegister({
    prepare: (simulator: Phone) => {
      // Three loads fail once each, one behind the other: the houses, the members of a house, and
      // the reports. Each has to be retried before the next can be reached.
      simulator.answer("NetworkManager.fetchRoomListAsync", { text: "null", times: 1 });
      simulator.answer("family-member/list", { code: "500", msg: "系统繁忙", times: 1 });
      simulator.answer("temperature/list", { code: "500", msg: "记录暂不可用", times: 1 });
    },
  });
  await tap(/网络异常/);
  await pass(500);
  await tap("加载失败，点击重试");
  await pass(1000);
  await tap("测温登记", "林晓");
  await pass(1000);
  // The failed list of houses shows its retry text but no toast, so only the two refusals with a
  // message appear.
  expect(toasts(phone)).toEqual(["系统繁忙", "记录暂不可用"]);
  await tap(/网络异常/);
  await pass(500);
  expect(screen.getAllByText(/^36\.\d度$/).length).toBeGreaterThan(3);
});

test("the register also opens from a root of its own, from which back leads to the host", async () => {
  const phone = simulate();
  phone.host.open({ root: "EpidemicRegister", keyPage: "EpidemicRegister" });
  // Rendered directly instead of through `openRegister`, because the root itself is under test.
  // The first back press returns to the register, the second has to reach the host.
  render(<EpidemicRegisterRoot keyPage="EpidemicRegister" params={phone.host.account.params} />);
  await pass(1500);
  await tap("测温登记", "林晓");
  await pass(1000);
  await pressBackKey();
  await pass(1000);
  screen.getByText("家庭成员");
  await pressBackKey();
  expect(phone.calls.at(-1)).toMatchObject({ operation: "backToPrevious", args: ["EpidemicRegister"] });
});
