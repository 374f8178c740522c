import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { toast } from "../../../common/indicator";
import type { Loaded } from "../../../common/Loaded";
import { SettingItemRow } from "../../../common/rows/SettingItemRow";
import { BottomSheetList } from "../../../common/sheets/BottomSheetList";
import { RowSource } from "../../../common/sheets/RowSource";
import { TextRow } from "../../../common/sheets/TextRow";
import { NetworkManager } from "../../../host/NetworkManager";
import arrow from "../../../images/close_more.png";
import type { FeebiServerRoom } from "../../base/records";
import { rowStyle } from "../../base/views/rowStyle";

interface Props {
  /** The name of the device's room; nothing until it is known. */
  value?: string;
  rooms: Loaded<FeebiServerRoom[]>;
  /** Whether the device can be in a room of its own choice, and whether this one may be changed. */
  hasChoice: boolean;
  canMove: boolean;
  onLoad(): Promise<void>;
  onChoose(room: FeebiServerRoom): unknown;
  /** The rooms themselves are to be changed. */
  onEdit(): void;
}

/** The room of a device, and the sheet that offers others. */
export const RoomRow = observer(function RoomRow(props: Props) {
  const { value, rooms, hasChoice, canMove, onLoad, onChoose, onEdit } = props;
  const sheet = useRef<BottomSheetList<FeebiServerRoom>>(null);
  const [marked, mark] = useState<FeebiServerRoom>();

  const ask = async () => {
    if (!rooms.data) await onLoad();
    if (rooms.data?.length) sheet.current?.showDialog(new RowSource(rooms.data));
    else if (rooms.data) toast(NetworkManager, "请先前往房间管理新增房间后修改");
  };
  const confirm = () => {
    // A mark counts where the sheet shows it, also when newer rooms have come meanwhile.
    if (marked?.roomCode && sheet.current?.state.dataSource.rows.includes(marked)) onChoose(marked);
  };
  return (
    <>
      <SettingItemRow
        title="所属房间"
        value={value}
        rightImg={hasChoice ? arrow : undefined}
        clickable={canMove}
        onPress={ask}
        {...rowStyle}
      />
      <BottomSheetList<FeebiServerRoom>
        ref={sheet}
        title="所属房间"
        onEditClick={onEdit}
        onSureClick={confirm}
        renderRow={room => <TextRow text={room.name} selected={room === marked} onPress={() => mark(room)} />}
      />
    </>
  );
});
