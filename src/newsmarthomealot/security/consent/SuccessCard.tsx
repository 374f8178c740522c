import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import success from "../../images/add_device_success.png";
import { ServiceLine } from "./ServiceLine";

interface Props {
  title: string;
  lead: string;
  service: string;
  note?: string;
}

/** The good news that a service of the estate runs now, or has ended. It has no button: a tap beside it closes it. */
export const SuccessCard = ({ title, lead, service, note }: Props) => (
  <View style={styles.content}>
    <Image source={success} resizeMode="contain" style={styles.picture} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{lead}</Text>
    <ServiceLine text={service} />
    {note && <Text style={styles.note}>{note}</Text>}
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 12, paddingVertical: 28, paddingHorizontal: 10 },
  picture: { width: 80, height: 60 },
  title: { fontSize: 18, fontWeight: "500", color: colours.green },
  text: { fontSize: 14, color: colours.greyDeep, textAlign: "center" },
  note: { fontSize: 12, lineHeight: 18, color: colours.grey, textAlign: "center" },
});
