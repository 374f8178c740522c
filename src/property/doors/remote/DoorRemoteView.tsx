import type { ReactNode } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import { Loaded } from "../../../common/Loaded";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { LoadedView } from "../../../common/views/LoadedView";
import { askDoors, ifUnreached } from "./askDoors";
import { DoorGroup } from "./DoorGroup";
import { DoorOpening } from "./DoorOpening";
import { DoorVisitorStyle as styles } from "./DoorVisitorStyle";
import { type DoorCommunity, RemoteDoorGroup } from "./RemoteDoorGroup";
import { DoorStatus, type RemoteDoorRecord } from "./RemoteDoorRecord";

/** Opens the doors of the resident's communities. The host draws the title bar, with the way back. */
export class DoorRemoteView extends CommunityBasePage {
  private readonly opening = new DoorOpening(this);
  private readonly groups = new Loaded(
    () => this.requestCommunities(),
    answer => this.tell(answer, ifUnreached(answer)),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(this.groups.load);
  }

  private async requestCommunities(): Promise<Answer<RemoteDoorGroup[]>> {
    const { xid, unitId } = this.params;
    const answer = await askDoors<{ first?: DoorCommunity; others?: DoorCommunity[] }>("unit/list", {
      xid,
      unitId,
    });
    if (!answer.ok) return answer;
    const { first, others } = answer.data ?? {};
    const groups = listFrom(others).map(community => new RemoteDoorGroup(community, this));
    if (first)
      groups.unshift(new RemoteDoorGroup({ ...first, unitDoors: listFrom(first.unitDoors) }, this, true));
    return { ...answer, data: groups };
  }

  /** Who has tapped a door sees what becomes of it. */
  override _handleBackPress(): void {
    if (!this.opening.door) super._handleBackPress();
  }

  override renderView(): ReactNode {
    const { door } = this.opening;
    return (
      <>
        <LoadedView of={this.groups}>
          {groups =>
            groups.length > 0 ? (
              <ScrollView>
                {groups.map((group, index) => (
                  <DoorGroup key={index} group={group} onOpen={this.open} />
                ))}
              </ScrollView>
            ) : (
              <EmptyRecordView />
            )
          }
        </LoadedView>
        {door && (
          <View style={[StyleSheet.absoluteFill, styles.overlay]}>
            <ActivityIndicator size="large" color={colours.green} animating={!isSettled(door)} />
          </View>
        )}
      </>
    );
  }

  private readonly open = (door: RemoteDoorRecord): Promise<void> => this.opening.open(door);
}

const isSettled = ({ doorStatus }: RemoteDoorRecord): boolean =>
  doorStatus === DoorStatus.opened || doorStatus === DoorStatus.failed;
