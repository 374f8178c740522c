/*
 * Taps a switch twice under different props, then compares the values its listener was told and
 * the state the switch shows.
 */
import { screen } from "@testing-library/react-native";
import { show, tap } from "../../../test/kit";
import { ImageSwitch } from "./ImageSwitch";

// With no new `switchState` passed down, both taps ask for true. A switch that holds its state
// starts on, so it tells false, then true.
test.each([
  { props: {}, told: [true, true], checked: false, why: "waits for its holder" },
  {
    props: { isHoldingState: true, switchState: true },
    told: [false, true],
    checked: true,
    why: "holds its state",
  },
  { props: { shouldChange: false }, told: [], checked: false, why: "takes no tap" },
])("after two taps, a switch that $why", async ({ props, told, checked }) => {
  const listener = jest.fn();
  show(<ImageSwitch accessibilityLabel="布防" onSwitchStateListener={listener} {...props} />);
  await tap("布防");
  await tap("布防");
  expect(listener.mock.calls.flat()).toEqual(told);
  expect(screen.getByRole("switch", { checked })).toBeTruthy();
});

test("a switch takes no second tap before its device has answered the first", async () => {
  // The promise is still open when the second tap comes.
  const listener = jest.fn(() => new Promise(done => setTimeout(done, 1000)));
  show(<ImageSwitch accessibilityLabel="布防" onSwitchStateListener={listener} />);
  await tap("布防");
  await tap("布防");
  expect(listener).toHaveBeenCalledTimes(1);
});
