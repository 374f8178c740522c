/*
 * Draws one house as a section: a head that loads the members when tapped, hints for a failed load
 * or an empty house, a card for each member and a button for adding family. What it shows comes
 * from the RegisteredHouse, which it observes, so it redraws when an answer arrives. It changes
 * nothing itself, but hands each action to the page through a callback.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import arrow from "../../images/close_more.png";
import type { HouseholdMember } from "../HouseholdMember";
import building from "./images/building.png";
import { MemberCard } from "./MemberCard";
import { isResident, type RegisteredHouse } from "./RegisteredHouse";

/**
 * The result is ignored here, and `unknown` admits async functions as well as plain ones.
 */
type Step = (house: RegisteredHouse) => unknown;

interface Props {
  house: RegisteredHouse;
  onLoad: Step;
  onRegister: Step;
  onAdd: Step;
  onMeasure(member: HouseholdMember): void;
  onRemove(house: RegisteredHouse, member: HouseholdMember): void;
}

/** A house with its people. A tap on its name loads them. */
export const HouseSection = observer(function HouseSection(props: Props) {
  const { house, onLoad, onRegister, onAdd, onMeasure, onRemove } = props;
  const { unit_name, building_name, room_name } = house.house;
  // Before the first answer `data` is undefined, and the empty array keeps the add button away and
  // the arrow unturned. The line about deleting stays away as well, since `every` is true for an
  // empty array. It is also true for a resident living alone; one relative is enough to bring the
  // line up.
  const { data: members = [], hasFailed } = house.members;
  return (
    <View style={styles.section}>
      <Touch style={styles.head} onPress={() => onLoad(house)}>
        <Image source={building} />
        <View style={styles.names}>
          <Text style={styles.community}>{unit_name}</Text>
          <Text style={styles.room}>
            {building_name}
            {room_name}
          </Text>
        </View>
        <Image source={arrow} style={members.length > 0 && styles.open} />
      </Touch>
      {hasFailed && <Hint text="加载失败，点击重试" onPress={() => onLoad(house)} />}
      {house.isEmpty && <Hint text="暂无登记成员，点击登记住户" onPress={() => onRegister(house)} />}
      {members.map(member => (
        <MemberCard
          key={member.id}
          member={member}
          onMeasure={onMeasure}
          onRemove={() => onRemove(house, member)}
        />
      ))}
      {members.length > 0 && (
        <Touch style={styles.add} onPress={() => onAdd(house)}>
          <Text style={styles.addText}>+添加家属</Text>
        </Touch>
      )}
      {!members.every(isResident) && <Text style={styles.hint}>长按家属可删除</Text>}
    </View>
  );
});

/**
 * This is defined below HouseSection, yet ready in time, because it is looked up only during a
 * render, when the whole module has already run.
 */
const Hint = ({ text, onPress }: { text: string; onPress(): unknown }) => (
  <Touch onPress={onPress}>
    <Text style={styles.hint}>{text}</Text>
  </Touch>
);

/**
 * `hint` serves the tappable hints and the plain line about deleting alike. The head has a minimum
 * height instead of a fixed one, so longer names can make it grow.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 10, marginHorizontal: 10, borderRadius: 8, backgroundColor: "white" },
  head: { minHeight: 64, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 15 },
  names: { flex: 1, gap: 4, paddingVertical: 10 },
  community: { fontSize: 16, fontWeight: "bold", color: colours.ink },
  room: { fontSize: 14, color: colours.greyDeep },
  open: { transform: [{ rotate: "90deg" }] },
  hint: { paddingBottom: 16, fontSize: 13, color: colours.grey, textAlign: "center" },
  add: { minHeight: 48, justifyContent: "center", alignItems: "center" },
  addText: { fontSize: 15, color: colours.green },
});
