import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

/** The stack on screen, for code outside a screen that asks for the current route. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
