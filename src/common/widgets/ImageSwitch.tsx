import { Component } from "react";
import { Image, type StyleProp, type ViewStyle } from "react-native";
import switchOff from "../../images/switch_off.png";
import switchOn from "../../images/switch_on.png";
import { Touch } from "../Touch";

interface Props {
  switchState?: boolean;
  /** Keeps its own state, which `switchState` only begins. Otherwise the holder passes each new state. */
  isHoldingState?: boolean;
  /** Whether taps are taken. */
  shouldChange?: boolean;
  /** No tap is taken while the promise that it returns is open. */
  onSwitchStateListener?(newState: boolean): unknown;
  switchStyle?: StyleProp<ViewStyle>;
  /** What it switches, in the resident's words. */
  accessibilityLabel?: string;
}

/** A switch that shows what its holder passes: a tap asks for the other state. */
export class ImageSwitch extends Component<Props, { switchState: boolean }> {
  override state = { switchState: this.props.switchState ?? false };

  private isOn(): boolean {
    const { isHoldingState, switchState = false } = this.props;
    return isHoldingState ? this.state.switchState : switchState;
  }

  /** What a tap does. */
  readonly setSwitchState = (): unknown => {
    const { shouldChange = true, isHoldingState, onSwitchStateListener } = this.props;
    if (!shouldChange) return undefined;
    const newState = !this.isOn();
    if (isHoldingState) this.setState({ switchState: newState });
    return onSwitchStateListener?.(newState);
  };

  override render() {
    const { shouldChange = true, switchStyle, accessibilityLabel } = this.props;
    const checked = this.isOn();
    return (
      <Touch
        accessibilityRole="switch"
        accessibilityState={{ checked, disabled: !shouldChange }}
        accessibilityLabel={accessibilityLabel}
        disabled={!shouldChange}
        hitSlop={10}
        style={switchStyle}
        onPress={this.setSwitchState}
      >
        <Image source={checked ? switchOn : switchOff} />
      </Touch>
    );
  }
}
