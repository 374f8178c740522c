/*
 * Joins a group's face and its buttons in a SwipeRow: a tap on the face opens the group, and a
 * slide by the buttons' width uncovers them. Each callback is handed the group itself, so a parent
 * can give the same functions to all its rows.
 */
import { useRef } from "react";
import { SwipeRow } from "../../../common/lists/SwipeRow";
import { Touch } from "../../../common/Touch";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { BUTTONS_WIDTH, GroupRowButtons } from "./GroupRowButtons";
import { GroupRowFace } from "./GroupRowFace";

interface Props {
  group: FamilyGroupRecord;
  leads: boolean;
  onOpen(group: FamilyGroupRecord): void;
  onRename(group: FamilyGroupRecord): void;
  onRemove(group: FamilyGroupRecord): unknown;
}

/** A family group. Slid to the left, its row uncovers what can be done with the group. */
export function FamilyGroupRow({ group, leads, onOpen, onRename, onRemove }: Props) {
  const row = useRef<SwipeRow>(null);
  const rename = () => {
    // Closed before the parent hears of the renaming. A removal doesn't close the row from here.
    row.current?.closeRow();
    onRename(group);
  };
  return (
    <SwipeRow
      ref={row}
      rightOpenValue={-BUTTONS_WIDTH}
      hidden={<GroupRowButtons leads={leads} onRename={rename} onRemove={() => onRemove(group)} />}
    >
      <Touch dim={1} onPress={() => onOpen(group)}>
        <GroupRowFace {...group} />
      </Touch>
    </SwipeRow>
  );
}
