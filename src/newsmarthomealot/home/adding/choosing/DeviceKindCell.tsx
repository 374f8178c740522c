/*
 * Draws one kind with its icon, name and a single mark below, and hands the whole kind back when
 * pressed. Kinds not on the market stay pressable, which leaves the answer to the caller.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import wifi from "../../../images/ic_device_wifi.png";
import zigbee from "../../../images/ic_device_zigbee.png";
import type { DeviceCatalogueEntry } from "../deviceCatalogue";

/** The width and height of a cell. */
export const CELL = 100;

interface Props {
  kind: DeviceCatalogueEntry;
  onPress(kind: DeviceCatalogueEntry): void;
}

/** A kind of device in the catalogue's grid. */
export function DeviceKindCell({ kind, onPress }: Props) {
  // The mark is 即将上市 for a kind not on the market, otherwise the ZigBee or Wi-Fi icon; another
  // protocol shows none.
  const { deviceName, icon, market, protocol } = kind;
  return (
    <Touch style={styles.cell} onPress={() => onPress(kind)}>
      <Image source={icon} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.name, !market && styles.faded]}>
        {deviceName}
      </Text>
      {!market && <Text style={styles.soon}>即将上市</Text>}
      {market && protocol === "ZigBee" && <Image source={zigbee} />}
      {market && protocol === "Wi-Fi" && <Image source={wifi} />}
    </Touch>
  );
}

/**
 * Icon, name and margin take 68 + 16 + 2 = 86 of the 100, which leaves 14 for the mark.
 */
const styles = StyleSheet.create({
  cell: { width: CELL, height: CELL, marginTop: 30, alignItems: "center" },
  icon: { width: 68, height: 68 },
  name: { marginBottom: 2, fontSize: 12, lineHeight: 16, color: colours.ink },
  faded: { color: colours.grey },
  soon: { fontSize: 10, lineHeight: 13, color: colours.grey },
});
