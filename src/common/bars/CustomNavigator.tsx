import { Component, type ReactNode } from "react";
import type { ImageSourcePropType } from "react-native";
import { Touch } from "../Touch";
import { CommonBase } from "./CommonBase";
import { NavBar, type NavBarProps } from "./NavBar";

type Shared = Pick<
  NavBarProps,
  | "title"
  | "leftTitleFontSize"
  | "titleFontSize"
  | "rightTitleFontSize"
  | "leftTitleColor"
  | "titleColor"
  | "rightTitleColor"
  | "callBackLeftClick"
  | "btmBool"
  | "customStyles"
>;

interface Props extends Shared {
  /** Wins over `leftTitle`. */
  leftIconName?: ImageSourcePropType;
  leftTitle?: string;
  rightIconName?: ImageSourcePropType;
  /** Used without a right icon; the view handles its own presses. */
  rightCustomView?(): ReactNode;
  rightTitle?: string;
  callBackRightClick?(): unknown;
  outerColor?: string;
}

/** A title bar for a screen that hides the stack's header. It has no back arrow of its own. */
export class CustomNavigator extends Component<Props, { color?: string }> {
  override state: { color?: string } = {};

  /** Recolours the bar alone; the screen isn't drawn again. */
  changeBackgroundColor(color: string): void {
    this.setState({ color });
  }

  override render() {
    const { leftIconName, leftTitle, rightIconName, rightTitle, rightCustomView, outerColor, ...bar } =
      this.props;
    // Its place can be pressed all the same.
    const nothing = (
      <Touch style={CommonBase.leftViewStytle} accessibilityLabel="返回" onPress={bar.callBackLeftClick} />
    );
    return (
      <NavBar
        {...bar}
        leftIconName={leftIconName}
        leftTitle={leftIconName ? undefined : leftTitle}
        navLeftView={() => !leftIconName && !leftTitle && nothing}
        rightIconName1={rightIconName}
        rightTitle1={rightTitle}
        callBackRightClick1={bar.callBackRightClick}
        navRightView1={() => !rightIconName && rightCustomView?.()}
        backgroundColor={this.state.color || outerColor || "white"}
      />
    );
  }
}
