/*
 * Lays a copy of the header's group name over the dimmed home, with a line down to an explanation
 * and a button that closes it. The copy has to match the header in place and size, so the styles
 * work from the same screen measures instead of from the header's laid-out view.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { RoleBadge } from "../../components/RoleBadge";
import guideLine from "../../images/guide_line.png";
import guideHouse from "../../images/guideHouse.png";
import { guideGround } from "./GuideButton";

interface Props {
  /** The current group, whose name stands in the header. */
  groupName: string;
  owner: boolean;
  /** The group that can now be switched to. */
  target: string;
  onClose(): void;
}

/** Points at the header's group name: that's where groups are switched. */
export function GroupSwitchHint({ groupName, owner, target, onClose }: Props) {
  // The pill grows by 15 for each character of the name: four characters give 91 + 60 = 151. The
  // style's maxWidth stops that 15.5 short of the right edge, and the name is then cut to one
  // line.
  return (
    <View style={styles.hint}>
      <View style={[styles.pill, { width: 91 + 15 * groupName.length }]}>
        <Image source={guideHouse} style={styles.house} />
        <Text numberOfLines={1} style={styles.name}>
          {groupName}
        </Text>
        <RoleBadge owner={owner} />
      </View>
      <Image source={guideLine} style={styles.line} />
      <Text style={[styles.text, styles.bubble]}>点击这里就可以切到{target}啦</Text>
      <Touch style={styles.button} onPress={onClose}>
        <Text style={styles.text}>我知道了</Text>
      </Touch>
    </View>
  );
}

const styles = makeStyles(({ width }) => {
  const statusBar = ScreenUtil.getAiotStatusBarOffset();
  // What remains of the height below the status bar. The pill takes 0.8 of it and starts 0.1 down,
  // so it sits in the middle: with a status bar of 20 and a bar of 50 it starts at 25 and is 40
  // high.
  const bar = ScreenUtil.getStateBarHeight() - statusBar;
  return {
    // The pill lies exactly over the header's group name.
    hint: { position: "absolute", top: statusBar + 0.1 * bar, left: 15.5, alignItems: "flex-start" },
    pill: {
      height: 0.8 * bar,
      maxWidth: width - 31,
      borderRadius: 30,
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: "white",
    },
    house: { width: 23, height: 23, marginRight: 6 },
    name: { flexShrink: 1, fontSize: 16, color: colours.ink },
    line: { width: 15, height: 55, marginLeft: 50, marginTop: 6 },
    text: { fontSize: 14, color: "white" },
    bubble: { ...guideGround, maxWidth: width - 31, paddingVertical: 5, paddingHorizontal: 10 },
    button: {
      width: 100,
      height: 34,
      marginTop: 16,
      borderWidth: 0.5,
      ...guideGround,
      borderColor: "white",
      justifyContent: "center",
      alignItems: "center",
    },
  };
});
