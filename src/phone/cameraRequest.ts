import { PermissionsAndroid } from "react-native";

/** Android's own question, asked where it may still be; the answer is in Android's words. */
export const requestCamera = (): Promise<"granted" | "denied" | "never_ask_again"> =>
  PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA);
