/*
 * Draws a sweeping robot's panel from the store alone and keeps no state of its own. As a MobX
 * observer it renders again when what it read from the store changes, so a wish or a report shows
 * without any call from outside. A press goes up through `onPress`; nothing here sends a command
 * or changes the store.
 */
import { observer } from "mobx-react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import type { RobotFunction } from "./robotFunctions";
import type { SweepRobotStore } from "./SweepRobotStore";

interface Props {
  robotVm: SweepRobotStore;
  /**
   * Gets the whole function. Its `mode` tells what begins, and the highlighted switch comes
   * without one, which means stop.
   */
  onPress(chosen: RobotFunction): void;
}

/** What a robot does, its figures, and what it can be told to do. */
export const RobotPanel = observer(function RobotPanel({ robotVm, onPress }: Props) {
  // Names serve as keys, so they must differ within each list. Both forms of the switch have the
  // same name, and so its card stays in place while icon and highlight change.
  return (
    <View style={styles.panel}>
      <Text style={styles.state}>{robotVm.getRobotState}</Text>
      <View style={styles.figures}>
        {robotVm.robotStateData.map(({ name, value, unit }, index) => (
          <View key={name} style={[styles.figure, index > 0 && styles.divided]}>
            <Text style={styles.value}>
              {value}
              {unit}
            </Text>
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.functions}>
        {robotVm.robotFuncData.map(one => (
          <Touch key={one.name} style={styles.card} onPress={() => onPress(one)}>
            <Image source={one.icon} style={styles.icon} />
            <Text style={[styles.function, one.highlighted && styles.highlighted]}>{one.name}</Text>
          </Touch>
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * The figures share the screen's width less 60: on a screen 360 wide each gets 100.
 */
const styles = makeStyles(({ width }) => ({
  panel: { height: 210 },
  state: { height: 18, lineHeight: 18, textAlign: "center", fontSize: 12, color: colours.greyDeep },
  figures: { flexDirection: "row", justifyContent: "center", marginVertical: 8 },
  figure: { width: (width - 60) / 3, height: 60, justifyContent: "center", alignItems: "center", gap: 4 },
  divided: { borderLeftWidth: 0.5, borderColor: colours.greySoft },
  value: { fontSize: 16, color: colours.ink },
  name: { fontSize: 12, color: colours.grey },
  functions: { gap: 10, paddingHorizontal: 15, paddingTop: 5 },
  card: {
    width: 86,
    height: 86,
    justifyContent: "center",
    alignItems: "center",
    gap: 8,
    borderRadius: 8,
    backgroundColor: "white",
    boxShadow: "0 1px 6px rgba(0,0,0,0.1)",
  },
  icon: { width: 28, height: 28 },
  function: { fontSize: 16, color: colours.greyDeep },
  highlighted: { color: colours.green },
}));
