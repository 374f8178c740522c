/*
 * Draws the news of a successful joining on a `HomeCard` that is as high as it is wide, or higher
 * where the content needs it. The group's name is set into the middle of a fixed sentence. The
 * cross and the button report separately, and neither hides the card by itself.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import successIcon from "../images/successIcon.png";
import { HomeCard } from "./HomeCard";

interface Props {
  groupName: string;
  /**
   * Called by the cross in the corner, so a caller can tell it from the button's `onSure`.
   */
  onClose(): void;
  onSure(): void;
}

/** Tells a resident that they have joined a family group. */
export function JoinedCard({ groupName, onClose, onSure }: Props) {
  return (
    <HomeCard onClose={onClose}>
      <Image source={successIcon} style={styles.icon} />
      <Text style={styles.title}>加入成功</Text>
      <Text style={styles.text}>您已是{groupName}的成员啦</Text>
      <Touch style={styles.button} dim={0.7} onPress={onSure}>
        <Text style={styles.buttonText}>确 定</Text>
      </Touch>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  icon: { width: 60, height: 60 },
  title: { marginTop: 12, fontSize: 16, color: colours.green },
  text: { marginTop: 8, fontSize: 14, color: colours.grey, textAlign: "center" },
  button: {
    width: 140,
    height: 38,
    marginTop: 22,
    borderRadius: 19,
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: colours.green,
  },
  buttonText: { fontSize: 16, color: "white" },
});
