/*
 * Lists rooms with their unpaid amounts, and opens a room's unpaid items when its row is pressed.
 * Loading, clearing and refreshing all go through one PagedList, and rendering reads its state
 * from there. The next screen gets a callback that empties and reloads this list after a payment.
 */
import type { ReactNode } from "react";
import { RefreshControl } from "react-native";
import { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { payWording } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import { askHost } from "../../../common/Requests";
import { EmptyView } from "../../../common/views/EmptyView";
import { LifePayRoomCell } from "./LifePayRoomCell";
import { ROOMS, type Room, type Rooms } from "./rooms";

/** The resident's rooms that owe something. */
export class LifePayList extends CommunityBasePage {
  override titleLabel = { title: "物业费" };
  private readonly rooms = new PagedList<Room>(
    () => this.rowsOf(askHost<Rooms>(ROOMS, this.params), ({ list }) => list, payWording),
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
    whenPaid(this.life, this.rooms.lookAgain);
  }

  private load(): void {
    this.waitFor(this.rooms.reload());
  }

  /** What was shown until then has been paid in part. */
  private readonly loadPaid = this.life.whileOpen(() => {
    // Clearing comes first, so that the old amounts aren't on view while the new answer is under
    // way.
    this.rooms.clear();
    this.load();
  });

  private readonly openRoom = ({ roomCode }: Room): void =>
    this.openScreen("UnpayDetailItemList", { title: "未缴费项", roomCode, paySuccess: this.loadPaid });

  override renderView(): ReactNode {
    const { listDataSource, isWaiting, hasFailed } = this.rooms;
    // An empty list can mean three things. While waiting nothing is drawn, and after an answer the
    // text says that nothing is owed. After a failure the list view is drawn even without rows,
    // since nobody knows then whether something is owed.
    if (listDataSource.length === 0 && !hasFailed)
      return isWaiting ? null : <EmptyView text="暂无未缴费用" />;
    return (
      <PagedListView
        list={this.rooms}
        row={room => <LifePayRoomCell room={room} onPress={this.openRoom} />}
        keyExtractor={({ roomCode }) => roomCode}
        end=""
        refreshControl={
          <RefreshControl
            refreshing={this.rooms.refreshing}
            onRefresh={this.rooms.refresh}
            title="Loading..."
          />
        }
      />
    );
  }
}
