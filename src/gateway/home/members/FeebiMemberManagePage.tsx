/*
 * Shows the members and applicants of a house in one list with a heading for each group, and lets
 * them be accepted, refused or removed. The screen has two ways in: from the home, for the house
 * shown there, or from a message whose params name the house. FamilyMemberStore holds the list and
 * sends the requests, and after each change the page loads the list again. A message without a
 * `roomCode` shows a refusal instead of the list.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { whenHousesChange } from "../../../common/whenHousesChange";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { refusals } from "../../base/rights";
import { FamilyMemberStore } from "./FamilyMemberStore";
import { FeebiMemberCell } from "./FeebiMemberCell";
import { type FeebiMemberRecord, isApplying } from "./FeebiMemberRecord";

interface MemberParams extends Params {
  /** The host has opened the screen for an application. The other fields name the house then. */
  isMessage?: boolean;
  xid?: string;
  roomCode?: string;
  unitId?: string;
}

/** Who belongs to the gateway home of a house, and who has applied. The server decides who may change that. */
export class FeebiMemberManagePage extends CommunityBasePage<MemberParams> {
  override titleLabel = { title: "成员管理" };
  /**
   * The house is fixed when the screen is created. Other params given later wouldn't reach the
   * store, which is why `leaveHouse` replaces the screen.
   */
  private readonly store = new FamilyMemberStore(this.houseOfMessage());

  /** A smart home may be open beneath: it stays in the house that it shows. */
  private houseOfMessage(): object | undefined {
    // Returning undefined makes the store use the current house and first check whether it may
    // have a gateway. With ids, that check is skipped.
    const { isMessage, xid, roomCode, unitId } = this.params;
    return isMessage ? { xid, roomCode, unitId } : undefined;
  }

  override componentDidMount(): void {
    super.componentDidMount();
    const { isMessage, roomCode } = this.params;
    // `renderView` shows only the refusal in this case, so there is no list to load and no house
    // to watch.
    if (isMessage && !roomCode) return;
    whenSeenAgain(this.life, this.props.navigation, this.store.familyMembers.lookAgain);
    if (isMessage)
      whenHousesChange(this.life, houses => {
        // Both sides are compared as text, so 12 and "12" are the same house. If no list of houses
        // is given, the house counts as gone.
        if (!houses?.some(({ rid }) => String(rid) === String(roomCode))) this.leaveHouse();
      });
  }

  /** The house isn't the resident's any more, nor are questions that are open. */
  private leaveHouse(): void {
    const { navigation, route } = this.props;
    // `isMessage` stays set while `roomCode` is dropped, which is what makes the new screen show
    // the refusal.
    navigation.replace("FeebiMemberManagePage", { ...route.params, roomCode: undefined });
  }

  private readonly agree = (applicant: FeebiMemberRecord): Promise<void> =>
    this.change(this.store.agreeFamilyMemberJoin(applicant));

  private readonly delete = async (person: FeebiMemberRecord): Promise<void> => {
    // Refusing an applicant comes through here as well and is asked about in the same words.
    // Accepting one isn't asked about.
    if (await this.asks({ text: "确定是否继续？" })) await this.change(this.store.deleteFamilyMember(person));
  };

  /** A refusal isn't told: the list shows what holds. */
  private async change(request: Promise<boolean>): Promise<void> {
    // The result of the request is dropped, and the list is loaded again in either case. That has
    // to wait for the request, or it could bring the state from before the change.
    await this.waitFor(request);
    await this.waitFor(this.store.familyMembers.reload(), false);
  }

  override renderView(): ReactNode {
    const { isMessage, roomCode } = this.params;
    if (isMessage && !roomCode) return <EmptyRecordView text={refusals.memberOnly} />;
    return (
      <PagedListView
        refreshControl={undefined}
        list={this.store.familyMembers}
        row={this.renderRow}
        keyExtractor={({ userId }) => String(userId)}
        empty={<CommonNoDataView startText="当前暂无成员" />}
        end=""
      />
    );
  }

  private readonly renderRow = (person: FeebiMemberRecord, place: number) => {
    const rows = this.store.familyMembers.listDataSource;
    // A neighbour beyond either end is undefined and shares no section. With two members and then
    // one applicant, places 0 and 2 get a heading, and places 1 and 2 are last rows. This works
    // only because the store puts all members before the applicants; mixed rows would repeat the
    // headings.
    const sharesSection = (other?: FeebiMemberRecord) =>
      other !== undefined && isApplying(other) === isApplying(person);
    return (
      <>
        {!sharesSection(rows[place - 1]) && (
          <Text style={styles.head}>{isApplying(person) ? "申请列表" : "成员列表"}</Text>
        )}
        <FeebiMemberCell
          rowData={person}
          isLastRow={!sharesSection(rows[place + 1])}
          deleteAccount={this.delete}
          agreeApply={this.agree}
        />
      </>
    );
  };
}

const styles = StyleSheet.create({
  head: {
    height: 30,
    paddingHorizontal: 15,
    fontSize: 12,
    lineHeight: 30,
    color: colours.grey,
    backgroundColor: colours.groundSoft,
  },
});
