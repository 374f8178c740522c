import { render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import type { Navigation, ScreenProps } from "../src/common/Navigation";
import { FB } from "../src/smartHome/FB";
import { inRoot } from "./kit";

/**
 * A screen of the smart home without any others around it. `opened` are those that it opens, with their parameters;
 * `left` hears how it closes.
 */
export function soleScreen(Screen: ComponentType<ScreenProps>, params: object = {}) {
  Object.assign(FB(), { aiotUserId: "aiot-1001", currentHomeGroup: { groupId: "group-home" } });
  const opened: [route: string, params: object][] = [];
  const left = jest.fn();
  const setOptions = jest.fn();
  const open = (route: string, given: object = {}) => void opened.push([route, given]);
  const navigation: Partial<Navigation> = {
    addListener: () => () => {},
    getState: () => ({ key: "", index: 0, routes: [], routeNames: [] }),
    navigate: open,
    push: open,
    canGoBack: () => true,
    isFocused: () => true,
    setOptions,
    pop: () => left("pop"),
    popToTop: () => left("popToTop"),
  };
  const props = { navigation, route: { key: "", name: "", params } } as ScreenProps;
  return { opened, left, setOptions, draw: () => render(<Screen {...props} />, inRoot) };
}
