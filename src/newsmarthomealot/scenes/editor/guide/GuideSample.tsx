/*
 * Draws a still copy of the editor element that a guide step talks about. The step alone decides
 * what is drawn: an outlined button, a row with or without its delete area, or the name label.
 * Position and size come from whoever places it, so the styles here must suit the places given in
 * CreateSceneGuideView.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../../common/buttons/ActionButton";
import { colours } from "../../../../common/colours";
import rename from "../../../images/sceneRename.png";
import rowIcon from "../../../images/sceneRowIcon.png";
import type { AIotCreateSceneGuideType } from "./guideSteps";

/**
 * The sample buttons are only looked at, so their press does nothing.
 */
const ignore = () => {};

/** A copy of the editor's element that a step explains. It fills its place. */
export function GuideSample({ step }: { step: AIotCreateSceneGuideType }) {
  // There is no default, so a step added to the guide needs its own case here.
  switch (step) {
    case "AddCondition":
      return <ActionButton outlined text="添加条件+" onPress={ignore} />;
    case "AddAction":
      return <ActionButton outlined text="添加动作+" onPress={ignore} />;
    // The delete area keeps its 74 and the row takes the rest. In a place 360 wide, the left
    // border takes 1 and 285 remain for the name and value.
    case "DeleteAction":
      return (
        <View style={[styles.row, styles.swiped]}>
          <SampleRow name="智能开关" value="开 " />
          <View style={styles.delete}>
            <Text style={styles.deleteText}>删除</Text>
          </View>
        </View>
      );
    case "ValidTime":
      return (
        <View style={styles.row}>
          <SampleRow name="生效时间" value="每天 全天" />
        </View>
      );
    case "EditSceneName":
      return (
        <View style={styles.name}>
          <Text>编辑场景名称</Text>
          <Image source={rename} style={styles.rename} />
        </View>
      );
  }
}

/**
 * The name stretches, which pushes the value to the right end.
 */
const SampleRow = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.line}>
    <Image source={rowIcon} style={styles.icon} />
    <Text style={styles.title}>{name}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 44,
    flexDirection: "row",
    borderWidth: 1,
    borderColor: colours.green,
    backgroundColor: "white",
  },
  // It has moved to the left and out of the window.
  swiped: { borderRightWidth: 0 },
  line: { flex: 1, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  icon: { width: 16, height: 16, marginRight: 5 },
  title: { flex: 1, fontSize: 16, color: "black" },
  value: { fontSize: 15, color: colours.green },
  delete: { width: 74, justifyContent: "center", alignItems: "center", backgroundColor: colours.red },
  deleteText: { fontSize: 14, color: "white" },
  name: {
    flex: 1,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 5,
    borderRadius: 8,
    backgroundColor: "white",
  },
  rename: { width: 15, height: 15 },
});
