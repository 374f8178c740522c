/*
 * Shows one condition of a scene in a row that swipes open to a delete button. A device condition
 * lists its devices, each in a swipe row of its own, and the two levels are kept apart by the ref
 * to the outer row: a device being moved tells it to hold still, and frees it when the touch ends.
 */
import { useRef } from "react";
import { rowKey } from "../../../../common/rows/rowKey";
import { DELETE_WIDTH, DeleteButton } from "../../../../common/rows/SwipeToDelete";
import { SwipeRowBase } from "../../../../common/widgets/SwipeRowBase";
import { ConditionType } from "../../automation/AutomationRecord";
import type { EditorConditionRow, SceneDeviceChoice } from "../../automation/editorRows";
import { ConditionDevice } from "./ConditionDevice";
import { EditorRow } from "./EditorRow";

interface Props {
  row: EditorConditionRow;
  onPress(): void;
  onDelete(): void;
  onDeleteDevice(device: SceneDeviceChoice): void;
}

/** A condition. It can be swiped away whole, and its devices one by one. */
export function SceneConditionRow({ row, onPress, onDelete, onDeleteDevice }: Props) {
  const whole = useRef<SwipeRowBase>(null);
  // Closes the row before the owner is told to delete the condition.
  const remove = () => {
    whole.current?.closeRow();
    onDelete();
  };
  return (
    <SwipeRowBase
      ref={whole}
      rightOpenValue={-DELETE_WIDTH}
      disableRightSwipe
      hidden={<DeleteButton onPress={remove} />}
    >
      {row.conditionType === ConditionType.STATE ? (
        <EditorRow title="设备" onPress={onPress}>
          {row.devices.map(device => (
            <ConditionDevice
              key={rowKey(device)}
              device={device}
              onHold={free => whole.current?._handleOnMove(free)}
              onDelete={() => onDeleteDevice(device)}
            />
          ))}
        </EditorRow>
      ) : (
        <EditorRow {...wordsOf(row)} onPress={onPress} />
      )}
    </SwipeRowBase>
  );
}

/**
 * A timer has a fixed title with its time as the value; other conditions use their description as
 * the title.
 */
const wordsOf = ({ conditionType, conditionDesc }: EditorConditionRow) =>
  conditionType === ConditionType.TIMER ? { title: "定时", value: conditionDesc } : { title: conditionDesc };
