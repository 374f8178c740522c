/*
 * Shows a hint while nothing is typed, and after that one star for each digit, so the password
 * itself is never drawn.
 */
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

interface Props {
  password: string;
  /** Above the marks. */
  topDistance?: number;
}

/** How many digits of a lock's password have been typed. */
export function DoorLockPassItem({ password, topDistance }: Props) {
  if (!password) return <Text style={styles.hint}>请输入4-10位数字密码</Text>;
  // Grouped into one accessible element, so that a screen reader tells the count instead of
  // reading star after star.
  return (
    <View
      accessible
      accessibilityLabel={`已输入${password.length}位`}
      style={[styles.marks, { marginTop: topDistance }]}
    >
      {Array.from(password, (_, place) => (
        <Text key={place} style={styles.mark}>
          *
        </Text>
      ))}
    </View>
  );
}

/**
 * `topDistance` moves only the marks; the hint keeps its own 15.
 */
const styles = makeStyles(() => ({
  hint: {
    height: 35,
    lineHeight: 35,
    marginTop: 15,
    fontSize: 16,
    textAlign: "center",
    color: colours.grey,
  },
  marks: { height: 35, flexDirection: "row", justifyContent: "center", gap: 12 },
  mark: { width: 13, height: 35, lineHeight: 35, fontSize: 25, textAlign: "center", color: colours.ink },
}));
