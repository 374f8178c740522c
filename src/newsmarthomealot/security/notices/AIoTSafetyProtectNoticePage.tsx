import type { ReactNode } from "react";
import { ActivityIndicator, FlatList, StyleSheet } from "react-native";
import { colours } from "../../../common/colours";
import { keepFresh } from "../../../common/keepFresh";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { RowLine } from "../../../common/rows/RowLine";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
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
  private readonly store = new SecurityStore();

  override componentDidMount(): void {
    super.componentDidMount();
    this.getSecurityData();
    // A sensor's own screen, also one that a pushed alarm has opened, may have changed its arming and its alarms, and so
    // may others at home.
    this.afterOpening(() => keepFresh(this, () => this.store.getSecurityList(), this.getSecurityData));
  }

  private readonly getSecurityData = async (): Promise<void> => {
    const failed = await this.waitFor(this.store.getSecurityList(), false);
    if (failed) this.tell(failed);
  };

  private readonly _onClickRow = (deviceAlarmInfo: SecurityDevice): void =>
    this.openScreen("AIoTSafetyProtectionDetailPage", { deviceAlarmInfo });

  private readonly _switchValueChange = (sensor: SecurityDevice, arm: boolean): Promise<void> =>
    armSensor(this, this.store, sensor, arm);

  override navigationView(): ReactNode {
    return this.params.showTitle ? super.navigationView() : null;
  }

  override onBackAndroid(): boolean {
    return this.params.showTitle ? super.onBackAndroid() : false;
  }

  override renderView(): ReactNode {
    const { securityList, listState, isHideRecords, hasRecordsFailed } = this.store;
    // Sensors that can't be asked for may have been disarmed since.
    if (securityList.length === 0 || listState !== "known") return this._renderNoData();
    return (
      <FlatList
        data={securityList}
        keyExtractor={({ deviceId }, place) => deviceId ?? String(place)}
        ItemSeparatorComponent={InsetLine}
        contentContainerStyle={{ paddingBottom: ScreenUtil.getTabBarBottom() }}
        renderItem={({ item }) => (
          <SensorArmRow
            itemData={item}
            hideRecords={isHideRecords}
            onItemClick={this._onClickRow}
            switchValueChange={this._switchValueChange}
            onRetryRecords={hasRecordsFailed ? this.getSecurityData : undefined}
          />
        )}
      />
    );
  }

  private _renderNoData(): ReactNode {
    switch (this.store.listState) {
      case "asking":
        return <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />;
      case "failed":
        return <NetworkErrorView hintText="加载失败，点击重试" _clickToRefresh={this.getSecurityData} />;
      default:
        return (
          <CommonNoDataView
            imageuRL={noSensor}
            startText="您当前没有添加任何传感器"
            backgroundColor="white"
          />
        );
    }
  }
}

const InsetLine = () => <RowLine start={15} end={15} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  loading: { marginTop: 60 },
});
