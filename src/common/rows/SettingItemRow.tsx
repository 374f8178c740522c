import { memo, type Ref, useImperativeHandle } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { OptionalTouch } from "../buttons/OptionalTouch";
import { useHolderValue } from "../buttons/useHolderValue";
import { makeStyles } from "../perDevice";
import { THEME } from "../Theme";
import { RowLine } from "./RowLine";
import { useSteady } from "./useSteady";

/** What a holder may call. */
export interface SettingItemRow {
  /** Shows a value until the holder's next redraw. */
  setValue(value: string | undefined): void;
  getValue(): string | undefined;
}

interface Props {
  title?: string;
  titleColor?: string;
  titleFontSize?: number;
  titleStyle?: StyleProp<TextStyle>;
  value?: string;
  valueColor?: string;
  valueFontSize?: number;
  valueStyle?: StyleProp<TextStyle>;
  /** The most lines that the value takes. */
  numberOfLines?: number;
  leftImg?: ImageSourcePropType;
  /** After the value; an arrow, as a rule. */
  rightImg?: ImageSourcePropType;
  /** Between a picture and its neighbour. */
  imgPadding?: number;
  /** The insets of the content. */
  padding?: number;
  paddingLeft?: number;
  paddingTop?: number;
  paddingRight?: number;
  paddingBottom?: number;
  enableLineTop?: boolean;
  enableLineBottom?: boolean;
  /** The insets of the lines; they start where the content does unless told otherwise. */
  lineTopStart?: number;
  lineTopEnd?: number;
  lineBottomStart?: number;
  lineBottomEnd?: number;
  style?: StyleProp<ViewStyle>;
  /** Without it the row takes no taps at all. */
  clickable?: boolean;
  onPress?(): void;
  /** A tap on the value and its picture; without it such a tap is one on the row. */
  rightPress?(): void;
  ref?: Ref<SettingItemRow>;
}

/** A row of a settings screen: a title and a value. */
export function SettingItemRow(props: Props) {
  const shown = useHolderValue(props, props.value);
  useImperativeHandle(
    props.ref,
    () => ({ setValue: value => shown.set(value), getValue: () => shown.value }),
    [shown],
  );
  return <Row {...useSteady({ ...props, ref: undefined, value: shown.value })} />;
}

const Row = memo(function SettingItemRowContent(props: Omit<Props, "ref">) {
  const { colorStyle, fontSizeStyle, space } = THEME;
  const { title, value, leftImg, rightImg, imgPadding = 5, clickable, onPress, rightPress } = props;
  const { enableLineTop = true, enableLineBottom = true, padding = space.pagePadding } = props;
  const {
    paddingLeft = padding,
    paddingTop = padding,
    paddingRight = padding,
    paddingBottom = padding,
  } = props;
  const inset = paddingLeft || padding;
  return (
    <OptionalTouch style={props.style} onPress={clickable ? onPress : undefined}>
      {enableLineTop && <RowLine start={props.lineTopStart || inset} end={props.lineTopEnd} />}
      <View style={[styles.content, { paddingLeft, paddingTop, paddingRight, paddingBottom }]}>
        <View style={styles.start}>
          {leftImg && <Image source={leftImg} style={{ marginRight: imgPadding }} />}
          <Text
            style={[
              styles.title,
              props.titleStyle,
              {
                color: props.titleColor ?? colorStyle.textColor,
                fontSize: props.titleFontSize ?? fontSizeStyle.large,
              },
            ]}
          >
            {title}
          </Text>
        </View>
        <OptionalTouch
          // Not a second button: the row around it may be one.
          accessibilityRole="link"
          style={styles.end}
          onPress={clickable ? rightPress : undefined}
        >
          <Text
            numberOfLines={props.numberOfLines ?? 1}
            style={[
              styles.value,
              props.valueStyle,
              {
                color: props.valueColor ?? colorStyle.unEditableTextColor,
                fontSize: props.valueFontSize ?? fontSizeStyle.large,
              },
            ]}
          >
            {value}
          </Text>
          {rightImg && <Image source={rightImg} style={{ marginLeft: imgPadding }} />}
        </OptionalTouch>
      </View>
      {enableLineBottom && <RowLine start={props.lineBottomStart || inset} end={props.lineBottomEnd} />}
    </OptionalTouch>
  );
});

const styles = makeStyles(() => ({
  content: { flexGrow: 1, flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  start: { maxWidth: "70%", flexDirection: "row", alignItems: "center" },
  title: { flexShrink: 1 },
  end: { flexShrink: 1, marginLeft: 15, flexDirection: "row", alignItems: "center" },
  value: { flexShrink: 1, textAlign: "right" },
}));
