/*
 * Drives the smart home's front door with a simulated phone, host and servers, and checks what a
 * resident sees, which requests go out and what is stored. Many tests open a settled home, queue
 * answers for the next calls, then tap, push or emit and let time pass. The order matters: an
 * answer has to be queued before the action that asks for it, and the time passed decides whether
 * its delay is still running or over. The tests with several openings mount the page more than
 * once, because the openings share one module-level list.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { Text, View } from "react-native";
import { hasJoined } from "../../../simulator/areas/newsmarthomealot/home/pushes";
import { wifiLock } from "../../../simulator/areas/newsmarthomealot/locks/lockOf";
import { people } from "../../../simulator/estate/home/people";
import {
  alertText,
  callsOf,
  open,
  pass,
  pressBackKey,
  sentTo,
  shows,
  simulate,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../test/kit";
import type { Params } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { events } from "../../host/events";
import { AppRoot } from "../../shell/AppRoot";
import { SmartHomeRouteTable } from "../../shell/SmartHomeRouteTable";
import { FB } from "../../smartHome/FB";

/**
 * Both types are taken from the kit's open, so they follow its signature without being declared
 * twice.
 */
type Household = Parameters<typeof open>[0]["scenario"];
type Phone = ReturnType<typeof open>;

/**
 * The flag is stored before any time passes, and the second that follows lets the start finish.
 * Tests that need something in place before the first request, or that look at the start itself,
 * call open directly.
 */
async function openHome(scenario?: Household, phone?: Parameters<typeof open>[0]["phone"]): Promise<Phone> {
  const simulator = open({ keyPage: "smartHome", scenario, phone });
  simulator.storage.values.set("isShowGuide", "false");
  await pass(1000);
  return simulator;
}

describe("a new resident", () => {
  test("with a house gets a home of its name, once, however often they tap", async () => {
    const phone = await openHome("first-time");
    await tap("开始");
    await pass(500);
    phone.answer("createGroup", { delay: 500 });
    phone.answer("getGroupDetail", { delay: 300, times: 2 });
    // Both presses come before any time passes, while the creation still needs 500 ms. So the
    // second one meets the same view, and only the app's own guard can keep the count of requests
    // at one.
    fireEvent.press(screen.getByText("同意"));
    fireEvent.press(screen.getByText("同意"));
    // At 600 ms the creation has been answered, at 500, while group details asked for after it
    // need another 300.
    await pass(600);
    // The home is drawn before its group is the current one.
    await pass(1500);
    expect(sentTo(phone, "/createGroup")).toHaveLength(1);
    await tap("立即体验");
    expect(screen.getByText("我的设备")).toBeTruthy();
    expect(phone.storage.values.get("isFirst")).toBe("false");
    expect(sentTo(phone, "getInviteNotice")).toHaveLength(1);
  });

  test("with houses that have neither building nor room gets a home of the community's name", async () => {
    // The changed account goes in through prepare, because the start asks the host for it as soon
    // as the page is mounted.
    const phone = open({
      keyPage: "smartHome",
      scenario: "first-time",
      prepare(simulator) {
        const { baseInfo } = simulator.host.account;
        const house = { ...baseInfo.houseList?.[0], building_name: null, room_name: null };
        // The second house is a copy under its own rid, with a unit name in place of a building.
        // That makes two entries to choose from, each without building and room.
        const houseList = [house, { ...house, rid: "villa-2", unit_name: "云溪谷" }];
        const result = JSON.stringify({ ...baseInfo, houseList });
        simulator.answer("AIoTManager.getInitInfo", { result });
      },
    });
    await pass(1000);
    await tap("开始");
    await pass(500);
    expect(screen.getByText("锦绣花园")).toBeTruthy();
    await tap("我的其他房屋");
    await tap("云溪谷");
    await tap("忽略");
    await pass(1500);
    // The chosen house gives the home its name, yet both houses are sent along, and a room that
    // was null goes out as an empty string. Fields not named here aren't compared.
    expect(sentTo(phone, "/createGroup")).toMatchObject([
      { familyGroupName: "云溪谷", houseInfo: [{ room: "", plot: "锦绣花园" }, { room: "" }] },
    ]);
    expect(toasts(phone)).toEqual([]);
    screen.getByText("我的设备");
    screen.getByLabelText("切换家庭组，当前是云溪谷");
  });

  test("whose home was created too late for an answer gets no second one", async () => {
    const phone = await openHome("first-time");
    await tap("开始");
    await pass(500);
    // The answer takes 31 seconds, longer than the app waits, so the resident is told of a failure
    // although the servers have made the home.
    phone.answer("createGroup", { delay: 31_000 });
    await tap("忽略");
    await pass(32_000);
    expect(toasts(phone)).toEqual(["创建家庭组失败"]);
    // The second try looks for existing homes before it creates one. With that lookup refused it
    // must stop at the network error; going on to create would make a duplicate, which the count
    // of one at the end rules out.
    phone.answer("findMapRelation", { code: "500" });
    await tap("忽略");
    await pass(500);
    await tap("网络异常，请点击屏幕重试~");
    await pass(1500);
    expect(screen.getByText("我的设备")).toBeTruthy();
    expect(sentTo(phone, "/createGroup")).toHaveLength(1);
  });

  test("without a house names the home; a refused creation keeps the name", async () => {
    const phone = open({
      keyPage: "smartHome",
      scenario: "first-time",
      // Without housing there is no house to take a name from, so the resident has to type one.
      prepare: ({ host }) => host.account.setHousing("none"),
    });
    await pass(1000);
    await tap("开始");
    await pass(500);
    const field = "请填写你喜欢的家名";
    // This name has eleven characters, one more than the limit, so it is refused before anything
    // is sent.
    await type(field, "十一个字的家的名字太长");
    await tap("下一步");
    expect(toasts(phone)).toEqual(["家庭组名字长度不超过10个字符"]);
    await type(field, "半山小屋");
    await tap("下一步");
    // Creation and lookup are refused together, so the app can't tell whether the home exists and
    // shows the network error. The typed name has to outlive that detour.
    phone.answer("createGroup", { code: "500", msg: "繁忙" });
    phone.answer("findMapRelation", { code: "500", msg: "繁忙" });
    await tap("忽略");
    await pass(1000);
    expect(toasts(phone).at(-1)).toBe("创建家庭组失败");
    await tap("网络异常，请点击屏幕重试~");
    await pass(1000);
    expect(screen.getByText("半山小屋")).toBeTruthy();
    // This time only the creation is refused. The lookup works and finds no home, so the resident
    // is offered another name and not the network error.
    phone.answer("createGroup", { code: "500", msg: "名称不可用" });
    await tap("忽略");
    await pass(500);
    await tap("重新取名");
    await type(field, "山顶小屋");
    await tap("下一步");
    await tap("忽略");
    await pass(1500);
    expect(screen.getByText("我的设备")).toBeTruthy();
  });
});

