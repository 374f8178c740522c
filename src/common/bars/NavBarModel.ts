import type { ImageSourcePropType, ImageStyle, StyleProp } from "react-native";

/** One item at the right of a title bar: shown whenever it has a picture or a text. */
export interface NavBarRightButton {
  title?: string;
  image?: ImageSourcePropType;
  imageSize?: StyleProp<ImageStyle>;
  hidden?: boolean;
  /** What a picture alone doesn't say to people who can't see it. */
  label?: string;
}

/** What a title bar shows. A screen replaces whole records in its constructor; a missing field counts as empty. */
export interface NavBarModel {
  /** `hidden` only takes away the default back arrow. */
  leftButton: { title?: string; image?: ImageSourcePropType; hidden?: boolean; leftTitle?: string };
  titleLabel: { title?: string; subTitle?: string; hidden?: boolean };
  rightButton1: NavBarRightButton;
  /** Stands left of `rightButton1`. */
  rightButton2: NavBarRightButton;
  bottomLine: { hidden?: boolean };
  navBackgroundColor: string;
}

export const emptyNavBar = (): NavBarModel => ({
  leftButton: { title: "", hidden: false, leftTitle: "" },
  titleLabel: { title: "", hidden: false },
  rightButton1: { title: "", hidden: true },
  rightButton2: { title: "", hidden: true },
  bottomLine: { hidden: false },
  navBackgroundColor: "white",
});
