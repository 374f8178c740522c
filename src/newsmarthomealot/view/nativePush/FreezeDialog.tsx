/*
 * Draws a notice with two buttons around the service number and keeps no state of its own. It only
 * shows the grouped form of the number; dialling, closing and telling the home are left to the two
 * callbacks.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { HomeCard } from "../../components/HomeCard";
import { kServiceHotline } from "./serviceHotline";

interface Props {
  onCancel(): void;
  onCall(): void;
}

/** Tells a resident that their smart home is frozen, and whom to call. */
export function FreezeDialog({ onCancel, onCall }: Props) {
  return (
    <HomeCard
      low
      actions={[
        { text: "取消", onPress: onCancel },
        { text: "立即拨号", colour: colours.green, onPress: onCall },
      ]}
    >
      <Text style={styles.text}>
        为了您的财产安全，已临时冻结了您的智能家居使用权限，请拨打
        <Text style={styles.number}>{kServiceHotline.shown}</Text>
        联系客服处理
      </Text>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 26, color: colours.ink },
  number: { color: colours.green },
});
