/*
 * Draws a fixed declaration that the applicant bears the consequences, under a heading with a red
 * bar. It takes no props and keeps no state.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";

/** Whoever applies answers for what is carried out. */
export const ReleaseStatement = () => (
  <View style={styles.statement}>
    <View style={styles.heading}>
      <View style={styles.bar} />
      <Text style={styles.title}>物品放行免责声明</Text>
    </View>
    <Text style={styles.text}>
      放行物品我已确认完毕，允许搬出，若因此引发的纠纷和造成的一切后果均由本人承担，与物业无关。特此说明！
    </Text>
  </View>
);

/**
 * The heading centres its children instead of stretching them, so the bar needs a height of its
 * own.
 */
const styles = StyleSheet.create({
  statement: { gap: 8, padding: 15 },
  heading: { flexDirection: "row", alignItems: "center", gap: 8 },
  bar: { width: 3, height: 15, backgroundColor: colours.red },
  title: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  text: { fontSize: 13, lineHeight: 19, color: colours.greyDeep },
});
