import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";

/** How the gateway gets back to its factory settings. */
export class FeebiHostHelpPage extends CommunityBasePage {
  override titleLabel = { title: "帮助" };

  override renderView(): ReactNode {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.heading}>如何恢复出厂设置</Text>
        <Text style={styles.step}>请长按主机底部Reset按键5秒以上，主机指示灯会在红蓝绿三色中交替闪烁。</Text>
        <Text style={styles.warning}>此操作会抹除设备中的所有数据，请谨慎操作!</Text>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { padding: 15, paddingTop: 30, gap: 15 },
  heading: { fontSize: 18, color: colours.ink, textAlign: "center" },
  step: { fontSize: 15, lineHeight: 24, color: colours.greyDeep },
  warning: { fontSize: 15, lineHeight: 24, color: colours.orange },
});
