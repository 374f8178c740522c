/*
 * Draws one person as a row with a checkbox, a picture, a name and a role. It keeps no state: the
 * tick comes in as `isChoose`, and a press goes out through `onPress`. A tap therefore shows only
 * when the owner renders the row with a new value.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import ticked from "../../../images/checkBoxSelect.png";
import empty from "../../../images/checkBoxUnselect.png";
import type { Code } from "../../strips/ReleaseStrip";
import { ReleaseStripUserType, roleLabels } from "../../strips/stripCodes";

interface Props {
  userName: string;
  userType: Code;
  userImage?: string;
  isChoose: boolean;
  onPress(): void;
}

/** A person to choose, with what they are to the house or the estate. */
export function RemindToReadCell({ userName, userType, userImage, isChoose, onPress }: Props) {
  // A type without a label gives undefined, and the role is then left out.
  const role = roleLabels[userType];
  // `Number` lets a type that came as text, such as "4", compare with the codes. Whoever isn't of
  // the office gets green.
  const colour = Number(userType) === ReleaseStripUserType.office ? colours.azure : colours.green;
  return (
    <Touch
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChoose }}
      accessibilityLabel={userName}
      style={styles.cell}
      onPress={onPress}
    >
      <View style={styles.content}>
        <Image source={isChoose ? ticked : empty} />
        <HeadPicture address={userImage} size={25} />
        <Text numberOfLines={1} style={styles.name}>
          {userName}
        </Text>
        {role && <Text style={[styles.role, { color: colour, borderColor: colour }]}>{role}</Text>}
      </View>
      <RowLine start={15} />
    </Touch>
  );
}

/**
 * `flexShrink` makes a long name give way, so that it is cut off before it pushes the role out of
 * the row.
 */
const styles = StyleSheet.create({
  cell: { backgroundColor: "white" },
  content: { height: 50, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 15 },
  name: { flexShrink: 1, fontSize: 16, color: colours.ink },
  role: { paddingHorizontal: 5, borderWidth: 1, borderRadius: 3, fontSize: 12, lineHeight: 16 },
});
