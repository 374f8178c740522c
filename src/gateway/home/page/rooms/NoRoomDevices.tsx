import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import noDevice from "../../../../newsmarthomealot/images/noDevice.png";

/** An empty room. It fits into the little height that an empty list has. */
export const NoRoomDevices = () => (
  <View style={styles.room}>
    <Image source={noDevice} style={styles.picture} />
    <Text style={styles.text}>机智的“小设备们”等着加入哦</Text>
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: "center", justifyContent: "center", gap: 4 },
  picture: { width: 52, height: 52 },
  text: { fontSize: 13, color: colours.grey },
});
