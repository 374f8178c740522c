/*
 * Shows the house of a strip as a row which, for a new strip, opens a sheet to choose another. A
 * tap in the sheet changes only `marked`, which is local to this row. The draft learns of it when
 * the sheet's sure button passes `marked` to `draft.houses.choose`, so a cancelled sheet leaves
 * the draft as it was.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import type { BasePage } from "../../../common/pages/BasePage";
import { ChoiceRow } from "../../../common/rows/ChoiceRow";
import { BottomSheetList } from "../../../common/sheets/BottomSheetList";
import { RowSource } from "../../../common/sheets/RowSource";
import { TextRow } from "../../../common/sheets/TextRow";
import type { HouseRecord } from "../../../host/HouseRecord";
import type { StripDraft } from "./StripDraft";

interface Props {
  page: Pick<BasePage, "waitFor" | "tell" | "showToast">;
  draft: StripDraft;
}

/** The house of a strip. That of a new one is chosen in a sheet, and counts after "确定". */
export const RoomRow = observer(function RoomRow({ page, draft }: Props) {
  const sheet = useRef<BottomSheetList<HouseRecord>>(null);
  const [marked, mark] = useState<HouseRecord>();
  // The hooks stand above this return, because React needs them called in the same order at every
  // render.
  if (!draft.isNew) return <ChoiceRow label="房屋名称" value={draft.address} />;

  const ask = async (): Promise<void> => {
    // Unless the houses could be prepared, no sheet opens.
    if (!(await draft.houses.prepare(page))) return;
    // Starts from the draft's house, so that a mark from a sheet cancelled earlier doesn't come
    // back.
    mark(draft.house);
    sheet.current?.showDialog(new RowSource(draft.houses.list));
  };

  return (
    <>
      <ChoiceRow label="房屋名称" value={draft.address} onPress={ask} />
      <BottomSheetList
        ref={sheet}
        title="选择房屋"
        leftName="取消"
        renderRow={one => (
          <TextRow text={one.address ?? ""} selected={one === marked} onPress={() => mark(one)} />
        )}
        onSureClick={() => marked && draft.houses.choose(marked)}
      />
    </>
  );
});
