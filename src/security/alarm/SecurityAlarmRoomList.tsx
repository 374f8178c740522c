/*
 * Lists the rooms found in the `roomList` parameter and, on a tap, asks for that room's gateways
 * before the terminal list opens. The answer travels along as a parameter, so the next screen
 * starts with what was found here. A request that merely failed keeps the resident on this page
 * with a toast, while a refused one still leads on.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { colours } from "../../common/colours";
import type { Params } from "../../common/Navigation";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import type { HouseRecord } from "../../host/HouseRecord";
import { SecurityBasePage } from "../SecurityBasePage";
import { sdkUserOf } from "../SecurityGateway";
import { askGateways } from "../securityRequest";
import { keepToOwnRooms, roomName, roomsIn } from "./rooms";

interface RoomListParams extends Params {
  /** JSON text of the resident's `HouseRecord`s. */
  roomList?: string;
}

/** The choice of the room whose alarm system is shown. */
export class SecurityAlarmRoomList extends SecurityBasePage<RoomListParams> {
  override titleLabel = { title: "家庭安防" };

  /**
   * The base class does its own mounting work first; without the super call that work would be
   * skipped.
   */
  override componentDidMount(): void {
    super.componentDidMount();
    keepToOwnRooms(this);
  }

  /**
   * `row` is the position within what `roomsIn` returns and goes on as text, so the first room
   * travels as "0".
   */
  private async selectEachRoom(room: HouseRecord, row: number): Promise<void> {
    const uid = sdkUserOf(room);
    const answer = await this.waitFor(askGateways(uid));
    // The next screen asks again, and tells whoever was refused.
    if (!answer.ok && !answer.refused) {
      this.showToast("网络异常，请重试~");
      return;
    }
    // Without an answer only a refusal gets this far, so an empty list can mean "not told" as well
    // as "no gateways".
    const gatewayList = answer.ok ? answer.data : [];
    this.openScreen("AlarmTerminalList", { uid, gatewayList, rowID: String(row), route: "1" });
  }

  override renderView(): ReactNode {
    return (
      <ScrollView>
        <View style={styles.head}>
          <Text style={styles.hint}>请选择需要进行家庭安防报警系统配置的房屋。</Text>
        </View>
        {roomsIn(this.params.roomList).map((room, row) => (
          <Touch key={sdkUserOf(room)} style={styles.room} onPress={() => this.selectEachRoom(room, row)}>
            <Text numberOfLines={1} style={styles.name}>
              {roomName(room)}
            </Text>
          </Touch>
        ))}
      </ScrollView>
    );
  }
}

const styles = makeStyles(() => ({
  head: { height: 80, justifyContent: "center", paddingHorizontal: 15 },
  hint: { fontSize: 14, textAlign: "center", color: colours.grey },
  room: {
    height: 50,
    marginHorizontal: 15,
    marginBottom: 20,
    paddingHorizontal: 10,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderRadius: 5,
    borderColor: colours.greySoft,
    backgroundColor: "white",
  },
  name: { fontSize: 16, color: colours.ink },
}));
