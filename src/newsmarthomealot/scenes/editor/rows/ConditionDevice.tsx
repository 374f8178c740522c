import { useRef } from "react";
import { StyleSheet } from "react-native";
import { DELETE_WIDTH, DeleteButton } from "../../../../common/rows/SwipeToDelete";
import { PlainPart } from "../../../components/PlainPart";
import type { SceneDeviceChoice } from "../../automation/editorRows";
import { NestedSwipeRow } from "../../widgets/NestedSwipeRow";
import { DeviceDetail } from "./RowDetail";

interface Props {
  device: SceneDeviceChoice;
  /** Whether the condition around it may be swiped. */
  onHold(free: boolean): void;
  onDelete(): void;
}

/** One of the devices of a condition, which can be swiped away by itself. */
export function ConditionDevice({ device, onHold, onDelete }: Props) {
  const row = useRef<NestedSwipeRow>(null);
  const remove = () => {
    row.current?.closeRow();
    onDelete();
  };
  return (
    <NestedSwipeRow
      ref={row}
      rightOpenValue={-DELETE_WIDTH}
      disableRightSwipe
      handleOnMoveShould={() => onHold(false)}
      handlePanResponderEnd={() => onHold(true)}
      style={styles.device}
      hidden={<DeleteButton onPress={remove} />}
    >
      {/* A tap on a device isn't one on the condition. */}
      <PlainPart>
        <DeviceDetail device={device} />
      </PlainPart>
    </NestedSwipeRow>
  );
}

const styles = StyleSheet.create({ device: { marginBottom: 5 } });
