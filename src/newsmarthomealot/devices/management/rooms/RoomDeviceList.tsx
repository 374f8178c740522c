/*
 * Lists the view model's rooms as sections, each with a header bar and its devices as tiles, two
 * to a line. As an observer it draws again when the observable rooms it reads change. It keeps no
 * state of its own: a pressed tile, a tile to be moved and the header's button all go out through
 * the callbacks.
 */
import { observer } from "mobx-react";
import { SectionList } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { CardLine, linesOfTwo } from "../../../../common/rows/CardLine";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import type { AloTDevicesManageVm } from "../AloTDevicesManageVm";
import type { ManagedRoom } from "../ManagedRoom";
import { DeviceTile, type PlacedDevice } from "./DeviceTile";
import { RoomHeader } from "./RoomHeader";

interface Props {
  vm: AloTDevicesManageVm;
  onOpen(device: AIoTDeviceRecord): void;
  onMove(placed: PlacedDevice): void;
  onMore(room: ManagedRoom): void;
}

/** Every device under its room. */
export const RoomDeviceList = observer(function RoomDeviceList({ vm, onOpen, onMove, onMore }: Props) {
  // The sections are built anew on every render, with `room` beside `data`, so that the header can
  // show the name and hand the whole room to `onMore`. A line's key is the id of its first device,
  // or its place if that has none.
  return (
    <SectionList
      sections={vm.devGroupDataSource.map(room => ({
        key: String(room.groupId ?? ""),
        room,
        data: linesOfTwo(room.devices),
      }))}
      keyExtractor={([first], line) => first.deviceId ?? String(line)}
      stickySectionHeadersEnabled={false}
      // Fills a tall screen at once.
      initialNumToRender={16}
      windowSize={7}
      renderSectionHeader={({ section: { room, data } }) => (
        <RoomHeader name={room.groupName} empty={data.length === 0} onMore={() => onMore(room)} />
      )}
      renderItem={({ item, index }) => (
        <CardLine
          cards={item}
          card={device => (
            <DeviceTile key={device.deviceId} device={device} onOpen={onOpen} onMove={onMove} />
          )}
          style={[styles.line, index === 0 && styles.first]}
        />
      )}
    />
  );
});

/**
 * Both side margins and the gap make up the 45 that `tileSize` takes off the window's width: at
 * 375 a tile is 165 wide, and two fill the line.
 */
const styles = makeStyles(() => ({
  line: { gap: 15, marginHorizontal: 15, marginBottom: 15 },
  first: { marginTop: 15 },
}));
