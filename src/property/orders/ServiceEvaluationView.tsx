/*
 * Shows a finished rating as a card with stars and, if there is one, the remark. A null or empty
 * remark leaves no text line, and a missing score counts as 0.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { Stars } from "../../common/widgets/Stars";
import { DetailCard } from "../details/DetailCard";

interface Props {
  title?: string;
  contentText?: string | null;
  score?: number;
}

/** How the resident has rated an order. */
export const ServiceEvaluationView = ({ title = "评价", contentText, score = 0 }: Props) => (
  <DetailCard title={title}>
    <Stars score={score} />
    {contentText ? <Text style={styles.text}>{contentText}</Text> : null}
  </DetailCard>
);

const styles = StyleSheet.create({
  text: { marginTop: 12, fontSize: 15, lineHeight: 21, color: colours.ink },
});
