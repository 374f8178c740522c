/*
 * Draws one row with a left item, a title, a right item and a numbered badge between two
 * stretching lines, and a thin line below the row. The props step and maxStep choose the layout:
 * when both are at least 1 the title stands in the row after the badge, otherwise it lies centred
 * over the row. The lines take up the free width even when they are hidden, which keeps the outer
 * items at the edges.
 */
import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { BaseStyle, THEME } from "../../../common/Theme";
import { CircleBadge } from "../../../common/widgets/CircleBadge";
import { LeftItem, RightItem } from "../remote/bar/StepBar";

type Items = Partial<ComponentProps<typeof LeftItem>["bar"] & ComponentProps<typeof RightItem>["bar"]>;

export interface StepTitleBarProps extends Items {
  backgroundColor?: string;
  title?: string;
  titleStyle?: ComponentProps<typeof Text>["style"];
  titleCustomView?: ReactNode;
  leftItemCustomView?: ReactNode;
  rightItemCustomView?: ReactNode;
  /** Where the screen stands among several steps. Below 0 there is no badge, below 1 the title is in the middle. */
  step?: number;
  maxStep?: number;
  stepViewCustomView?: ReactNode;
  /** From the step before, and to the next one. */
  leftStepLineStyle?: StyleProp<ViewStyle>;
  leftStepLineCustomView?: ReactNode;
  rightStepLineStyle?: StyleProp<ViewStyle>;
  rightStepLineCustomView?: ReactNode;
  /**
   * When false, the line's view stays in place and only takes the background colour of the bar.
   */
  isDrawBottomLine?: boolean;
  navBottomLineStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the line altogether, so isDrawBottomLine and navBottomLineStyle have no effect with
   * it.
   */
  navBottomLineCustomView?: ReactNode;
}

/** A title bar that numbers the steps of a longer task. */
export function VezavaStepTitleBar(props: StepTitleBarProps) {
  const {
    leftIco,
    leftItemText = "",
    leftItemCustomView,
    rightIco,
    rightItemText,
    rightItemCustomView,
  } = props;
  // Left out, both numbers are 0 and the badge is still drawn. A bar without one has to pass a
  // negative number, as barFor does with -1.
  const { step = 0, maxStep = 0, isDrawBottomLine = true, title, titleStyle } = props;
  const { backgroundColor = THEME.colorStyle.titleBarBgColor } = props;
  const isNumbered = step >= 1 && maxStep >= 1;
  const titleText = (
    <Text accessibilityRole="header" numberOfLines={1} style={[BaseStyle.navBarTitle, titleStyle]}>
      {title}
    </Text>
  );
  return (
    <View style={BaseStyle.outNavBar}>
      <View style={[BaseStyle.navBar, { backgroundColor }]}>
        {!isNumbered && <View style={styles.middle}>{titleText}</View>}
        {(!leftIco && !leftItemText && leftItemCustomView) || <LeftItem bar={{ ...props, leftItemText }} />}
        <StepLine isShown={step >= 2 && step < maxStep} style={props.leftStepLineStyle}>
          {props.leftStepLineCustomView}
        </StepLine>
        {step >= 0 &&
          maxStep >= 0 &&
          (props.stepViewCustomView ?? <CircleBadge text={step} style={styles.badge} />)}
        {props.titleCustomView ?? (isNumbered && <View style={styles.inline}>{titleText}</View>)}
        <StepLine isShown={step < maxStep} style={props.rightStepLineStyle}>
          {props.rightStepLineCustomView}
        </StepLine>
        {(!rightIco && !rightItemText && rightItemCustomView) || <RightItem bar={props} />}
      </View>
      {props.navBottomLineCustomView ?? (
        <View
          style={[
            BaseStyle.hFullScreenLine,
            props.navBottomLineStyle,
            !isDrawBottomLine && { backgroundColor },
          ]}
        />
      )}
    </View>
  );
}

interface LineProps {
  isShown: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands in the place of the line. */
  children?: ReactNode;
}

/**
 * A hidden line is still a spacer with flex 1. For step 2 of 3 both lines show, for 1 of 3 only
 * the right one, for 3 of 3 neither. Children replace the whole view, so they have to fill the
 * width themselves.
 */
const StepLine = ({ isShown, style, children }: LineProps) =>
  (isShown && children) || <View style={[styles.space, isShown && [styles.line, style]]} />;

/**
 * The centred title covers the whole row, so it lets touches through to the items at the sides.
 */
const styles = makeStyles(() => ({
  middle: { ...StyleSheet.absoluteFill, justifyContent: "center", pointerEvents: "none" },
  badge: { marginHorizontal: 8 },
  inline: { marginRight: 8 },
  space: { flex: 1 },
  line: { height: THEME.space.lineHeight, backgroundColor: THEME.colorStyle.focusTextColor },
}));
