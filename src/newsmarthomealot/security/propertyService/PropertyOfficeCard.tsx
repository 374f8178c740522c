/*
 * Derives three appearances from one optional value. Without an office there is a retry line, with
 * a phone the number and a call button, and with an office that has no phone a hint and a button
 * that merely acknowledges. The button stays in all three, so a failed request doesn't lock
 * anybody in. An empty phone counts like null or a missing one, because the tests are for
 * truthiness.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { RetryLine } from "../../../common/views/RetryLine";
import phonePicture from "../../images/contactProperty.png";

interface Props {
  villageName: string;
  /** None when it couldn't be asked for. */
  office?: { phone?: string | null };
  /**
   * Offered only while office is missing; the line goes once the caller passes an office, even one
   * without a phone.
   */
  onRetry(): unknown;
  /** Calls the office, or closes the card where there is no number. */
  onPress(): void;
}

/** How the property office of the group's house is reached. */
export const PropertyOfficeCard = ({ villageName, office, onRetry, onPress }: Props) => (
  <View style={styles.card}>
    <Text style={styles.text}>{villageName}</Text>
    <Text style={styles.text}>小区物业电话</Text>
    {office ? (
      <Text style={office.phone ? styles.number : styles.none}>{office.phone || "物业未录入联系电话"}</Text>
    ) : (
      <RetryLine text="加载失败" onRetry={onRetry} />
    )}
    <Touch style={styles.button} onPress={onPress}>
      {office?.phone ? <Image source={phonePicture} style={styles.phone} /> : null}
      <Text style={styles.buttonText}>{office?.phone ? "联系物业" : "我知道了"}</Text>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 10, padding: 24 },
  text: { fontSize: 16, color: colours.ink, textAlign: "center" },
  number: { marginVertical: 8, fontSize: 24, color: colours.green },
  none: { marginVertical: 12, fontSize: 14, color: colours.grey },
  button: {
    minWidth: 160,
    height: 40,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 8,
    borderWidth: 1,
    borderColor: colours.green,
    borderRadius: 20,
  },
  phone: { width: 18, height: 18 },
  buttonText: { fontSize: 15, color: colours.green },
});
