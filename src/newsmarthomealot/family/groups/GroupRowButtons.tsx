import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";

interface Props {
  /** The user leads the group: they delete it, where a member leaves it. */
  leads: boolean;
  onRename?(): void;
  onRemove?(): unknown;
}

const BUTTON = 74;
export const BUTTONS_WIDTH = 2 * BUTTON;

/** What lies under a row of the group list. */
export const GroupRowButtons = ({ leads, onRename, onRemove }: Props) => (
  <View style={styles.buttons}>
    <Touch style={[styles.button, styles.rename]} dim={0.8} onPress={onRename}>
      <Text style={styles.text}>编辑</Text>
    </Touch>
    <Touch style={[styles.button, styles.remove]} dim={0.8} onPress={onRemove}>
      <Text style={styles.text}>{leads ? "删除" : "退出"}</Text>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  buttons: { position: "absolute", right: 0, top: 0, bottom: 0, flexDirection: "row" },
  button: { width: BUTTON, justifyContent: "center", alignItems: "center" },
  rename: { backgroundColor: colours.azure },
  remove: { backgroundColor: colours.red },
  text: { fontSize: 16, color: "white" },
});
