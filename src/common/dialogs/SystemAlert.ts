import { Alert } from "react-native";

interface SystemAlert {
  title?: string;
  message?: string;
  /** One or two. Each closes the alert. */
  buttons: { text: string; onPress?(): void }[];
}

/** The phone's own alert, over whatever is shown. Only its buttons close it. */
export function systemAlert({ title = "", message, buttons }: SystemAlert): void {
  Alert.alert(title, message, buttons);
}
