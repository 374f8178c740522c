/*
 * Opens the twelfth help topic on both platforms and checks that leaving it leads back to the
 * list.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, tap } from "../../../../test/kit";

test.each(["android", "ios"] as const)("a resident reads a topic on %s and comes back", async os => {
  open({ route: "AIoTHelpCenterPage", phone: { os } });
  await tap("如何使用人员进出联动场景功能");
  await pass(500);
  const page = screen.UNSAFE_getByProps({ title: "网页" });
  expect(page.props.srcDoc).toContain("第12篇");
  // Android leaves by the back key, iOS by the title bar.
  if (os === "android") await pressBackKey();
  else await tap("返回");
  await pass(500);
  expect(screen.getByText("如何使用网关")).toBeTruthy();
});
