/*
 * Presses everything on the dialog and expects it to stay, since only the owner's props decide
 * whether it shows.
 */
import { screen } from "@testing-library/react-native";
import { pressBackKey, show, tap } from "../../../test/kit";
import { ConfirmDialog } from "./ConfirmDialog";

test("it stays until its owner takes it away, whatever is pressed", async () => {
  const paid = jest.fn();
  const { view } = show(
    <ConfirmDialog
      _dialogVisible
      _dialogTitle="等待充值结果"
      _dialogConfirmTitle=""
      _dialogRightBtnTitle="已充值"
      _dialogRightBtnAction={paid}
    />,
  );
  // This button has no action here, and pressing it must do no harm.
  await tap("取消");
  await tap("已充值");
  await pressBackKey();
  expect(screen.queryByLabelText("关闭")).toBeNull();
  expect(screen.getByText("等待充值结果")).toBeTruthy();
  expect(paid).toHaveBeenCalledTimes(1);

  // The empty title above left two buttons; a real one replaces both with a single button.
  view.rerender(<ConfirmDialog _dialogVisible _dialogConfirmTitle="知道了" _dialogConfirmAction={paid} />);
  expect(screen.queryByText("取消")).toBeNull();
  await tap("知道了");
  expect(paid).toHaveBeenCalledTimes(2);
  view.rerender(<ConfirmDialog />);
  expect(screen.queryByText("知道了")).toBeNull();
});
