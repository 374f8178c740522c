/*
 * Lays out one row from left to right: icon, name, count and arrow. The count is `numbers` less
 * one and never below zero, so 4 shows 3, while 1 or a missing number shows 0.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import arrow from "../../images/close_more.png";
import family from "../../images/familyGroup.png";

/** What a row of the group list shows while it is closed. Whoever leads the group isn't counted. */
export const GroupRowFace = ({ groupName, numbers }: Pick<FamilyGroupRecord, "groupName" | "numbers">) => (
  <View style={styles.row}>
    <Image source={family} style={styles.icon} />
    <Text numberOfLines={2} style={styles.name}>
      {groupName}
    </Text>
    <Text style={styles.count}>{Math.max(0, Number(numbers ?? 0) - 1)}组员</Text>
    <Image source={arrow} style={styles.arrow} />
  </View>
);

/**
 * The fixed width matters in the guide: there a negative margin would otherwise stretch the face
 * instead of shifting it, and the buttons would cover its count.
 */
const styles = makeStyles(({ width }) => ({
  row: {
    width,
    height: 100,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: colours.line,
    backgroundColor: "white",
  },
  icon: { width: 40, height: 40 },
  name: { flex: 1, marginHorizontal: 12, fontSize: 16, color: colours.ink },
  count: { fontSize: 14, color: colours.grey },
  arrow: { width: 10, height: 15, marginLeft: 8 },
}));
