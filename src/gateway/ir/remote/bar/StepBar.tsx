/*
 * Draws the bar from a StepBarStore: an item at each side, the title and a line beneath. The bar
 * and both items are observers that read the store themselves, so what a screen writes there shows
 * without new props. Presses go back through the handlers in the store.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { BaseStyle, THEME } from "../../../../common/Theme";
import { Touch } from "../../../../common/Touch";
import backIcon from "../../../../images/backIcon.png";
import type { StepBarStore } from "./StepBarStore";

interface Props {
  stepBarStore: StepBarStore;
}

/** The title bar of the infrared screens. Within a row of steps the title stands beside the way back. */
export const StepBar = observer(function StepBar({ stepBarStore: bar }: Props) {
  const { title, titleStyle, hasSteps, backgroundColor, isDrawBottomLine } = bar;
  const titleText = !!title && (
    <Text
      accessibilityRole="header"
      numberOfLines={1}
      style={[BaseStyle.navBarTitle, hasSteps && styles.inline, titleStyle]}
    >
      {title}
    </Text>
  );
  // Alone, the title lies in a layer of its own, centred whatever the items' widths; it comes
  // first so that a wide item lies over it. The line takes the bar's colour when it isn't wanted,
  // which keeps the height the same.
  return (
    <View style={BaseStyle.outNavBar}>
      <View style={[BaseStyle.navBar, styles.row, { backgroundColor }]}>
        {!hasSteps && <View style={styles.middle}>{titleText}</View>}
        <LeftItem bar={bar} />
        {hasSteps && titleText}
        <RightItem bar={bar} />
      </View>
      <View style={[BaseStyle.hFullScreenLine, !isDrawBottomLine && { backgroundColor }]} />
    </View>
  );
});

/**
 * Just the fields that the item reads, so it can be used with another store that has them.
 */
type LeftOf = Pick<StepBarStore, "leftIco" | "leftItemText" | "leftItemStyle" | "onLeftItemClick">;
type RightOf = Pick<
  StepBarStore,
  "rightIco" | "rightItemText" | "rightLabel" | "rightItemStyle" | "onRightItemClick"
>;

export const LeftItem = observer(function LeftItem({ bar }: { bar: LeftOf }) {
  const { leftIco, leftItemText, leftItemStyle } = bar;
  // An icon wins over text, and with neither the back arrow is shown. A text of blanks, such as
  // the " " that barFor gives while a new remote is taught, leaves an empty place.
  const isText = !leftIco && leftItemText !== "";
  if (isText && !leftItemText.trim()) return <View style={styles.empty} />;
  return (
    <Touch
      accessibilityLabel={isText ? leftItemText : "返回"}
      style={styles.item}
      onPress={() => bar.onLeftItemClick?.()}
    >
      {isText ? (
        <Text style={[BaseStyle.navBarLeftText, leftItemStyle]}>{leftItemText}</Text>
      ) : (
        <Image source={leftIco ?? backIcon} style={BaseStyle.navBarLeftImg} />
      )}
    </Touch>
  );
});

export const RightItem = observer(function RightItem({ bar }: { bar: RightOf }) {
  const { rightIco, rightItemText, rightLabel, rightItemStyle } = bar;
  // Unlike the left item this has no picture to fall back on. The empty view still holds its
  // place: without it, space-between would push a title that stands in the row to the right edge.
  if (!rightIco && !rightItemText?.trim()) return <View style={styles.empty} />;
  // The handler is looked up at the press, so one set later counts. Its result is passed on to
  // Touch, which needs the promise to know how long the item is busy.
  return (
    <Touch
      accessibilityLabel={rightIco ? rightLabel : rightItemText}
      style={styles.item}
      onPress={() => bar.onRightItemClick?.()}
    >
      {rightIco ? (
        <Image source={rightIco} />
      ) : (
        <Text style={[BaseStyle.navBarRightText, rightItemStyle]}>{rightItemText}</Text>
      )}
    </Touch>
  );
});

/**
 * On a screen 375 wide the middle is 235 wide, from 70 to 305.
 */
const styles = makeStyles(({ width }) => ({
  row: { justifyContent: "space-between" },
  // Leaves room for an item at each side.
  middle: { position: "absolute", left: 70, width: width - 140, alignItems: "center" },
  inline: { flexShrink: 1, marginLeft: 10 },
  item: { ...BaseStyle.commonSizeStyle, paddingHorizontal: THEME.space.pagePadding },
  empty: { width: 50 },
}));
