import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, tap } from "../../../../test/kit";

test.each([
  ["of homes", /切换家庭组/, "管理"],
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

test("the first-use guide waits until the home is in front, and shows no bell that isn't there", async () => {
  const phone = open({ keyPage: "smartHome" });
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
  expect(screen.queryByText("我知道了")).toBeNull();
});
