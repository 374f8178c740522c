/*
 * Lays out a string's characters as a grid of radio buttons and reports the one that is tapped. It
 * keeps no choice of its own: the caller passes the chosen character back in.
 */
import { ScrollView, Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";

interface Props {
  /**
   * Must not repeat a character, since each one is the key of its cell.
   */
  characters: string;
  /**
   * A character that isn't in the grid leaves all cells unmarked.
   */
  chosen: string;
  onChoose(character: string): void;
}

/** The characters that one place of a plate may have. */
export const PrefixGrid = ({ characters, chosen, onChoose }: Props) => (
  <ScrollView style={styles.grid} contentContainerStyle={styles.cells}>
    {[...characters].map(character => {
      const selected = character === chosen;
      return (
        <Touch
          key={character}
          accessibilityRole="radio"
          accessibilityState={{ checked: selected }}
          style={[styles.cell, selected && styles.chosenCell]}
          onPress={() => onChoose(character)}
        >
          <Text style={[styles.text, selected && styles.chosenText]}>{character}</Text>
        </Touch>
      );
    })}
  </ScrollView>
);

/**
 * With its margins a cell takes a sixth of the width plus 10. At a width of 360 that is 70, five
 * make 350, and the padding of 360 / 12 - 25 = 5 leaves another 5 on the right. Below 300 the
 * padding would be negative and five no longer fit. The grid is as high as its cells need, but
 * shrinks and scrolls where there is less room.
 */
const styles = makeStyles(({ width }) => ({
  grid: { flexGrow: 0, flexShrink: 1, backgroundColor: colours.groundSoft },
  // Five to a row, which lie in the middle. The last row begins where the others do.
  cells: { flexDirection: "row", flexWrap: "wrap", paddingVertical: 5, paddingLeft: width / 12 - 25 },
  cell: {
    width: width / 6,
    height: 40,
    margin: 5,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 4,
    backgroundColor: "white",
  },
  chosenCell: { backgroundColor: colours.green },
  text: { fontSize: 16, color: colours.ink },
  chosenText: { color: "white" },
}));
