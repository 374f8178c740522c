/*
 * Lets the user pick a room from a store's list in a modal panel. The owner calls show through a
 * ref and passes the store; a tap on a chip moves the mark, reports the room through selectRoom
 * and closes the panel. The rooms are read from the store while drawing, so a list that arrives
 * with the panel open still appears.
 */
import { runInAction } from "mobx";
import { Observer } from "mobx-react";
import { Component } from "react";
import { Pressable, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import type { RoomRecord } from "../../../smartHome/records";
import type { HomeDeviceStore } from "../../base/devices/HomeDeviceStore";
import { RoomSelectCell } from "./RoomSelectCell";

interface Props {
  selectRoom(room: RoomRecord): void;
}

interface State {
  visible: boolean;
  /**
   * Missing until the first show. hide leaves it in place, so the chips do not vanish while the
   * panel fades out.
   */
  store?: HomeDeviceStore;
}

/** The rooms to choose from, in a panel that unfolds under the devices tab's title. */
export class RoomSelectDialog extends Component<Props, State> {
  override state: State = { visible: false };

  show(store: HomeDeviceStore): void {
    this.setState({ visible: true, store });
  }

  readonly hide = (): void => this.setState({ visible: false });

  /**
   * Compares records, not ids, so the chosen one has to come from the store's current list, as the
   * chips' records do. The state is read before hide.
   */
  private readonly choose = (chosen: RoomRecord): void => {
    runInAction(() => {
      for (const room of this.state.store?.allFamilyRoom ?? []) room.isSelected = room === chosen;
    });
    this.props.selectRoom(chosen);
    this.hide();
  };

  override render() {
    const { visible, store } = this.state;
    return (
      <ModalFrame
        visible={visible}
        animationType="fade"
        onOutsideTap={this.hide}
        onBackKey={this.hide}
        style={styles.layer}
      >
        <Observer>
          {() => {
            // Read within the Observer, which redraws this part alone when the store's rooms
            // change.
            const rooms = store?.allFamilyRoom ?? [];
            // Each row of four takes 40, a chip of 29 and a gap of 11: nine rooms make three rows
            // and a height of 180. A tap between the chips closes the panel.
            return (
              <Pressable
                accessible={false}
                focusable={false}
                style={[styles.panel, { height: 40 * Math.ceil(rooms.length / 4) + 60 }]}
                onPress={this.hide}
              >
                <Text style={styles.title}>位置</Text>
                <ScrollView bounces={false} contentContainerStyle={styles.rooms}>
                  {rooms.map(room => (
                    <RoomSelectCell key={room.groupId} rowData={room} onPress={this.choose} />
                  ))}
                </ScrollView>
              </Pressable>
            );
          }}
        </Observer>
        <View style={styles.rest} />
      </ModalFrame>
    );
  }
}

/**
 * The panel may shrink and its rooms then scroll, while rest keeps at least 80 of shade below it.
 * rest takes no touches itself, so they fall to what lies behind it.
 */
const styles = makeStyles(() => ({
  layer: {
    justifyContent: "flex-start",
    alignItems: "stretch",
    paddingTop: ScreenUtil.getAiotStatusBarOffset() + 120,
  },
  /** Its shadow covers what shows of the first tiles above it. */
  panel: {
    flexShrink: 1,
    paddingLeft: 24,
    backgroundColor: colours.groundCool,
    boxShadow: "0 -6px 0 #F3F6F6",
  },
  title: { marginTop: 15, marginBottom: 10, fontSize: 13, lineHeight: 18, color: "black" },
  rooms: { flexDirection: "row", flexWrap: "wrap", columnGap: 8, rowGap: 11, paddingBottom: 25 },
  rest: { flexGrow: 1, minHeight: 80, backgroundColor: "#00000050", pointerEvents: "none" },
}));
