import { makeAutoObservable } from "mobx";
import type { ImageSourcePropType, StyleProp, TextStyle } from "react-native";
import { THEME } from "../../../../common/Theme";

/** All that the title bar of an infrared screen shows. The screen writes it, and the bar follows. */
export class StepBarStore {
  backgroundColor = THEME.colorStyle.titleBarBgColor;

  leftIco?: ImageSourcePropType = undefined;
  /** In place of the back arrow. A blank leaves the place empty. */
  leftItemText = "";
  onLeftItemClick?: () => void = undefined;

  title?: string = undefined;

  rightIco?: ImageSourcePropType = undefined;
  /** What the icon is called for those who can't see it. */
  rightLabel?: string = undefined;
  rightItemText?: string = undefined;
  /** While the promise that it returns is open, the item takes no second press. */
  onRightItemClick?: () => unknown = undefined;

  isDrawBottomLine = true;

  /** Where the screen stands among several steps; below 1 it stands alone, with its title in the middle. */
  step = 0;
  maxStep = 0;

  /** What the screen goes back to when its mode changes. */
  defaultRightIco?: ImageSourcePropType = undefined;
  defaultTitle?: string = undefined;

  leftItemStyle?: StyleProp<TextStyle> = undefined;
  titleStyle?: StyleProp<TextStyle> = undefined;
  rightItemStyle?: StyleProp<TextStyle> = undefined;

  constructor() {
    makeAutoObservable(this, undefined, { deep: false });
  }

  get hasSteps(): boolean {
    return this.step >= 1 && this.maxStep >= 1;
  }

  update(change: Partial<Omit<StepBarStore, "hasSteps" | "update">>): void {
    Object.assign(this, change);
  }
}
