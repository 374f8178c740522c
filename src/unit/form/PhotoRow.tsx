import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import type { Navigation } from "../../common/Navigation";
import type { FormPhotos } from "../../common/photos/FormPhotos";
import { PhotoSection } from "../../common/photos/PhotoSection";
import { RowLabel } from "../../common/rows/RowLabel";

interface Props {
  label: string;
  required?: boolean;
  /** Small, beside the label. */
  note?: string;
  photos: FormPhotos;
  navigation: Pick<Navigation, "navigate">;
}

/** A row of a form for photos. The sheet that they come from lies over the form, as `PhotoSection` says. */
export const PhotoRow = ({ label, required, note, photos, navigation }: Props) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <RowLabel required={required} label={label} />
      <Text style={styles.note}>{note}</Text>
    </View>
    <PhotoSection photos={photos} navigation={navigation} label="" />
  </View>
);

const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  label: { flexDirection: "row", alignItems: "center", gap: 8, paddingTop: 14, paddingHorizontal: 15 },
  note: { flex: 1, fontSize: 12, color: colours.grey },
});
