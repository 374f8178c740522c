/*
 * Draws one masked field for each entry. The texts are held by the opener, and only whether a text
 * is shown is held here. A change hands out a copy of the whole record with one id replaced, so
 * the opener has to store it and pass it in again.
 */
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { MaskedField } from "../../common/textInput/MaskedField";

interface Props<Id extends string> {
  entries: readonly { id: Id; label: string; placeholder: string }[];
  typed: Record<Id, string>;
  onType(typed: Record<Id, string>): void;
}

/** Passwords beneath each other. The keyboard leads from each to the next. */
export function PasswordFields<Id extends string>({ entries, typed, onType }: Props<Id>) {
  // By id; one that isn't in it yet counts as masked.
  const [shown, setShown] = useState<Record<string, boolean>>({});
  // By place, so that a field can find the one after it. A ref is enough, as nothing drawn depends
  // on it.
  const fields = useRef<(TextInput | null)[]>([]).current;
  return entries.map(({ id, label, placeholder }, place) => {
    // Of two entries, the first keeps the keyboard up and focuses `fields[1]`; the second puts it
    // away, and `fields[2]` is undefined, so nothing takes the focus.
    const isLast = place === entries.length - 1;
    return (
      <MaskedField
        key={id}
        ref={field => {
          fields[place] = field;
        }}
        label={label}
        placeholder={placeholder}
        autoFocus={place === 0}
        returnKeyType={isLast ? "done" : "next"}
        submitBehavior={isLast ? "blurAndSubmit" : "submit"}
        value={typed[id]}
        shown={shown[id] ?? false}
        onToggle={() => setShown({ ...shown, [id]: !shown[id] })}
        onChangeText={text => onType({ ...typed, [id]: text })}
        onSubmitEditing={() => fields[place + 1]?.focus()}
      />
    );
  });
}
