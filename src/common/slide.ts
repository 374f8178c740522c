import { LayoutAnimation } from "react-native";

/** Lets whatever the next drawing moves slide to its place. */
export const slide = (): void => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
