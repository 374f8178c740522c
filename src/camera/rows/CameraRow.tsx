import type { ReactNode } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { OptionalTouch } from "../../common/buttons/OptionalTouch";
import { colours } from "../../common/colours";
import { RowLine } from "../../common/rows/RowLine";
import arrow from "../../images/close_more.png";

interface Props {
  name: string;
  value?: string;
  /** An arrow at the end says that the row leads on; its value is dark then. */
  leadsOn?: boolean;
  /** Without it the row takes no taps, and one that leads on is dim. */
  onPress?(): unknown;
  /** Between the name and the value. */
  children?: ReactNode;
}

/** What all rows of a camera's settings have in common. */
export const CameraRow = ({ name, value, leadsOn, onPress, children }: Props) => (
  <OptionalTouch style={styles.row} onPress={onPress}>
    <View style={[styles.content, leadsOn && !onPress && styles.closed]}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.end}>
        {children}
        {value !== undefined && (
          <Text
            numberOfLines={1}
            style={[styles.value, leadsOn && styles.dark, children != null && styles.steady]}
          >
            {value}
          </Text>
        )}
        {leadsOn && <Image source={arrow} />}
      </View>
    </View>
    <RowLine start={15} />
  </OptionalTouch>
);

const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: { height: 50, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 15 },
  closed: { opacity: 0.4 },
  name: { fontSize: 16, color: colours.ink },
  end: { flex: 1, flexDirection: "row", justifyContent: "flex-end", alignItems: "center", gap: 8 },
  value: { flexShrink: 1, fontSize: 16, color: colours.grey },
  dark: { color: colours.ink },
  // A slider stays in its place while its value grows longer.
  steady: { minWidth: 60, flexShrink: 0, textAlign: "right" },
});
