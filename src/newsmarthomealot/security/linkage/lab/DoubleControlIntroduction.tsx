/*
 * Explains double control and offers one button to try it. It keeps no state: the screen that
 * shows it decides through onTry what follows and closes the card around it.
 */
import { StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../../common/buttons/ActionButton";
import { colours } from "../../../../common/colours";
import { ServiceLine } from "../../consent/ServiceLine";

/**
 * Each entry becomes a text of its own, set apart by the card's gap, while joined lines stay
 * within one. The texts serve as keys too, so no two may be equal.
 */
const paragraphs = [
  "双控是指两个开关同时控制一个灯的安装方式。这种安装方式可方便住户在不同位置随手开关同一个灯，比如楼梯上层和下层、房间门口和床头位置等。",
  [
    "在传统方案中，双控开关需要有实体线连接，所以必须考虑复杂的布线问题。",
    "本实验室方案将取代实体线，用云端自动化来实现同样的双控效果。",
  ].join("\n"),
];

/** What two switches for one lamp are good for. */
export const DoubleControlIntroduction = ({ onTry }: { onTry(): void }) => (
  <View style={styles.card}>
    <Text style={styles.title}>双控</Text>
    {paragraphs.map(text => (
      <Text key={text} style={styles.text}>
        {text}
      </Text>
    ))}
    <ActionButton text="立即尝试" style={styles.button} onPress={onTry} />
    <ServiceLine text="Corvane云提供计算支持" />
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 20, gap: 14 },
  title: { fontSize: 17, fontWeight: "500", color: colours.ink, textAlign: "center" },
  text: { fontSize: 14, lineHeight: 21, color: colours.greyDeep },
  button: { borderRadius: 22 },
});
