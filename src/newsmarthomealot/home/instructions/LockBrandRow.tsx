/*
 * Draws a brand's name with an arrow at the right and a thin line below.
 */
import type { Ref } from "react";
import { Image, Text, View, type ViewProps } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import arrow from "../../images/close_more.png";

/**
 * The ref isn't picked out by name: it travels with the other view props to the outer View, so a
 * caller can reach or measure the whole row, line included.
 */
interface Props extends ViewProps {
  name: string;
  ref?: Ref<View>;
}

/** A lock's brand in a list. Everything besides the name goes to the outer view. */
export function LockBrandRow({ name, ...view }: Props) {
  return (
    <View {...view}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Image source={arrow} resizeMode="contain" style={styles.arrow} />
      </View>
      <View style={styles.line} />
    </View>
  );
}

/**
 * Only the name may shrink, so a long one is cut to a single line and the arrow keeps its place.
 */
const styles = makeStyles(() => ({
  row: {
    height: 44,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: colours.ink },
  arrow: { width: 7, height: 13, marginLeft: 10 },
  line: { height: 0.5, marginLeft: 15, backgroundColor: colours.lineSoft },
}));
