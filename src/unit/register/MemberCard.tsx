/*
 * Shows one person of a house, with a badge for resident or family, a masked identity number and a
 * button for registering a temperature. The long press calls `onRemove` for residents and family
 * alike, and it is the page that asks for confirmation and turns a resident's removal down.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import type { HouseholdMember } from "../HouseholdMember";
import { maskIdentityNumber } from "../personalNumbers";
import { isResident } from "./RegisteredHouse";

interface Props {
  member: HouseholdMember;
  onMeasure(member: HouseholdMember): void;
  /**
   * It takes no arguments, because HouseSection has already bound the house and the member.
   */
  onRemove(): void;
}

/** Somebody in a house. A long press removes them. */
export function MemberCard({ member, onMeasure, onRemove }: Props) {
  const { name, telephone, idCode } = member;
  // This picks the badge and its colours, and gives a screen reader the delete action for family
  // alone, as the page refuses to remove a resident.
  const isFamily = !isResident(member);
  return (
    // Were it one whole to a screen reader, its button couldn't be reached.
    <Pressable accessible={false} style={styles.card} onLongPress={onRemove}>
      <View
        accessible
        accessibilityActions={isFamily ? [{ name: "delete", label: "删除" }] : []}
        style={styles.person}
        onAccessibilityAction={onRemove}
      >
        <View style={styles.line}>
          <Text style={styles.name}>{name}</Text>
          <Text style={[styles.badge, isFamily && styles.relative]}>{isFamily ? "家属" : "住户"}</Text>
          <Text style={styles.phone}>{telephone}</Text>
        </View>
        <Text style={styles.number}>身份证:{maskIdentityNumber(idCode)}</Text>
      </View>
      <Touch style={styles.button} onPress={() => onMeasure(member)}>
        <Text style={styles.buttonText}>测温登记</Text>
      </Touch>
    </Pressable>
  );
}

/**
 * `relative` comes after `badge` in the style array and replaces just its two colours. The phone
 * number fills the rest of the line and keeps a width of at least 95, while a long name shrinks.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginHorizontal: 15, paddingVertical: 12, borderTopWidth: 0.5, borderColor: colours.line },
  person: { gap: 8 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flexShrink: 1, fontSize: 16, color: colours.ink },
  badge: {
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colours.green,
    fontSize: 11,
    color: colours.green,
  },
  relative: { borderColor: colours.azure, color: colours.azure },
  phone: { flex: 1, minWidth: 95, fontSize: 14, color: colours.greyDeep, textAlign: "right" },
  number: { fontSize: 14, color: colours.grey },
  button: {
    alignSelf: "flex-end",
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 4,
    backgroundColor: colours.green,
  },
  buttonText: { fontSize: 14, color: "white" },
});
