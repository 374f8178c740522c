/*
 * Puts a head with a title and a close button on a PickSheet, which does the rest: the rows, the
 * tick and the shade.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import close from "../../images/ic_close.png";
import { colours } from "../colours";
import { Touch } from "../Touch";
import { type PickProps, PickSheet } from "./PickSheet";

/** Chooses a house, or whatever else can be told by a text. */
export function BottomPickerDialog({ dialogTitle, dialogOnCancel, ...props }: PickProps) {
  const head = (
    <View style={styles.head}>
      <Text style={styles.title}>{dialogTitle}</Text>
      <Touch accessibilityLabel="取消" style={styles.close} onPress={() => dialogOnCancel?.()}>
        <Image source={close} />
      </Touch>
    </View>
  );
  // The cross needs dialogOnCancel, so it was taken out of the other properties. Without passing
  // it on again, the shade and the back key would do nothing.
  return <PickSheet {...props} dialogOnCancel={dialogOnCancel} head={head} />;
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", backgroundColor: colours.groundSoft },
  title: { flex: 1, marginLeft: 15, fontSize: 16, color: colours.ink },
  close: { padding: 15 },
});
