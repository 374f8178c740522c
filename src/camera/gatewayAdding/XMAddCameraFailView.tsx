import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";

const reasons = [
  "1.您输入的无线网络密码可能有误，建议重试",
  "2.可能当前选择的WiFi不稳定，建议您选择较为稳定信号较强的WiFi",
  "3.尝试拔插电源重启摄像机后再进行添加摄像机",
];

/** Why a camera may not have joined, and what helps. */
export const XMAddCameraFailView = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Text style={styles.heading}>添加失败原因提示</Text>
    {reasons.map(reason => (
      <Text key={reason} style={styles.reason}>
        {reason}
      </Text>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  content: { gap: 15, padding: 15, paddingTop: 30 },
  heading: { marginBottom: 5, fontSize: 18, lineHeight: 26, color: colours.ink },
  reason: { fontSize: 15, lineHeight: 23, color: colours.greyDeep },
});
