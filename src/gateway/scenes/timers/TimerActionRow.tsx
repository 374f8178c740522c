/*
 * Shows the chosen action and lets the resident pick another in a sheet. A pick stays in this
 * row's own state until it is confirmed, and only then goes to `edit`, whose change draws the row
 * again.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { ChoiceRow } from "../../../common/rows/ChoiceRow";
import { BottomSheetList } from "../../../common/sheets/BottomSheetList";
import { RowSource } from "../../../common/sheets/RowSource";
import { TextRow } from "../../../common/sheets/TextRow";
import { type TimerAction, type TimerEdit, timerActions } from "./TimerEdit";

/** What a timer does, chosen in a sheet. */
export const TimerActionRow = observer(function TimerActionRow({ edit }: { edit: TimerEdit }) {
  const sheet = useRef<BottomSheetList<TimerAction>>(null);
  const [picked, pick] = useState<TimerAction>();

  const open = (): void => {
    // Forgets the last pick, so confirming without a new one leaves `edit.action` alone, and an
    // earlier cancelled pick can't slip in.
    pick(undefined);
    sheet.current?.showDialog(new RowSource(timerActions));
  };

  return (
    <>
      <ChoiceRow label="动作" value={edit.action?.name} placeholder="未设置" onPress={open} />
      <BottomSheetList
        ref={sheet}
        title="动作"
        leftName="取消"
        renderRow={(action: TimerAction) => (
          <TextRow text={action.name} selected={action === picked} onPress={() => pick(action)} />
        )}
        onSureClick={() => picked && edit.choose(picked)}
      />
    </>
  );
});
