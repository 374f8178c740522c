/*
 * Draws a title bar from its props alone: a left button, a title with an optional subtitle and two
 * places at the right, with a line beneath. `NavBar` merges the styles once and hands them, with
 * the props, to one function per part. A part first asks the caller's view function and draws its
 * default only when that returns nothing. Both right places share `RightItem`, which is exported
 * so that a button outside the bar can look the same. No state is kept here, so a bar changes only
 * when it is rendered with other props.
 */
import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  View,
} from "react-native";
import backIcon from "../../images/backIcon.png";
import { colours } from "../colours";
import { THEME } from "../Theme";
import { Touch } from "../Touch";
import { CommonBase, type NavBarStyles } from "./CommonBase";

export interface NavBarProps {
  /** Each of the four may return a view for its part of the bar; nothing keeps the default part. */
  navLeftView?(): ReactNode;
  /**
   * Called once per render. The other three can be called twice, by their own part and by
   * `hasButtons`, so they must be free of side effects.
   */
  navTitleView?(): ReactNode;
  navRightView1?(): ReactNode;
  navRightView2?(): ReactNode;

  /**
   * Replaces the back arrow. Given together with `leftTitle`, both are drawn, the icon first.
   */
  leftIconName?: ImageSourcePropType;
  leftTitle?: string;
  /** No default back arrow. */
  navLeftViewHide?: boolean;
  /**
   * Replaces `leftTitleColor` and `leftTitleFontSize` altogether; the styles are not merged.
   */
  navLeftViewStyle?: StyleProp<TextStyle>;
  title?: string;
  subTitle?: string;
  navTitleViewStyle?: StyleProp<TextStyle>;
  rightIconName1?: ImageSourcePropType;
  rightIconSize1?: StyleProp<ImageStyle>;
  rightTitle1?: string;
  /**
   * Read out by a screen reader in place of the title. An icon without a title needs it, as there
   * is no other text to fall back on.
   */
  rightLabel1?: string;
  navRightViewStyle1?: StyleProp<TextStyle>;
  rightIconName2?: ImageSourcePropType;
  rightTitle2?: string;
  rightLabel2?: string;
  navRightViewStyle2?: StyleProp<TextStyle>;

  callBackLeftClick?(): void;
  callBackRightClick1?(): unknown;
  callBackRightClick2?(): unknown;

  /** True takes the line under the bar away. */
  btmBool?: boolean;
  leftTitleFontSize?: number;
  titleFontSize?: number;
  rightTitleFontSize?: number;
  leftTitleColor?: string;
  titleColor?: string;
  rightTitleColor?: string;
  backgroundColor?: string;
  /** Entries that replace those of `CommonBase` for this bar. */
  customStyles?: Partial<NavBarStyles>;
}

export function NavBar(props: NavBarProps) {
  const { backgroundColor = "white" } = props;
  // The merge is shallow: an entry in `customStyles` must be complete, because nothing of the
  // `CommonBase` entry with the same name remains.
  const styles: NavBarStyles = { ...CommonBase, ...props.customStyles };
  return (
    <View style={[styles.outerBarStyle, { backgroundColor }]}>
      <View style={styles.NavBarStytle}>
        {leftPart(props, styles)}
        {titlePart(props, styles)}
        <View style={styles.navRightViewStyle}>
          {rightPart2(props, styles)}
          {rightPart1(props, styles)}
        </View>
      </View>
      {!props.btmBool && <View style={styles.bottomLineStyle} />}
    </View>
  );
}

function leftPart(props: NavBarProps, styles: NavBarStyles): ReactNode {
  const { leftIconName, leftTitle, leftTitleColor = colours.green, leftTitleFontSize = 16 } = props;
  const own = props.navLeftView?.();
  if (own) return own;
  // Hiding applies to the default arrow only, so a bar with `navLeftViewHide` and a `leftTitle`
  // still shows that title as a button.
  if (!leftIconName && !leftTitle && props.navLeftViewHide) return null;
  // A title alone gets no icon; the arrow steps in only when both icon and title are missing.
  const icon = leftIconName || (leftTitle ? undefined : backIcon);
  return (
    <Touch
      style={[styles.leftViewStytle, { flexDirection: "row" }]}
      accessibilityLabel={leftTitle || "返回"}
      hitSlop={{ right: 24 }}
      onPress={props.callBackLeftClick}
    >
      {icon && <Image source={icon} style={styles.NavLeftImageStyle} />}
      {leftTitle ? (
        <Text style={props.navLeftViewStyle ?? { color: leftTitleColor, fontSize: leftTitleFontSize }}>
          {leftTitle}
        </Text>
      ) : null}
    </Touch>
  );
}

