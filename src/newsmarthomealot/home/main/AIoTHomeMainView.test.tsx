/*
 * Runs the home's main view against the test phone: its overlays, its first-use guide and the
 * unread mark on the messages button. Waits are part of what is tested, since several cases depend
 * on an answer that is still under way.
 */
import { screen } from "@testing-library/react-native";
import { callsOf, open, pass, placeViews, pressBackKey, tap, tapSlowly } from "../../../../test/kit";

test.each([
  ["of homes", /切换家庭组/, "爸妈家"],
  ["of rooms", "全部", "位置"],
])("the list %s gives way to a tapped alarm", async (_, button, entry) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap(button);
  expect(screen.getByText(entry)).toBeTruthy();
  phone.push("alarm", true);
  await pass(100);
  expect(screen.queryByText(entry)).toBeNull();
});

test("the first-use guide waits until the home is in front; for a first sensor it points at the messages", async () => {
  // The guide points at places on the screen, so the test gives the views a position and size.
  placeViews(250, 30, 30, 30);
  const phone = open({ keyPage: "smartHome" });
  // Without the stored flag the phone counts as one that hasn't seen the guide.
  phone.storage.values.delete("isShowGuide");
  await pass(1000);
  await tap("设置");
  await pass(3000);
  expect(screen.queryByText("下一步")).toBeNull();
  await pressBackKey();
  await pass(1000);
  for (const button of ["下一步", "下一步", "下一步", "立即体验"]) await tap(button);
  phone.emit("showAddSecurityGuideView");
  await pass(2000);
  expect(screen.getByText(/告警通知/)).toBeTruthy();
  await tap("我知道了");
});

test("the messages' mark goes with a tap, until they are counted again on the way back", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("消息，有未读");
  await pass(1000);
  expect(callsOf(phone, "AIoTManager.setMobclickEvent")).toContainEqual(["EnterSmartHomeMessageCenter", ""]);
  expect(screen.getByLabelText("有新通知")).toBeTruthy();

  // The delayed count leaves a gap to look into: 1000 ms after the return the mark is still gone,
  // and 2000 ms later the count has brought it back.
  phone.answer("getMessageLogCount", { delay: 2000 });
  await pressBackKey();
  await pass(1000);
  expect(screen.getByLabelText("消息")).toBeTruthy();
  await pass(2000);
  expect(screen.getByLabelText("消息，有未读")).toBeTruthy();
});

test("messages that were read through the settings aren't marked any more", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("设置", "消息通知");
  for (const notice of phone.estate.home.notices) notice.readStatus = 1;
  // Two screens lie over the home, so it takes two steps back.
  for (const _ of ["messages", "settings"]) {
    await pressBackKey();
    await pass(1000);
  }
  expect(screen.getByLabelText("消息")).toBeTruthy();
});

test("the next user sees nothing of the last one's messages, also when their count comes late", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("消息，有未读");
  await pass(1000);
  // One count is made to come after 3000 ms and another to fail. The label is checked soon after
  // the new login and again 3000 ms later, when the late count has had time to arrive.
  phone.answer("getMessageLogCount", { delay: 3000 });
  phone.answer("getMessageLogCount", { code: "500" });
  phone.host.login(false);
  await pass(1000);
  phone.host.login(true);
  await pass(1000);
  expect(screen.getByLabelText("消息")).toBeTruthy();
  await pass(3000);
  expect(screen.getByLabelText("消息")).toBeTruthy();
});
