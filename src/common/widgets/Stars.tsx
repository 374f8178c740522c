import { Image, View } from "react-native";
import { makeStyles } from "../perDevice";
import { Touch } from "../Touch";
import lit from "./images/service_icon_evaluation.png";
import unlit from "./images/service_icon_evaluation_def.png";

const stars = [1, 2, 3, 4, 5];

interface Props {
  score: number;
  /** Without it the stars are small, and only show a rating that was given. */
  onRate?(score: number): void;
}

/** Five stars, of which `score` are lit: a rating, or what to rate with. */
export function Stars({ score, onRate }: Props) {
  if (!onRate)
    return (
      <View accessible accessibilityLabel={`${score}星`} style={styles.given}>
        {stars.map(star => (
          <Image key={star} source={star <= score ? lit : unlit} style={styles.small} />
        ))}
      </View>
    );
  return (
    <View style={styles.spread}>
      {stars.map(star => (
        <Touch
          key={star}
          hitSlop={8}
          accessibilityLabel={`${star}星`}
          accessibilityRole="radio"
          accessibilityState={{ checked: star === score }}
          onPress={() => onRate(star)}
        >
          <Image source={star <= score ? lit : unlit} />
        </Touch>
      ))}
    </View>
  );
}

const styles = makeStyles(({ width }) => ({
  given: { flexDirection: "row", gap: 8 },
  small: { width: 20, height: 20 },
  spread: { width: width - 148, flexDirection: "row", justifyContent: "space-between", alignSelf: "center" },
}));
