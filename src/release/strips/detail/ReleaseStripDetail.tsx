/*
 * Loads one strip and shows it, with actions that depend on the viewer's role and the strip's
 * status. Each request for the strip also asks for the houses while these are missing, since the
 * role is worked out from the strip's address and the houses. The screens opened from here get
 * callbacks in their params; through these they have the strip loaded again and, where its status
 * may be new, the change noted. The note reaches the list through `refreshData`, either on the way
 * back by the header's button or at once if this page is already closed.
 */
import { createRef, type ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { RightButton } from "../../../common/bars/RightButton";
import { askHouses } from "../../../common/houses/houses";
import { Loaded } from "../../../common/Loaded";
import type { Params, ParamsOf, RouteName } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { ListDialog } from "../../../common/sheets/ListDialog";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { LoadedView } from "../../../common/views/LoadedView";
import { askStrips } from "../askStrips";
import agree from "../images/agree.png";
import comment from "../images/comment.png";
import menu from "../images/menu.png";
import moreActions from "../images/moreActions.png";
import refuse from "../images/refuse.png";
import { ReleaseLogBottomView } from "../ReleaseLogBottomView";
import type { ReleaseStripRecord } from "../ReleaseStrip";
import { isChangeable, ReleaseStripStatus } from "../stripCodes";
import { LatestLog } from "./LatestLog";
import { ReleaseDetailBottomView } from "./ReleaseDetailBottomView";
import { detailRows } from "./ReleaseStripDetailRows";
import { StripSummary } from "./StripSummary";
import { approves, viewerRole } from "./viewerRole";

const EDIT = "编辑";
const WITHDRAW = "撤回";

interface StripParams extends Params {
  /** Reloads the list where the strip has changed. */
  refreshData?(changed: boolean): void;
}

/** A strip with the latest of its log, and what the resident may do about it. */
export class ReleaseStripDetail extends CommunityBasePage<StripParams> {
  override titleLabel = { title: "放行条详情" };
  protected override pageStyle = releaseStyle.greenBackground;
  /**
   * The menu of the header's button; null until the page is rendered, hence the `?.` where it is
   * opened.
   */
  private readonly menu = createRef<ListDialog>();
  private readonly strip = new Loaded(
    () => this.askDetail(),
    refused => this.tell(refused),
  );
  /**
   * Loaded on its own, so a failure here doesn't keep the strip from being shown. `askDetail` is
   * what starts it.
   */
  private readonly houses = new Loaded(askHouses, refused => this.tell(refused));
  /**
   * Goes from false to true and is never reset, so one change is enough for the list to reload.
   */
  private isChanged = false;

  override componentDidMount(): void {
    super.componentDidMount();
    const hasSlidIn = this.slidIn();
    // The request starts after the promise of `slidIn` resolves, not while the page is still
    // coming in. `load` is passed without its object, so it has to stay bound.
    this.waitFor(hasSlidIn.then(this.strip.load));
  }

  private askDetail() {
    // Without them nobody can approve, so that they are asked for again with the strip.
    if (!this.houses.data) this.houses.lookAgain();
    const { xid, id } = this.params;
    return askStrips<ReleaseStripRecord>("releasescrip/detail", { xid, id });
  }

  /**
   * Loads the strip without marking it as changed. A new comment uses it, as it alters the log but
   * nothing that the list shows.
   */
  private readonly load = (): Promise<void> => this.waitFor(this.strip.load());

  /** Somebody else may have decided, or changed the strip: then the list has to know, too. */
  private readonly lookAgain = async (): Promise<void> => {
    // Kept from before the request, because the comparison below is by identity: another object
    // than this one counts as a change, the same one doesn't.
    const before = this.strip.data;
    await this.strip.lookAgain();
    if (this.strip.data !== before) this.markChanged();
  };

  /** Comments are written from the log as well, which hands this on. */
  override openScreen<Name extends RouteName>(route: Name, added: ParamsOf<Name> = {}): void {
    // `added` is spread last, so that a caller can replace either value. `strip` is the record
    // held at the moment of opening; later loads don't alter what was passed.
    super.openScreen(route, { lookAgain: this.lookAgain, strip: this.strip.data, ...added });
  }

  protected override stackHeader() {
    const { data } = this.strip;
    // The menu needs a loaded strip, a status that allows changes, and the applicant as viewer.
    // Ids are compared as texts because they come as numbers or texts: 7 and "7" are the same
    // person.
    const canChange =
      data && isChangeable(data.status) && String(data.user?.id) === String(this.params.userId);
    return {
      ownBack: true,
      right: canChange ? (
        <RightButton
          image={moreActions}
          accessibilityLabel="更多操作"
          callBackRightClick={() => this.menu.current?.showDialog()}
        />
      ) : null,
    };
  }

  /** The header's button lets the list know of a change. */
  override _handleBackPress(): void {
    // The list is told before the page steps back. Without a change it isn't called at all.
    if (this.isChanged) this.params.refreshData?.(true);
    this.stepBack();
  }

  /** The back key leaves the list as it was. */
  override onBackAndroid(): boolean {
    // Another screen may lie on top while this page is still mounted. False leaves the key to
    // others; true below says that it has been dealt with.
    if (!this.props.navigation.isFocused()) return false;
    this.stepBack();
    return true;
  }

  /** The answer may come when the resident is back at the list. */
  private markChanged(): void {
    this.isChanged = true;
    // A closed page gets no more presses of its back button, so the flag alone would never reach
    // the list.
    if (this.life.closed) this.params.refreshData?.(true);
  }

  /**
   * Handed to the screens that edit, withdraw or decide. It is an arrow function so that it keeps
   * its page when called from there.
   */
  private readonly getNewStatus = (): void => {
    this.markChanged();
    // The list has been told by now; loading the strip again is of use just while the page is
    // there to show it.
    if (!this.life.closed) this.load();
  };

  private readonly pickAction = (action: string): void => {
    const { data } = this.strip;
    // Without a record there is neither an id to withdraw nor rows to edit.
    if (!data) return;
    const { getNewStatus } = this;
    // Whatever isn't `EDIT` is taken as a withdrawal, so a third entry in the menu's `datas` needs
    // a branch here.
    if (action === EDIT) {
      // The form takes the strip as rows, while a withdrawal gets by with the id.
      const detailParams = detailRows(data);
      this.openScreen("ReleaseApplyDetail", { title: "放行条编辑", detailParams, getNewStatus });
    } else this.openScreen("ReleaseRevoke", { title: "撤回放行条", releaseId: data.id, getNewStatus });
  };

  override renderView(): ReactNode {
    return (
      <>
        <LoadedView of={this.strip}>{strip => this.renderStrip(strip)}</LoadedView>
        <ListDialog
          ref={this.menu}
          datas={[EDIT, WITHDRAW]}
          onItemClick={this.pickAction}
          style={styles.menu}
          listViewStyle={styles.menuBox}
          listViewBgImg={menu}
        />
      </>
    );
  }

  private renderStrip(strip: ReleaseStripRecord): ReactNode {
    const { navigation } = this.props;
    // Worked out at each rendering. Until the houses are there the empty list matches no address,
    // which gives tenant: the strip shows at once, but with the comment action alone.
    const userType = viewerRole(this.houses.data ?? [], strip.fullAddress);
    const openLog = () => this.openScreen("ReleaseLog", { title: "放行日志", userType });
    return (
      <>
        <ScrollView>
          <StripSummary strip={strip} navigation={navigation} />
          <LatestLog entries={strip.logs} navigation={navigation} onOpenAll={openLog} />
        </ScrollView>
        {this.renderActions(strip, userType)}
        <View style={releaseStyle.extraView} />
      </>
    );
  }

  private renderActions({ status }: ReleaseStripRecord, userType: number): ReactNode {
    // Used by both layouts below, so commenting is open to every role and in every status.
    const write = () =>
      this.openScreen("ReleaseListComment", { title: "评论", userType, getNewComment: this.load });
    // The status may be a text, hence `Number`: "3" and 3 count as equal. An owner sees three
    // actions while the strip awaits approval, and one afterwards.
    if (!approves(userType) || Number(status) !== ReleaseStripStatus.awaitsApproval)
      return <ReleaseLogBottomView sendImage={comment} bottomTitle="评论" onClick={write} />;
    // Returns the handler rather than opening the screen, so `decide(true)` can be called while
    // rendering. Refusal and approval share one screen and differ in `isReject`.
    const decide = (isReject: boolean) => () =>
      this.openScreen("ReleaseCheck", {
        title: "放行审批",
        userType,
        isReject,
        getNewStatus: this.getNewStatus,
      });
    return (
      <View style={styles.actions}>
        <ReleaseDetailBottomView sendImage={refuse} bottomTitle="拒绝" onClick={decide(true)} />
        <ReleaseDetailBottomView sendImage={agree} bottomTitle="同意" onClick={decide(false)} />
        <ReleaseDetailBottomView sendImage={comment} bottomTitle="评论" onClick={write} />
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  actions: { flexDirection: "row" },
  // Right under the header's button.
  menu: {
    justifyContent: "flex-start",
    alignItems: "flex-end",
    paddingTop: ScreenUtil.getNavHeight() - 6,
    paddingHorizontal: 6,
  },
  menuBox: { width: 100 },
}));