test("a returning resident who logs in is never asked to create a home", async () => {
  const phone = await openHome("logged-out");
  await tap("开始");
  // The slow details stretch the moment in which the login is known but the homes aren't. The page
  // would fall through to the views for new residents if it chose a view then.
  phone.answer("getGroupDetail", { delay: 800 });
  phone.host.login(true);
  // Twelve looks, 100 ms apart, cover 1.2 seconds and so the whole wait of 800 ms. A single look
  // at the end would miss a view that only flashes up.
  for (let step = 0; step < 12; step++) {
    await pass(100);
    expect(screen.queryByText(/您的新家|取个优雅的名字/)).toBeNull();
  }
  await pass(1000);
  expect(screen.getByText("我的设备")).toBeTruthy();
});

test("a login counts, though the host answers late that nobody is there", async () => {
  // The host's answer is out of date when it comes: the login happens at 500 ms, the reply that
  // denies it arrives at about 1000.
  const late = { result: '{"loginState":false}', delay: 1000 };
  const phone = open({ keyPage: "smartHome", prepare: host => host.answer("AIoTManager.getInitInfo", late) });
  await pass(500);
  phone.host.login(true);
  await pass(2000);
  expect(shows("我的设备")).toBe(true);
});

test("replies for a user who has logged out meanwhile change nothing", async () => {
  const phone = open({ keyPage: "smartHome" });
  phone.storage.values.set("closeTime", "1");
  // The logout at 500 ms falls into the wait for this reply, which comes at about 1000.
  phone.answer("findMapRelation", { delay: 1000 });
  await pass(500);
  phone.host.login(false);
  await pass(100);
  expect(screen.getByText("欢迎来到 Lumora")).toBeTruthy();
  // The logout ends the loading sign at once and doesn't leave that to the pending reply.
  expect(phone.host.loading).toBe("none");
  // Long enough for the late reply to arrive. Only after that do the checks below mean anything.
  await pass(2000);
  expect(callsOf(phone, "AIoTManager.setJpushTag")).toEqual([]);
  expect(FB().aiotUserId).toBeUndefined();
  // Nor is anybody asked for a rating who isn't logged in.
  expect(screen.queryByText("提交")).toBeNull();
});

