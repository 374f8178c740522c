import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, tap } from "./kit";

test.failing("a test that runs out of time …", async () => {
  open({ keyPage: "MyMSgCenter" });
  for (;;) await pass(1000);
}, 100);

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
