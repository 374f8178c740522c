import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { OptionalTouch } from "../../../common/buttons/OptionalTouch";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import check from "../../images/checkBoxSelect.png";

interface Props {
  actionImage?: ImageSourcePropType;
  actionImageStyle?: StyleProp<ImageStyle>;
  actionName?: string;
  /** At the right. */
  actionContent?: string;
  /** Shows the check mark. */
  actionState?: boolean;
  /** Stands below the line. */
  actionOtherView?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  itemClick?(): unknown;
  /** A tap on the check mark, which otherwise counts as one on the row. */
  stateClick?(): unknown;
}

/** A line of the scene editor and its sheets: a condition, an action, or what can become one. */
export function SceneActionListRow({
  actionImage,
  actionImageStyle,
  actionName,
  actionContent,
  actionState,
  actionOtherView,
  contentStyle,
  subTitleStyle,
  itemClick,
  stateClick,
}: Props) {
  return (
    <View style={[styles.row, contentStyle]}>
      <OptionalTouch dim={1} style={styles.line} onPress={itemClick}>
        <View style={styles.left}>
          {actionImage && <Image source={actionImage} style={actionImageStyle} />}
          <Text numberOfLines={2} style={styles.name}>
            {actionName}
          </Text>
        </View>
        <View style={styles.right}>
          <Text numberOfLines={2} style={[styles.content, subTitleStyle]}>
            {actionContent}
          </Text>
          {actionState && (
            // Not a second button: the line around it is one.
            <OptionalTouch accessibilityRole="link" style={styles.state} onPress={stateClick}>
              <Image accessibilityLabel="已选择" source={check} style={styles.check} />
            </OptionalTouch>
          )}
        </View>
      </OptionalTouch>
      {actionOtherView && (
        // Takes taps without being one element to a screen reader, which must reach the buttons inside.
        <Touch accessible={false} accessibilityRole="none" dim={1} style={styles.other} onPress={itemClick}>
          {actionOtherView}
        </Touch>
      )}
    </View>
  );
}

const styles = makeStyles(({ width }) => ({
  row: { backgroundColor: "white" },
  line: {
    height: 60,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 15,
  },
  left: { flexShrink: 0, maxWidth: width / 2, flexDirection: "row", alignItems: "center" },
  name: { flexShrink: 1, marginLeft: 5, fontSize: 16, color: colours.ink },
  right: {
    flexShrink: 1,
    maxWidth: width / 2,
    marginLeft: 10,
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
  },
  content: { flexShrink: 1, color: colours.ink, textAlign: "right" },
  state: { margin: -10, padding: 10 },
  check: { width: 20, height: 20 },
  other: { marginHorizontal: 15, marginBottom: 15 },
}));
