/*
 * Shows the communities and lets one door at a time be opened. After the page has opened, the
 * communities are loaded into `groups`, each of which looks after its own doors. A tap on a tile
 * comes back through `open` to `DoorOpening`, whose `door` then governs both the overlay and the
 * back key until the outcome has been seen.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import { Loaded } from "../../../common/Loaded";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { type Answer, isUnanswered, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { LoadedView } from "../../../common/views/LoadedView";
import { askDoors } from "./askDoors";
import { DoorGroup } from "./DoorGroup";
import { DoorOpening } from "./DoorOpening";
import { DoorVisitorStyle as styles } from "./DoorVisitorStyle";
import { type DoorCommunity, RemoteDoorGroup } from "./RemoteDoorGroup";
import { DoorStatus, type RemoteDoorRecord } from "./RemoteDoorRecord";

/** Opens the doors of the resident's communities. The host draws the title bar, with the way back. */
export class DoorRemoteView extends CommunityBasePage {
  private readonly opening = new DoorOpening(this.life, this.params.xid, (answer, how) =>
    this.tell(answer, how),
  );
  /** That the server refuses, the screen shows by itself. */
  private readonly refused = (answer: Refused): void => {
    // Only a request that got no answer is told here; `LoadedView` leaves room for the rest.
    if (isUnanswered(answer)) this.tell(answer);
  };
  /**
   * Has to stay below `refused`: fields are set in order, and its value is read right here.
   */
  private readonly groups = new Loaded(() => this.requestCommunities(), this.refused);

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
    // An answer without data counts as an empty list, not as a failure.
    const { first, others } = answer.data ?? {};
    const groups = listFrom(others).map(community => new RemoteDoorGroup(community, xid, this.refused));
    if (first) {
      // The list is set even if the server left it out, so that the group takes its doors as
      // already loaded.
      const own = { ...first, unitDoors: listFrom(first.unitDoors) };
      groups.unshift(new RemoteDoorGroup(own, xid, this.refused, true));
    }
    return { ...answer, data: groups };
  }

  /** Who has tapped a door sees what becomes of it. */
  override _handleBackPress(): void {
    // A press while a door is under way is dropped, not kept for later.
    if (!this.opening.door) super._handleBackPress();
  }

  override renderView(): ReactNode {
    const { door } = this.opening;
    return (
      <>
        <LoadedView of={this.groups} empty={<EmptyRecordView />}>
          {groups => (
            <ScrollView>
              {groups.map((group, index) => (
                <DoorGroup key={index} group={group} onOpen={this.open} />
              ))}
            </ScrollView>
          )}
        </LoadedView>
        {door && (
          <View style={[StyleSheet.absoluteFill, styles.overlay]}>
            <ActivityIndicator size="large" color={colours.green} animating={!isSettled(door)} />
          </View>
        )}
      </>
    );
  }

  /**
   * A field rather than a method, so that `this` stays bound and the groups get the same function
   * at each render.
   */
  private readonly open = (door: RemoteDoorRecord): Promise<void> => this.opening.open(door);
}

/**
 * The outcome stays up for a second with the door still held; the spinner stands still meanwhile.
 */
const isSettled = ({ doorStatus }: RemoteDoorRecord): boolean =>
  doorStatus === DoorStatus.opened || doorStatus === DoorStatus.failed;
