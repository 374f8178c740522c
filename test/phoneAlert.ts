import type { AlertButton, AlertStatic } from "react-native";

interface OpenAlert {
  text: string;
  buttons: AlertButton[];
}

/** The phone's own alerts, the newest last. */
export const openAlerts: OpenAlert[] = [];

/** Takes the place of the phone's alert in tests, where `tap` of the kit presses its buttons. */
export const Alert: Pick<AlertStatic, "alert"> = {
  alert(title, message, buttons = [{ text: "OK" }]) {
    openAlerts.push({ text: [title, message].filter(Boolean).join("\n"), buttons });
  },
};
