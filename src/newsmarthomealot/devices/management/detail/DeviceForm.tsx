/*
 * Draws the form for a device's name and room, with the button that deletes it. Name and room are
 * held by the page and come in as props; each edit goes back through a callback and returns as a
 * new prop. The rooms come from the store instead. The form itself only opens the sheet and the
 * name dialog.
 */
import { observer } from "mobx-react";
import { useRef } from "react";
import { type ImageSourcePropType, ScrollView, Text, View } from "react-native";
import { GeneralButton } from "../../../../common/buttons/GeneralButton";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { RowLine } from "../../../../common/rows/RowLine";
import { TextInputRow } from "../../../../common/rows/TextInputRow";
import { ActionSheet } from "../../../../common/sheets/ActionSheet";
import type { AIoTTextInputDialog } from "../../../../common/textInput/AIoTTextInputDialog";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";
import { RoundPicture } from "../../../../smartHome/RoundPicture";
import type { AloTDevicesManageVm } from "../AloTDevicesManageVm";
import type { ManagedRoom } from "../ManagedRoom";
import { RoomNameDialog } from "../RoomNameDialog";
import { RoomGrid } from "./RoomGrid";

interface Props {
  vm: AloTDevicesManageVm;
  picture?: ImageSourcePropType;
  deviceName: string;
  /**
   * Need not be an object out of the store's list: the grid compares ids, or names where neither
   * has an id.
   */
  room: ManagedRoom;
  onName(typed: string): void;
  onRoom(room: ManagedRoom): void;
  /**
   * Gets the name confirmed in the dialog; the chosen room stays as it is.
   */
  onNewRoom(groupName: string): unknown;
  /** Asks for rooms that didn't arrive. */
  onRetry(): Promise<void>;
  /**
   * Runs from the sheet's 删除, so the button alone deletes nothing.
   */
  onDelete(): Promise<void>;
}

/** A device's name and room, and the way to delete it. */
export const DeviceForm = observer(function DeviceForm(props: Props) {
  // `vm` stays the same object while its lists load, so without `observer` rooms that arrive later
  // would not be drawn.
  const { vm, picture, deviceName, room, onName, onRoom, onNewRoom, onRetry, onDelete } = props;
  const sheet = useRef<ActionSheet>(null);
  const nameDialog = useRef<AIoTTextInputDialog>(null);
  // "handled" lets a chip take the first tap while the keyboard is open. The error view replaces
  // the rooms only if loading failed and there is no data: after a failed reload the earlier rooms
  // can still be chosen.
  return (
    <ScrollView style={styles.page} automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
      <RoundPicture picture={picture} />
      <TextInputRow
        title="设备名称"
        placeholder="请输入设备名称"
        textInputValue={deviceName}
        enableLineBottom={false}
        style={styles.row}
        onChangeText={onName}
        onClearText={() => onName("")}
      />
      <RowLine start={15} />
      <View style={[styles.row, styles.roomTitle]}>
        <Text style={styles.label}>所属房间</Text>
      </View>
      <RowLine start={15} />
      {vm.roomList.hasFailed && !vm.roomList.data ? (
        <NetworkErrorView _clickToRefresh={onRetry} />
      ) : (
        <RoomGrid
          rooms={vm.groupsDataSource}
          chosen={room}
          onChoose={onRoom}
          onNew={() => nameDialog.current?.showByObj({ onSure: onNewRoom })}
        />
      )}
      <RowLine start={15} />
      <GeneralButton
        text="删除设备"
        textColor={colours.greyDeep}
        btnStyle={styles.delete}
        onClick={() => sheet.current?.show()}
      />
      <ActionSheet ref={sheet} items={["删除"]} action={onDelete} />
      <RoomNameDialog ref={nameDialog} />
    </ScrollView>
  );
});

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  row: { height: 44 },
  roomTitle: { justifyContent: "center", paddingHorizontal: 15 },
  label: { fontSize: 16, color: colours.ink },
  delete: {
    height: 44,
    marginVertical: 50,
    marginHorizontal: 15,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.greySoft,
  },
}));
