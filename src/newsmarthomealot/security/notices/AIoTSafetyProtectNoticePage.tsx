import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { keepFresh } from "../../../common/keepFresh";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { RowLine } from "../../../common/rows/RowLine";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import noSensor from "../../images/no_host_deivce.png";
import { armSensor } from "../sensors/armSensor";
import type { SecurityDevice } from "../sensors/SecurityDevice";
import { SecurityStore } from "../sensors/SecurityStore";
import { SensorArmRow } from "./SensorArmRow";

interface NoticeParams extends Params {
  /** The page stands alone. Without a title bar it is a tab of the notice centre. */
  showTitle?: boolean;
  title?: string;
}

/** The sensors of the current home: each can be armed here, and shows its latest alarms. */
export class AIoTSafetyProtectNoticePage extends AIoTBasePage<NoticeParams> {
  override titleLabel = { title: this.params.title || "安全防护" };
  override bottomLine = { hidden: true };
  protected override pageStyle = styles.page;
  private readonly store = new SecurityStore(refused => this.tell(refused));

  override componentDidMount(): void {
    super.componentDidMount();
    // A sensor's own screen, also one that a pushed alarm has opened, may have changed its arming and its alarms, and so
    // may others at home.
    keepFresh(this, this.store.sensors.lookAgain);
    this.life.listen("armingChanged", this.store.followArming);
  }

  private readonly _onClickRow = (deviceAlarmInfo: SecurityDevice): void => {
    // The sensor's own screen begins with what is known here.
    if (this.store.sensors.hasFailed) runInAction(() => (deviceAlarmInfo.isUnsure = true));
    this.openScreen("AIoTSafetyProtectionDetailPage", { deviceAlarmInfo });
  };

  private readonly _switchValueChange = (sensor: SecurityDevice, arm: boolean): Promise<void> =>
    armSensor(this, this.store, sensor, arm);

  override navigationView(): ReactNode {
    return this.params.showTitle ? super.navigationView() : null;
  }

  override onBackAndroid(): boolean {
    return this.params.showTitle ? super.onBackAndroid() : false;
  }

  override renderView(): ReactNode {
    const { sensors, isHideRecords } = this.store;
    return (
      <PagedListView
        list={sensors}
        row={sensor => (
          <SensorArmRow
            itemData={sensor}
            isUnsure={sensors.hasFailed}
            hideRecords={isHideRecords}
            onItemClick={this._onClickRow}
            switchValueChange={this._switchValueChange}
            onRetryRecords={sensors.refresh}
          />
        )}
        keyExtractor={({ deviceId }, place) => deviceId ?? String(place)}
        ItemSeparatorComponent={InsetLine}
        empty={
          <CommonNoDataView
            imageuRL={noSensor}
            startText="您当前没有添加任何传感器"
            backgroundColor="white"
          />
        }
        end=""
      />
    );
  }
}

const InsetLine = () => <RowLine start={15} end={15} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
});
