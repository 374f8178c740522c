/*
 * Tries out the test kit itself on real screens: what a timed-out test leaves behind, where the
 * back key leads, and how rows of a long list are reached and tapped.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, reachEnd, tap } from "./kit";

// The endless loop has to hit the limit of 100 ms: running out of time is what makes this test
// pass.
test.failing("a test that runs out of time …", async () => {
  open({ keyPage: "MyMSgCenter" });
  for (;;) await pass(1000);
}, 100);

// Counts on running right after the test above, in the same file.
test("… leaves the next one alone", async () => {
  open({ keyPage: "MyMSgCenter" });
  await pass(100);
  await tap("一键已读");
  expect(screen.queryByText("一键已读")).toBeNull();
});

test("back leads from a screen that was opened alone to the host, and to it from those that it opens", async () => {
  const phone = open({ route: "AIoTSettingsPage" });
  await tap("设备管理");
  await pass(1000);
  expect(screen.getByText("客厅吊灯")).toBeTruthy();
  await pressBackKey();
  await pass(1000);
  expect(phone.host.opening).not.toBeNull();
  await pressBackKey();
  expect(phone.host.opening).toBeNull();
});

test("a list shows all its rows, and of several buttons the one beside a text is tapped", async () => {
  const phone = open({ keyPage: "MyMSgCenter" });
  await pass(100);
  await reachEnd();
  await reachEnd();
  // Index 44 is the 45th message, and `tap` throws unless its title has been drawn.
  const { title, reqId } = phone.estate.messages["xid-1001"][44];
  await tap("删除", title);
  await pass(100);
  expect(screen.queryByText(title)).toBeNull();
  expect(phone.estate.messages["xid-1001"].some(message => message.reqId === reqId)).toBe(false);
});
