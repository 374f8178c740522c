/*
 * Sums up one application as a card that opens it when pressed. Everything shown comes from the
 * `PassVoucher` handed in: the status through `JourneyStatus`, the days and hours through the
 * `journeyTexts` helpers. The card keeps no state.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import { FrequencyPill } from "../FrequencyPill";
import type { PassVoucher } from "../PassVoucher";
import { JourneyStatus } from "./JourneyStatus";
import { journeyDays, journeyHours } from "./journeyTexts";

interface Props {
  /**
   * `memo` compares this by identity, so a record changed in place isn't drawn again; a new object
   * is needed.
   */
  journey: PassVoucher;
  /**
   * Should be the same function from one drawing of the list to the next, as a new one makes
   * `memo` redraw every card.
   */
  onPress(journey: PassVoucher): void;
}

/** An application in the list. */
export const JourneyCard = memo(function JourneyCard({ journey, onPress }: Props) {
  // A missing frequency leaves the pill with its label alone, "每天出行次数：", instead of the word
  // undefined.
  return (
    <Touch style={styles.card} onPress={() => onPress(journey)}>
      <View style={styles.line}>
        <Text style={styles.title}>复工出行申请</Text>
        <JourneyStatus journey={journey} />
      </View>
      <View style={styles.line}>
        <Text style={styles.days}>{journeyDays(journey)}</Text>
        <Text style={styles.text}>{journeyHours(journey)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>{journey.buildingName}</Text>
        <Text style={styles.text}>{journey.name}</Text>
      </View>
      <Text style={styles.text}>{journey.unitName}</Text>
      <View style={styles.frequency}>
        <FrequencyPill text={`每天出行次数：${journey.frequency ?? ""}`} />
      </View>
    </Touch>
  );
});

/**
 * The title takes up the free width and so pushes the status to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginTop: 10,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 6,
    backgroundColor: "white",
  },
  line: { flexDirection: "row", alignItems: "center", gap: 12 },
  title: { flex: 1, fontSize: 16, fontWeight: "bold", color: colours.ink },
  days: { fontSize: 15, color: colours.ink },
  text: { fontSize: 14, color: colours.greyDeep },
  frequency: { alignSelf: "flex-start" },
});
