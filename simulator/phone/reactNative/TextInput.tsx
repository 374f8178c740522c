import type { ComponentType } from "react";
import type { TextInputProps } from "react-native";
import { TextInput as BrowserTextInput } from "react-native-web";
import { isAndroid } from "../../../src/phone/device";

/** The browser's text field, which by itself never tells that editing has ended. */
const Field: ComponentType<TextInputProps> = ({ onBlur, onEndEditing, onChangeText, ...props }) => (
  <BrowserTextInput
    {...props}
    // A browser lets letters that are still to become characters go beyond `maxLength`. An iPhone takes none of them.
    onChangeText={text => onChangeText?.(isAndroid() ? text : text.slice(0, props.maxLength))}
    onBlur={event => {
      onBlur?.(event);
      const { value } = event.target as unknown as HTMLInputElement;
      onEndEditing?.({ ...event, nativeEvent: { ...event.nativeEvent, text: value } });
    }}
  />
);

/** Navigators ask which field has the focus. */
const State = {
  currentlyFocusedInput: () => {
    const { activeElement } = document;
    return activeElement?.matches("input, textarea") ? activeElement : null;
  },
};

export const TextInput = Object.assign(Field, { State });
