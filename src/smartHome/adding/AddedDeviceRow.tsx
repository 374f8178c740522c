import { type ImageSourcePropType, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { SmartCommonListCell } from "../../common/rows/SmartCommonListCell";

interface Props {
  icon?: ImageSourcePropType;
  name?: string;
  onEdit(): void;
}

/** A device that has just been added, with the way to its settings. */
export const AddedDeviceRow = ({ icon, name, onEdit }: Props) => (
  <SmartCommonListCell
    style={styles.row}
    bgViewStyle={styles.card}
    cellDividerHiden
    icon={icon}
    title={name}
    rightCustomView={<Text style={styles.edit}>前往修改设备信息</Text>}
    rightViewCilck={onEdit}
  />
);

const styles = StyleSheet.create({
  row: { height: 70, paddingTop: 10, paddingHorizontal: 15, backgroundColor: "transparent" },
  card: {
    height: 60,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 5,
    backgroundColor: "white",
  },
  edit: {
    marginRight: 10,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 4,
    overflow: "hidden",
    fontSize: 12,
    color: "white",
    backgroundColor: colours.green,
  },
});
