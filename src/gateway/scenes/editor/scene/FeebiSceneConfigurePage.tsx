/*
 * Edits one scene through a store that it shares with the screens for adding devices. Devices
 * reach the gateway as soon as they are added or deleted, while the name waits in the page's state
 * until the resident confirms it; a scene that the gateway lacks gets its name with its first
 * device. When the store notes a change, the opener's refresh runs as this page closes.
 */
import { reaction, when } from "mobx";
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../../common/perDevice";
import { TextInputRow } from "../../../../common/rows/TextInputRow";
import { TextRow } from "../../../../common/sheets/TextRow";
import { Touch } from "../../../../common/Touch";
import { RetryLine } from "../../../../common/views/RetryLine";
import { WaitingView } from "../../../../common/views/WaitingView";
import { FB } from "../../../../smartHome/FB";
import picture from "../../../base/images/ic_scene_default.png";
import type { FeebiScene } from "../../../base/records";
import { feebiCommonStyle } from "../../../base/views/feebiCommonStyle";
import add from "../images/add_member.png";
import { FeebiSceneMemberCell } from "./FeebiSceneMemberCell";
import { FeebiSceneVm, type PlacedMember } from "./FeebiSceneVm";

interface SceneParams extends Params {
  /** Empty for a new scene. */
  senceName: string;
  /** Empty for a scene that the gateway doesn't have. */
  senceID: FeebiScene["senceID"];
  /** Of a placeholder. */
  id?: FeebiScene["id"] | null;
  /** All scenes of the opener, whose names are taken. */
  senceArray?: FeebiScene[];
  getSceneRefresh?(): void;
}

const NAME_LIMIT = 12;

/** A scene of the gateway: its name, and the devices with the states that they take. */
export class FeebiSceneConfigurePage extends CommunityBasePage<SceneParams, { inputValue: string }> {
  override titleLabel = { title: "场景配置" };
  override rightButton1 = { title: "完成" };
  override state = { inputValue: this.params.senceName };

  /**
   * A missing name or a placeholder's `id` means that the gateway doesn't have the scene yet. A
   * name without an `id` stands for an existing scene, whose devices are loaded.
   */
  private readonly vm = new FeebiSceneVm(this.params, !this.params.senceName || Boolean(this.params.id));
  /** Examples in a house without a gateway have no record on the server, though they have an `id`. */
  private readonly recordId = FB().isAddMaster ? this.params.id : undefined;

  override componentDidMount(): void {
    super.componentDidMount();
    // A device may still be on its way into the scene when the resident leaves.
    when(
      () => this.vm._needRefresh,
      () => this.life.whenClosed(() => this.params.getSceneRefresh?.()),
    );
    // Somebody else has renamed the scene, and the resident hasn't.
    const follow = (name: string, before: string) => this.name === before && this.setName(name);
    // The reaction gives the new name and the one before. If the field still holds the old one, it
    // follows; if the resident has typed something else, that stays. The reaction ends with the
    // page.
    this.life.whenClosed(reaction(() => this.vm._latestSenceName, follow));
    // Before the gateway has the scene there is nothing to load; the list is filled when the first
    // device has been added.
    if (!this.vm._isEmptySence) this.afterOpening(this.load);
  }

  private readonly load = (): Promise<void> => this.waitFor(this.vm._deviceList.load(), false);

  private get name(): string {
    return this.state.inputValue.trim();
  }

  private readonly setName = (inputValue: string): void => this.setState({ inputValue });

  /** What is wrong with the name. */
  private nameFault(): string | undefined {
    // The name is checked without surrounding spaces, so one of spaces alone counts as empty.
    // Twelve characters pass, thirteen don't.
    const { name } = this;
    if (!name) return "场景名称不能为空";
    if (name.length > NAME_LIMIT) return `场景名称最多${NAME_LIMIT}个字`;
    const { senceArray, senceName: ownName } = this.params;
    // The scene's own name from the time of opening is no duplicate, or an unchanged scene
    // couldn't be saved. Without `senceArray` nothing is compared.
    const isTaken = name !== ownName && senceArray?.some(({ senceName }) => senceName === name);
    return isTaken ? "场景名称不能重复" : undefined;
  }

