/*
 * Draws one plate as a radio button. The row keeps no state: whoever draws it says which one is
 * selected and acts on the press. Its height is exported so that a list can work out how many rows
 * fit.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import { ChoiceMark } from "../../common/widgets/ChoiceMark";

interface Props {
  plate?: string;
  /** The estate's name. */
  unitName?: string;
  /**
   * Sets the green border, the mark and the state that screen readers announce.
   */
  selected: boolean;
  onPress(): unknown;
}

/** A plate that can be made the default one. */
export const DefaultPlateRow = ({ plate, unitName, selected, onPress }: Props) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: selected }}
    style={[styles.row, selected && styles.selected]}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.plate}>
        {plate}
      </Text>
      <Text numberOfLines={1} style={styles.estate}>
        {unitName}
      </Text>
    </View>
    <ChoiceMark checked={selected} />
  </Touch>
);

/** With the space above it. */
export const ROW_HEIGHT = 79;

/**
 * The margin is what `ROW_HEIGHT` leaves above the 64 of the row itself: 79 - 64 = 15. The border
 * is there in both states and merely changes its colour, so selecting a row doesn't shift its
 * texts.
 */
const styles = StyleSheet.create({
  row: {
    height: 64,
    marginTop: ROW_HEIGHT - 64,
    marginHorizontal: 15,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colours.groundSoft,
    backgroundColor: colours.groundSoft,
  },
  selected: { borderColor: colours.green },
  texts: { flex: 1 },
  plate: { fontSize: 17, fontWeight: "bold", color: colours.ink },
  estate: { marginTop: 4, fontSize: 12, color: colours.grey },
});
