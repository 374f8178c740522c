/*
 * Lists houses inside the HouseCard frame, or says that there are none, and reports a pressed row
 * by its position in the given array. The wording and colours of a row's button follow `isBound`;
 * the binding itself is left to the caller. Rows are mobx observers of their own, so a change to
 * an observable room can redraw its row without the whole list being rendered again.
 */
import { observer } from "mobx-react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { PlainPart } from "../../components/PlainPart";
import { type BindingRoom, isBound } from "./HouseBindingStore";
import { HouseCard } from "./HouseCard";

interface Props {
  /**
   * `addressNum` has to be unique among these, because it is the React key of the row.
   */
  houses: readonly BindingRoom[];
  /**
   * Gets an index into `houses`, not an `addressNum`: a press on the third row gives 2. The caller
   * has to look it up in the same array, in the same order.
   */
  onSelectIndex(place: number): unknown;
  onClose(): void;
}

/** The user's certified houses, each with its button. */
export const HouseListCard = ({ houses, onSelectIndex, onClose }: Props) => (
  <HouseCard button="取消" buttonColour={colours.greyDeep} onPress={onClose}>
    <Text style={styles.title}>请先绑定您在物业认证的房屋</Text>
    {houses.length > 0 ? (
      <ScrollView style={styles.rows}>
        {houses.map((room, place) => (
          <HouseRow key={room.addressNum} room={room} onPress={() => onSelectIndex(place)} />
        ))}
      </ScrollView>
    ) : (
      <Text style={[styles.rows, styles.nothing]}>您暂无物业认证房屋</Text>
    )}
  </HouseCard>
);

/**
 * The button stays pressable when the house is bound, so whoever handles `onPress` must expect
 * bound houses too.
 */
const HouseRow = observer(function HouseRow({ room, onPress }: { room: BindingRoom; onPress(): unknown }) {
  const bound = isBound(room);
  return (
    <PlainPart style={styles.row}>
      <View style={styles.house}>
        <Text style={styles.building}>{room.buildingName}</Text>
        <Text style={styles.village}>{room.village}</Text>
      </View>
      <Touch
        accessibilityLabel={`${room.buildingName}${bound ? "已绑定" : "绑定"}`}
        hitSlop={8}
        style={[styles.button, bound && styles.bound]}
        onPress={onPress}
      >
        <Text style={[styles.buttonText, bound && styles.boundText]}>{bound ? "已绑定" : "绑定+"}</Text>
      </Touch>
    </PlainPart>
  );
});

const styles = StyleSheet.create({
  title: { marginVertical: 15, fontSize: 16, color: colours.ink },
  rows: { flex: 1, alignSelf: "stretch" },
  nothing: { paddingTop: 30, fontSize: 14, color: colours.grey, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15, paddingVertical: 5 },
  house: { flex: 1, marginRight: 10 },
  building: { fontSize: 14, color: colours.ink },
  village: { marginTop: 3, fontSize: 12, color: colours.grey },
  button: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.green,
  },
  bound: { borderColor: colours.greySoft },
  buttonText: { fontSize: 12, color: colours.green },
  boundText: { color: colours.grey },
});
