/*
 * Draws one alarm message as a touchable card and hands the whole message back on a tap or a long
 * press.
 */
import { observer } from "mobx-react";
import { Touch } from "../../common/Touch";
import type { AlarmMessage } from "./AlarmMessage";
import { AlarmMessageCell } from "./AlarmMessageCell";

interface Props {
  message: AlarmMessage;
  onPress(message: AlarmMessage): void;
  onLongPress(message: AlarmMessage): void;
}

export const AlarmMessageRow = observer(function AlarmMessageRow({ message, onPress, onLongPress }: Props) {
  // Read here, inside the observer: AlarmMessageCell is none and wouldn't notice a change of
  // isView.
  const { createTime, title, content, isView } = message;
  return (
    <Touch dim={0.8} onPress={() => onPress(message)} onLongPress={() => onLongPress(message)}>
      <AlarmMessageCell time={createTime} title={title} content={content} readStatus={isView} />
    </Touch>
  );
});
