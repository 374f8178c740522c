/*
 * Lets the resident choose the kind of remote and writes the choice into the device that came with
 * the params. The choice is kept in the state until the right item of the step bar is pressed.
 * From there a custom remote goes straight to the page where its keys are learned, and the other
 * kinds go to matching.
 */
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { GeneralButton } from "../../../common/buttons/GeneralButton";
import { colours } from "../../../common/colours";
import type { ScreenProps } from "../../../common/Navigation";
import { makeStyles } from "../../../common/perDevice";
import { THEME } from "../../../common/Theme";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { DeviceType } from "../../base/FeebiConstants";
import type { IrPageParams } from "../remote/irPage";
import { BaseStepBarPage } from "./BaseStepBarPage";
import tipIcon from "./images/tip.png";
import { newRemoteParams, type RemoteKind, remoteKinds } from "./newRemote";

/**
 * `kind` is undefined until something has been chosen; nothing is preselected.
 */
interface State {
  kind?: RemoteKind;
}

/** The first step of adding a remote: what it is for. */
export class AddIrStep1Page extends BaseStepBarPage<IrPageParams, State> {
  override state: State = {};

  /**
   * The base constructor has already put the handlers into the store. This update adds the texts
   * and the position, step 1 of 4, and relies on the handlers being kept.
   */
  constructor(props: ScreenProps<IrPageParams>) {
    super(props);
    this.stepBarStore.update({ title: "选择类型", rightItemText: "下一步", step: 1, maxStep: 4 });
  }

  /**
   * Without a choice it only shows a toast, and the device stays untouched.
   */
  protected override _onRightItemClick(): void {
    const { kind } = this.state;
    if (!kind) {
      this.showToast("请选择类型");
      return;
    }
    const { device } = this.params;
    const { deviceType, label } = kind;
    const isCustom = deviceType === DeviceType.IR_CUSTOM;
    // Changes the device of the params in place, not a copy. Type and name are set in one action,
    // so that an observer doesn't see the new type with the old name. Going back and choosing
    // again overwrites both.
    runInAction(() => {
      device.deviceType = deviceType;
      device.deviceName = isCustom ? "自定义遥控器" : label;
    });
    if (isCustom) this.openScreen("CustomIrKeysPage", newRemoteParams(device, IrPageMode.STUDY));
    else this.openScreen("AddIrMatchingPage");
  }

  /**
   * The selected kind is found by identity. That works because the state holds the very object
   * taken from `remoteKinds`.
   */
  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View accessibilityRole="radiogroup">
          {remoteKinds.map(kind => this.renderKind(kind, kind === this.state.kind))}
        </View>
        <View style={styles.tip}>
          <Image source={tipIcon} />
          <Text style={styles.tipText}>
            可个性化设置遥控按键，如扫地机器人、投影仪等各种红外遥控器，但暂不支持自定义空调遥控器
          </Text>
        </View>
      </ScrollView>
    );
  }

  /**
   * The callback ignores the value it is given and sets this kind again. A tap on the selected
   * button therefore leaves it selected: a choice can be changed, but not taken back. The device
   * type serves as key, so it has to be unique among the kinds.
   */
  private renderKind(kind: RemoteKind, isSelected: boolean): ReactNode {
    return (
      <GeneralButton
        key={kind.deviceType}
        checkMode
        checked={isSelected}
        text={kind.label}
        leftImg={isSelected ? kind.selectedIcon : kind.icon}
        highlightTextColor="white"
        highlightBgColor={THEME.colorStyle.focusTextColor}
        btnStyle={[styles.kind, isSelected && styles.selected]}
        onCheckedChanged={() => this.setState({ kind })}
      />
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { padding: 30 },
  kind: { height: 44, marginBottom: 20, borderWidth: 1, borderColor: colours.line, borderRadius: 5 },
  selected: { borderColor: THEME.colorStyle.focusTextColor },
  tip: { flexDirection: "row", marginTop: 10, gap: 8 },
  tipText: { flex: 1, fontSize: 14, lineHeight: 20, color: colours.grey },
}));
