/*
 * Carries what the pages for doors and cars have in common: a row for each side of the gate, a row
 * for the last run, and the way to stop the service. A subclass supplies the kind, the data
 * controller, the store and the banner. Taps on those rows pass through `whenKnown`, which loads
 * first when the linkages aren't there. Choosing a scene opens the editor, and its callback drops
 * the linkages and loads them again. Stopping the service ends with a card, and closing that card
 * closes the page.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import type { Answer, Refused } from "../../../common/Requests";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { FB } from "../../../smartHome/FB";
import type { HomeInitStore } from "../../base/start/HomeInitStore";
import { CardLayer } from "../../components/CardLayer";
import { HouseBindingStore } from "../../family/houses/HouseBindingStore";
import { SuccessCard } from "../consent/SuccessCard";
import { LinkageRow } from "./LinkageRow";
import type { LinkageDC } from "./passages/LinkageDC";
import type { LinkageKind } from "./passages/LinkageKind";
import { PassageStore } from "./passages/PassageStore";
import { type GarageLinkage, type IoType, passageCondition } from "./passages/passages";

interface LinkageParams extends Params {
  /** Its certified houses name the community. */
  initVm: HomeInitStore;
  /** Runs once the service has been stopped. */
  reloadData?(): void;
}

/** What the home does when someone passes the community's gates, for as long as the owner lets it be told of that. */
export abstract class LinkagePage extends AIoTBasePage<LinkageParams, { hasStopped: boolean }> {
  override rightButton1 = { title: "停用" };
  /**
   * True only while the card about the stopped service is shown.
   */
  override state = { hasStopped: false };

  protected abstract readonly dataController: LinkageDC;
  protected abstract readonly kind: LinkageKind;
  /**
   * The rows read this on each rendering, so a subclass may answer with another store over time,
   * as the page for cars does.
   */
  protected abstract readonly store: PassageStore;
  protected readonly roomVM = new HouseBindingStore();

  /**
   * Runs before the fields of a subclass are set, so it must not touch `kind`, `dataController` or
   * `store`. It only finds the house whose community the banners name.
   */
  constructor(props: LinkagePage["props"]) {
    super(props);
    this.roomVM.takeHouses(this.params.initVm.currentAuthHouseList, FB().currentHomeGroup ?? {});
  }

  /** For the field `store`, once the two others stand. */
  protected storeOf(ask: () => Promise<Answer<GarageLinkage[] | null>>, carLicense?: string): PassageStore {
    const { kind, dataController } = this;
    const refused = (answer: Refused, otherwise: string) => this.tell(answer, { otherwise });
    return new PassageStore(kind, { dataController, ask, refused }, carLicense);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Coming back from another screen asks again, since linkages may have changed there. An
    // overridden `ask` is used here as well.
    whenSeenAgain(this.life, this.props.navigation, () => this.ask("lookAgain"));
  }

  protected ask(how: "load" | "lookAgain"): Promise<void> {
    return this.store.ask(how);
  }

  /** What must be there before a linkage can be chosen. */
  protected get basis(): Loaded<unknown[]> {
    // The rows take their loading and failure texts from here, and `whenKnown` waits for it. A
    // subclass that needs something earlier answers with that instead.
    return this.store.linkages;
  }

  /** Runs a step once the linkages are known: until then a second one could be made beside the first. */
  protected whenKnown(step: () => unknown): unknown {
    // Data left over from before a failure doesn't count as known. The row then offers a retry,
    // and the tap has to do just that.
    const { data, hasFailed } = this.basis;
    // The step does not follow by itself once the load is through; it takes another tap.
    return data && !hasFailed ? step() : this.waitFor(this.ask("load"), false);
  }

  private readonly _selectScene = (ioType: IoType): void => {
    const { kind, store } = this;
    // An empty id means that this side has no linkage yet. The editor then gets no scene and
    // starts a new one; otherwise it opens the existing one.
    const automaticId = store.linkageOn(ioType)?.linkageAutoId ?? "";
    this.openScreen("AIoTSceneManagePage", {
      scene: automaticId ? { automaticId } : null,
      addCallback: this._onReloadData,
      linkageScene: {
        automaticType: kind.automaticType,
        automaticState: 1,
        automaticId,
        combType: 1,
        description: kind.description,
        triggerConditions: [passageCondition(ioType, store.carLicense)],
      },
    });
  };

  /** The editor may be left while it still saves. Until the linkages have followed, none of them is known. */
  private readonly _onReloadData = (): void => {
    // The store is the one shown when the editor calls back, which may be some time after it was
    // left.
    const { store } = this;
    // Emptying comes before loading. If the old list stayed, a tap in between would find no
    // linkage and make a second one.
    store.linkages.take(undefined);
    store.ask("load");
  };

