/*
 * Draws a community's header and, while it is expanded, a tile for each door that can be opened. A
 * tap on the header goes to `toggleStatus`, which also has the doors looked up while there are
 * none; `LoadedView` passes them on once loaded. A tap on a tile goes up through `onOpen`, so
 * opening itself is left to the owner of this view.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { LoadedView } from "../../../common/views/LoadedView";
import { CommunityHeader } from "../CommunityHeader";
import noDoors from "../images/noDoors.png";
import { DoorTile } from "./DoorTile";
import { DoorVisitorStyle as styles } from "./DoorVisitorStyle";
import type { RemoteDoorGroup } from "./RemoteDoorGroup";
import type { RemoteDoorRecord } from "./RemoteDoorRecord";

interface Props {
  group: RemoteDoorGroup;
  onOpen(door: RemoteDoorRecord): unknown;
}

/** A community; while it is expanded with its doors, two in a row. */
export const DoorGroup = observer(function DoorGroup({ group, onOpen }: Props) {
  // An empty list and a door without `deviceId` both lead to the notice, as there is nothing to
  // open.
  return (
    <>
      <CommunityHeader name={group.title} open={group.expanded} onPress={() => group.toggleStatus()} />
      {group.expanded && (
        <LoadedView of={group.doors}>
          {doors => (
            <View style={styles.doors}>
              {doors.length === 0 && <NoDoors />}
              {doors.map((door, index) =>
                door.deviceId ? (
                  <DoorTile key={index} door={door} onOpen={onOpen} />
                ) : (
                  <NoDoors key={index} />
                ),
              )}
            </View>
          )}
        </LoadedView>
      )}
    </>
  );
});

const NoDoors = () => (
  <View style={styles.noDoors}>
    <Image source={noDoors} />
    <Text style={styles.noDoorsText}>小区设备暂不支持远程开门</Text>
  </View>
);
