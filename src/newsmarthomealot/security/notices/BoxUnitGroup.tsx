/*
 * Draws a row of tabs from a list of texts and reports the index of the one pressed. It doesn't
 * keep the selection: the owner must pass a new selectedIndex, or the highlight stays where it
 * was.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";

interface Props {
  /**
   * Each text is also the key of its tab, so no two may be alike.
   */
  data: readonly string[];
  selectedIndex: number;
  onPress(index: number): void;
}

/** Texts side by side, of which one is selected. */
export const BoxUnitGroup = ({ data, selectedIndex, onPress }: Props) => (
  <View accessibilityRole="tablist" style={styles.group}>
    {data.map((text, index) => (
      <BoxUnit
        key={text}
        text={text}
        isSelected={index === selectedIndex}
        unitOnPress={() => onPress(index)}
      />
    ))}
  </View>
);

interface UnitProps {
  text: string;
  isSelected: boolean;
  unitOnPress(): void;
}

/**
 * Pressing the selected tab reports its index again; the owner has to cope with that.
 */
const BoxUnit = ({ text, isSelected, unitOnPress }: UnitProps) => (
  <Touch
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelected }}
    dim={1}
    style={[styles.unit, isSelected && styles.selected]}
    onPress={unitOnPress}
  >
    <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
  </Touch>
);

/**
 * The width is fixed per tab, so two tabs take 200 whatever their texts.
 */
const styles = StyleSheet.create({
  group: { flexDirection: "row" },
  unit: { width: 100, height: 29, justifyContent: "center", alignItems: "center" },
  selected: { backgroundColor: colours.lineSoft },
  text: { fontSize: 16, color: colours.ink },
  selectedText: { fontWeight: "bold" },
});
