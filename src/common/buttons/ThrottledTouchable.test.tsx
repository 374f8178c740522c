/*
 * Presses at 0, 400 and 600 ms show that a dropped press doesn't prolong the pause, or the third
 * would be dropped too.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { pass, show } from "../../../test/kit";
import { ThrottledTouchable } from "./ThrottledTouchable";

test("presses within half a second of the last accepted one are dropped", async () => {
  const onPress = jest.fn();
  const { view } = show(
    <ThrottledTouchable onPress={onPress}>
      <Text>开锁</Text>
    </ThrottledTouchable>,
  );
  const press = () => fireEvent.press(screen.getByText("开锁"));
  press();
  await pass(400);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  await pass(200);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);

  // The second accepted press has its timer running; unmounting must clear it.
  view.unmount();
  expect(jest.getTimerCount()).toBe(0);
});
