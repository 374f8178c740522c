import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { OptionalTouch } from "./OptionalTouch";

interface Props {
  btnName?: string;
  /** Colours the pill, as a rule by a status. */
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Changes nothing: the pill looks the same while pressed. */
  underlayColor?: string;
  onPress?(): unknown;
}

/** A small pill with a text: a status, or a button. */
export function CustomRadiusBtn({ btnName = "", btnStyle, textStyle, onPress }: Props) {
  return (
    <View style={styles.row}>
      <OptionalTouch dim={1} onPress={onPress}>
        <View style={[styles.pill, btnStyle]}>
          <Text style={[styles.text, textStyle]}>{btnName}</Text>
        </View>
      </OptionalTouch>
    </View>
  );
}

const styles = makeStyles(({ os, pixelRatio }) => ({
  row: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  pill: {
    minHeight: 20,
    borderRadius: 10,
    borderWidth: (os === "ios" ? 1 : 1.5) / pixelRatio,
    borderColor: colours.orangeSoft,
    backgroundColor: colours.orangeSoft,
  },
  text: { marginVertical: 1.5, marginHorizontal: 7, fontSize: 12, color: "#ffffff" },
}));
