/*
 * Draws one white card: the picture, the name and a green button that calls `onEdit`. It keeps no
 * state and loads nothing, so whoever renders it decides which device it stands for and where the
 * button leads.
 */
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";

interface Props {
  /**
   * Without one the 50 by 50 space stays, so that the names in a list still line up.
   */
  icon?: ImageSourcePropType;
  name?: string;
  onEdit(): void;
}

/** A device that has just been added, with the way to its settings. */
export const AddedDeviceRow = ({ icon, name, onEdit }: Props) => (
  <View style={styles.card}>
    <Image source={icon} style={styles.icon} />
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    <Touch style={styles.edit} onPress={onEdit}>
      <Text style={styles.editText}>前往修改设备信息</Text>
    </Touch>
  </View>
);

const styles = makeStyles(({ width }) => {
  // The name and the button's text share this size. A width of 320 gives 13, and 360 gives 16, so
  // that the button leaves the name some room on a narrow phone.
  const fontSize = width < 321 ? 13 : 16;
  return {
    card: {
      height: 60,
      flexDirection: "row",
      alignItems: "center",
      gap: 10,
      marginTop: 10,
      marginHorizontal: 15,
      paddingHorizontal: 10,
      borderRadius: 5,
      backgroundColor: "white",
    },
    icon: { width: 50, height: 50 },
    name: { flex: 1, fontSize, color: colours.ink },
    edit: { padding: 5, borderRadius: 5, backgroundColor: colours.green },
    editText: { fontSize, color: "white" },
  };
});
