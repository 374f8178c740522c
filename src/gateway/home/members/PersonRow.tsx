import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { smartHomeStyle } from "../../../common/styles/smartHomeStyle";
import { HeadPicture } from "../../../common/widgets/HeadPicture";

interface Props {
  name: string;
  telephone: string;
  /** What they are to the house; whoever is none of these belongs to the family. */
  role?: "租客" | "业主" | "管理员" | "员工";
  isLastRow?: boolean;
  /** At the end of the row. */
  children: ReactNode;
}

/** Somebody with a name, a number and a tag for what they are. */
export function PersonRow({ name, telephone, role, isLastRow, children }: Props) {
  const paint = role ? colours.blue : colours.green;
  return (
    <View style={smartHomeStyle.detailMainContainer}>
      <View style={smartHomeStyle.detailContainer}>
        <HeadPicture size={30} style={smartHomeStyle.detailImage} />
        <View style={styles.texts}>
          <View style={styles.firstLine}>
            <Text numberOfLines={1} style={[smartHomeStyle.accountUserName, styles.name]}>
              {name}
            </Text>
            <Text style={[smartHomeStyle.accountUserType, { color: paint, borderColor: paint }]}>
              {role ?? "家属"}
            </Text>
          </View>
          <Text style={smartHomeStyle.accountPhoneNumber}>{telephone}</Text>
        </View>
        <View style={smartHomeStyle.deleteAccountContainer}>{children}</View>
      </View>
      {!isLastRow && <View style={smartHomeStyle.detailSeparatorLine} />}
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, marginRight: 10 },
  firstLine: { flexDirection: "row", alignItems: "center" },
  name: { flexShrink: 1 },
});
