/*
 * Runs the push overlay inside an opened smart home: a test pushes messages, sets what the service
 * answers and how late, lets time pass and checks the texts on screen. The order of these steps is
 * the point of several tests, because they place a second message, a logout or a reload between a
 * request and its answer.
 */
import { screen } from "@testing-library/react-native";
import { alertText, open, pass, tap } from "../../../../test/kit";

/**
 * Lets the opening finish before a test pushes its message; the test of an invitation that opens
 * the home leaves this wait out on purpose.
 */
async function openHome() {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  return phone;
}

// The agreement is answered after 500, and the other invitation shows by 100, so it has replaced
// the current one when the success card is due. The card must still name the first home.
test("the home that a resident joined is named, though another invitation came meanwhile", async () => {
  const phone = await openHome();
  phone.push("invitation", true);
  await pass(100);
  phone.answer("isAgreeJoinGroup", { delay: 500 });
  await tap("同意");
  const data = { groupId: "group-other", groupName: "别人的家", username: "别人" };
  phone.answer("getInviteNoticeByInviteId", { data });
  phone.push("invitation", true);
  await pass(100);
  expect(screen.getByText("别人的家")).toBeTruthy();
  await pass(500);
  expect(screen.getByText(/您已是/)).toHaveTextContent("您已是周敏的家的成员啦");
});

// The delayed `getInviteNotice` keeps the last check, at 100, ahead of the home's new list.
test("an invitation that opens the smart home is asked about once", async () => {
  const phone = open({ keyPage: "smartHome" });
  phone.push("invitation", true);
  await pass(1500);
  await tap("拒绝");
  await pass(500);
  expect(screen.queryByText("邀请你加入用户组")).toBeNull();
  // Nor does the home show it again before it knows what still waits.
  phone.answer("getInviteNotice", { delay: 500 });
  await tap(/切换家庭组/);
  await tap("爸妈家");
  await pass(100);
  expect(screen.queryByText("邀请你加入用户组")).toBeNull();
});

// `hide` sends no answer and the agreement is refused with "500", so in both cases the invitation
// is still open when the home is switched.
test.each(["关闭", "同意"])(
  "an invitation that stays unanswered after %s comes back with the next load",
  async button => {
    const phone = await openHome();
    phone.push("invitation", true);
    await pass(100);
    phone.answer("isAgreeJoinGroup", { code: "500" });
    await tap(button);
    await pass(500);
    expect(screen.queryByText("邀请你加入用户组")).toBeNull();
    await tap(/切换家庭组/);
    await tap("爸妈家");
    await pass(500);
    expect(screen.getByText("邀请你加入用户组")).toBeTruthy();
  },
);

test("an invitation that doesn't load says so, and can be asked for again", async () => {
  const phone = await openHome();
  phone.answer("getInviteNoticeByInviteId", { code: "500", msg: "服务繁忙" });
  phone.push("invitation", true);
  await pass(100);
  expect(alertText()).toContain("服务繁忙");
  await tap("重试");
  await pass(100);
  expect(screen.getByText("周敏的家")).toBeTruthy();
});

// The logout falls between the request and its answer, due at 500; the wait of 1000 reaches well
// past it.
test("an invitation that arrives after its user has logged out stays hidden", async () => {
  const phone = await openHome();
  phone.answer("getInviteNoticeByInviteId", { delay: 500 });
  phone.push("invitation", true);
  await pass(100);
  phone.host.login(false);
  await pass(1000);
  expect(screen.queryByText("邀请你加入用户组")).toBeNull();
});

// React throws on an object as a text child, so this `groupName` breaks the card's drawing. The
// spy keeps the expected complaints out of the output and proves that the drawing did fail.
test("a message that can't be drawn leaves the home and the next message alone", async () => {
  const complaints = jest.spyOn(console, "error").mockImplementation(() => {});
  const phone = await openHome();
  const data = { groupId: "group-other", groupName: { zh: "别人的家" }, username: "别人" };
  phone.answer("getInviteNoticeByInviteId", { data });
  phone.push("invitation", true);
  await pass(100);
  expect(screen.getByText("客厅吊灯")).toBeTruthy();
  await pass(1000);
  phone.push("invitation", true);
  await pass(100);
  expect(screen.getByText("周敏的家")).toBeTruthy();
  expect(complaints).toHaveBeenCalled();
  complaints.mockRestore();
});