function titlePart(props: NavBarProps, styles: NavBarStyles): ReactNode {
  const { title, subTitle, titleColor = colours.ink, titleFontSize = 18 } = props;
  const own = props.navTitleView?.();
  if (own) return own;
  // A subtitle without a title is not drawn either.
  if (!title) return null;
  // The back arrow, two icons or a text, and as much at the other side.
  const beside = Math.max(hasButtons(props) ? 68 : 36, 24 + 16 * (props.rightTitle1 ?? "").length);
  // The space is taken off both sides, which leaves equal room around the title. With a width of
  // 375, a lone back arrow gives 36 and a title of at most 303; a two-character `rightTitle1`
  // gives max(68, 56) = 68 and 239; four characters give max(68, 88) = 88 and 199.
  return (
    <View style={styles.middleTextViewStyle}>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[
          { fontWeight: "bold", maxWidth: THEME.space.wWidth - 2 * beside },
          props.navTitleViewStyle ?? { color: titleColor, fontSize: titleFontSize },
        ]}
      >
        {title}
      </Text>
      {subTitle ? <Text style={{ color: colours.grey, fontSize: 12 }}>{subTitle}</Text> : null}
    </View>
  );
}

/** Whether more than the back arrow stands beside the title. */
const hasButtons = (props: NavBarProps): boolean =>
  [
    props.leftTitle || props.navLeftView?.(),
    props.rightIconName1 || props.rightTitle1 || props.navRightView1?.(),
    props.rightIconName2 || props.rightTitle2 || props.navRightView2?.(),
  ].some(Boolean);

/**
 * Any falsy result of the view function, such as `false` from a condition, leads to the default
 * item.
 */
function rightPart1(props: NavBarProps, styles: NavBarStyles): ReactNode {
  return (
    props.navRightView1?.() || (
      <RightItem
        icon={props.rightIconName1}
        iconStyle={props.rightIconSize1 || styles.NavRightImageStyle}
        title={props.rightTitle1}
        label={props.rightLabel1}
        textStyle={props.navRightViewStyle1 ?? rightText(props)}
        style={styles.navRightViewStyle1}
        onPress={props.callBackRightClick1}
      />
    )
  );
}

/**
 * Rendered ahead of `rightPart1`, which puts it before that item in the shared container.
 */
function rightPart2(props: NavBarProps, styles: NavBarStyles): ReactNode {
  return (
    props.navRightView2?.() || (
      <RightItem
        icon={props.rightIconName2}
        iconStyle={styles.NavRightImageStyle}
        title={props.rightTitle2}
        label={props.rightLabel2}
        textStyle={props.navRightViewStyle2 ?? rightText(props)}
        style={styles.navRightViewStyle2}
        onPress={props.callBackRightClick2}
      />
    )
  );
}

/**
 * Both right items take their colour and size from here unless they have a style of their own.
 */
const rightText = ({ rightTitleColor = colours.green, rightTitleFontSize = 16 }: NavBarProps): TextStyle => ({
  color: rightTitleColor,
  fontSize: rightTitleFontSize,
});

interface RightItemProps {
  icon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  title?: string;
  label?: string;
  textStyle?: StyleProp<TextStyle>;
  style: object;
  onPress?(): unknown;
}

/** An icon, or else a text, that can be pressed; nothing without both. */
export function RightItem({ icon, iconStyle, title, label, textStyle, style, onPress }: RightItemProps) {
  // An empty title counts as none, so a bar filled from empty records leaves no invisible area
  // that takes presses.
  if (!icon && !title) return null;
  return (
    <Touch style={style} accessibilityLabel={label || title} onPress={onPress}>
      {icon ? <Image source={icon} style={iconStyle} /> : <Text style={textStyle}>{title}</Text>}
    </Touch>
  );
}
