import { Component } from "react";
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

interface Props {
  label: string;
  icon: ImageSourcePropType;
  style: StyleProp<ViewStyle>;
  onHold(): void;
  /** Follows each `onHold` once, however the hold ends. */
  onLetGo(): void;
}

export const ARROW = 60;
/** How far beside the arrow a finger still holds it. */
const SLACK = 10;

/** An arrow that acts for as long as a finger is on it. */
export class PadArrow extends Component<Props, { held: boolean }> {
  override state = { held: false };
  private held = false;
  /** Where on the page the arrow's corner lies. */
  private corner = { x: 0, y: 0 };

  /** The screen may close under the finger. */
  override componentWillUnmount(): void {
    this.letGo();
  }

  private readonly hold = ({ nativeEvent }: GestureResponderEvent): boolean => {
    const { pageX, pageY, locationX, locationY } = nativeEvent;
    this.corner = { x: pageX - locationX, y: pageY - locationY };
    this.held = true;
    this.setState({ held: true });
    this.props.onHold();
    // The page doesn't scroll meanwhile.
    return true;
  };

  private readonly follow = ({ nativeEvent }: GestureResponderEvent): void => {
    const places = [nativeEvent.pageX - this.corner.x, nativeEvent.pageY - this.corner.y];
    if (places.some(place => place < -SLACK || place > ARROW + SLACK)) this.letGo();
  };

  private readonly letGo = (): void => {
    if (!this.held) return;
    this.held = false;
    this.setState({ held: false });
    this.props.onLetGo();
  };

  override render() {
    const { label, icon, style } = this.props;
    return (
      <View
        accessible
        accessibilityRole="button"
        accessibilityLabel={label}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={this.hold}
        onResponderMove={this.follow}
        onResponderRelease={this.letGo}
        onResponderTerminate={this.letGo}
        style={[styles.arrow, this.state.held && styles.held, style]}
      >
        <Image source={icon} style={styles.icon} />
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  arrow: {
    position: "absolute",
    width: ARROW,
    height: ARROW,
    borderRadius: ARROW / 2,
    justifyContent: "center",
    alignItems: "center",
    // A browser would scroll the page or mark texts under the finger.
    touchAction: "none",
    userSelect: "none",
  } as ViewStyle,
  held: { backgroundColor: colours.greenWash },
  icon: { width: 30, height: 30, pointerEvents: "none" },
}));