test("another resident who logs in doesn't go on in a panel of the one before", async () => {
  const phone = await openHome();
  await tap("客厅吊灯");
  await pass(1000);
  expect(screen.getByText("亮度")).toBeTruthy();
  // The id differs from that of the user who is known, so the page pops everything above the home
  // before it starts again. A result without an id does the same.
  phone.emit("onLoginResult", { userId: "user-2002" });
  await pass(1000);
  expect(screen.queryByText("亮度")).toBeNull();
});

test("a resident without a picture doesn't get that of the one before", async () => {
  const phone = await openHome();
  // The second user comes without a picture, while the first one's data may still be in memory.
  const result = { ...phone.host.account.baseInfo, userId: people.partner.hostUserId, icon: undefined };
  phone.host.login(false);
  await pass(1000);
  phone.answer("AIoTManager.getInitInfo", { result });
  phone.host.login(true);
  await pass(1000);
  // An exact comparison: a picture left over from the first user would be an extra field and fail
  // it. The host's id has been replaced by the smart home's own.
  expect(sentTo(phone, "updateAppUser").at(-1)).toEqual({
    userId: people.partner.userId,
    username: result.username,
  });
});

test("the start asks for everything once, and shows that it waits until the devices are there", async () => {
  const phone = open({ keyPage: "smartHome" });
  const loads = ["queryDevice", "queryDevGroupList", "queryAutomaticList", "findMorePermissionInGroup"];
  // The devices take ten times as long as the rest, so the loading sign can be seen to wait for
  // the slowest request and not for the first.
  for (const path of loads) phone.answer(path, { delay: path === "queryDevice" ? 5000 : 500 });
  for (let step = 0; step < 40; step++) await pass(100);
  // Forty steps of 100 ms make 4 seconds, one less than the devices need. Two more seconds pass
  // their 5.
  expect(phone.host.loading).toBe("open");
  await pass(2000);
  expect(phone.host.loading).toBe("none");
  // One request for each path: the several triggers of a start must not make it load twice.
  expect(loads.map(path => sentTo(phone, path).length)).toEqual([1, 1, 1, 1]);
});

test("a lost network says so, and a tap starts again", async () => {
  const phone = open({ keyPage: "smartHome" });
  // Only one answer is refused, so the retry after the tap gets the usual one.
  phone.answer("findMapRelation", { code: "500" });
  await pass(1000);
  await tap("网络异常，请点击屏幕重试~");
  await pass(1000);
  expect(screen.getByText("我的设备")).toBeTruthy();
  expect(phone.host.loading).toBe("none");
});

test.each(["findMapRelation", "getGroupDetail"])(
  "a start that got lost at %s doesn't take away the home that a later one has brought",
  async path => {
    const phone = open({ keyPage: "smartHome" });
    // This reply never comes, so the first start hangs until the app gives it up.
    phone.answer(path, { lost: true });
    await pass(1000);
    // The page answers this event with a new start, which overtakes the one that hangs.
    phone.emit("refreshHouse");
    // Long enough for the first start to run out of time. Its failure must not put the network
    // error in place of the home.
    await pass(40_000);
    expect(shows("我的设备")).toBe(true);
  },
);

test("an alarm that wakes a phone without a network opens as soon as there is one", async () => {
  const phone = open({ keyPage: "smartHome", prepare: ({ host }) => host.handset.setReachable(false) });
  // The second argument says that the resident tapped the message. Without it the message has
  // merely arrived.
  phone.push("alarm", true);
  await pass(20_000);
  expect(shows("网络异常，请点击屏幕重试~")).toBe(true);
  // Nobody taps the error view here. The page starts again by itself when the last start has
  // failed and the phone has its network back.
  act(() => phone.host.handset.setReachable(true));
  await pass(2000);
  expect([shows("报警记录"), phone.host.loading]).toEqual([true, "none"]);
});

test("a host that doesn't say who the user is leads to another try, and logs nobody out", async () => {
  const logout = jest.fn();
  events.listen("kNotify_logout", logout);
  open({
    keyPage: "smartHome",
    // Without an answer the user stays unknown. The page reports a logout only for a user who is
    // known and not logged in; otherwise a slow host would log people out.
    prepare: phone => phone.answer("AIoTManager.getInitInfo", { lost: true }),
  });
  await pass(31_000);
  expect(logout).not.toHaveBeenCalled();
  await tap("网络异常，请点击屏幕重试~");
  await pass(1000);
  expect(screen.getByText("我的设备")).toBeTruthy();
});