  override async _rightBtnPress1(): Promise<void> {
    const { vm, name } = this;
    // Only a list that is known to be empty counts. While it is loading or has failed, `data` is
    // undefined, the comparison is false, and the name can still be saved.
    const hasNone = vm._isEmptySence || vm._deviceList.data?.length === 0;
    const fault = this.nameFault() ?? (hasNone ? "请至少添加一个设备" : undefined);
    if (fault) this.showToast(fault);
    else if (await this.asks({ text: "确定保存当前设置？" })) {
      const done = () => {
        this.showToast("保存成功");
        this.closeScreen();
      };
      // Only the name is sent here, since the devices are on the gateway already.
      await this.submit(vm.modifySceneName(name), { done });
    }
  }

  private readonly addDevice = (): void => {
    const { vm } = this;
    // The typed name matters only for a scene that is still to be made, as the first device brings
    // it along. An existing scene takes devices under its stored name, so a half-typed one doesn't
    // stand in the way.
    const fault = vm._isEmptySence ? this.nameFault() : undefined;
    if (fault) {
      this.showToast(fault);
      return;
    }
    // A missing record becomes an empty `id`, which the store takes as no placeholder to delete
    // afterwards.
    this.openScreen("FeebiSceneDeviceList", {
      // A new name that hasn't been saved is unknown to the gateway.
      senceName: vm._isEmptySence ? this.name : vm._latestSenceName,
      senceVm: vm,
      id: String(this.recordId ?? ""),
    });
  };

  /**
   * The store drops the row once the gateway has agreed, so a refused deletion leaves the list as
   * it was.
   */
  private readonly delete = (member: PlacedMember): Promise<unknown> => {
    const done = () => this.showToast("删除成功");
    return this.submit(this.vm.deleteDeviceFromSence(member), { done });
  };

  override renderView(): ReactNode {
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.head}>
          <Image source={picture} style={styles.picture} />
        </View>
        <TextInputRow
          title="场景名称"
          placeholder={`请输入场景名称(最多${NAME_LIMIT}个字)`}
          maxLength={NAME_LIMIT}
          textInputFontSize={14}
          textInputValue={this.state.inputValue}
          style={styles.name}
          onChangeText={this.setName}
          onClearText={() => this.setName("")}
        />
        {this.renderMembers()}
      </ScrollView>
    );
  }

  private renderMembers(): ReactNode {
    // Data comes first, so known devices win over the retry line. An empty list is data too: it
    // shows the heading and the add button without rows.
    const { data, hasFailed } = this.vm._deviceList;
    if (data)
      return (
        <>
          <View style={feebiCommonStyle.sceneTopContainer}>
            <Text style={feebiCommonStyle.sceneStateName}>场景任务</Text>
            <Touch accessibilityLabel="添加设备" hitSlop={12} onPress={this.addDevice}>
              <Image source={add} style={styles.add} />
            </Touch>
          </View>
          {data.map(member => (
            <FeebiSceneMemberCell key={member.uID} member={member} onDelete={this.delete} />
          ))}
        </>
      );
    if (hasFailed) return <RetryLine text="场景任务加载失败" onRetry={this.load} />;
    // Neither data nor failure means that an existing scene is still loading. A scene that the
    // gateway lacks falls through to the row for its first device.
    if (!this.vm._isEmptySence) return <WaitingView />;
    return (
      <TextRow
        text="添加设备+"
        height={50}
        color={colours.green}
        style={styles.footer}
        onPress={this.addDevice}
      />
    );
  }
}

const styles = makeStyles(() => ({
  head: { alignItems: "center", paddingVertical: 20, backgroundColor: "white" },
  picture: { width: 60, height: 60 },
  name: { height: 50, backgroundColor: "white" },
  add: { width: 22, height: 22 },
  footer: { marginTop: 15, backgroundColor: "white" },
}));
