/*
 * Runs the member screens against a simulated phone: removing, leaving, loading again, inviting
 * and searching. Tests queue special answers with `phone.answer`, act through the visible texts
 * and let time pass with `pass`, since answers and time limits depend on it. They then check the
 * screen, the toasts and the simulated home. Special answers must be queued before the request
 * they are meant for.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, pressBackKey, tap, toasts, type } from "../../../../test/kit";
import { events } from "../../../host/events";

const ownGroup = { groupId: "group-home", groupName: "3栋1201", identity: 0 };
const parents = { groupId: "group-parents", groupName: "爸妈家", identity: 1 };

/**
 * `prepare` gets the phone before the page opens, so an answer queued there meets the page's first
 * requests. `people` counts afresh at each call, joined and invited together, so someone who joins
 * doesn't alter it. It looks at the first group of the home, whichever group was opened.
 */
async function openMembers(groupInfo: object, prepare?: (phone: Simulator) => void) {
  const phone = open({
    route: "AIoTFamilyMemberManagePage",
    params: { groupInfo },
    prepare,
  });
  await pass(1000);
  const [group] = phone.estate.home.groups;
  return { phone, people: () => group.members.length + group.invited.length };
}

const field = "请填写TA的Tessel社区帐号/昵称";

test("a leader removes people until nobody is left, and sees who joins", async () => {
  const { phone, people } = await openMembers(ownGroup);
  expect(screen.getByText("等待加入")).toBeTruthy();
  expect(screen.queryByText("退出用户组")).toBeNull();
  phone.push("joined");
  events.emit("kNotify_refreshMemberStatus", {});
  await pass(500);
  expect(screen.queryByText("等待加入")).toBeNull();

  await tap("编辑");
  // While editing, a press on the tile itself must leave the cross for removal within reach.
  fireEvent.press(screen.getByText("陈默"));
  await tap("移出陈默");
  phone.answer("removeGroupUser", { code: "500", msg: "服务繁忙" });
  await tap("确定");
  await pass(500);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  for (const name of ["陈默", "林建国"]) {
    await tap(`移出${name}`);
    expect(screen.getByText(`确定将【${name}】移出家庭组吗？`)).toBeTruthy();
    await tap("确定");
    await pass(500);
  }
  expect(people()).toBe(1);
  // With nobody left to remove, editing has ended by itself and its button is back.
  expect(screen.getByText("编辑")).toBeTruthy();
});

test("a member can only leave, and the home hears of it", async () => {
  const changes: number[] = [];
  const { phone } = await openMembers(parents);
  // Listens only once the page has loaded, so the single 2 comes from leaving.
  const stop = events.listen("updateMain", change => changes.push(change));
  expect(screen.queryByText("编辑")).toBeNull();
  expect(screen.queryByLabelText("添加成员")).toBeNull();
  await tap("退出用户组");
  expect(screen.getByText("确定退出 爸妈家 吗?")).toBeTruthy();
  await tap("确定");
  await pass(500);
  stop();
  expect(changes).toEqual([2]);
  expect(toasts(phone)).toEqual(["已退出用户组 （爸妈家）"]);
});

test("a list that arrives at the second attempt gives the leader all they may do", async () => {
  // Queued before opening, the refusal hits the first request for the list. Until a list has come
  // the page offers neither editing nor leaving, though `identity` was passed in.
  await openMembers(ownGroup, phone => phone.answer("getGroupNumbers", { code: "500" }));
  expect(screen.queryByText("编辑")).toBeNull();
  expect(screen.queryByText("退出用户组")).toBeNull();
  await tap(/点击屏幕重试/);
  await pass(500);
  expect(screen.getByText("编辑")).toBeTruthy();
  await tap("陈默");
  await pass(500);
  expect(screen.getByText("陈默的权限管理")).toBeTruthy();
});

test("a person is found and invited, once", async () => {
  const { phone, people } = await openMembers(ownGroup);
  await tap("添加成员");
  await type(field, "13700001005");
  await tap("下一步");
  await pass(500);
  // Name and number are both masked to the same text here, so it can be found more than once and
  // the first match is taken.
  fireEvent.press(screen.getAllByText("137*****005")[0]);
  await pass(500);
  await tap("邀请加入");
  expect(screen.getByText("137*****005(137*****005)\n加入3栋1201吗？")).toBeTruthy();
  await tap("确定");
  await pass(1000);
  // Three people were there before; the new one is counted among the invited, hence 4 people and
  // two who are awaited.
  expect(people()).toBe(4);
  expect(screen.getAllByText("等待加入")).toHaveLength(2);

  await tap("添加成员");
  await type(field, "13700001005");
  fireEvent(screen.getByPlaceholderText(field), "submitEditing");
  await pass(500);
  fireEvent.press(screen.getAllByText("137*****005")[0]);
  await pass(500);
  phone.answer("inviteUser", { code: 431 });
  phone.answer("inviteUser", { lost: true });
  // The queued answers are used in order: first the refusal 431, then the lost one, which needs
  // the long wait to end as a failure.
  for (const _ of ["again", "lost"]) {
    await tap("邀请加入");
    await tap("确定");
    await pass(100_000);
  }
  expect(toasts(phone)).toEqual(["邀请成功", "您已邀请过该用户", "邀请失败"]);
  expect(screen.getByText("邀请加入")).toBeTruthy();

  // Whoever has gone back meanwhile hears of it, too.
  phone.answer("inviteUser", { code: 431, delay: 2000 });
  await tap("邀请加入");
  await tap("确定");
  await pressBackKey();
  await pass(3000);
  expect(toasts(phone)).toHaveLength(4);
});

test("whoever was found for another text isn't shown", async () => {
  const { phone } = await openMembers(ownGroup);
  await tap("添加成员");
  phone.answer("searchUser", { delay: 1000 });
  await type(field, "周敏");
  await tap("下一步");
  await type(field, "谁也不是");
  await tap("下一步");
  // The first search is answered after 1000. At 700 the second has found nobody; at 1400 the late
  // answer for the first text has come too and must not replace that.
  for (const _ of ["found nobody", "the first answer has come"]) {
    await pass(700);
    expect(screen.getByText("无此用户信息")).toBeTruthy();
  }
  phone.answer("searchUser", { code: "500", msg: "服务繁忙" });
  await tap("清空");
  await type(field, "林晓");
  await tap("下一步");
  await pass(500);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  // The same text can be searched again after a refusal.
  await tap("下一步");
  await pass(500);
  // The resident themselves can't be invited.
  await tap("林晓");
  await pass(500);
  await tap("邀请加入");
  expect(screen.queryByText("确定邀请")).toBeNull();
});
