/*
 * Draws a sample row in its slid-open state inside a CoachMark, with a pointer, a sentence and a
 * button beneath it. The row is put together from the same face and buttons as those in the list,
 * but it takes no touches and is hidden from screen readers. The caller holds `visible` and has to
 * clear it in `onClose`.
 */
import { View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { CoachButton, CoachMark, CoachPointer, CoachText } from "../../components/CoachMark";
import { BUTTONS_WIDTH, GroupRowButtons } from "./GroupRowButtons";
import { GroupRowFace } from "./GroupRowFace";

interface Props {
  visible: boolean;
  onClose(): void;
}

/** Shows once, over the first row, what lies under the rows of the group list. */
export const FamilyGroupGuideView = ({ visible, onClose }: Props) => (
  <CoachMark visible={visible}>
    <View style={styles.column}>
      <View aria-hidden style={styles.row}>
        <View style={styles.slid}>
          <GroupRowFace groupName="" numbers={1} />
        </View>
        <GroupRowButtons leads />
      </View>
      <CoachPointer style={styles.pointer} />
      <CoachText>左滑条目，可以修改家庭组名称或删除家庭组</CoachText>
      <CoachButton text="我知道了" style={styles.button} onPress={onClose} />
    </View>
  </CoachMark>
);

/**
 * The face is pulled left by 148, the width of both buttons. The pointer's right margin is 148 / 2
 * - 7.5 = 66.5, close to the seam between them.
 */
const styles = makeStyles(() => ({
  // The list begins right under the title bar.
  column: { paddingTop: ScreenUtil.getStateBarHeight(), alignItems: "flex-end" },
  row: {
    alignSelf: "stretch",
    height: 100,
    overflow: "hidden",
    backgroundColor: "white",
    pointerEvents: "none",
  },
  slid: { marginLeft: -BUTTONS_WIDTH },
  pointer: { marginTop: 4, marginRight: BUTTONS_WIDTH / 2 - 7.5 },
  button: { marginTop: 20, marginRight: 15 },
}));
