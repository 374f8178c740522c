/*
 * Draws the heading of one gateway's group: an arrow, the title and a line below. It keeps no
 * state, so a press only calls `onPress`, and the arrow turns when the caller passes the other
 * `open`.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import arrowDown from "../../images/arrowDown.png";
import arrowRight from "../../images/close_more.png";

interface Props {
  title: string;
  open: boolean;
  onPress(): void;
}

/** Opens and closes what is told of a gateway. */
export const GatewayHeader = ({ title, open, onPress }: Props) => (
  <Touch accessibilityState={{ expanded: open }} onPress={onPress}>
    <View style={styles.line}>
      <View style={styles.arrow}>
        <Image source={open ? arrowDown : arrowRight} style={open ? styles.down : styles.right} />
      </View>
      <Text style={styles.title}>{title}</Text>
    </View>
    <RowLine />
  </Touch>
);

/**
 * The arrow's column is 20 wide for both pictures, which are 12 and 7, so the title doesn't shift
 * when the group opens.
 */
const styles = makeStyles(() => ({
  line: { height: 44, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  arrow: { width: 20 },
  down: { width: 12, height: 7 },
  right: { width: 7, height: 13 },
  title: { fontSize: 16, color: colours.ink },
}));
