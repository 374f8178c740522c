import type { PanResponderGestureState } from "react-native";
import { SwipeRow } from "../lists/SwipeRow";

/** A row whose swiping can be switched off, so that it stays still while a row inside it is swiped. */
export class SwipeRowBase extends SwipeRow {
  handleOnMove = true;

  _handleOnMove(flag: boolean): void {
    this.handleOnMove = flag;
  }

  protected override takesGesture(gesture: PanResponderGestureState): boolean {
    return this.handleOnMove && super.takesGesture(gesture);
  }
}
