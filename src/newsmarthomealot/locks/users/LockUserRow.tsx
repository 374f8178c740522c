/*
 * Draws one line of the user list: a picture, the name cut to a single line, and a button that
 * hands the user back through onMore. It keeps no state; what the button leads to is up to the
 * list.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { HeadPicture } from "../../../common/widgets/HeadPicture";
import more from "../../images/ic_more_gray.png";
import type { WifiLockUser } from "../lock/lockRecords";

interface Props {
  user: WifiLockUser;
  onMore(user: WifiLockUser): void;
}

/** A fingerprint of a Wi-Fi lock, under the name of its owner. */
export const LockUserRow = ({ user, onMore }: Props) => (
  <View style={styles.row}>
    <HeadPicture size={44} />
    <Text numberOfLines={1} style={styles.name}>
      {user.userName}
    </Text>
    <Touch accessibilityLabel={`管理${user.userName}`} style={styles.more} onPress={() => onMore(user)}>
      <Image source={more} style={styles.dots} />
    </Touch>
  </View>
);

/**
 * The dots measure just 25 by 5, so the button stretches to the row's height and pads 15 on both
 * sides, giving 55 by 70 to touch.
 */
const styles = StyleSheet.create({
  row: { height: 70, flexDirection: "row", alignItems: "center", paddingLeft: 15, backgroundColor: "white" },
  name: { flex: 1, marginLeft: 12, fontSize: 16, color: colours.ink },
  more: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
  dots: { width: 25, height: 5 },
});
