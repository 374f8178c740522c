import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import type { NavBarModel, NavBarRightButton } from "../../../common/bars/NavBarModel";
import { colours } from "../../../common/colours";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import { keepFresh } from "../../../common/keepFresh";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import type { Answer } from "../../../common/Requests";
import { RowLine } from "../../../common/rows/RowLine";
import { shared } from "../../../common/shared";
import { Touch } from "../../../common/Touch";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { RetryLine } from "../../../common/views/RetryLine";
import { FB } from "../../../smartHome/FB";
import more from "../../images/ic_more_gray.png";
import { AlarmEntry } from "./AlarmEntry";
import { armSensor } from "./armSensor";
import { AlarmSoundStore } from "./rings/AlarmSoundStore";
import { RingRow } from "./rings/RingRow";
import { alarmRing } from "./rings/rings";
import { hearArming, type SecurityDevice } from "./SecurityDevice";
import { alarmKey, SecurityStore } from "./SecurityStore";
import { SensorHeader } from "./SensorHeader";

interface SensorParams extends Params {
  /** The sensor, as far as the opener knows it. A list that shows the same record follows what changes here. */
  deviceAlarmInfo?: SecurityDevice;
  /** A pushed alarm has led here: it names the sensor and nothing else. */
  isPush?: boolean;
  /** The screen has closed. */
  exitCallback?(): void;
}

interface State {
  /** It couldn't be asked for. */
  hasFailed: boolean;
}

/** A sensor: whether it is armed, how its alarms ring, and the alarms themselves. */
export class AIoTSafetyProtectionDetailPage extends AIoTBasePage<SensorParams, State> {
  override rightButton1: NavBarRightButton = {
    image: more,
    imageSize: { width: 26, height: 6 },
    label: "设备详情",
  };
  override bottomLine = { hidden: true };
  override state: State = { hasFailed: false };

  protected readonly alarmInfo = shared(this.params.deviceAlarmInfo ?? {});
  protected readonly deviceId = this.alarmInfo.deviceId ?? "";
  private readonly vm = new SecurityStore(refused => this.tell(refused), this.deviceId);
  private readonly alarmSoundVM = new AlarmSoundStore(this.deviceId, alarmRing);

  protected override bar(): Partial<NavBarModel> {
    return {
      titleLabel: { title: this.alarmInfo.automaticName },
      rightButton1: this.isKnown ? this.rightButton1 : {},
    };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    const { isPush, exitCallback } = this.params;
    this.life.whenClosed(() => exitCallback?.());
    if (!this.deviceId) return;
    this.afterOpening(() => keepFresh(this, this.lookAgain));
    // All sensors may be about to be switched at once while an alarm opens this screen.
    this.life.listen("armingChanged", changed => {
      hearArming(this.alarmInfo, changed);
      this.lookAgain();
    });
    this.vm.alarmRecords.reload();
    this.loadRing();
    if (isPush) this.readSensor();
    else if (!this.isKnown) this.lookUpArming();
    else if (this.alarmInfo.isUnsure) this.askForSensor();
  }

  /** Before that nobody can say whether the sensor is armed. */
  private get isKnown(): boolean {
    return Boolean(this.alarmInfo.automaticIds) || !this.deviceId;
  }

  protected loadRing(): Promise<void> {
    return this.alarmSoundVM.queryDeviceAlarmSound(refused => this.tell(refused));
  }

  /** It may have another name, or have been switched elsewhere. Answers what went wrong. */
  private async askForSensor(): Promise<Answer<unknown> | undefined> {
    const counts = this.vm.sensorAnswers.ask();
    const answer = await this.life.until(this.vm.getSecurityDevice(this.deviceId));
    // The server's list leaves out sensors without an automation: no word of one of these is no news.
    const unchanged: SecurityDevice | undefined = this.alarmInfo.automaticIds?.length === 0 ? {} : undefined;
    const sensor = answer.ok ? (answer.data ?? unchanged) : undefined;
    if (!counts(answer.ok)) return undefined;
    // What isn't said to be armed any more isn't.
    const told = sensor && { automaticState: 0, ...sensor, automaticIds: sensor.automaticIds ?? [] };
    this.learn({ ...told, isUnsure: !sensor });
    this.setState({ hasFailed: !sensor });
    return sensor ? undefined : answer;
  }

