import { Component, type ReactNode } from "react";
import {
  type AccessibilityActionEvent,
  type FlexAlignType,
  PanResponder,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { isAndroid } from "../../phone/device";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";

export interface WheelLook {
  /** The first entry follows the last one; only with more than five entries, so that none shows twice. */
  isLoop?: boolean;
  /** Drawn after every entry. */
  unitName?: string;
  /** Five entries share it. */
  height?: number;
  width?: number;
  selectedColor?: string;
  unSelectColor?: string;
  selectPostion?: FlexAlignType;
  /** One text size for all entries; without it the chosen one is larger. */
  defaultFontSize?: number;
  selectItemStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** What is chosen here, for those who can't see it. */
  accessibilityLabel?: string;
}

interface WheelProps extends WheelLook {
  entries: readonly string[];
  /** The owner's choice, which counts at each of its redraws. Without one the wheel keeps the resident's. */
  selected?: number;
  /** Told when the wheel has come to rest. */
  onSelect?(entry: string, index: number): void;
}

interface State {
  /** Where the entries stand beside their slots, in points downwards. */
  offset: number;
  index: number;
  drawnFor?: WheelProps;
}

/** How far a released wheel moves towards its slot every 10 ms. */
const GLIDE = 18;

const loops = ({ isLoop = true, entries }: WheelProps): boolean => isLoop && entries.length > 5;

/** The entry some steps after another one, if there is one. */
function placeAfter(props: WheelProps, index: number, steps: number): number | undefined {
  const count = props.entries.length;
  const place = loops(props) ? (index + steps + count) % count : index + steps;
  return place >= 0 && place < count ? place : undefined;
}

/** Texts on a wheel that follows the finger; the one in the middle is chosen. */
export class Wheel extends Component<WheelProps, State> {
  override state: State = {
    offset: 0,
    index: loops(this.props) ? 0 : Math.round(this.props.entries.length / 2),
  };

  private timer?: ReturnType<typeof setInterval>;
  /** The entry at which the wheel last stood still. */
  private restedAt = 0;
  /** How much of the finger's way the wheel has followed. */
  private followed = 0;

  private readonly touch = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => this.hold(),
    onPanResponderMove: (_, { dy }) => this.follow(dy),
    onPanResponderRelease: () => this.release(),
    onPanResponderTerminate: () => this.release(),
  });

  /** A redraw of the owner sets the wheel anew, but never takes it out of the resident's hand. */
  static getDerivedStateFromProps(props: WheelProps, state: State): Partial<State> | null {
    if (props === state.drawnFor) return null;
    const index = state.offset === 0 ? (props.selected ?? state.index) : state.index;
    return { drawnFor: props, index: Math.max(0, Math.min(index, props.entries.length - 1)) };
  }

  override componentWillUnmount(): void {
    this.stop();
  }

  private stop(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  private hold(): void {
    // A wheel caught while it glides has not reported yet.
    if (this.timer === undefined) this.restedAt = this.state.index;
    this.stop();
    this.followed = 0;
  }

  private follow(way: number): void {
    const moved = way - this.followed;
    this.followed = way;
    this.setState(({ offset, index }, props) => {
      const slot = slotOf(props);
      const now = offset + moved;
      const steps = now > slot / 2 ? -1 : now < -slot / 2 ? 1 : 0;
      const next = placeAfter(props, index, steps);
      return next === undefined ? { offset: now, index } : { offset: now + steps * slot, index: next };
    });
  }

  private release(): void {
    // The last moves may not be drawn yet, and count.
    this.setState({}, () => this.settle(this.state));
  }

  /** Glides back into the slot, and then reports. */
  private settle({ offset, index }: State): void {
    this.stop();
    if (Math.abs(offset) < 0.0001 && index === this.restedAt) {
      this.setState({ offset: 0 });
      return;
    }
    let rest = offset;
    this.timer = setInterval(() => {
      if (Math.abs(rest) < GLIDE) {
        this.stop();
        this.choose(this.state.index);
      } else {
        rest -= Math.sign(rest) * GLIDE;
        this.setState({ offset: rest });
      }
    }, 10);
  }

  private choose(index: number): void {
    const { entries, onSelect } = this.props;
    this.setState({ offset: 0, index });
    if (index < entries.length) onSelect?.(entries[index], index);
  }

  private readonly adjust = ({ nativeEvent }: AccessibilityActionEvent): void => {
    const next = placeAfter(this.props, this.state.index, nativeEvent.actionName === "increment" ? 1 : -1);
    if (next !== undefined) this.choose(next);
  };

  override render() {
    const { entries, unitName = "", height = 224.5, width = 40, style, accessibilityLabel } = this.props;
    const { index, offset } = this.state;
    return (
      <View
        {...this.touch.panHandlers}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel ?? (unitName || "选择")}
        accessibilityValue={{ text: `${entries[index] ?? ""}${unitName}` }}
        accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
        onAccessibilityAction={this.adjust}
        style={[styles.wheel, { width, height }, style]}
      >
        <View style={{ transform: [{ translateY: offset }] }}>
          {[-2, -1, 0, 1, 2].map(distance => this.renderEntry(distance))}
        </View>
      </View>
    );
  }

  private renderEntry(distance: number): ReactNode {
    const place = placeAfter(this.props, this.state.index, distance);
    if (place === undefined) return null;
    const {
      entries,
      unitName = "",
      selectedColor = "rgb(243,169,76)",
      unSelectColor = colours.grey,
      selectPostion = "center",
      defaultFontSize,
      selectItemStyle,
    } = this.props;
    const slot = slotOf(this.props);
    const chosen = distance === 0;
    const text = {
      color: chosen ? selectedColor : unSelectColor,
      fontSize: defaultFontSize ?? slot * (chosen ? 0.41 : 0.33),
    };
    return (
      <View
        key={distance}
        style={[
          styles.entry,
          { top: (2 + distance) * slot, height: slot, alignItems: selectPostion },
          Math.abs(distance) === 2 && styles.far,
        ]}
      >
        <Text numberOfLines={1} style={[styles.text, text, chosen && selectItemStyle]}>
          {`${entries[place]}${unitName}`}
        </Text>
      </View>
    );
  }
}

const slotOf = ({ height = 224.5 }: WheelProps): number => height / 5;

const styles = makeStyles(() => ({
  // A browser would scroll the page with the finger that turns the wheel.
  wheel: { overflow: "hidden", touchAction: "none" } as ViewStyle,
  entry: { position: "absolute", left: 0, right: 0, justifyContent: "center" },
  far: { opacity: isAndroid() ? 0.2 : 0.5 },
  text: { userSelect: "none" },
}));