  private readonly _gotoRecordListPage = (): unknown => {
    const { store } = this;
    const { data, hasFailed, load } = store.lastRun;
    // Three cases are kept apart: undefined or failed means that the last run isn't known and is
    // loaded, an empty text means that there is none, and other text opens the records.
    if (data === undefined || hasFailed) return this.waitFor(load(), false);
    if (!data) return this.showToast("暂无记录");
    // The store gives its ids as back and leave; the record page gets them the other way round.
    const [back, leave] = store.ids;
    return this.openScreen("AIotDailyRecordPage", { automaticIds: [leave, back] });
  };

  private readonly _wantToUse = (): void => this.openScreen("AloTComplaintUploadFormPage");

  /**
   * Nothing is sent until the owner has agreed. A refused request leaves the page usable, and the
   * card appears only after an accepted one.
   */
  override async _rightBtnPress1(): Promise<void> {
    const agreed = await this.asks({
      title: "确定停用此功能吗？",
      text: this.kind.stopQuestion,
      yes: "停止运行",
      no: "继续运行",
    });
    if (!agreed) return;
    const request = this.dataController._requestStopAutoService("1");
    // Lets the opener refresh what it shows about the service.
    const reload = () => this.params.reloadData?.();
    if (await this.submit(request, { otherwise: "操作失败", reload })) this.setState({ hasStopped: true });
  }

  /** A service that has been stopped has no screen. */
  private readonly _closeDialog = (): void => {
    // Tapping beside the card and pressing the back key both lead here, so the page can't stay
    // open behind a closed card.
    this.closeScreen();
    this.setState({ hasStopped: false });
  };

  /** Above the linkages: whom they are for. */
  protected abstract renderPasser(): ReactNode;

  /**
   * Empty unless a subclass has help to offer, as the page for cars does.
   */
  protected renderHelp(): ReactNode {
    return null;
  }

  override renderView(): ReactNode {
    const { kind, store } = this;
    return (
      <View style={styles.page}>
        <ScrollView>
          {this.renderPasser()}
          <View style={styles.heading}>
            <Text style={styles.headingText}>智能联动场景</Text>
          </View>
          {kind.sides.map(({ ioType, text, icon }) => {
            // A linkage named 开灯 shows that name in green. Without one the row invites a choice in
            // grey, before the first answer it says that it is loading, and after a failure it
            // offers a retry whatever name is still there.
            const name = store.linkageOn(ioType)?.automaticName;
            return (
              <LinkageRow
                key={ioType}
                icon={icon}
                text={text}
                value={valueIn(this.basis, this.basis.data ? name || "选择联动场景" : "加载中…")}
                valueColour={name && !this.basis.hasFailed ? colours.green : undefined}
                onPress={() => this.whenKnown(() => this._selectScene(ioType))}
              />
            );
          })}
          {this.renderHelp()}
          <View style={styles.gap} />
          <LinkageRow
            text="触发记录"
            value={valueIn(store.lastRun, store.lastRun.data)}
            onPress={() => this.whenKnown(this._gotoRecordListPage)}
          />
        </ScrollView>
        <View style={styles.notice}>
          <Touch accessibilityRole="link" hitSlop={10} onPress={this._wantToUse}>
            <Text style={styles.link}>家庭组成员也想使用？</Text>
          </Touch>
          <Text style={styles.noticeText}>目前本功能仅支持房屋业主使用</Text>
        </View>
        <CardLayer
          visible={this.state.hasStopped}
          onOutsideTap={this._closeDialog}
          onBackKey={this._closeDialog}
        >
          <SuccessCard title="已取消" lead="已为您停用以下小区服务：" service={kind.service} />
        </CardLayer>
      </View>
    );
  }
}

/** What a row says at its end. */
const valueIn = ({ hasFailed }: Loaded<unknown>, value = ""): string =>
  hasFailed ? "加载失败，点击重试" : value;

/**
 * Built by a function because the height of the notice depends on the device: with 34 reported for
 * the bottom, it is 60 + 34 = 94 high.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
  heading: { height: 50, justifyContent: "center", marginTop: 10, backgroundColor: "white" },
  headingText: { paddingHorizontal: 15, fontSize: 16, fontWeight: "500", color: colours.ink },
  gap: { height: 10 },
  notice: {
    height: 60 + ScreenUtil.getTabBarBottom(),
    alignItems: "center",
    gap: 6,
    paddingTop: 12,
  },
  link: { fontSize: 12, color: colours.blue },
  noticeText: { fontSize: 12, color: colours.grey },
}));
