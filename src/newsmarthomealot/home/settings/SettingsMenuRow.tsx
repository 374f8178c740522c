/*
 * Draws one row with a picture, a name, an arrow at the right end and a divider below. It handles
 * no press itself, so whatever renders it has to wrap it in something that does.
 */
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import closeMore from "../../images/close_more.png";
import { AIoTSettingsStyle as styles } from "./AIoTSettingsStyle";

interface Props {
  typeName: string;
  typeImage: ImageSourcePropType;
}

/** An entry of the settings menu. The page decides where it leads. */
export const SettingsMenuRow = ({ typeName, typeImage }: Props) => (
  <View style={styles.itemMainContainer}>
    <View style={styles.itemContainer}>
      <View style={styles.itemTextContainer}>
        <Image source={typeImage} style={styles.itemImage} />
        <Text style={styles.itemText}>{typeName}</Text>
      </View>
      <Image source={closeMore} style={styles.itemArray} />
    </View>
    <View style={styles.itemDivider} />
  </View>
);
