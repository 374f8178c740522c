import { Component, type ReactNode } from "react";
import {
  Animated,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

export interface SwipeRowProps {
  /** Where the row rests when opened to the left: a negative offset. */
  rightOpenValue?: number;
  /** Where it rests when opened to the right. */
  leftOpenValue?: number;
  disableLeftSwipe?: boolean;
  disableRightSwipe?: boolean;
  /** From how many points on a sideways move counts as a swipe. */
  directionalDistanceChangeThreshold?: number;
  style?: StyleProp<ViewStyle>;
  /** What the row uncovers. */
  hidden: ReactNode;
  children: ReactNode;
}

/** A row that slides sideways and uncovers buttons. */
export class SwipeRow<Props extends SwipeRowProps = SwipeRowProps> extends Component<Props> {
  private readonly offset = new Animated.Value(0);
  /** Where the row rests, and where a move begins. */
  protected rest = 0;

  protected readonly responder = PanResponder.create({
    onMoveShouldSetPanResponder: (_, gesture) => this.takesGesture(gesture),
    onPanResponderMove: (event, gesture) => this.move(event, gesture),
    onPanResponderRelease: (event, gesture) => this.endMove(event, gesture),
    onPanResponderTerminate: (event, gesture) => this.endMove(event, gesture),
    // An enclosing list may take the gesture over.
    onShouldBlockNativeResponder: () => false,
  });

  closeRow(): void {
    this.slideTo(0);
  }

  protected takesGesture({ dx, dy }: PanResponderGestureState): boolean {
    const { directionalDistanceChangeThreshold: threshold = 10 } = this.props;
    return Math.abs(dx) > threshold && Math.abs(dx) > Math.abs(dy);
  }

  protected move(_: GestureResponderEvent, { dx }: PanResponderGestureState): void {
    const { left, right } = this.limits();
    this.offset.setValue(Math.min(right, Math.max(left, this.rest + dx)));
  }

  /** Opens when the row was moved over half its way, or fast enough; closes otherwise. */
  protected endMove(_: GestureResponderEvent, { dx, vx }: PanResponderGestureState): void {
    const { left, right } = this.limits();
    const aim = this.rest + dx + vx * 100;
    if (left < 0 && aim < left / 2) this.slideTo(left);
    else if (right > 0 && aim > right / 2) this.slideTo(right);
    else this.slideTo(0);
  }

  /** How far the row may move to either side. */
  private limits(): { left: number; right: number } {
    const { rightOpenValue = 0, leftOpenValue = 0, disableLeftSwipe, disableRightSwipe } = this.props;
    return { left: disableLeftSwipe ? 0 : rightOpenValue, right: disableRightSwipe ? 0 : leftOpenValue };
  }

  protected slideTo(rest: number): void {
    this.rest = rest;
    Animated.timing(this.offset, { toValue: rest, duration: 150, useNativeDriver: true }).start();
  }

  override render() {
    const { hidden, children, style } = this.props;
    return (
      <View style={style}>
        <View style={StyleSheet.absoluteFill}>{hidden}</View>
        <Animated.View {...this.responder.panHandlers} style={{ transform: [{ translateX: this.offset }] }}>
          {children}
        </Animated.View>
      </View>
    );
  }
}
