import { StyleSheet, Text } from "react-native";
import { THEME } from "../../common/Theme";

interface Props {
  /** The merchant; without a name the community's own management is paid. */
  name?: string;
  /** What stands after the name. */
  end: string;
}

export const PayeeLine = ({ name, end }: Props) => (
  <Text style={styles.line}>
    向 <Text style={styles.name}>{name || "Corvane移动物业"}</Text>
    {end}
  </Text>
);

const styles = StyleSheet.create({
  line: { margin: 15, fontSize: 15, color: THEME.colorStyle.textColor },
  name: { fontWeight: "bold" },
});
