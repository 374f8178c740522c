import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";

/** How a gateway is reset to its factory settings. */
export class AIoTHostHelpPage extends AIoTBasePage {
  override titleLabel = { title: "帮助" };

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <Text style={styles.heading}>如何恢复出厂设置</Text>
        <Text style={styles.text}>请长按主机底部Reset按键5秒以上，主机指示灯会在红蓝绿三色中交替闪烁。</Text>
        <Text style={[styles.text, styles.warning]}>此操作会抹除设备中的所有数据，请谨慎操作!</Text>
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, paddingHorizontal: 15, backgroundColor: "white" },
  heading: { marginVertical: 30, textAlign: "center", fontSize: 18, color: colours.ink },
  text: { marginBottom: 15, fontSize: 14, lineHeight: 22, color: colours.grey },
  warning: { color: colours.orange },
}));
