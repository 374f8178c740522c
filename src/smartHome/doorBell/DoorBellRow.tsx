/*
 * Shows one `DoorBellLanRecord` as a card and hands that same record back when "添加" is pressed.
 * The row has no state and sends no request, so progress and failure are the caller's to show.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import bellPicture from "../../newsmarthomealot/images/ic_doorBell.png";
import type { DoorBellLanRecord } from "./DoorBellModel";

interface Props {
  rowData: DoorBellLanRecord;
  /**
   * Gets the whole record, not only the id, because the caller may need fields that the row
   * doesn't show, such as `isInitPassword`. The row itself doesn't look at that one.
   */
  addDevice(bell: DoorBellLanRecord): void;
}

/** A bell that was found, and the button that adds it. */
export function DoorBellRow({ rowData, addDevice }: Props) {
  const { deviceName, ipAddress, deviceId } = rowData;
  // The spaces before "ID:" stand in a string, since JSX would trim them at the start of a line.
  // The name is cut after one line.
  return (
    <View style={styles.card}>
      <Image source={bellPicture} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {deviceName}
        </Text>
        <Text style={styles.address}>
          {ipAddress}
          {"    ID: "}
          {deviceId}
        </Text>
      </View>
      <Touch style={styles.add} hitSlop={10} onPress={() => addDevice(rowData)}>
        <Text style={styles.addText}>添加</Text>
      </Touch>
    </View>
  );
}

/**
 * `texts` takes what the fixed parts leave: on a width of 360 that is 190, after the margins, the
 * padding, the picture and the button. The button is only 25 high, hence the `hitSlop` of 10 on
 * it, which makes 80 by 45 to touch.
 */
const styles = makeStyles(() => ({
  card: {
    height: 80,
    flexDirection: "row",
    alignItems: "center",
    marginTop: 15,
    marginHorizontal: 15,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: "white",
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 6, marginHorizontal: 10 },
  name: { fontSize: 16, color: colours.ink },
  address: { fontSize: 12, color: colours.grey },
  add: {
    width: 60,
    height: 25,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.green,
  },
  addText: { fontSize: 14, color: colours.green },
}));
