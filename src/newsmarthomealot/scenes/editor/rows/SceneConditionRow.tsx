import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { SwipeRowBase } from "../../../../common/widgets/SwipeRowBase";
import { ConditionType } from "../../automation/AutomationRecord";
import type { EditorConditionRow, SceneDeviceChoice } from "../../automation/editorRows";
import { NestedSwipeRow } from "../../widgets/NestedSwipeRow";
import { DELETE_WIDTH, DeleteButton } from "./DeleteButton";
import { EditorRow } from "./EditorRow";
import { DeviceDetail } from "./RowDetail";

interface Props {
  row: EditorConditionRow;
  onPress(): void;
  onDelete(): void;
  onDeleteDevice(device: SceneDeviceChoice): void;
}

/** A condition. It can be swiped away whole, and its devices one by one. */
export function SceneConditionRow({ row, onPress, onDelete, onDeleteDevice }: Props) {
  const whole = useRef<SwipeRowBase>(null);
  return (
    <SwipeRowBase
      ref={whole}
      rightOpenValue={-DELETE_WIDTH}
      disableRightSwipe
      hidden={<DeleteButton onPress={onDelete} />}
    >
      {row.conditionType === ConditionType.STATE ? (
        <EditorRow title="设备" onPress={onPress}>
          {row.devices.map((device, at) => (
            <NestedSwipeRow
              // The same device may stand here twice.
              key={`${device.deviceId}-${at}`}
              rightOpenValue={-DELETE_WIDTH}
              disableRightSwipe
              handleOnMoveShould={() => whole.current?._handleOnMove(false)}
              handlePanResponderEnd={() => whole.current?._handleOnMove(true)}
              style={styles.device}
              hidden={<DeleteButton onPress={() => onDeleteDevice(device)} />}
            >
              {/* A tap on a device isn't one on the condition. */}
              <View onStartShouldSetResponder={() => true}>
                <DeviceDetail device={device} />
              </View>
            </NestedSwipeRow>
          ))}
        </EditorRow>
      ) : (
        <EditorRow {...wordsOf(row)} onPress={onPress} />
      )}
    </SwipeRowBase>
  );
}

const wordsOf = ({ conditionType, conditionDesc }: EditorConditionRow) =>
  conditionType === ConditionType.TIMER ? { title: "定时", value: conditionDesc } : { title: conditionDesc };

const styles = StyleSheet.create({ device: { marginBottom: 5, borderRadius: 5, overflow: "hidden" } });
