/*
 * Shows the rooms as tabs, with a page of devices for each. The choice is kept as a room id and
 * the page number is worked out anew at each render, so it still fits after rooms were added or
 * moved. The lists report a device count through `onDeviceSize`, and the latest one sets the
 * height of the pager.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Image, View } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { RetryLine } from "../../../../common/views/RetryLine";
import { device } from "../../../../phone/device";
import { ROW_HEIGHT } from "../rooms/FeebiDeviceListRow";
import { FeebiRoomDeviceList } from "../rooms/FeebiRoomDeviceList";
import { WHOLE_HOUSE } from "../rooms/RoomDeviceVm";
import type { GatewayHome } from "../stores/GatewayHome";
import { AddDeviceMenu } from "./AddDeviceMenu";
import divider from "./images/home_diviver_bg.png";
import { TabPages } from "./TabPages";

/** The devices of the house, room by room. */
export const RoomTabs = observer(function RoomTabs({ home }: { home: GatewayHome }) {
  const { groupVm } = home;
  const [chosen, choose] = useState(WHOLE_HOUSE.id);
  /** How many devices the chosen room has. */
  const [count, setCount] = useState(0);
  const { groupList } = groupVm;
  // Compared through `Number`, so that an entry for the whole house whose id came as text counts
  // too, and no second one is put in front.
  const hasWhole = groupList.some(({ id }) => Number(id) === WHOLE_HOUSE.id);
  // With rooms A and B and no such entry the tabs are whole house, A, B. There is at least one
  // page, even while `groupList` is empty.
  const rooms = hasWhole ? groupList : [WHOLE_HOUSE, ...groupList];
  // The chosen room may be gone.
  const page = Math.max(
    0,
    rooms.findIndex(({ id }) => id === chosen),
  );

  // Three devices make the pages 3 * 61 = 183 points high; none or one gives 15% of the phone's
  // height instead. With page 2 shown, the pages 1, 2 and 3 are near.
  return (
    <View>
      <TabPages
        titles={rooms.map(({ name }) => name)}
        pages={rooms.map((room, place) => (
          <FeebiRoomDeviceList
            key={room.id}
            home={home}
            roomInfo={room}
            isShown={place === page}
            isNear={Math.abs(place - page) <= 1}
            onDeviceSize={setCount}
          />
        ))}
        page={page}
        onTurn={place => choose((rooms[place] ?? WHOLE_HOUSE).id)}
        height={count > 1 ? ROW_HEIGHT * count : 0.15 * device().height}
        barStyle={styles.names}
        notice={groupVm.hasFailed && <RetryLine text="房间加载失败" onRetry={home.reloadRooms} />}
      />
      <View style={styles.fade} />
      <Image source={divider} style={styles.divider} />
      <AddDeviceMenu home={home} />
    </View>
  );
});

/**
 * The bar ends 60 points before the right edge, and the fade and the divider stand at that same
 * 60, so the three change together. The fade lets touches through to the titles under it.
 */
const styles = makeStyles(({ width }) => ({
  names: { width: width - 60, marginVertical: 5 },
  fade: {
    position: "absolute",
    top: 0,
    right: 60,
    width: 10,
    height: 49,
    backgroundColor: "rgba(255,255,255,0.5)",
    pointerEvents: "none",
  },
  divider: { position: "absolute", top: 0, right: 60, width: 2, height: 49 },
}));
