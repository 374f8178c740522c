import type { ReactNode } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { RowLine } from "../../../../common/rows/RowLine";
import { Touch } from "../../../../common/Touch";
import tick from "../../../../newsmarthomealot/images/groupTick.png";
import type { FeebiDevice } from "../../../home/base/records";
import { type AddingParams, addToScene } from "../scene/addToScene";

interface SetParams extends AddingParams {
  deviceData: FeebiDevice;
}

/** Whether the scene switches a device on or off. */
export class FeebiSceneDeviceSetPage extends CommunityBasePage<SetParams, { isOn: boolean }> {
  override titleLabel = { title: "设定状态" };
  override rightButton1 = { title: "完成" };
  override state = { isOn: true };

  override _rightBtnPress1(): Promise<void> {
    return addToScene(this, this.params.deviceData, this.state.isOn);
  }

  override renderView(): ReactNode {
    return (
      <>
        {this.renderState("开", true)}
        {this.renderState("关", false)}
      </>
    );
  }

  private renderState(text: string, isOn: boolean): ReactNode {
    const selected = isOn === this.state.isOn;
    return (
      <Touch accessibilityState={{ selected }} style={styles.row} onPress={() => this.setState({ isOn })}>
        <View style={styles.content}>
          <Text style={styles.text}>{text}</Text>
          {selected && <Image source={tick} resizeMode="contain" style={styles.tick} />}
        </View>
        <RowLine start={15} />
      </Touch>
    );
  }
}

const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: {
    height: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 15,
  },
  text: { fontSize: 16, color: colours.ink },
  tick: { width: 20, height: 20 },
});
