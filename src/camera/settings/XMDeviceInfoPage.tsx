import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { colours } from "../../common/colours";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { XMValueCell } from "../rows/XMValueCell";

/** The same for every camera: the SDK tells neither version. */
export class XMDeviceInfoPage extends CommunityBasePage {
  override titleLabel = { title: "设备信息" };

  // The host's tab bar stays as the screen before has left it.
  override componentDidMount(): void {}

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page}>
        <XMValueCell rowType="1" rowName="硬件版本" rowValue="V1.0" />
        <XMValueCell rowType="1" rowName="固件版本" rowValue="V01-A1170801.1" />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, borderTopWidth: 10, borderTopColor: colours.pressed, backgroundColor: "white" },
});
