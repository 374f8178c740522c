/*
 * Draws a row of stars from the caller's `score` and reports the number of the star that was
 * tapped. It remembers nothing, so the row changes when the caller passes the new score back.
 */
import { Image, StyleSheet, View } from "react-native";
import { Touch } from "../../common/Touch";
import starOff from "../images/starOff.png";
import starOn from "../images/starOn.png";

/**
 * Each number is a star's key, its spoken label and its rating: with a `score` of 3, stars 1 to 3
 * are filled.
 */
const stars = [1, 2, 3, 4, 5];

/** Five stars to rate with; `score` of them are filled. */
export const Stars = ({ score, onRate }: { score: number; onRate(stars: number): void }) => (
  <View style={styles.row}>
    {stars.map(star => (
      <Touch
        key={star}
        hitSlop={8}
        accessibilityLabel={`${star}星`}
        accessibilityState={{ selected: star <= score }}
        onPress={() => onRate(star)}
      >
        <Image source={star <= score ? starOn : starOff} style={styles.star} />
      </Touch>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: 22 }, star: { width: 25, height: 25 } });
