/*
 * Draws a person's picture with a small role label over its corner and the name below on one line.
 * The person may be partial, so picture and name can be absent, while the role comes separately in
 * `leads` and is never worked out here.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import type { GroupMember } from "./GroupMember";

interface Props {
  person: Partial<GroupMember>;
  leads: boolean;
}

/** A person of a family group, large, at the head of a screen. */
export const PersonCard = ({ person, leads }: Props) => (
  <View style={styles.card}>
    <View>
      <HeadPicture address={person.icon} size={100} />
      <Text style={styles.role}>{leads ? "组长" : "组员"}</Text>
    </View>
    <Text numberOfLines={1} style={styles.name}>
      {person.username}
    </Text>
  </View>
);

/**
 * The label starts 78 from the left of a picture 100 wide and is 36 wide, so it ends at 114 and
 * juts out by 14.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", paddingVertical: 20, paddingHorizontal: 15, backgroundColor: "white" },
  role: {
    position: "absolute",
    top: 4,
    left: 78,
    width: 36,
    height: 18,
    borderRadius: 9,
    overflow: "hidden",
    fontSize: 11,
    lineHeight: 18,
    textAlign: "center",
    color: "white",
    backgroundColor: colours.green,
  },
  name: { height: 24, marginTop: 10, fontSize: 16, lineHeight: 24, color: colours.ink },
});