  private readonly lookAgain = (): void => {
    this.vm.alarmRecords.lookAgain();
    // Otherwise the first answer is still to come.
    if (this.isKnown || this.state.hasFailed) this.askForSensor();
  };

  private readonly readSensor = async (): Promise<void> => {
    const failed = await this.waitFor(this.askForSensor(), false);
    if (failed?.ok) this.showToast("未找到设备");
    else if (failed) this.tell(failed);
  };

  /** The devices tab doesn't know by which automations a sensor is armed. */
  private async lookUpArming(): Promise<void> {
    const answer = await this.waitFor(this.vm.queryAutomaticId(this.deviceId), false);
    if (answer.ok) {
      this.learn(answer.data);
      return;
    }
    this.tell(answer);
    this.life.after(1000, () => this.closeScreen());
  }

  private learn(fields: SecurityDevice): void {
    runInAction(() => Object.assign(this.alarmInfo, fields));
  }

  override _rightBtnPress1(): void {
    const { deviceId, deviceName = "", deviceType = "" } = this.alarmInfo;
    this.openScreen("AIoTDevicesDetailPage", {
      device: { deviceId, deviceName, deviceType },
      isAlarm: true,
      updateAutomaticInfo: this.lookAgain,
    });
  }

  private readonly arm = (arm: boolean): Promise<void> => armSensor(this, this.vm, this.alarmInfo, arm);

  private readonly openRings = (): unknown => {
    const { alarmSoundVM, deviceId } = this;
    if (alarmSoundVM.state === "failed") return this.loadRing();
    return this.openScreen("AIoTAlarmSoundPage", { alarmSoundVM, deviceId });
  };

  protected readonly askToClear = (): void =>
    systemAlert({
      message: "确定清空此报警记录吗？",
      buttons: [{ text: "清空", onPress: () => this.clear() }, { text: "取消" }],
    });

  private async clear(): Promise<void> {
    const cleared = await this.submit(this.vm.clearAlarmRecord(), {
      text: "清空失败，请重试！",
      done: () => this.learn({ records: [] }),
    });
    if (cleared) this.showToast("清空成功！");
  }

  override renderView(): ReactNode {
    if (this.state.hasFailed && !this.isKnown)
      return <NetworkErrorView hintText="加载失败，点击重试" _clickToRefresh={this.readSensor} />;
    return <View style={styles.page}>{this.isKnown && this.renderBody()}</View>;
  }

  protected renderBody(): ReactNode {
    return (
      <>
        <SensorHeader sensor={this.alarmInfo} onArm={this.arm} />
        {this.state.hasFailed && <RetryLine text="加载失败" onRetry={this.readSensor} />}
        <RowLine />
        <RingRow store={this.alarmSoundVM} onPress={this.openRings} />
        <RowLine />
        <View style={styles.caption}>
          <Text style={styles.captionText}>报警记录</Text>
          {this.vm.alarmRecords.listDataSource.length > 0 && (
            <Touch hitSlop={10} onPress={this.askToClear}>
              <Text style={styles.clear}>清空记录</Text>
            </Touch>
          )}
        </View>
        {this.renderAlarms()}
      </>
    );
  }

  protected renderAlarms(): ReactNode {
    const list = this.vm.alarmRecords;
    return (
      <PagedListView
        list={list}
        row={(record, place) => (
          <AlarmEntry
            record={record}
            isFirst={place === 0}
            isLast={place === list.listDataSource.length - 1}
          />
        )}
        keyExtractor={alarmKey}
        empty={<Text style={styles.empty}>{emptyText()}</Text>}
        end=""
      />
    );
  }
}

/** A member can't tell an empty list from one that they may not see. */
function emptyText(): string {
  const isOwner = Number(FB().currentHomeGroup?.identity) === 0;
  return isOwner ? "设备暂无报警记录" : "设备暂无报警记录\n或\n记录访问权限不足\n(组长端可设置访问权限)";
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  caption: { flexDirection: "row", justifyContent: "space-between", padding: 15 },
  captionText: { fontSize: 16, color: colours.ink },
  clear: { fontSize: 14, color: colours.green },
  empty: { marginTop: 80, fontSize: 14, lineHeight: 22, color: colours.grey, textAlign: "center" },
}));
