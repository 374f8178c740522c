/*
 * Draws one person from the search as a row and hands the whole person back on a tap, so the next
 * page needs no further lookup.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import { type GroupMember, shownName, shownPhone } from "./GroupMember";

interface Props {
  person: GroupMember;
  onPress(person: GroupMember): void;
}

/**
 * The number is masked, 12345678901 as "123*****901", and so is the name where it is that same
 * number. A number shorter than 11 characters appears as it is.
 */
export const FoundPersonRow = ({ person, onPress }: Props) => (
  <Touch style={styles.row} onPress={() => onPress(person)}>
    <HeadPicture address={person.icon} size={50} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {shownName(person)}
      </Text>
      <Text style={styles.phone}>{shownPhone(person)}</Text>
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    height: 76,
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: colours.line,
  },
  texts: { flex: 1, marginLeft: 12, gap: 4 },
  name: { fontSize: 16, color: colours.ink },
  phone: { fontSize: 14, color: colours.grey },
});
