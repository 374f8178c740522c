/*
 * Edits a scene in a SceneEditorStore, which the sheets and the screens opened from here share,
 * and sends it to the service on saving. Mounting fills the store from the service when there is
 * an id, or from a template; until a fetched record is there, the right button loads instead of
 * saving. A save turns the store into a record, looks whether an earlier try got through, merges
 * what others have changed and then creates or updates. `ours` collects the versions opened and
 * sent, by which the merge tells the resident's changes from those of others.
 */
import { runInAction } from "mobx";
import { createRef, type ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, type View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { Creation } from "../../../common/Creation";
import { colours } from "../../../common/colours";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import { LocalStore } from "../../../common/LocalStore";
import { placeInWindow } from "../../../common/layers/placeInWindow";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { type Answer, isUnanswered, NO_REPLY } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { Touch } from "../../../common/Touch";
import { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { events, HomeChange } from "../../../host/events";
import { device } from "../../../phone/device";
import { userInGroup } from "../../../smartHome/FB";
import arrowDown from "../../images/arrowDown.png";
import {
  type AutomationRecord,
  AutomationType,
  type LinkageScene,
  OutputType,
} from "../automation/AutomationRecord";
import { ChoiceType } from "../automation/catalogues/catalogued";
import type { SceneDeviceChoice } from "../automation/editorRows";
import { type ReadRecord, readRecord } from "../automation/readRecord";
import { recordToSave } from "../automation/recordToSave";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import { withOthersChanges } from "../automation/withOthersChanges";
import { type AutomationListItem, SceneService } from "../SceneService";
import { SceneValidTimeView } from "../time/SceneValidTimeView";
import { ScenePicturePicker } from "../widgets/ScenePicturePicker";
import { CreateSceneGuideView, GUIDE_SEEN } from "./CreateSceneGuideView";
import { SceneHeader } from "./rows/SceneHeader";
import { SceneRows } from "./rows/SceneRows";
import { SceneActionSelectView } from "./SceneActionSelectView";
import { SceneConditionSelectView } from "./SceneConditionSelectView";

interface Opening extends Params {
  /** An automation, of which only the id is read, or a template without one. Nothing for a new scene. */
  scene?: ReadRecord | null;
  /** The scene was saved or deleted. */
  addCallback?(): void;
  /** What sets the scene off, when another screen decides that. */
  linkageScene?: LinkageScene;
}

interface State {
  record: "loading" | "failed" | "there";
  /** Where the guide finds "添加条件+" in the window. */
  guide?: { left: number; top: number };
}

const NO_PERMISSION =
  "您还没有本场景中的某些预设设备的使用权限，暂无法保存本场景，若有需要，可让组长在成员管理界面授权这些预设设备的使用权限给您";

/**
 * The position plus one is the store's combinationType: the first is 1, the second 2.
 */
const combinations = ["当满足以下任一条件时", "当满足以下所有条件时"];

/** Where "添加条件+" stands in a new scene: below the title bar, the picture and the row for the combination. */
function usualButtonPlace() {
  // On a screen 375 wide, left is (375 - 200) / 2 = 87.5, and top is 164 + 60 = 224 below the
  // status bar.
  const { width } = device();
  return { left: (width - 200) / 2, top: ScreenUtil.getStateBarHeight() + (164 / 375) * width + 60 };
}

/** A record of the service as the editor would save it; none while something is missing in it. */
const savable = (record: ReadRecord): AutomationRecord[] =>
  [recordToSave(readRecord(record))].filter(saved => typeof saved !== "string");

/** The code of a refusal. */
const refusalOf = (answer: Answer<unknown>): string | undefined =>
  answer.ok ? undefined : String(answer.reply?.code);

/** Creates, changes and deletes a scene. Nothing is kept before it is saved. */
export class AIoTSceneManagePage extends AIoTBasePage<Opening, State> {
  override titleLabel = { title: "创建新场景" };
  override rightButton1 = { title: "保存" };
  override bottomLine = { hidden: true };
  /**
   * Only a scene with an id has to be fetched; a template or a new scene can be edited at once.
   */
  override state: State = { record: this.params.scene?.automaticId ? "loading" : "there" };

  private readonly store = new SceneEditorStore();
  private readonly service = new SceneService();
  /**
   * Gets the means to list the group's scenes and to tell them apart by id. `send` asks it whether
   * a try without an answer has made a scene after all.
   */
  private readonly creation = new Creation<AutomationListItem>(
    () => listed(this.service.queryScenes(userInGroup())),
    ({ automaticId }) => automaticId,
  );
  /** What the service may hold from here: the scene as it was opened, then what was sent. */
  private readonly ours: Partial<AutomationRecord>[] = [];
  /** The name under which a new scene was last sent. */
  private sentName?: string;
  /**
   * The sheets stay mounted and are opened by calling show through these refs; `current` is null
   * before mounting, hence the optional calls.
   */
  private readonly conditionSelect = createRef<SceneConditionSelectView>();
  private readonly actionSelect = createRef<SceneActionSelectView>();
  private readonly sceneValidTimeView = createRef<SceneValidTimeView>();
  private readonly imageSelect = createRef<ScenePicturePicker>();
  private readonly combination = createRef<ActionSheet>();
  private readonly nameDialog = createRef<AIoTTextInputDialog>();
  private readonly addConditionBtn = createRef<View>();

  /** While the screen slides in, its buttons are in no place to point at. */
  private hasSlidIn = Promise.resolve();

  /**
   * What the opening screen decided goes before the linkage in the store.
   */
  private get linkageScene(): LinkageScene | undefined {
    return this.params.linkageScene ?? this.store.linkageScene;
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Has to be set before offerGuide is called: with the resolved promise from the field, the
    // guide would not wait for the slide.
    this.hasSlidIn = this.slidIn();
    const { scene } = this.params;
    if (scene?.automaticId) {
      this.load();
      return;
    }
    if (scene) this.store.setSceneInfo(scene);
    this.offerGuide();
  }

  /**
   * Runs on mounting, from the error view, and from the right button as long as no record is
   * there.
   */
  private readonly load = async (): Promise<void> => {
    this.setState({ record: "loading" });
    const answer = await this.waitFor(this.service.getSceneDetail(this.oneScene()));
    // Nothing to show is no new automation: saving it would make a second one.
    const record = answer.ok ? answer.data : null;
    this.setState({ record: record ? "there" : "failed" });
    if (record) {
      this.store.setSceneInfo(record);
      // Of one that couldn't be saved as it is, everything is the resident's own.
      this.ours.push(savable(record).at(0) ?? {});
      this.offerGuide();
    } else this.showToast(answer.ok ? NO_REPLY : answer.desc);
  };

  private oneScene() {
    // The store comes first, because a new scene that was found at the service has its id only
    // there. The one in the params serves until a record has loaded.
    const automaticId = this.store.sceneId ?? this.params.scene?.automaticId ?? "";
    return { ...userInGroup(), automaticId };
  }

  /** Explains the screen when it is used for the first time. */
  private offerGuide(): void {
    // Measures the button where it really stands. When it isn't mounted, the usual place is worked
    // out instead.
    const place = () => {
      const button = this.addConditionBtn.current;
      if (button) placeInWindow(button, ({ x: left, y: top }) => this.setState({ guide: { left, top } }));
      else this.setState({ guide: usualButtonPlace() });
    };
    // The storage is asked first, so nothing is measured for somebody who has seen the guide.
    LocalStore.inquireData(GUIDE_SEEN, seen => !seen && this.hasSlidIn.then(place));
  }

  /**
   * A press deals with the first thing that is lacking: the record, then the name, then whatever
   * recordToSave finds. That returns a string for a gap, which is told, and a record when nothing
   * is missing. The dialog only puts the name into the store, so saving takes another press.
   */
  override _rightBtnPress1(): unknown {
    if (this.state.record !== "there") return this.load();
    if (!this.store.sceneName) return this.askName();
    const record = recordToSave(this.store, this.linkageScene);
    return typeof record === "string" ? this.showToast(record) : this.save(record);
  }

  private async save(record: AutomationRecord): Promise<void> {
    const request = this.send(record);
    // Read at once, because `send` may later put the id of an earlier try into this same record.
    // isUnchanged looks at the id only when the answer is there: a 431 then means "unchanged" for
    // a scene that began as new but ended as an update.
    const isNew = !record.automaticId;
    /** The server has nothing to change. */
    const isUnchanged = (answer: Answer<unknown>) =>
      Boolean(record.automaticId) && refusalOf(answer) === "431";
    // Attached to the request itself, so these words don't depend on what `submit` does once the
    // screen has been left.
    request.then(answer => {
      if (isUnchanged(answer)) this.params.addCallback?.();
      else if (refusalOf(answer) === "431") this.showToast("场景数据已存在，请换个场景名称试试");
      else if (!isNew && refusalOf(answer) === "04002")
        systemAlert({ title: "温馨提示", message: NO_PERMISSION, buttons: [{ text: "我知道了" }] });
    });
    // These have words of their own.
    const silent = isNew ? ["431"] : ["431", "04002"];
    await this.submit(request, { silent, reload: () => this.tellHome() });
    const answer = await request;
    // A 431 to an update counts as saved, since the service already holds what was sent; a 431 to
    // a new scene leaves the editor open for another name.
    if (answer.ok || isUnchanged(answer)) {
      this.showToast("保存成功");
      this.closeScreen();
    }
  }

  /**
   * Each step needs the one before: the search decides between creating and updating, and an
   * update needs the latest record to merge with. When the search fails, nothing is written, as a
   * second scene might come of it.
   */
  private async send(record: AutomationRecord): Promise<Answer<unknown>> {
    const { service, creation, isSent, ours } = this;
    if (!record.automaticId) {
      // On the first try sentName is undefined, so no scene with a name fits it.
      const made = await creation.find(isSent);
      if (!made.ok) return made;
      if (!made.data) {
        // Noted before the request, so that a scene whose answer is lost can be found by it. Sent
        // as "关灯" and renamed to "熄灯" in the editor since, it is still looked for under "关灯".
        this.sentName = record.automaticName;
        ours.push(record);
        const answer = creation.heard(await service.createScene(record));
        // Not awaited: the lost answer is told at once, while the search goes on and puts what it
        // finds into the store.
        if (isUnanswered(answer)) creation.findAtOnce(isSent).then(this.takeMade);
        return answer;
      }
      // Both need the id: the store for later tries, and this record, which was built without one,
      // for the update below.
      this.takeMade(made.data);
      record.automaticId = made.data.automaticId;
    }
    // Somebody else may have changed it since it was opened, or switched it.
    const now = await service.getSceneDetail(this.oneScene());
    // Without an answer nobody knows what others have changed, so no update is sent. After a
    // refusal the update goes out unmerged.
    if (isUnanswered(now)) return now;
    // What others have changed isn't among it: the next try is to leave that alone, too.
    ours.push({ ...record });
    // The merge writes into `record` itself, which is why `ours` was given a copy just before.
    // With the same object in it, the values of others would pass for the resident's own at the
    // next try.
    if (now.ok && now.data) {
      // `savable` yields one record or none, so this runs at most once. A latest version with a
      // gap in it isn't merged.
      for (const latest of savable(now.data)) Object.assign(record, withOthersChanges(record, latest, ours));
      // An automation that somebody has switched off meanwhile stays off, instead of being started
      // again by the save.
      if (record.automaticType !== AutomationType.MANUAL) record.automaticState = now.data.automaticState;
    }
    return service.updateScene(record);
  }

  private readonly isSent = ({ automaticName }: AutomationListItem): boolean =>
    automaticName === this.sentName;

  /** A new scene that has come with a try of which nothing was heard is changed from now on. */
  private readonly takeMade = (made?: AutomationListItem): void =>
    runInAction(() => {
      // The search may have found nothing; then the store keeps no id and the next save looks
      // again.
      if (made) Object.assign(this.store, { sceneId: made.automaticId, sceneState: made.automaticState });
    });

  /** The home lists its scenes anew. */
  private tellHome(): void {
    this.params.addCallback?.();
    events.emit("updateMain", HomeChange.scenes);
  }

  private readonly remove = async (): Promise<void> => {
    // Nothing has been sent before the resident agrees.
    if (!(await this.asks({ text: "确定删除此场景吗？" }))) return;
    const request = this.service.deleteLinkage(this.oneScene());
    if (await this.submit(request, { reload: () => this.tellHome() })) this.closeScreen();
  };

  private readonly askName = (): void => {
    const { sceneName, setSceneName } = this.store;
    this.nameDialog.current?.show("场景名称", sceneName, "给场景取个名字吧", false, setSceneName);
  };

  private readonly selectTiming = (): void =>
    this.openScreen("AIoTSceneTimingSelectPage", { sceneManageVm: this.store });

  private readonly selectValidTime = (): void =>
    this.openScreen("AIoTSceneValidTimeSelectPage", { sceneManageVm: this.store });

  private selectDevice(type: number, actionTempDevices: SceneDeviceChoice[]): void {
    this.openScreen("AIoTSceneDeviceSelectPage", { sceneManageVm: this.store, type, actionTempDevices });
  }

  private readonly selectAutomation = (chosen: string | null): void => {
    // When no automation is handed in, the one in the last action is passed on. If the last action
    // is of another kind or there is none, it is null.
    const last = this.store.actionData.at(-1);
    const before = last?.actionType === OutputType.AUTOMATION ? last.automatic.automaticId : null;
    this.openScreen("AIoTSceneAutomationSelectPage", {
      sceneManageVm: this.store,
      lastAutomaticId: chosen ?? before,
      currentAutomaticId: this.store.sceneId,
    });
  };

  /**
   * While the record is loading the expression is false, which React draws as nothing.
   */
  override renderView(): ReactNode {
    const { record } = this.state;
    if (record === "there") return this.renderScene();
    return (
      record === "failed" && (
        <>
          <NetworkErrorView _clickToRefresh={this.load} />
          {this.renderDelete()}
        </>
      )
    );
  }

  private renderDelete(): ReactNode {
    // Goes by the params and not by the store: a scene that failed to load can still be deleted,
    // while one made during this visit gets no button.
    if (!this.params.scene?.automaticId) return null;
    return <ActionButton outlined text="删除" style={styles.delete} onPress={this.remove} />;
  }

  private renderScene(): ReactNode {
    // Any combinationType other than 1 is shown as the second entry.
    const { store } = this;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <SceneHeader
          name={store.sceneName}
          picture={store.sceneImageIndex}
          onPicture={() => this.imageSelect.current?.show()}
          onName={this.askName}
        />
        <Touch style={styles.combination} onPress={() => this.combination.current?.show()}>
          <Text style={styles.combinationText}>{combinations[store.combinationType === 1 ? 0 : 1]}</Text>
          <Image source={arrowDown} style={styles.arrow} />
        </Touch>
        <SceneRows
          store={store}
          linkage={this.linkageScene?.description}
          addConditionBtn={this.addConditionBtn}
          onCondition={() => this.conditionSelect.current?.show()}
          onAction={(row, index) => this.actionSelect.current?.show(row, index)}
          onValidTime={() => this.sceneValidTimeView.current?.show()}
        />
        {this.renderDelete()}
      </ScrollView>
    );
  }

  /** The sheets lie over the title bar, too. */
  protected override renderPage(): ReactNode {
    const { store } = this;
    // A left edge of 0 or less is taken for no place to point at, and the guide isn't drawn.
    const { guide } = this.state;
    // Later siblings lie above earlier ones, so the sheets have to follow the page and the guide.
    // The name dialog lets up to 20 characters be typed but objects above 10, so that a long name
    // is told of and not silently cut.
    return (
      <>
        {super.renderPage()}
        {guide && guide.left > 0 && <CreateSceneGuideView {...guide} />}
        <SceneConditionSelectView
          ref={this.conditionSelect}
          sceneManageVm={store}
          selectTiming={this.selectTiming}
          selectDevice={() => this.selectDevice(ChoiceType.CONDITION, [])}
        />
        <SceneActionSelectView
          ref={this.actionSelect}
          sceneManageVm={store}
          selectDevice={chosen => this.selectDevice(ChoiceType.ACTION, chosen)}
          selectAutomation={this.selectAutomation}
        />
        <SceneValidTimeView
          ref={this.sceneValidTimeView}
          sceneManageVm={store}
          selectValidTime={this.selectValidTime}
        />
        <ScenePicturePicker ref={this.imageSelect} sceneManageVm={store} />
        <ActionSheet
          ref={this.combination}
          items={combinations}
          action={index => store.setCombinationType(index + 1)}
        />
        <AIoTTextInputDialog ref={this.nameDialog} maxLength={20} maxLengthAlert={10} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  combination: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  combinationText: { fontSize: 16, color: colours.ink },
  arrow: { width: 10, height: 6 },
  content: { paddingBottom: 15 },
  delete: { margin: 15 },
});
