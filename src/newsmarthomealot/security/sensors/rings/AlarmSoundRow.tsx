/*
 * Draws one choice of a list as a radio button with a tick on the selected one. It keeps no state:
 * the page compares the rings and passes `isSelect` down, and a press only reports back.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import tick from "../../../images/groupTick.png";

interface Props {
  title: string;
  isSelect: boolean;
  onPress(): unknown;
}

/** A ring that can be chosen. */
export function AlarmSoundRow({ title, isSelect, onPress }: Props) {
  return (
    <Touch accessibilityRole="radio" accessibilityState={{ checked: isSelect }} onPress={onPress}>
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        {isSelect && <Image source={tick} />}
      </View>
      <View style={styles.line} />
    </Touch>
  );
}

/**
 * The title takes all free width, which pushes the tick to the right edge. The divider's left
 * margin equals the row's padding, so it starts under the title.
 */
const styles = makeStyles(() => ({
  row: { height: 50, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  title: { flex: 1, fontSize: 16, color: colours.ink },
  line: { height: 1, marginLeft: 15, marginRight: 1, backgroundColor: colours.lineSoft },
}));