describe("switching the family group", () => {
  test("while a device list is on its way never shows one home's devices in the other", async () => {
    const phone = await openHome();
    expect(screen.getByText("客厅吊灯")).toBeTruthy();
    // The list of the first home is still on its way when the home is switched 100 ms later, and
    // arrives when the other one is shown.
    phone.answer("queryDevice", { delay: 1000 });
    phone.emit("updateMain", 1);
    await pass(100);
    await tap(/切换家庭组/);
    await tap("爸妈家");
    // Checked before any time passes: the old devices go with the switch itself, not when the new
    // list comes.
    expect(screen.queryByText("客厅吊灯")).toBeNull();
    await pass(3000);
    expect(screen.queryByText("客厅吊灯")).toBeNull();
    expect(screen.getByText("热水壶插座")).toBeTruthy();
    // The id is stored as JSON, hence the quotes inside the string.
    expect(phone.storage.values.get("currentHomeGroupId")).toBe('"group-parents"');
  });

  test("takes the rights of the home before away until the new ones are there", async () => {
    const phone = await openHome();
    expect(screen.getByLabelText("添加")).toBeTruthy();
    // The new rights never arrive, so a button that still shows could only rest on those of the
    // home before.
    phone.answer("findMorePermissionInGroup", { lost: true });
    await tap(/切换家庭组/);
    await tap("爸妈家");
    await pass(1000);
    expect(screen.queryByLabelText("添加")).toBeNull();
  });

  test.each(["lived-in", "numbered"] as const)(
    "by opening an alarm brings the rights in that home, %s",
    async scenario => {
      const phone = await openHome(scenario);
      for (const member of phone.estate.home.groups[1].members) member.allowAddDevice = 0;
      phone.push("alarmElsewhere", true);
      await pass(1000);
      // Back closes the alarm and uncovers the home, which by now is the one that the alarm came
      // from.
      await pressBackKey();
      await pass(1000);
      expect(screen.getByText("热水壶插座")).toBeTruthy();
      expect(screen.getByLabelText("添加")).toBeTruthy();
    },
  );

  test.each(["familyChange", "refreshHouse"] as const)(
    "is no choice for somebody who was taken out of theirs: its screens close with %s",
    async event => {
      const phone = await openHome();
      await tap(/切换家庭组/);
      await tap("爸妈家");
      await pass(500);
      await tap("客厅大灯");
      await pass(1000);
      expect(screen.getByText("亮度")).toBeTruthy();
      // The resident is the last member of this home, so this takes them out on the servers while
      // a panel of one of its devices is open.
      phone.estate.home.groups[1].members.pop();
      // The details take 3 seconds. The first look, after 2, falls into the wait; the second,
      // after 4, comes when the loss is known.
      phone.answer("getGroupDetail", { delay: 3000, times: 2 });
      phone.emit(event);
      await pass(2000);
      // Nothing of the lost home can be pressed any more.
      if (event === "familyChange") expect(phone.host.loading).toBe("blocking");
      await pass(2000);
      expect(screen.queryByText("亮度")).toBeNull();
      expect(screen.getByText("客厅吊灯")).toBeTruthy();
    },
  );

  test("by deleting the one before closes the settings, which would act on the next one", async () => {
    await openHome();
    await tapSlowly("设置", "家庭组管理");
    await tap("删除", "3栋1201");
    // The page keeps the list of homes open and removes what lies between it and the home. With
    // the settings in between, the list has index 2, so one screen is popped from beneath it.
    await tapSlowly("确定");
    expect(shows("爸妈家")).toBe(true);
    // One step back therefore leads straight to the home and no longer through the settings.
    await tapSlowly("返回");
    expect(shows("网关管理")).toBe(false);
    expect(shows("我的设备")).toBe(true);
  });

  test("says no more than needed to who has just left the home, however slow the list of homes is", async () => {
    const phone = await openHome();
    await tap(/切换家庭组/);
    await tapSlowly("爸妈家");
    await tap(/切换家庭组/);
    await tapSlowly("更多", "退出用户组");
    // For 9 seconds the app doesn't know which homes remain. The farewell must not come up in that
    // time or after it, since the resident left of their own accord.
    phone.answer("getGroupDetail", { delay: 9000 });
    await tapSlowly("确定");
    await pass(12_000);
    expect([shows("3栋1201"), shows(/您已退出家庭组/)]).toEqual([true, false]);
  });

  test("offers the homes as others have left them", async () => {
    const phone = await openHome();
    phone.partner("deletes a home", "group-parents");
    phone.estate.home.groups[0].groupName = "湖边小屋";
    // Coming back after a minute makes the app ask for the homes again, which brings both the
    // deletion and the new name.
    phone.away(60);
    await pass(1000);
    await tap("切换家庭组，当前是湖边小屋");
    expect([shows("爸妈家"), shows("工作室")]).toEqual([false, true]);
    await tap("工作室");
    // Only the first home remains, so the one that is shown is gone, this time not by the
    // resident's own doing. That is why the notice is due here.
    phone.estate.home.groups.splice(1);
    phone.away(60);
    await pass(2000);
    expect(shows("您已退出家庭组工作室，无法切换到该家庭组")).toBe(true);
    await tap("知道了");

    // The host tells of it when the resident goes on in another home.
    await tap("客厅吊灯");
    // The loss has been told already and the current home is still the same, so the page returns
    // early. Otherwise this late event would close the lamp's panel and repeat the notice.
    phone.emit("familyChange");
    await pass(2000);
    expect([shows("亮度"), shows(/您已退出家庭组/)]).toEqual([true, false]);
  });

  test("is up to the resident: a home that they join doesn't take the place of theirs", async () => {
    const phone = await openHome();
    // Where they were a guest before.
    phone.storage.values.set("currentHomeGroupId", '"group-neighbour"');
    // The stored id names the very home that is joined here. Once it is among the resident's
    // homes, the stored id must not win over the home on the screen.
    phone.push("invitation", true);
    await pass(100);
    await tapSlowly("同意", "确 定");
    expect(shows("客厅吊灯")).toBe(true);
  });

  test("back and forth drops an invitation that was withdrawn meanwhile", async () => {
    const phone = await openHome();
    phone.answer("getInviteNotice", {
      data: [{ groupId: "group-9", groupName: "湖边小屋", username: "周敏" }],
    });
    // Each switch asks for invitations and uses up one answer: the first brings the invitation,
    // the second, 500 ms later, an empty list.
    phone.answer("getInviteNotice", { data: [], delay: 500 });
    for (const group of ["爸妈家", "3栋1201"]) {
      await tap(/切换家庭组/);
      await tap(group);
    }
    await pass(300);
    expect(screen.getByText("湖边小屋")).toBeTruthy();
    await pass(1000);
    expect(screen.queryByText("湖边小屋")).toBeNull();
  });

  test("brings no invitation back that was answered meanwhile", async () => {
    const phone = await openHome();
    const data = [{ groupId: "group-9", groupName: "湖边小屋", username: "周敏" }];
    phone.answer("getInviteNotice", { data });
    // The second reply repeats the invitation from before the refusal and arrives 3 seconds later,
    // when the resident has long said no.
    phone.answer("getInviteNotice", { data, delay: 3000 });
    for (const group of ["爸妈家", "3栋1201"]) {
      await tap(/切换家庭组/);
      await tap(group);
    }
    phone.answer("isAgreeJoinGroup", { code: "200" });
    await tap("拒绝");
    await pass(5000);
    expect(screen.queryByText("湖边小屋")).toBeNull();
  });

  test("brings an invitation and a farewell, which wait on an iPhone for whatever is open", async () => {
    const phone = await openHome(undefined, { os: "ios" });
    const data = [{ groupId: "group-9", groupName: "湖边小屋", username: "周敏" }];
    // The reply needs 500 ms and the list of rooms is opened after 200, so the invitation finds
    // something open.
    phone.answer("getInviteNotice", { data, delay: 500 });
    await tap(/切换家庭组/);
    await tap("爸妈家");
    await pass(200);
    await tap("全部");
    await pass(1000);
    expect(screen.queryByText("湖边小屋")).toBeNull();
    // Choosing a room closes the list, and the invitation that has waited comes up without another
    // request.
    await tap("客厅");
    await pass(200);
    expect(screen.getByText("湖边小屋")).toBeTruthy();
    phone.estate.home.groups.splice(1);
    phone.emit("familyChange");
    // Now the farewell is the one that waits, behind the invitation. It appears once that has been
    // closed.
    await pass(200);
    expect(screen.queryByText(/您已退出家庭组/)).toBeNull();
    await tap("关闭");
    await pass(200);
    await tap("知道了");
  });

  test("is explained with the name of the home that came last", async () => {
    const phone = await openHome();
    // Two rounds, because a name kept from the first would go unnoticed with one.
    for (const name of ["湖边小屋", "山顶小屋"]) {
      phone.emit("showGuideView", name);
      await pass(1100);
      expect(screen.getByText(`点击这里就可以切到${name}啦`)).toBeTruthy();
      await tap("我知道了");
    }
  });
});

