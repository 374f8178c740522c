/*
 * Lays out houses as tiles that can be switched on and off. The choice lives in the filter, not
 * here: a tap calls toggle, and the observer redraws because isChosen was read while rendering. A
 * reset from outside therefore clears the tiles as well.
 */
import { observer } from "mobx-react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import type { HouseRecord } from "../../../host/HouseRecord";
import type { RecordFilter } from "./RecordFilter";

interface Props {
  houses: HouseRecord[];
  filter: RecordFilter;
}

/** Houses to choose from, as many as one likes. */
export const HouseTiles = observer(function HouseTiles({ houses, filter }: Props) {
  return (
    <View style={styles.tiles}>
      {houses.map(house => {
        // Read once per house, so colour and checkbox state can't disagree. In the name, empty
        // parts are dropped before joining: "3栋" and "1201" give "3栋-1201", a room alone has no
        // dash.
        const selected = filter.isChosen(house);
        return (
          <Touch
            key={house.rid}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: selected }}
            style={[styles.tile, selected && styles.chosen]}
            onPress={() => filter.toggle(house)}
          >
            <Text numberOfLines={2} style={[styles.name, selected && styles.chosenName]}>
              {[house.building_name, house.room_name].filter(Boolean).join("-")}
            </Text>
          </Touch>
        );
      })}
    </View>
  );
});

/**
 * Three tiles of 31% leave 7% for two gaps of 10, which fits from a width of about 286 upwards.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  tile: {
    width: "31%",
    minHeight: 44,
    justifyContent: "center",
    padding: 6,
    borderRadius: 4,
    backgroundColor: colours.ground,
  },
  chosen: { backgroundColor: colours.green },
  name: { fontSize: 13, color: colours.ink, textAlign: "center" },
  chosenName: { color: "white" },
});
