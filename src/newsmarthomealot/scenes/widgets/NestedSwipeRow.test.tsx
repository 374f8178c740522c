/*
 * Feeds made-up touches to the row's gesture handlers and notes in `heard` when the row calls out.
 * A mostly vertical move must be refused in silence; a sideways one must be taken and announced,
 * and its release announced too.
 */
import { screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { show } from "../../../../test/kit";
import { NestedSwipeRow } from "./NestedSwipeRow";

/** A finger that has moved this far since it went down. */
const moved = (x: number, y: number) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    touchBank: [
      {
        touchActive: true,
        currentPageX: x,
        currentPageY: y,
        previousPageX: 0,
        previousPageY: 0,
        currentTimeStamp: 2,
        previousTimeStamp: 1,
      },
    ],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: 2,
  },
});

test("the row around it is held for a swipe and no longer, and never for a scroll", () => {
  const heard: string[] = [];
  show(
    <NestedSwipeRow
      rightOpenValue={-74}
      hidden={null}
      handleOnMoveShould={() => heard.push("held")}
      handlePanResponderEnd={() => heard.push("free")}
    >
      <Text>门磁</Text>
    </NestedSwipeRow>,
  );
  const [{ props: row }] = screen.root.findAll(({ props }) => props.onMoveShouldSetResponder);
  const move = (x: number, y: number) => {
    // A new start clears the gesture; without it the second move, with the same time stamp, would
    // be ignored.
    row.onStartShouldSetResponderCapture(moved(0, 0));
    // This step works out the distance that the next one judges.
    row.onMoveShouldSetResponderCapture(moved(x, y));
    return row.onMoveShouldSetResponder(moved(x, y));
  };
  // `move` runs before `heard` is spread, so the list shows what that move caused.
  expect([move(-15, 60), ...heard]).toEqual([false]);
  expect([move(-60, 0), ...heard]).toEqual([true, "held"]);
  row.onResponderRelease(moved(-60, 0));
  expect(heard).toEqual(["held", "free"]);
});