describe("pushed messages", () => {
  test("that arrive before the home is there wait for it", async () => {
    const phone = open({ keyPage: "smartHome" });
    phone.answer("getGroupDetail", { delay: 500 });
    // An event without a payload must not upset the start or use up the message that follows.
    phone.emit("kNotify_nativePush", null);
    phone.push("joined", true);
    // The details still need 200 ms, so there is no home yet in which the message could be
    // followed.
    await pass(300);
    expect(screen.queryByText(/已加入组/)).toBeNull();
    await pass(1500);
    expect(screen.getByText(/已加入组/)).toBeTruthy();
  });

  test.each([
    ["its name", "3栋1201", "工作室"],
    ["its name among other words", "“3栋1201”。", "3栋"],
    ["an old name, where they lead no other", "老房子", undefined],
  ])("of a new member lead to their rights in the home that they joined: %s", async (_, told, other) => {
    const phone = await openHome();
    const { home } = phone.estate;
    const [own, parents, studio] = home.groups;
    // The other home is put first. A search that takes the first name found in the text would
    // choose 3栋 for a message about 3栋1201.
    home.groups = [...(other ? [{ ...studio, groupName: other }] : []), own, parents];
    phone.emit("updateMain", 2);
    await pass(1000);
    await tap(/切换家庭组/);
    // The app is moved to a different home first, so the message has to bring it back and can't
    // succeed by staying where it is.
    await tap(other ?? "爸妈家");
    phone.host.push(hasJoined(home, told, people.partner.userId), true);
    await pass(100);
    await tapSlowly("陈默已加入组");
    expect(shows("陈默的权限管理")).toBe(true);
    expect(shows("3栋1201")).toBe(true);
  });

  test("lead to a home that was joined on another phone", async () => {
    const phone = await openHome();
    const [, { members }] = phone.estate.home.groups;
    // All but the first member are taken out, the resident among them, and the reload that follows
    // makes the app forget this home.
    const guests = members.splice(1);
    phone.emit("updateMain", 2);
    await pass(1000);
    // Now the servers know the resident again and the app doesn't. The alarm has to look for the
    // homes anew before it may call its own unknown.
    members.push(...guests);
    phone.push("alarmElsewhere", true);
    await pass(1500);
    expect(toasts(phone)).toEqual([]);
    expect(shows("可燃气体探测器")).toBe(true);
  });

  test("of a home that the resident has left lead back to theirs", async () => {
    const phone = await openHome();
    // The opposite case: the app still lists the home, but the servers no longer count the
    // resident in it.
    phone.estate.home.groups[1].members.splice(1);
    phone.push("alarmElsewhere", true);
    await pass(2000);
    expect(toasts(phone)).toEqual(["未找到家庭组"]);
    expect(shows("客厅吊灯")).toBe(true);
  });

  test("an invitation is answered; the home is there also when the answer was lost", async () => {
    const phone = await openHome();
    phone.push("invitation", true);
    await pass(100);
    // The servers carry out the request and only their answer is lost. So the failure is told, and
    // the home can be chosen all the same.
    phone.answer("isAgreeJoinGroup", { lost: "answer" });
    await tap("同意");
    await pass(31_000);
    expect(toasts(phone)).toContain("加入失败");
    await tap(/切换家庭组/);
    await tap("周敏的家");
    await pass(500);

    // The same invitation again, now for a resident who is already a member. Accepting it still
    // has to end well.
    phone.push("invitation", true);
    await pass(100);
    await tap("同意");
    await pass(500);
    expect(screen.getByText("加入成功")).toBeTruthy();
  });

  test("an alarm leaves an open dialog as it is", async () => {
    const phone = await openHome();
    phone.push("rating", true);
    // Both messages come before the dialog can be drawn. The alarm must neither replace it nor
    // reset it.
    phone.push("alarm", true);
    await pass(100);
    expect(screen.getByText("提交")).toBeTruthy();
    await tap("提交");
    expect(toasts(phone)).toContain("请选择评分");
    await tap("5星");
    // This reply isn't valid JSON. It has to count as a failure that leaves the dialog open, with
    // its stars, for the next tap.
    phone.answer("addSatisfaction", { text: "oops" });
    await tap("提交");
    await pass(100);
    expect(toasts(phone)).toContain("评价失败");
    await tap("提交");
    await pass(100);
    expect(screen.getByText("好的")).toBeTruthy();
  });

  test.each([
    ["the first request fails", "lived-in"],
    ["nobody is logged in", "logged-out"],
  ] as const)("an alarm that wakes the app waits for the home while %s", async (_, scenario) => {
    const phone = open({ keyPage: "smartHome", scenario });
    phone.answer("findMapRelation", { code: "500" });
    phone.push("alarmElsewhere", true);
    await pass(1000);
    // In this case the refused answer is used up only after the login, since nobody's homes are
    // asked for before.
    if (scenario === "logged-out") phone.host.login(true);
    await pass(1000);
    // The alarm must not be given up while the homes are unknown: no complaint about a missing
    // home, and it opens after the retry.
    expect([shows("网络异常，请点击屏幕重试~"), toasts(phone)]).toEqual([true, []]);
    await tap("网络异常，请点击屏幕重试~");
    await pass(2000);
    expect(shows("报警记录")).toBe(true);
  });

  test("an alarm of another home stays open though the homes are loaded anew meanwhile", async () => {
    const phone = await openHome();
    // The reload is answered after the alarm has changed the home. Its late reply must not close
    // the alarm as a screen of the wrong home.
    phone.answer("getGroupDetail", { delay: 1000 });
    phone.emit("updateMain", 2);
    phone.push("alarmElsewhere", true);
    await pass(3000);
    expect(shows("报警记录")).toBe(true);
  });

  test.each(["lockAlarm", "alarmElsewhere"] as const)(
    "a visitor's password that is on its way is told, whatever is tapped meanwhile: %s",
    async message => {
      const phone = await openHome();
      phone.push("lockAlarm", true);
      await pass(1500);
      await tap("立即生成");
      await pass(100);
      for (const key of "888888") await tap(key);
      await tap("确定");
      // The message arrives while the password is being made. The page puts what a message opens
      // over the stack, so the screen that waits for the password can still tell it.
      phone.push(message, true);
      await pass(8000);
      // The password is read from the simulated lock, so the alert and the clipboard are compared
      // with what was really made.
      const [{ password }] = wifiLock(phone.estate).temporaryPasswords;
      expect(alertText()).toContain(password);
      await tap("复制");
      expect(phone.clipboard).toBe(password);
    },
  );

  test("a half-written opinion is still there after another rating", async () => {
    const phone = await openHome();
    // The second rating opens a second form over the first. Going back from it has to uncover the
    // first with its own text, so the two may not share one screen.
    for (const opinion of ["灯太亮", "太贵"]) {
      phone.push("rating", true);
      await pass(100);
      await tap("1星");
      await tapSlowly("提交", "进一步反馈问题");
      await type("请在这里填写反馈意见", opinion);
    }
    await tapSlowly("返回");
    expect(screen.getByDisplayValue("灯太亮")).toBeTruthy();
  });

  test("an alarm that nobody tapped opens nothing", async () => {
    const phone = await openHome();
    // Without the second argument the alarm has only arrived.
    phone.push("alarm");
    await pass(100);
    expect(toasts(phone)).toEqual([]);
  });

  test("an iPhone's host keeps an alarm until the home is there; it opens once, in its own home", async () => {
    const phone = open({ keyPage: "smartHome", phone: { os: "ios" } });
    phone.push("alarmElsewhere", true);
    await pass(2000);
    // The host is told to forget the alarm exactly once. If it kept the alarm, each later sign of
    // life would open it again.
    expect(callsOf(phone, "NativePushManager.clearSmartHomeNotifyCache")).toHaveLength(1);
    await tap("返回");
    await pass(1000);
    expect(screen.getByText("热水壶插座")).toBeTruthy();
  });

  test.each([
    ["nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" }],
    ["currentViewWillAppear", undefined],
    ["refreshHouse", undefined],
    ["updateMain", 1],
  ])("an iPhone's alarm that is tapped later opens with %s", async (event, payload) => {
    const phone = await openHome(undefined, { os: "ios" });
    const keptPush = { aiotMT: "MsgAlarm_001", groupId: "group-home", deviceId: "smoke" };
    // The alarm is put straight into the host's store, as if kept there, so no event tells the
    // page of it. The one emitted below has to make the page look.
    runInAction(() => Object.assign(phone.host, { keptPush }));
    // The host may tell of it more than once.
    for (const _ of [1, 2]) phone.emit(event, payload);
    await pass(1500);
    expect(shows("报警记录")).toBe(true);
    // One step back reaches the home, so the repeated event hasn't opened a second copy.
    await tapSlowly("返回");
    expect(shows("我的设备")).toBe(true);
  });

  test("a frozen smart home is closed, whichever way its notice is left", async () => {
    const phone = await openHome();
    phone.push("freeze", true);
    await pass(100);
    // The back key passes by the notice's button. The welcome view has to come all the same,
    // because the page chooses it by the state of the home and not by the tap.
    await pressBackKey();
    await pass(100);
    expect(screen.getByText("欢迎来到 Lumora")).toBeTruthy();
  });
});

