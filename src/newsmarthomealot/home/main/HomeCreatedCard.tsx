/*
 * Draws a card whose one action, the button, calls onStart; it keeps no state and leaves closing
 * to its parent. The username goes straight into the greeting, and while it is undefined React
 * draws nothing in its place, so the line ends after 亲爱的.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { HomeCard } from "../../components/HomeCard";
import homeCreatedBanner from "../../images/homeCreatedBanner.png";
import successIcon from "../../images/successIcon.png";

/** Greets a resident in the home that they have just created. */
export function HomeCreatedCard({ username, onStart }: { username?: string; onStart(): void }) {
  return (
    <HomeCard header={<Image source={homeCreatedBanner} style={styles.banner} />}>
      <Image source={successIcon} style={styles.icon} />
      <Text style={styles.welcome}>欢迎您,亲爱的{username}</Text>
      <Text style={styles.text}>Corvane智能家居</Text>
      <Text style={styles.text}>致力于为您带来全新的智能生</Text>
      <Touch style={styles.button} hitSlop={8} onPress={onStart}>
        <Text style={styles.buttonText}>立即体验</Text>
      </Touch>
    </HomeCard>
  );
}

/**
 * The icon's top margin of -46 is 2 more than its height of 44, so it is drawn wholly above the
 * point where the card's content would begin. Change both numbers together.
 */
const styles = StyleSheet.create({
  banner: { width: "100%", height: 96 },
  icon: { width: 44, height: 44, marginTop: -46 },
  welcome: { marginTop: 10, fontSize: 16, color: colours.green, textAlign: "center" },
  text: { marginTop: 6, fontSize: 14, color: colours.grey },
  button: { marginTop: 14 },
  buttonText: { fontSize: 16, color: colours.green },
});
