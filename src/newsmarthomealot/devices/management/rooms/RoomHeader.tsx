/*
 * Draws a room's name with a button for further actions, and under it a note if the room has no
 * devices. It holds no state; the parent tells it whether the room is empty and acts on the
 * button.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import more from "../../../images/ic_more_gray.png";

interface Props {
  name: string;
  empty: boolean;
  onMore(): void;
}

/** The bar above the devices of a room. */
export const RoomHeader = ({ name, empty, onMore }: Props) => (
  <>
    <View style={styles.bar}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Touch accessibilityLabel={`${name}的更多操作`} style={styles.more} onPress={onMore}>
        <Image source={more} style={styles.dots} />
      </Touch>
    </View>
    {empty && <Text style={styles.note}>此分组暂无设备</Text>}
  </>
);

/**
 * The note is one line of 30 between paddings of 30, which fills its height of 90 and so centres
 * the text. A change to one of the three needs the others changed too.
 */
const styles = makeStyles(() => ({
  bar: {
    height: 30,
    paddingLeft: 15,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: colours.groundSoft,
  },
  name: { flex: 1, fontSize: 14, color: colours.greyDeep },
  more: { width: 40, height: 30, justifyContent: "center", alignItems: "center" },
  dots: { width: 18, height: 4 },
  note: {
    height: 90,
    paddingVertical: 30,
    lineHeight: 30,
    textAlign: "center",
    fontSize: 14,
    color: colours.greySoft,
  },
}));