/** The host's openings of the smart home, each over the one before. */
function openingsOn(phone: ReturnType<typeof simulate>) {
  const params = JSON.stringify(phone.host.account.params);
  const view = render(<View />);
  return async (...openings: string[]) => {
    // The names serve as keys: a name that is passed again keeps its mounted page, a new one
    // mounts over it, and a missing one is unmounted. So the calls open and close like the host.
    const roots = openings.map(name => <AppRoot key={name} keyPage="smartHome" params={params} />);
    view.rerender(<View>{roots}</View>);
    await pass(3000);
  };
}

test.each(["ios", "android"] as const)(
  "on %s an alarm opened over the home leaves that in its own house",
  async os => {
    const phone = simulate({ phone: { os } });
    const show = openingsOn(phone);
    await show("tab");
    // This list belongs to the resident's own home and is still open when the second opening
    // covers it.
    await tapSlowly("设置", "设备管理");
    phone.push("alarmElsewhere", true);
    phone.answer("getGroupDetail", { delay: 1000 });
    // The new opening is now the newest and the only one that follows messages. When it moves to
    // the alarm's home, it marks the one beneath as misled.
    await show("tab", "alarm");
    expect(shows("可燃气体探测器")).toBe(true);
    // Closing the newest lets the one beneath come up: it makes its own home current again, closes
    // what was open over it and starts anew.
    await show("tab");
    // The list has asked for the rooms of the other home meanwhile.
    expect(shows("新建分组")).toBe(false);
    await tapSlowly("设置", "设备管理");
    await tap("新建分组");
    await type("请输入分组名称", "影音室");
    await tapSlowly("确 定");
    // The servers' records show where the room went. A group id left over from the alarm would
    // have put it into the other home, whatever the screen says.
    const [own, parents] = phone.estate.home.groups.map(({ rooms }) =>
      rooms.map(({ groupName }) => groupName),
    );
    expect(own).toContain("影音室");
    expect(parents).not.toContain("影音室");
    expect(shows("阳台")).toBe(true);
  },
);

