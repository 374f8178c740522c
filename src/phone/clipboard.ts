import Clipboard from "@react-native-clipboard/clipboard";

/** The text that the resident can paste in any app. */
export const clipboard = { copy: (text: string): void => Clipboard.setString(text) };
