/*
 * Shows a title and a text field between two optional lines, with a button that clears the text.
 * The outer component holds the current text, lets the holder's text replace it at a redraw, and
 * wraps the holder's callbacks. It hands all this through `useSteady` to a memoized inner row,
 * which does the drawing. Typing and clearing thus go from the inner row to the wrappers, which
 * store the text and tell the holder. The field's ref is shared by both, so that the outer part
 * can set the focus.
 */
import { memo, type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  Text,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import icClear from "../../images/ic_clear.png";
import { useHolderValue } from "../buttons/useHolderValue";
import { makeStyles } from "../perDevice";
import { TextField } from "../TextField";
import { THEME } from "../Theme";
import { Touch } from "../Touch";
import { RowLine } from "./RowLine";
import { useSteady } from "./useSteady";

/** What a holder may call. */
export interface TextInputRow {
  getInputValue(): string;
}

/**
 * These go on to the field; colour and keyboard type get a default on the way.
 */
type FieldProps = Pick<
  TextInputProps,
  "placeholder" | "placeholderTextColor" | "keyboardType" | "maxLength" | "multiline" | "numberOfLines"
>;
type EndEvent = Parameters<NonNullable<TextInputProps["onEndEditing"]>>[0];
type SubmitEvent = Parameters<NonNullable<TextInputProps["onSubmitEditing"]>>[0];

interface Props extends FieldProps {
  /**
   * Also the field's accessibility label. An empty title draws no text.
   */
  title?: string;
  /** Replaces what has been typed at each redraw of the holder: pass the text of `onChangeText` back. */
  textInputValue?: string;
  /**
   * False takes away the clear button too.
   */
  editable?: boolean;
  autoFocus?: boolean;
  /** Focus once the screen has slid in. */
  shouldFocus?: boolean;
  isPassword?: boolean;
  /**
   * A font size in `textInputStyle` wins over this one, as that style comes later in the list.
   */
  textInputFontSize?: number;
  textInputStyle?: StyleProp<TextStyle>;
  clearImg?: ImageSourcePropType;
  leftImg?: ImageSourcePropType;
  rightImg?: ImageSourcePropType;
  /** Between a picture and its neighbour. */
  imgPadding?: number;
  enableLineTop?: boolean;
  enableLineBottom?: boolean;
  /** The insets of the lines; 0 at the start means `paddingLeft`, or else `padding`. */
  lineTopStart?: number;
  lineTopEnd?: number;
  lineBottomStart?: number;
  lineBottomEnd?: number;
  paddingLeft?: number;
  padding?: number;
  style?: StyleProp<ViewStyle>;
  /** Handed back when the editing ends, to tell which row it was. */
  id?: string | number;
  onChangeText?(text: string): void;
  onEndEditing?(event: EndEvent, id?: string | number): void;
  onSubmitEditing?(event: SubmitEvent, id?: string | number): void;
  /** The clear button was pressed; `onChangeText` isn't called for it. */
  onClearText?(): void;
  ref?: Ref<TextInputRow>;
}

/** A form row with a title and a text field. */
export function TextInputRow(props: Props) {
  const { id, onEndEditing, onSubmitEditing } = props;
  const text = useHolderValue(props, props.textInputValue ?? "");
  const field = useRef<TextInput>(null);
  // The text is read at the time of the call, so the handle needn't be made anew for each typed
  // letter.
  useImperativeHandle(props.ref, () => ({ getInputValue: () => text.value }), [text]);
  useFirstFocus(field, props);

  // Spread into the calls below, so that a row without an id passes no second argument. The test
  // is for undefined: an id of 0 gives [0] and is handed back.
  const key: [id?: string | number] = id === undefined ? [] : [id];
  // Only functions are made steady here. A style object written in place is new at each redraw of
  // the holder and makes the inner row draw again. The holder's ref is taken out, as it belongs to
  // the handle above and not to the inner row.
  const row = useSteady({
    ...props,
    ref: undefined,
    field,
    text: text.value,
    // The holder hears first: `getInputValue` called inside its `onChangeText` still gives the
    // text from before this change.
    onChangeText(typed: string) {
      props.onChangeText?.(typed);
      text.set(typed);
    },
    // The other way round from typing: the text is emptied first, so the holder already reads the
    // new state. The focus then returns to the field, so that typing can go on.
    onClearText() {
      text.set("");
      props.onClearText?.();
      field.current?.focus();
    },
    onEndEditing: (event: EndEvent) => onEndEditing?.(event, ...key),
    onSubmitEditing: (event: SubmitEvent) => onSubmitEditing?.(event, ...key),
  });
  return <Row {...row} />;
}

/** A window that has only just opened doesn't bring up Android's keyboard, so even `autoFocus` waits a little. */
function useFirstFocus(field: RefObject<TextInput | null>, { autoFocus, shouldFocus }: Props): void {
  // The initializer runs once, so later changes of the two properties have no effect. If both are
  // set, `autoFocus` wins with 200 ms; `shouldFocus` alone gives 500 ms.
  const [wait] = useState(() => (autoFocus ? 200 : shouldFocus ? 500 : undefined));
  useEffect(() => {
    if (wait === undefined) return undefined;
    const timer = setTimeout(() => field.current?.focus(), wait);
    // A row that goes away before its time is up must not leave a timer behind.
    return () => clearTimeout(timer);
  }, [field, wait]);
}

/**
 * The two end callbacks are declared anew without an id, since the wrappers have already bound it.
 */
interface RowProps extends Omit<Props, "ref" | "onEndEditing" | "onSubmitEditing"> {
  field: RefObject<TextInput | null>;
  text: string;
  onEndEditing(event: EndEvent): void;
  onSubmitEditing(event: SubmitEvent): void;
}

const Row = memo(function TextInputRowContent(props: RowProps) {
  const { title, text, editable = true, leftImg, rightImg, clearImg = icClear, imgPadding = 5 } = props;
  const { enableLineTop = true, enableLineBottom = true } = props;
  const { pagePadding } = THEME.space;
  // These defaults stand in for undefined alone; a given 0 stays 0 and falls through to `inset`
  // where the lines are drawn.
  const { lineTopStart = pagePadding, lineBottomStart = pagePadding } = props;
  const { padding = pagePadding, paddingLeft = pagePadding } = props;
  // Counts just for a line whose start is 0. With `paddingLeft` 20 such a line starts at 20; with
  // `paddingLeft` 0 and `padding` 12 it starts at 12.
  const inset = paddingLeft || padding;
  return (
    <View style={props.style}>
      {enableLineTop && <RowLine start={lineTopStart || inset} end={props.lineTopEnd} />}
      <View style={styles.content}>
        {leftImg && <Image source={leftImg} style={{ marginRight: imgPadding }} />}
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <TextField
          ref={props.field}
          accessibilityLabel={title}
          value={text}
          placeholder={props.placeholder}
          placeholderTextColor={props.placeholderTextColor ?? THEME.colorStyle.unEditableTextColor}
          keyboardType={props.keyboardType ?? "default"}
          maxLength={props.maxLength}
          multiline={props.multiline}
          numberOfLines={props.numberOfLines}
          editable={editable}
          secureTextEntry={props.isPassword}
          underlineColorAndroid="transparent"
          returnKeyType="done"
          enablesReturnKeyAutomatically
          style={[
            styles.field,
            { fontSize: props.textInputFontSize ?? THEME.fontSizeStyle.large },
            props.textInputStyle,
          ]}
          onChangeText={props.onChangeText}
          onEndEditing={props.onEndEditing}
          onSubmitEditing={props.onSubmitEditing}
        />
        {editable && text !== "" && (
          <Touch accessibilityLabel="清空" hitSlop={10} style={styles.clear} onPress={props.onClearText}>
            <Image source={clearImg} style={styles.clearPicture} />
          </Touch>
        )}
        {rightImg && <Image source={rightImg} style={{ marginLeft: imgPadding }} />}
      </View>
      {enableLineBottom && <RowLine start={lineBottomStart || inset} end={props.lineBottomEnd} />}
    </View>
  );
});

/**
 * THEME is read inside the function, so the styles take the values it has when `makeStyles` runs
 * this.
 */
const styles = makeStyles(() => {
  const { colorStyle, fontSizeStyle, space } = THEME;
  return {
    content: {
      flexGrow: 1,
      flexDirection: "row",
      alignItems: "center",
      paddingHorizontal: space.pagePadding,
    },
    title: { marginRight: 15, fontSize: fontSizeStyle.large, color: colorStyle.textColor },
    // A browser gives a field a least width, which would push the clear button out of a narrow row.
    field: { flex: 1, minWidth: 0, padding: 0, textAlign: "right", color: colorStyle.textColor },
    clear: { alignSelf: "stretch", justifyContent: "center", paddingLeft: 7.5 },
    clearPicture: { width: 14, height: 14 },
  };
});
