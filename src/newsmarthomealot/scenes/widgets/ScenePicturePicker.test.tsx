/*
 * Checks that a picture tapped in the editor is still the chosen one after the pictures are closed
 * and opened again.
 */
import { screen, within } from "@testing-library/react-native";
import { open, pass, tap } from "../../../../test/kit";
import { GUIDE_SEEN } from "../editor/CreateSceneGuideView";

test("the picture that is tapped stays chosen when the pictures are closed", async () => {
  open({
    route: "AIoTSceneManagePage",
    prepare: ({ storage }) => storage.values.set(GUIDE_SEEN, "true"),
  });
  await pass(1000);
  // A function, because each opening must be searched afresh.
  const chosen = () => within(screen.getByRole("radio", { checked: true }));
  await tap("更换场景图片");
  expect(chosen().getByText("回家场景")).toBeTruthy();
  await tap("夜晚场景");
  await tap("关闭");
  expect(screen.queryByText("夜晚场景")).toBeNull();
  await tap("更换场景图片");
  expect(chosen().getByText("夜晚场景")).toBeTruthy();
});
