/*
 * Asks which state of the door counts, as the last step of choosing a door sensor. The state is
 * kept here as the number that the automation will carry, and is joined to the device only when
 * the resident confirms.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { TickRow } from "../../../base/views/TickRow";
import type { HappeningParams } from "./TriggerParams";

/** Whether a door sets an automation off when it opens, or when it closes. */
export class FeebiDoorsensor extends CommunityBasePage<HappeningParams, { data: number }> {
  override titleLabel = { title: "门磁传感器" };
  override rightButton1 = { title: "完成" };
  /**
   * Only an exact 0 opens at "关闭"; 1 and missing data both open at "打开".
   */
  override state = { data: this.params.passInfo.data === 0 ? 0 : 1 };

  override _rightBtnPress1(): void {
    const { deviceInfo, getSelectDeviceInfo } = this.params;
    // The device list closes only itself; here it has to go as well, hence two.
    this.closeScreen(2);
    getSelectDeviceInfo({ ...deviceInfo, condition: 2, data: this.state.data });
  }

  override renderView(): ReactNode {
    return (
      <>
        <Text style={styles.head}>请选择触发的状态</Text>
        {this.renderState("打开", 1)}
        {this.renderState("关闭", 0)}
      </>
    );
  }

  private renderState(text: string, data: number): ReactNode {
    return (
      <TickRow text={text} selected={this.state.data === data} onPress={() => this.setState({ data })} />
    );
  }
}

const styles = StyleSheet.create({ head: { padding: 15, fontSize: 16, color: colours.grey } });
