/*
 * Opens the sheet through its ref and checks the ways out of it, the order of the callbacks and
 * the colours of the rows. One list collects both callbacks, so that their order can be compared.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pressBackKey, show, tap } from "../../../test/kit";
import { ActionSheet } from "./ActionSheet";

test("a choice hides the sheet and then acts; the back key leaves it open", async () => {
  const steps: unknown[] = [];
  const sheet = createRef<ActionSheet>();
  const note = { onHide: () => steps.push("hidden"), action: (index: number) => steps.push(index) };
  show(<ActionSheet ref={sheet} items={["编辑", "删除"]} {...note} />);

  act(() => sheet.current?.show());
  // The next tap finds its row only if the sheet is still open after this.
  await pressBackKey();
  await tap("删除");
  expect(screen.queryByText("删除")).toBeNull();
  // "删除" is the second item, hence index 1, and the hiding comes before it.
  expect(steps).toEqual(["hidden", 1]);

  for (const way of ["取消", "关闭"]) {
    act(() => sheet.current?.show());
    await tap(way);
    expect(screen.queryByText("删除")).toBeNull();
  }
  // Both ways out add one "hidden" and no index, so `action` didn't run.
  expect(steps).toEqual(["hidden", 1, "hidden", "hidden"]);
});

// Two colours for two items are used as given; a single colour for two items is ignored, and both
// rows fall back to `titleColor`.
test.each([
  { itemColors: ["#20BF7A", "#333333"], drawn: ["#20BF7A", "#333333"] },
  { itemColors: ["", "#333333"], drawn: ["black", "#333333"] },
  { itemColors: ["#20BF7A"], drawn: ["black", "black"] },
])("colours $itemColors draw $drawn", ({ itemColors, drawn }) => {
  const sheet = createRef<ActionSheet>();
  show(
    <ActionSheet
      ref={sheet}
      items={["编辑", "删除"]}
      itemColors={itemColors}
      titleColor="black"
      action={() => {}}
    />,
  );
  act(() => sheet.current?.show());
  expect(screen.getByText("编辑")).toHaveStyle({ color: drawn[0] });
  expect(screen.getByText("删除")).toHaveStyle({ color: drawn[1] });
});
