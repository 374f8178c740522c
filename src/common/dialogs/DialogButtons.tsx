/*
 * Lays a dialog's buttons out in one row that fills the given width, whatever their number. A tap
 * hands the whole button to the holder through the onPress property. The button's own handler
 * isn't called here, so the holder decides whether and when it runs.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { colours } from "../colours";
import { Touch } from "../Touch";

export interface DialogButton {
  txt: string;
  onPress?(): void;
  txtStyle?: StyleProp<TextStyle>;
  btnStyle?: StyleProp<ViewStyle>;
}

interface Props {
  buttons: readonly DialogButton[];
  /** What the buttons share evenly. */
  width: number;
  height: number;
  onPress(button: DialogButton): void;
}

const LINE = 0.5;

/** The buttons under a dialog's text, side by side with hairlines around them. */
export function DialogButtons({ buttons, width, height, onPress }: Props) {
  // Hairlines stand only between buttons, so there is one fewer of them than buttons. With a width
  // of 300 and two buttons, share is (300 - 0.5) / 2 = 149.75. A lone button gets the full width.
  const share = (width - LINE * (buttons.length - 1)) / buttons.length;
  return (
    <View style={styles.row}>
      {buttons.map((button, place) => {
        // Borders count within a width in React Native, so every button but the last gets LINE on
        // top: 150.25 + 149.75 = 300.
        const last = place === buttons.length - 1;
        return (
          <Touch
            key={place}
            style={[
              styles.button,
              { height, width: last ? share : share + LINE },
              !last && styles.line,
              button.btnStyle,
            ]}
            onPress={() => onPress(button)}
          >
            <Text numberOfLines={1} style={[styles.label, button.txtStyle]}>
              {button.txt}
            </Text>
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", borderTopWidth: LINE, borderColor: colours.line },
  button: { justifyContent: "center", alignItems: "center" },
  line: { borderRightWidth: LINE, borderColor: colours.line },
  label: { fontSize: 16, color: colours.ink },
});
