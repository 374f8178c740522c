/*
 * Shows an invitation to add a device while the gateway has no terminals, and otherwise their
 * number, an add button and a grid of tiles. The callbacks for the tiles aren't called here: they
 * are gathered into `actions` and passed on unchanged.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { Touch } from "../../common/Touch";
import { DeviceListStyle as styles } from "./DeviceListStyle";
import iconAdd from "./images/iconAdd.png";
import noDevice from "./images/noDevice.png";
import type { RoomAlarm } from "./room/RoomAlarm";
import { type TerminalActions, TerminalTile } from "./TerminalTile";

interface Props extends TerminalActions {
  alarm: RoomAlarm;
  addDevice(): unknown;
}

/** The terminals of the gateway that is shown. */
export const TerminalPanel = observer(function TerminalPanel({ alarm, addDevice, ...actions }: Props) {
  // Read during rendering, so that the observer notices when the alarm gets other terminals and
  // switches between the two layouts.
  const { terminals } = alarm;
  if (terminals.length === 0)
    return (
      <View style={styles.noTerminals}>
        <Text style={styles.noTerminalsText}>暂无设备，请添加</Text>
        <Touch accessibilityLabel="添加设备" onPress={addDevice}>
          <Image source={noDevice} style={styles.noTerminalsIcon} />
        </Touch>
      </View>
    );
  return (
    <>
      <View style={styles.count}>
        <Text style={styles.countText}>已连接到{terminals.length}个设备</Text>
        <Touch accessibilityLabel="添加设备" style={styles.add} onPress={addDevice}>
          <Image source={iconAdd} style={styles.addIcon} />
        </Touch>
      </View>
      <View style={styles.grid}>
        {terminals.map(terminal => (
          <TerminalTile key={terminal.sn} terminal={terminal} {...actions} />
        ))}
      </View>
    </>
  );
});
