/*
 * Draws a text button whose colours follow three flags: disabled, checked and touched. The flags
 * sit in one record from `useHolderValue`, which starts from the props and is changed by touches
 * and by the handle given through `ref`. On each render `textColour`, `ground` and `pictureOf`
 * work out the look from that record and the props. In check mode the button acts as a radio
 * option that turns on as soon as a touch begins.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { THEME } from "../Theme";
import { Touch } from "../Touch";
import { useHolderValue } from "./useHolderValue";

/** What a holder may call. */
export interface GeneralButton {
  /**
   * Doesn't call `onCheckedChanged`, which reports only what a press has turned on.
   */
  _setChecked(flag: boolean): void;
  _setDisable(flag: boolean): void;
}

interface Props {
  text?: string;
  textColor?: string;
  /** While pressed, and while on in check mode. */
  highlightTextColor?: string;
  disableTextColor?: string;
  fontSize?: number;
  textMarginLeft?: number;
  bgColor?: string;
  highlightBgColor?: string;
  disableBgColor?: string;
  /** The content's opacity while pressed. */
  activeOpacity?: number;
  /** The first of these that is given is drawn, on its side of the text. */
  leftImg?: ImageSourcePropType;
  topImg?: ImageSourcePropType;
  rightImg?: ImageSourcePropType;
  bottomImg?: ImageSourcePropType;
  /**
   * Takes the place of the picture while disabled, with the same margin and side. Without one of
   * the four pictures it isn't drawn.
   */
  disableImg?: ImageSourcePropType;
  imgStyle?: StyleProp<ImageStyle>;
  /** The margin around the picture where that of its side is 0. */
  imgPadding?: number;
  imgLeftPadding?: number;
  imgTopPadding?: number;
  imgRightPadding?: number;
  imgBottonPadding?: number;
  btnStyle?: StyleProp<ViewStyle>;
  disable?: boolean;
  /** The button is one option of several: a press turns it on, and only the holder turns it off. */
  checkMode?: boolean;
  checked?: boolean;
  onClick?(): unknown;
  onCheckedChanged?(checked: true): void;
  ref?: Ref<GeneralButton>;
}

/** A text button with at most one picture. */
export function GeneralButton(props: Props) {
  const { text, checkMode = false, activeOpacity = 0.5 } = props;
  const state = useHolderValue(props, {
    disable: props.disable ?? false,
    checked: props.checked ?? false,
    touched: false,
  });
  // Setting replaces the whole record, so the other flags are copied along. `begin` can call this
  // twice in a row and keeps both flags only if `state.value` already shows the first change.
  const change = (flags: Partial<typeof state.value>) => state.set({ ...state.value, ...flags });
  useImperativeHandle(props.ref, () => ({
    _setChecked: checked => change({ checked }),
    // Clears `touched` as well, so that a button disabled under the finger isn't still highlighted
    // when it is enabled again.
    _setDisable: disable => change({ disable, touched: false }),
  }));

  // The check for an option that is already on keeps `onCheckedChanged` to one call per change,
  // however often it is pressed.
  const turnOn = () => {
    if (!checkMode || state.value.checked) return;
    change({ checked: true });
    props.onCheckedChanged?.(true);
  };
  // A screen reader presses without a finger that goes down first.
  const fingerWentDown = useRef(false);
  const begin = () => {
    fingerWentDown.current = true;
    change({ touched: true });
    turnOn();
  };
  // After a finger, `begin` has already turned the option on; a press without one does it here.
  // The mark is then reset for the next press.
  const press = () => {
    if (!fingerWentDown.current) turnOn();
    fingerWentDown.current = false;
    return props.onClick?.();
  };
  const { disable, touched } = state.value;
  // Outside check mode `checked` has no effect on the look.
  const on = checkMode && state.value.checked;
  const { picture, margin, direction } = pictureOf(props);
  // Only a button that is not on dims while touched; an option that is on shows its state by
  // colour alone.
  return (
    <Touch
      accessibilityRole={checkMode ? "radio" : "button"}
      accessibilityState={checkMode ? { checked: on } : undefined}
      disabled={disable}
      dim={1}
      style={[styles.button, props.btnStyle, { backgroundColor: ground(props, disable, on, touched) }]}
      // A touch that begins to scroll the list around an option doesn't choose it.
      unstable_pressDelay={checkMode ? 130 : 0}
      onPressIn={begin}
      onPress={press}
      onPressOut={() => change({ touched: false })}
    >
      <View
        style={[styles.content, { flexDirection: direction, opacity: touched && !on ? activeOpacity : 1 }]}
      >
        {picture && (
          <Image source={(disable && props.disableImg) || picture} style={[{ margin }, props.imgStyle]} />
        )}
        <Text
          numberOfLines={1}
          style={{
            marginLeft: props.textMarginLeft,
            fontSize: props.fontSize ?? THEME.fontSizeStyle.large,
            color: textColour(props, disable, on || touched),
          }}
        >
          {text}
        </Text>
      </View>
    </Touch>
  );
}

function textColour(props: Props, disabled: boolean, highlighted: boolean): string {
  const { colorStyle } = THEME;
  const {
    textColor = colorStyle.textColor,
    highlightTextColor = colorStyle.focusTextColor,
    disableTextColor = colorStyle.unEditableTextColor,
  } = props;
  // Disabled goes before highlighted, so an option that is on loses its highlight colour while
  // disabled.
  if (disabled) return disableTextColor || textColor;
  return highlighted ? highlightTextColor : textColor;
}

function ground(props: Props, disabled: boolean, on: boolean, touched: boolean): string {
  const { bgColor = "transparent", disableBgColor = THEME.colorStyle.lineColor, highlightBgColor } = props;
  if (disabled) return disableBgColor || bgColor;
  // An option that is on without a `highlightBgColor` turns transparent and doesn't keep
  // `bgColor`, whereas a touched plain button falls back to it.
  if (on) return highlightBgColor ?? "transparent";
  return (touched && highlightBgColor) || bgColor;
}

function pictureOf(props: Props): {
  picture?: ImageSourcePropType;
  margin?: number;
  direction?: ViewStyle["flexDirection"];
} {
  // A missing side padding is 5 already, so `imgPadding` counts only where that side is explicitly
  // 0. With `imgPadding` 12, a left picture gets 5 when `imgLeftPadding` is missing, 12 when it is
  // 0 and 8 when it is 8.
  const { leftImg, topImg, rightImg, bottomImg, imgPadding = 5 } = props;
  const { imgLeftPadding = 5, imgTopPadding = 5, imgRightPadding = 5, imgBottonPadding = 5 } = props;
  if (leftImg) return { picture: leftImg, margin: imgLeftPadding || imgPadding, direction: "row" };
  if (topImg) return { picture: topImg, margin: imgTopPadding || imgPadding, direction: "column" };
  // The picture always precedes the text in the tree; the reversed directions are what move it
  // behind or below the text.
  if (rightImg) return { picture: rightImg, margin: imgRightPadding || imgPadding, direction: "row-reverse" };
  if (bottomImg)
    return { picture: bottomImg, margin: imgBottonPadding || imgPadding, direction: "column-reverse" };
  return {};
}

/**
 * `flexShrink` lets the content become narrower than its text, so a long text is cut off inside
 * the button.
 */
const styles = StyleSheet.create({
  button: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  content: { flexShrink: 1, justifyContent: "center", alignItems: "center" },
});
