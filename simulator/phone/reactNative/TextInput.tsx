import type { ComponentType } from "react";
import type { TextInputProps } from "react-native";
import { TextInput as BrowserTextInput } from "react-native-web";

/** The browser's text field, which by itself never tells that editing has ended. */
const Field: ComponentType<TextInputProps> = ({ onBlur, onEndEditing, ...props }) => (
  <BrowserTextInput
    {...props}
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
