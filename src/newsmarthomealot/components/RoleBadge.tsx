import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";

/** What the user is in a family group: its owner, or a member. */
export function RoleBadge({ owner }: { owner: boolean }) {
  return (
    <View style={[styles.badge, { backgroundColor: owner ? colours.green : "#00A0FF" }]}>
      <Text style={styles.text}>{owner ? "主人" : "组员"}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { marginLeft: 8, paddingHorizontal: 6, height: 16, borderRadius: 8, justifyContent: "center" },
  text: { fontSize: 10, lineHeight: 14, color: "white" },
});
