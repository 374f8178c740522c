import type { ReactNode } from "react";
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { OptionalTouch } from "../common/buttons/OptionalTouch";
import { colours } from "../common/colours";
import { RowLine } from "../common/rows/RowLine";
import arrow from "../images/close_more.png";

interface Props {
  titleName: string;
  content?: string | number;
  /** A tap on the value; the label takes none. */
  onPress?(): unknown;
  /** In the place of the arrow. */
  rightView?: ReactNode;
  /** No arrow. */
  hideRightView?: boolean;
  isShowLine?: boolean;
  /** With the line. */
  itemHeight?: number;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
}

/** A row of a parking form, a bill or its detail: a label, and a value that may lead on. */
export function ParkFormRow(props: Props) {
  const { titleName, content, onPress, isShowLine, itemHeight = 45 } = props;
  const { hideRightView, rightView = hideRightView ? null : <Image source={arrow} style={styles.arrow} /> } =
    props;
  return (
    <View style={[styles.row, { minHeight: itemHeight }]}>
      <View style={styles.content}>
        <Text style={[styles.title, props.titleStyle]}>{titleName}</Text>
        <OptionalTouch
          accessibilityLabel={[titleName, content].join(" ")}
          style={styles.end}
          onPress={onPress}
        >
          <Text style={[styles.value, props.contentStyle]}>{content}</Text>
          {rightView}
        </OptionalTouch>
      </View>
      {isShowLine && <RowLine start={15} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: { flexGrow: 1, flexDirection: "row", alignItems: "center" },
  title: { marginLeft: 15, fontSize: 16, color: colours.greyDeep },
  end: { flex: 1, alignSelf: "stretch", flexDirection: "row", alignItems: "center", marginLeft: 15 },
  value: {
    flex: 1,
    marginVertical: 3,
    marginRight: 6,
    fontSize: 16,
    color: colours.grey,
    textAlign: "right",
  },
  arrow: { width: 7, height: 13, marginRight: 15 },
});
