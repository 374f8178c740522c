import { Component, type ReactNode } from "react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../colours";
import { THEME } from "../Theme";
import { Touch } from "../Touch";
import { CommonBase, type NavBarStyles } from "./CommonBase";
import { RightItem } from "./NavBar";

interface Props {
  /** Wins over `leftTitle`. */
  leftIconName?: ImageSourcePropType;
  leftTitle?: string;
  title?: string;
  rightIconName?: ImageSourcePropType;
  /** Used without a right icon; the view handles its own presses. */
  rightCustomView?(): ReactNode;
  rightTitle?: string;
  callBackLeftClick?(): void;
  callBackRightClick?(): void;
  leftTitleFontSize?: number;
  titleFontSize?: number;
  rightTitleFontSize?: number;
  leftTitleColor?: string;
  titleColor?: string;
  rightTitleColor?: string;
  outerColor?: string;
  /** True takes the line under the bar away. */
  btmBool?: boolean;
  /** Entries that replace those of `CommonBase` for this bar. */
  customStyles?: Partial<NavBarStyles>;
}

/** A title bar for a screen that hides the stack's header. */
export class CustomNavigator extends Component<Props, { color?: string }> {
  override state: { color?: string } = {};

  /** Recolours the bar alone; the screen isn't drawn again. */
  changeBackgroundColor(color: string): void {
    this.setState({ color });
  }

  override render() {
    const { props } = this;
    const styles: NavBarStyles = { ...CommonBase, ...props.customStyles };
    const ground = { backgroundColor: this.state.color || props.outerColor || "white" };
    const {
      leftTitleColor = colours.green,
      titleColor = colours.ink,
      rightTitleColor = colours.green,
    } = props;
    return (
      <View style={[styles.outerBarStyle, ground]}>
        <View style={[styles.NavBarStytle, ground]}>
          <Touch
            style={styles.leftViewStytle}
            accessibilityLabel={props.leftTitle || "返回"}
            hitSlop={{ right: 24 }}
            onPress={() => props.callBackLeftClick?.()}
          >
            {props.leftIconName ? (
              <Image source={props.leftIconName} style={styles.NavLeftImageStyle} />
            ) : (
              <Text style={{ color: leftTitleColor, fontSize: props.leftTitleFontSize ?? 16 }}>
                {props.leftTitle}
              </Text>
            )}
          </Touch>
          <View style={styles.middleTextViewStyle}>
            <Text
              numberOfLines={1}
              style={{
                maxWidth: THEME.space.wWidth - 140,
                fontWeight: "bold",
                color: titleColor,
                fontSize: props.titleFontSize ?? 18,
              }}
            >
              {props.title}
            </Text>
          </View>
          {props.rightCustomView && !props.rightIconName ? (
            <View style={styles.rightViewStytle}>{props.rightCustomView()}</View>
          ) : (
            <RightItem
              icon={props.rightIconName}
              iconStyle={styles.NavRightImageStyle}
              title={props.rightTitle}
              textStyle={{ color: rightTitleColor, fontSize: props.rightTitleFontSize ?? 16 }}
              style={styles.rightViewStytle}
              onPress={() => props.callBackRightClick?.()}
            />
          )}
        </View>
        {!props.btmBool && <View style={styles.bottomLineStyle} />}
      </View>
    );
  }
}
