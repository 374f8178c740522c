/*
 * Draws six fixed steps for pairing a siren from one table of labels and texts; it reads no
 * parameters and sends nothing.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { SecurityBasePage } from "../SecurityBasePage";

/**
 * Each label is also the React key of its step, so no two may be alike. The texts lean on other
 * screens: 开始配对 and 开启测试 are buttons there, and the test screen refers to step 5 by its number, so
 * a change here has to be matched there.
 */
const steps = [
  [
    "步骤1：",
    "请先确保开关处于“ON”状态，长按声光报警器背面“SET”键3秒钟，发出“嘟”的响声，正面4个红灯同时亮起",
  ],
  [
    "步骤2：",
    "灯亮起后，再次长按背面“SET”键3秒钟，发出“嘟嘟嘟”的响声，正面4个红灯会同时闪烁，随后熄灭，成功清空配置信息",
  ],
  ["步骤3：", "长按背面“SET”键3秒钟，会发出“嘟”的响声，正面4个红灯会同时亮起，表示进入待绑定模式"],
  ["步骤4：", "点击“开始配对”按钮"],
  [
    "步骤5：",
    "声光报警器收到盒子发出的配对信息后，会发出“嘟嘟”的响声，耐心等待约60s左右，4个灯会自动同时熄灭",
  ],
  ["步骤6：", "点击“开启测试”，听到声光报警器发出报警声音，即表示配对成功"],
];

/** How a siren is paired, step by step. */
export class IThinkPairHelpPage extends SecurityBasePage {
  override titleLabel = { title: "如何配对" };

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.steps}>
        {steps.map(([label, text]) => (
          <Text key={label} style={styles.step}>
            <Text style={styles.label}>{label}</Text>
            {text}
          </Text>
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  steps: { gap: 15, padding: 15 },
  step: { fontSize: 15, lineHeight: 24, color: colours.greyDeep },
  label: { fontWeight: "bold", color: colours.ink },
});
