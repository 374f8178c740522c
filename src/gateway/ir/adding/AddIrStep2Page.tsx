/*
 * Takes a name for a remote and decides by the mode what happens to it. For a remote that is
 * already there the new name goes to the view model. For a new one the name is written into the
 * device, after which a custom remote is added at once and the others go on to the choice of a
 * template. The view model reports success through the two callbacks of this page, which tell the
 * opener and then leave or move on.
 */
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ScreenProps } from "../../../common/Navigation";
import { makeStyles } from "../../../common/perDevice";
import { SettingItemRow } from "../../../common/rows/SettingItemRow";
import { TextInputRow } from "../../../common/rows/TextInputRow";
import { CircleBadge } from "../../../common/widgets/CircleBadge";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { roomNameOf } from "../../base/records";
import { rowStyle } from "../../base/views/rowStyle";
import { IrOpener, type IrPageParams } from "../remote/irPage";
import { isCustom } from "../remote/keys/FeebiIrKeyVm";
import { type FeebiIrDeviceCallback, FeebiIrDeviceVm } from "../remotes/FeebiIrDeviceVm";
import type { FeebiIrRemote } from "../remotes/FeebiIrRemote";
import { BaseStepBarPage } from "./BaseStepBarPage";

/**
 * Used for the hint and for the field's limit, so that the two can't drift apart.
 */
const NAME_LIMIT = 10;
const HINT = `请输入设备名称(最多${NAME_LIMIT}个字)`;

interface NamingParams extends IrPageParams {
  title?: string;
}

interface State {
  name: string;
}

/** Names a remote: a new one on its way into the home, or one that is there already. */
export class AddIrStep2Page extends BaseStepBarPage<NamingParams, State> implements FeebiIrDeviceCallback {
  /**
   * The fields below build on one another from top to bottom: the kind's name needs the device,
   * and the state needs both.
   */
  private readonly irDevice = this.params.device;
  private readonly kindName = FeebiUtils.getDeviceTypeName(this.irDevice.deviceType) ?? "";
  /**
   * A missing mode counts as ADD, and whatever isn't EDIT is treated as new.
   */
  private readonly isNew = (this.params.mode ?? IrPageMode.ADD) !== IrPageMode.EDIT;
  private readonly irDeviceVm = new FeebiIrDeviceVm(undefined, this);
  /**
   * `||` and not `??`, so an empty name is replaced by the kind's name as well.
   */
  override state: State = { name: this.irDevice.deviceName || this.kindName };

  constructor(props: ScreenProps<NamingParams>) {
    super(props);
    const { isNew, irDevice } = this;
    // Runs after the fields are set, which is why `isNew` can be used. For a new custom remote
    // this is the last step, so the item reads "完成" instead of "下一步". A rename isn't one of the
    // steps and gets -1 for both numbers.
    this.stepBarStore.update({
      title: this.params.title ?? "修改设置",
      rightItemText: isNew && !isCustom(irDevice) ? "下一步" : "完成",
      step: isNew ? 2 : -1,
      maxStep: isNew ? 4 : -1,
    });
  }

  private readonly type = (name: string): void => this.setState({ name });

  /**
   * A name of nothing but spaces is trimmed to an empty one and brings up the hint. A rename is
   * passed on without being written into the device here, while a new remote gets its name before
   * it is added or shown on the next page.
   */
  protected override _onRightItemClick(): unknown {
    const { irDevice, irDeviceVm } = this;
    const name = this.state.name.trim();
    if (!name) return this.showToast(HINT);
    if (!this.isNew) return irDeviceVm.updateIrDeviceName(irDevice, name);
    runInAction(() => {
      irDevice.deviceName = name;
    });
    // Its keys are all learned by hand.
    if (isCustom(irDevice)) return irDeviceVm.addIrDevice(irDevice, "1");
    return this.openScreen("SelectIrTemplatePage", { type: IrOpener.adding });
  }

  /**
   * The opener is told before the screen closes. Its callback is optional.
   */
  onUpdateIrDeviceNameSuccess(remote: FeebiIrRemote): void {
    this.params.onUpdateIrDevice?.(remote);
    this.closeScreen();
  }

  /**
   * Goes on with the remote that the view model hands over, not with the device of the params.
   */
  async onAddIrDeviceSuccess(remote: FeebiIrRemote): Promise<void> {
    this.params.onAddIr?.(remote);
    await this.inFront();
    this.openScreen("CustomIrKeysPage", { device: remote, mode: IrPageMode.NORMAL, backStep: 4 });
  }

  /**
   * The name is the one thing held in the state. Room and kind are read from the device and are
   * there to be looked at.
   */
  override renderView(): ReactNode {
    const { irDevice, kindName } = this;
    return (
      <View style={styles.page}>
        <CircleBadge
          diameter={80}
          img={FeebiUtils.getDeviceTypeImg(irDevice.deviceType)}
          imgStyle={styles.picture}
          style={styles.badge}
        />
        <TextInputRow
          title="设备名称"
          textInputValue={this.state.name}
          placeholder={HINT}
          maxLength={NAME_LIMIT}
          onChangeText={this.type}
          onClearText={() => this.type("")}
          style={rowStyle.style}
        />
        <SettingItemRow title="所属房间" value={roomNameOf(irDevice)} {...rowStyle} />
        <SettingItemRow title="类型" value={`${kindName}-遥控器`} {...rowStyle} />
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  badge: { alignSelf: "center", marginVertical: 30 },
  picture: { width: 50, height: 50 },
}));
