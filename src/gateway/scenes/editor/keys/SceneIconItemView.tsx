/*
 * Shows a scrolling grid of scene icons, three to a row, and hands the kind of a tapped one to
 * `onChoose`. It keeps no selection of its own, so what a tap leads to is up to the parent.
 */
import { Image, ScrollView } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { sceneIcons } from "../../../base/devices/sceneIcons";
import { SenceType } from "../../../base/FeebiConstants";

/**
 * The order here is the order in the grid. Each kind is also the index into `sceneIcons`, so a new
 * row needs a picture there; the name is only read out, not shown.
 */
const kinds: [kind: number, name: string][] = [
  [SenceType.DEFAULT, "默认"],
  [SenceType.LIGHT_ON, "开灯"],
  [SenceType.LIGHT_OFF, "关灯"],
  [SenceType.MEAL, "用餐"],
  [SenceType.METTING, "会议"],
  [SenceType.LEFT_HOME, "离家"],
  [SenceType.GET_UP, "起床"],
  [SenceType.SLEEPING, "睡眠"],
  [SenceType.RELEX, "休闲"],
  [SenceType.VIDEO, "影音"],
  [SenceType.GAME, "游戏"],
  [SenceType.BACK_HOME, "回家"],
];

/** The icons that a scene can have. */
export const SceneIconItemView = ({ onChoose }: { onChoose(kind: number): void }) => (
  <ScrollView contentContainerStyle={styles.grid}>
    {kinds.map(([kind, name]) => (
      <Touch key={kind} accessibilityLabel={name} style={styles.ring} onPress={() => onChoose(kind)}>
        <Image source={sceneIcons[kind].plain} style={styles.icon} />
      </Touch>
    ))}
  </ScrollView>
);

const EDGE = 44;
const GAP = 54;

const styles = makeStyles(({ width }) => {
  // Rounded down so that the third icon never wraps: a width of 375 gives (375 - 108 - 88) / 3 =
  // 59.67, so 59.
  const diameter = Math.floor((width - 2 * GAP - 2 * EDGE) / 3);
  return {
    grid: {
      flexDirection: "row",
      flexWrap: "wrap",
      columnGap: GAP,
      rowGap: 30,
      paddingTop: 90,
      paddingBottom: 30,
      paddingLeft: EDGE,
    },
    ring: {
      width: diameter,
      height: diameter,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: diameter / 2,
      borderWidth: 0.5,
      borderColor: colours.greySoft,
    },
    icon: { width: 0.6 * diameter, height: 0.6 * diameter },
  };
});
