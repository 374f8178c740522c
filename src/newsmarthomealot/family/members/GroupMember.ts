/** A person in a family group, or one who was found by a search. */
export interface GroupMember {
  userId: string;
  /** Who never chose a name has their phone number here. */
  username: string;
  icon?: string | null;
  /** In a group: 0 its leader, 1 a member. */
  identity?: number | string;
  /** In a group: 0 invited, 1 joined. */
  state?: number | string;
  /** Only of people who were found. */
  mobile?: string | null;
}

/** Ends a leader's list of members: the place of the next one. */
export interface AddMarker {
  tag: -1;
}

export const isAddMarker = (entry: GroupMember | AddMarker): entry is AddMarker => "tag" in entry;

/** Enough of the account to recognise a person, and too little to call them. */
export function shownPhone({ mobile }: GroupMember): string {
  const phone = mobile ?? "";
  return phone.length < 11 ? phone : `${phone.slice(0, 3)}*****${phone.slice(8, 11)}`;
}

export const shownName = (person: GroupMember): string =>
  person.username === person.mobile ? shownPhone(person) : person.username;
