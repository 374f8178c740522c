/*
 * Draws one automation as a row and hands each press back to its owner together with the item. The
 * row keeps no state of its own: the name, the on state and the busy state are read from the item,
 * and what a press leads to is decided by the callbacks.
 */
import { observer } from "mobx-react";
import { ActivityIndicator, Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { ImageSwitch } from "../../../common/widgets/ImageSwitch";
import type { SceneItem } from "../../base/SceneItem";
import automatic from "../../images/ic_type_automatic.png";
import byHand from "../../images/ic_type_scene.png";
import { AutomationType } from "../automation/AutomationRecord";

interface Props {
  rowData: SceneItem;
  onItemClick(scene: SceneItem): unknown;
  /**
   * Also called while the automation is off, because the greyed button still takes presses. The
   * owner has to decide what such a press does.
   */
  onControlClick(scene: SceneItem): unknown;
  onSwitchClick(scene: SceneItem): unknown;
}

/** An automation of the scene tab. What is run by hand has a button, what has conditions a switch. */
export const SceneRow = observer(function SceneRow(props: Props) {
  const { rowData, onItemClick, onControlClick, onSwitchClick } = props;
  // Reading the fields inside the observer ties the redraw to this item, so a change to one
  // automation need not redraw the rest of a long list.
  const { automaticName, automaticType, automaticState, devCount, isControl } = rowData;
  // The value 1 alone counts as on. With 0, or with no value yet, the switch stands off and the
  // button is grey.
  const isOn = automaticState === 1;
  // A type that is neither MANUAL nor AUTOMATIC passes both exclusions below, so it gets the
  // button and the switch but no type picture. While isControl is set, a spinner replaces the
  // button and the switch is faded and held.
  return (
    <View style={styles.row}>
      <Touch style={styles.face} onPress={() => onItemClick(rowData)}>
        {automaticType === AutomationType.MANUAL && <Image source={byHand} style={styles.type} />}
        {automaticType === AutomationType.AUTOMATIC && <Image source={automatic} style={styles.type} />}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {automaticName}
          </Text>
          <Text numberOfLines={1} style={styles.devices}>{`此场景已关联${devCount}个设备`}</Text>
        </View>
      </Touch>
      {automaticType !== AutomationType.AUTOMATIC &&
        (isControl ? (
          <ActivityIndicator accessibilityLabel="执行中" color={colours.green} style={styles.run} />
        ) : (
          <Touch
            hitSlop={8}
            style={[styles.run, styles.button, !isOn && styles.off]}
            onPress={() => onControlClick(rowData)}
          >
            <Text style={[styles.buttonText, !isOn && styles.offText]}>执行</Text>
          </Touch>
        ))}
      {automaticType !== AutomationType.MANUAL && (
        <ImageSwitch
          switchState={isOn}
          shouldChange={!isControl}
          switchStyle={isControl && styles.waiting}
          accessibilityLabel={`${automaticName}的开关`}
          onSwitchStateListener={() => onSwitchClick(rowData)}
        />
      )}
    </View>
  );
});

const styles = makeStyles(() => ({
  row: {
    height: 68,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingRight: 15,
    backgroundColor: "white",
  },
  face: { flex: 1, height: "100%", flexDirection: "row", alignItems: "center", gap: 12, paddingLeft: 15 },
  type: { width: 32, height: 32 },
  texts: { flex: 1, gap: 5 },
  name: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  devices: { fontSize: 12, color: colours.grey },
  run: { width: 56, height: 26 },
  button: {
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 13,
    borderColor: colours.green,
  },
  off: { borderColor: colours.grey },
  buttonText: { fontSize: 13, color: colours.green },
  offText: { color: colours.grey },
  waiting: { opacity: 0.4 },
}));
