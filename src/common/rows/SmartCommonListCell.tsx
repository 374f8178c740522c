import { memo, type ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { OptionalTouch } from "../buttons/OptionalTouch";
import { colours } from "../colours";
import { useSteady } from "./useSteady";

/** Properties beyond these go to the cell's outer box. */
interface Props<Device> extends ViewProps {
  icon?: ImageSourcePropType;
  title?: string;
  /** Right after the title. */
  textExtendView?: ReactNode;
  detailTitle?: string;
  rightImage?: ImageSourcePropType;
  /** Instead of `rightImage`. Long lists share one view: a new one at each redraw redraws the cell. */
  rightCustomView?: ReactNode;
  rightCustomViewStyle?: StyleProp<ViewStyle>;
  /** A tap on the right part. */
  rightViewCilck?(device: Device): void;
  /** Handed back on a tap. */
  device?: Device;
  /** Replaces the look of the row box. */
  bgViewStyle?: StyleProp<ViewStyle>;
  cellDividerHiden?: boolean;
  /** Changes nothing: a cell is as high as its row box. */
  cellHeight?: number;
}

/** A device in a list: its picture, its name, and something to tap at the right. */
export function SmartCommonListCell<Device = unknown>(props: Props<Device>) {
  return <Cell {...useSteady(props as Props<unknown>)} />;
}

const Cell = memo(function SmartCommonListCellContent({
  icon,
  title,
  textExtendView,
  detailTitle,
  rightImage,
  rightCustomView,
  rightCustomViewStyle,
  rightViewCilck,
  device,
  bgViewStyle,
  cellDividerHiden,
  style,
  ...box
}: Props<unknown>) {
  const tapRight = rightViewCilck && (() => rightViewCilck(device));
  return (
    <View {...box} style={[styles.cell, style]}>
      <View style={bgViewStyle ?? styles.row}>
        <View style={styles.left}>
          {icon && <Image source={icon} style={styles.icon} />}
          <View style={styles.texts}>
            {title ? (
              <View style={styles.titleLine}>
                <Text numberOfLines={detailTitle ? 1 : 2} style={styles.title}>
                  {title}
                </Text>
                {textExtendView}
              </View>
            ) : null}
            {detailTitle ? (
              <Text numberOfLines={1} style={styles.detail}>
                {detailTitle}
              </Text>
            ) : null}
          </View>
        </View>
        {(rightCustomView || rightImage) && (
          <OptionalTouch
            // Not a second button: the holder makes the whole cell one.
            accessibilityRole="link"
            accessibilityLabel={rightCustomView ? undefined : `${title ?? ""}详情`}
            dim={0.85}
            style={rightCustomView ? rightCustomViewStyle : styles.rightImage}
            onPress={tapRight}
          >
            {rightCustomView || <Image source={rightImage} />}
          </OptionalTouch>
        )}
      </View>
      {!cellDividerHiden && <View style={styles.divider} />}
    </View>
  );
});

const styles = StyleSheet.create({
  cell: { flexDirection: "column", backgroundColor: "white" },
  row: {
    height: 60,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    backgroundColor: "white",
  },
  left: { flex: 1, flexDirection: "row", alignItems: "center" },
  icon: { width: 50, height: 50, marginLeft: 15 },
  texts: { flex: 1, height: 60, justifyContent: "center" },
  titleLine: { flexDirection: "row", alignItems: "center" },
  title: { flexShrink: 1, marginLeft: 15, fontSize: 16, color: colours.ink },
  detail: { marginLeft: 15, marginTop: 5, fontSize: 12, color: colours.greyDeep },
  rightImage: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
  divider: { height: 1, backgroundColor: colours.pressed },
});
