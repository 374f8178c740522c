import { type Ref, useState } from "react";
import { TextInput, type TextInputProps } from "react-native";
import { isAndroid } from "../phone/device";

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/**
 * A text field whose `maxLength` counts characters, and whose holder may leave some out. On an iPhone letters, or the
 * marks of nine keys, stand in the field until a character has been chosen for them: it counts those, too, and would take
 * no more of them than that, and whatever changes them meanwhile leaves none to choose.
 */
export function TextField(props: Props) {
  const { keyboardType = "default", secureTextEntry } = props;
  const takesChinese = keyboardType === "default" && !secureTextEntry;
  return isAndroid() || !takesChinese ? <TextInput {...props} /> : <ComposingField {...props} />;
}

/** What Chinese keyboards write at first: letters and what parts them, the marks of nine keys, strokes. */
const unfinished = /[a-z'\s\u278a-\u2793\u31c0-\u31e3一丨丿丶乛]/gi;
/** Those among them that no text has. */
const nineKeys = /[\u278a-\u2793]/g;

/** Shows all that is typed as long as it can still become short enough. The holder never gets more than it allows. */
function ComposingField({
  maxLength = Number.POSITIVE_INFINITY,
  value,
  onChangeText,
  onEndEditing,
  ...field
}: Props) {
  const [typed, setTyped] = useState<string>();
  /** Leaves no half of an emoji at the end. */
  const cut = (text: string) =>
    text
      .replace(nineKeys, "")
      .slice(0, maxLength)
      .replace(/[\ud800-\udbff]$/, "");
  const isLatest = typed !== undefined && (value === undefined || value === cut(typed));
  return (
    <TextInput
      {...field}
      value={isLatest ? typed : value}
      onChangeText={text => {
        setTyped(text.replace(unfinished, "").length > maxLength ? cut(text) : text);
        onChangeText?.(cut(text));
      }}
      onEndEditing={event => {
        const { nativeEvent } = event;
        // A name from elsewhere may be longer, and stays as it is until it is changed.
        const text = nativeEvent.text === value ? value : cut(nativeEvent.text);
        setTyped(text);
        onEndEditing?.({ ...event, nativeEvent: { ...nativeEvent, text } });
      }}
    />
  );
}
