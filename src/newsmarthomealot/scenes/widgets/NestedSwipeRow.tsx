import type { GestureResponderEvent, PanResponderGestureState } from "react-native";
import { SwipeRow, type SwipeRowProps } from "../../../common/lists/SwipeRow";

interface Props extends SwipeRowProps {
  /** The row is about to be swiped: the place to hold the row around it still. */
  handleOnMoveShould?(): void;
  /** The swipe is over. */
  handlePanResponderEnd?(): void;
}

/** A row that is swiped inside another such row. */
export class NestedSwipeRow extends SwipeRow<Props> {
  protected override takesGesture(gesture: PanResponderGestureState): boolean {
    const takes = super.takesGesture(gesture);
    // Told for swipes only: no end would follow a move that scrolls the list.
    if (takes) this.props.handleOnMoveShould?.();
    return takes;
  }

  protected override endMove(event: GestureResponderEvent, gesture: PanResponderGestureState): void {
    super.endMove(event, gesture);
    this.props.handlePanResponderEnd?.();
  }
}
