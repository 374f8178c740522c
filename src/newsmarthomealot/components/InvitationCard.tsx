/*
 * Draws an invitation to a family group on a `HomeCard`: the inviter's picture and name, the
 * group, and the home where it is known. Both buttons report through `onAnswer`, while the cross
 * calls `onClose`. The card keeps no state, so whoever shows it must send the answer and take the
 * card away.
 */
import { Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { HeadPicture } from "../../common/widgets/HeadPicture";
import type { InviteRecord } from "../../smartHome/records";
import { HomeCard } from "./HomeCard";

interface Props {
  invitation: InviteRecord;
  /** Closes the card; the invitation stays unanswered. */
  onClose(): void;
  onAnswer(agreed: boolean): void;
  /** "同意" stands at the left. */
  agreeFirst?: boolean;
}

/** Asks whether the resident wants to join somebody's family group. */
export function InvitationCard({ invitation, onClose, onAnswer, agreeFirst }: Props) {
  const { username, icon, groupName, plot, room } = invitation;
  const agree = { text: "同意", colour: colours.green, onPress: () => onAnswer(true) };
  // Without a colour of its own, this button gets the grey that `HomeCard` falls back on.
  const refuse = { text: "拒绝", onPress: () => onAnswer(false) };
  // Either part may be missing: "3-" and "201" give "3-201", a missing plot gives "201", and with
  // neither the line is left out.
  const house = `${plot ?? ""}${room ?? ""}`;
  return (
    <HomeCard onClose={onClose} actions={agreeFirst ? [agree, refuse] : [refuse, agree]}>
      <HeadPicture address={icon} size={styles.head.width} />
      <Text style={styles.name}>{username}</Text>
      <Text style={styles.question}>邀请你加入用户组</Text>
      <Text style={styles.group}>{groupName}</Text>
      {house ? <Text style={styles.group}>{house}</Text> : null}
    </HomeCard>
  );
}

const styles = makeStyles(({ width }) => ({
  head: { width: 0.13 * width },
  name: { marginTop: 8, fontSize: 16, color: colours.ink, textAlign: "center" },
  question: { marginTop: 12, fontSize: 16, color: colours.ink },
  group: { marginTop: 6, fontSize: 14, color: colours.grey, textAlign: "center" },
}));
