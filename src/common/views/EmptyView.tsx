/*
 * Shows a picture with a sentence beneath it, centred across and placed from the top, on a ground
 * that fills the room its parent leaves. The defaults stand in only for a prop that is undefined,
 * so an empty `text` stays empty.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import openBox from "../../images/empyt_view.png";
import { colours } from "../colours";

interface Props {
  defaultImg?: ImageSourcePropType;
  text?: string;
}

/** An empty list, of messages unless told otherwise. */
export function EmptyView({ defaultImg = openBox, text = "暂无消息" }: Props) {
  return (
    <View style={styles.page}>
      <Image source={defaultImg} style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", backgroundColor: colours.lineFaint },
  picture: { width: 100, height: 80, marginTop: 102 },
  text: {
    marginTop: 6,
    marginHorizontal: 15,
    fontSize: 16,
    color: "rgb(159,159,159)",
    textAlign: "center",
  },
});
