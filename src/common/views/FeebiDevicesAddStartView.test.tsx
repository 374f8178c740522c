/*
 * Lets time pass for the search view and for the countdown beneath it, and counts which callback
 * the end reaches and how often. The mocks are shared by the tests and cleared before each, so
 * every count starts at 0.
 */
import { screen } from "@testing-library/react-native";
import { pass, show, tap } from "../../../test/kit";
import { Countdown } from "./Countdown";
import { FeebiDevicesAddStartView } from "./FeebiDevicesAddStartView";

const cancelBtnClick = jest.fn();
const timeoutBtnClick = jest.fn();
beforeEach(() => jest.clearAllMocks());

test.each([
  { name: "a gateway's search", isCameraIPC: false, cancels: 1, timeouts: 0 },
  { name: "a camera's search", isCameraIPC: true, cancels: 0, timeouts: 1 },
])("$name ends a second after the display has reached 1", async ({ isCameraIPC, cancels, timeouts }) => {
  show(<FeebiDevicesAddStartView {...{ isCameraIPC, cancelBtnClick, timeoutBtnClick }} timeout={0} />);
  expect(screen.getByText("60s")).toBeTruthy();
  await pass(59_900);
  expect(screen.getByText("1s")).toBeTruthy();
  expect(cancelBtnClick).not.toHaveBeenCalled();
  await pass(5000);
  expect(cancelBtnClick).toHaveBeenCalledTimes(cancels);
  expect(timeoutBtnClick).toHaveBeenCalledTimes(timeouts);
});

test("a cancelled search that its screen removes ends only once", async () => {
  const { view } = show(<FeebiDevicesAddStartView {...{ cancelBtnClick }} timeout={2} />);
  await tap("取消");
  expect(cancelBtnClick).toHaveBeenCalledTimes(1);
  view.unmount();
  // Longer than the 2 s the countdown had left, so a timer that survived the removal would show as
  // a second call.
  await pass(5000);
  expect(cancelBtnClick).toHaveBeenCalledTimes(1);
});

test("a countdown may run down to 0, and ends whatever it starts from", async () => {
  const onTimeout = jest.fn();
  // With `last` at 0 the display goes from 1 to 0 after one second and ends after two: 1.5 s finds
  // "0s", 2.5 s finds the end.
  const { view } = show(
    <Countdown tips="" last={0} timeout={1} onButton={cancelBtnClick} onTimeout={onTimeout} />,
  );
  await pass(1500);
  expect(screen.getByText("0s")).toBeTruthy();
  expect(onTimeout).not.toHaveBeenCalled();
  await pass(1000);
  expect(onTimeout).toHaveBeenCalledTimes(1);

  // Counting down from 2.5 by ones gives 1.5 and 0.5 and never exactly 1, yet the end must still
  // come.
  view.rerender(<FeebiDevicesAddStartView {...{ cancelBtnClick }} timeout={2.5} />);
  await pass(5000);
  expect(cancelBtnClick).toHaveBeenCalledTimes(1);
});
