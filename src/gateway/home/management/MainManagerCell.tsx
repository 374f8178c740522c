import { Image, type ImageSourcePropType, StyleSheet, Text, View, type ViewProps } from "react-native";
import { colours } from "../../../common/colours";
import arrow from "../../../images/close_more.png";
import plus from "../../../newsmarthomealot/images/deviceAdd.png";

/** Properties beyond these go to the cell's box. */
interface Props extends ViewProps {
  typeName: string;
  typeImage: ImageSourcePropType;
  /** The entry's position. The first one adds something and stands apart. */
  rowID: number;
}

/** An entry of the management menu. The page decides where it leads. */
export function MainManagerCell({ typeName, typeImage, rowID, style, ...box }: Props) {
  const isFirst = rowID === 0;
  return (
    <View {...box} style={[isFirst && styles.band, style]}>
      <View style={styles.row}>
        <Image source={typeImage} style={styles.picture} />
        <Text style={styles.name}>{typeName}</Text>
        <Image source={isFirst ? plus : arrow} style={isFirst ? styles.plus : styles.arrow} />
      </View>
      {!isFirst && <View style={styles.divider} />}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 10, backgroundColor: colours.groundSoft },
  row: { height: 50, flexDirection: "row", alignItems: "center", backgroundColor: "white" },
  picture: { width: 24, height: 24, marginLeft: 15 },
  name: { flex: 1, marginHorizontal: 12, fontSize: 16, color: colours.ink },
  plus: { width: 18, height: 18, marginRight: 15 },
  arrow: { width: 7, height: 13, marginRight: 15 },
  divider: { height: 0.5, marginLeft: 15, backgroundColor: colours.line },
});
