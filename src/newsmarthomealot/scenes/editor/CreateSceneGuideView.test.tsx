/*
 * Opens the scene editor with its stored flag removed, walks through the guide, then opens the
 * page again to check that the flag keeps the guide away.
 */
import { screen } from "@testing-library/react-native";
import { open, openOn, pass, pressBackKey, tap } from "../../../../test/kit";

test("the guide is read to its end once, and nothing closes it before", async () => {
  const opening = { route: "AIoTSceneManagePage", params: { scene: { automaticType: 1 } } } as const;
  const phone = open({
    ...opening,
    prepare: ({ storage }) => storage.values.delete("hasShowCreateSceneGuidView"),
  });
  await pass(1000);
  expect(screen.getByText(/^这是场景的触发条件/)).toBeTruthy();
  await pressBackKey();
  // Four taps lead from the first of the five steps to the last.
  for (let step = 1; step < 5; step++) await tap("下一步");
  await tap("我知道了，马上试试");
  expect(screen.queryByText(/^您还可以通过这里/)).toBeNull();

  phone.view.unmount();
  openOn(phone, opening);
  await pass(1000);
  expect(screen.getByText("创建新场景")).toBeTruthy();
  expect(screen.queryByText(/^这是场景的触发条件/)).toBeNull();
});