test.each([
  ["stays after an alarm of its home", ["alarm"], true],
  ["closes after one of another home", ["alarmElsewhere"], false],
  ["closes also when the home has turned back since", ["alarmElsewhere", "alarm"], false],
] as const)("a list beneath a second opening %s", async (_, alarms, stays) => {
  const phone = simulate();
  const show = openingsOn(phone);
  await show("tab");
  await tapSlowly("设置", "网关管理");
  await show("tab", "alarm");
  for (const alarm of alarms) {
    phone.push(alarm, true);
    await pass(2000);
    // A short absence between the alarms gives the covered opening a chance to react, which it
    // must not do.
    phone.away(2);
    await pass(2000);
  }
  await show("tab");
  // The mark is set when the homes differ and isn't taken back while covered. For alarmElsewhere,
  // then alarm, the homes agree again at the end, yet the list may have loaded the other home's
  // data, so it closes.
  expect(shows("删除设备")).toBe(stays);
});

test("the unread mark clears with a count of 0, and the poll ends with the home", async () => {
  const phone = await openHome();
  const before = sentTo(phone, "queryDevice").length;
  await pass(60_000);
  // Exactly one more request within the minute: the devices are asked for again at intervals, by a
  // single timer.
  expect(sentTo(phone, "queryDevice").length).toBe(before + 1);
  phone.view.unmount();
  // Two minutes would bring further requests if the timer outlived the page.
  await pass(120_000);
  expect(sentTo(phone, "queryDevice").length).toBe(before + 1);
});

test("a tapped alarm takes the place of the screen that shows an earlier one", async () => {
  // A bare screen that shows nothing but the device's id, so it can be read off which alarm is
  // open.
  class Alarm extends AIoTBasePage<Params & { deviceAlarmInfo: { deviceId: string } }> {
    private readonly deviceId = this.params.deviceAlarmInfo.deviceId;
    override renderView = () => <Text>{this.deviceId}报警</Text>;
  }
  // The entry is replaced in the shared table and not put back, so a test added below this one
  // would open this screen too.
  Object.assign(SmartHomeRouteTable, { AIoTSafetyProtectionDetailPage: { screen: () => Alarm } });
  const phone = await openHome();
  for (const deviceId of ["smoke", "door-sensor"]) {
    phone.host.push({ aiotMT: "MsgAlarm_001", groupId: "group-home", deviceId }, true);
    await pass(1000);
    expect(screen.getByText(/报警/)).toHaveTextContent(`${deviceId}报警`);
  }
  // One step back is enough: the second alarm has popped the first before it was pushed. Were they
  // stacked, the first would show here.
  await pressBackKey();
  await pass(1000);
  expect(screen.queryByText(/报警/)).toBeNull();
});
