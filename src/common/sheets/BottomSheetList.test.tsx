/*
 * Covers the two kinds of use: text rows that the sheet draws and marks itself, and rows that an
 * owner draws. In the first test each callback pushes its arguments onto `steps`, so one array
 * shows both what was told and in which order.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Text } from "react-native";
import { pressBackKey, show, tap } from "../../../test/kit";
import { BottomSheetList } from "./BottomSheetList";

const green = { color: "#20bf7a" };

test("rows are selected in the open sheet and reported with 确定", async () => {
  const steps: unknown[][] = [];
  const sheet = createRef<BottomSheetList>();
  const open = () => act(() => sheet.current?.showDialog(sheet.current.getDataSoucrce()));
  show(
    <BottomSheetList
      ref={sheet}
      title="选择房屋"
      leftName="取消"
      datas={["一号楼", "二号楼", "三号楼"]}
      selectedPos={1}
      onItemClick={(...told) => steps.push(told)}
      onSureClick={(...told) => steps.push(told)}
      onEditClick={() => steps.push(["left"])}
    />,
  );
  // Nothing has been tapped yet, so the first 确定 reports the number 1 from the props. Later
  // positions are texts, which is why the expected steps mix 1 with "2" and "0".
  open();
  expect(screen.getByText("二号楼")).toHaveStyle(green);
  await tap("确定");
  expect(screen.queryByText("二号楼")).toBeNull();

  // Opening again keeps the selection: the tap on 三号楼 names 1 as the previous position.
  open();
  await tap("三号楼");
  await tap("一号楼");
  expect(screen.getByText("一号楼")).toHaveStyle(green);
  expect(screen.getByText("三号楼")).not.toHaveStyle(green);
  await tap("确定");
  expect(steps).toEqual([
    [null, 0, 1],
    ["三号楼", 0, "2", 1],
    ["一号楼", 0, "0", "2"],
    [null, 0, "0"],
  ]);

  // Four ways to close without confirming; a tap on the title is one of them.
  for (const leave of [() => tap("取消"), () => tap("关闭"), () => tap("选择房屋"), pressBackKey]) {
    open();
    await leave();
    expect(screen.queryByText("一号楼")).toBeNull();
  }
  // Of these only 取消 tells the owner anything, because it is the left button.
  expect(steps.slice(4)).toEqual([["left"]]);
});

test("an owner draws the rows and replaces them", () => {
  const sheet = createRef<BottomSheetList<{ name: string }>>();
  const rows = (name: string) => sheet.current!.getDataSoucrce().cloneWithRows([{ name }]);
  const drawn = jest.fn();
  show(<BottomSheetList ref={sheet} renderRow={({ name }, _, rowId) => <Text>{`${rowId} ${name}`}</Text>} />);
  act(() => sheet.current?.showDialog(rows("客厅")));
  expect(screen.getByText("0 客厅")).toBeTruthy();

  // `drawn` receives true only if the new row is on the screen by the time the callback runs.
  act(() => sheet.current?.setDatas(rows("卧室"), () => drawn(screen.queryByText("0 卧室") !== null)));
  expect(drawn.mock.calls).toEqual([[true]]);
});
