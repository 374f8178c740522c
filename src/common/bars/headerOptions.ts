import type { StackNavigationOptions } from "@react-navigation/stack";
import { colours } from "../colours";
import { ScreenUtil } from "../ScreenUtil";
import { THEME } from "../Theme";

/** The community header's look: the height and the line that the screens' own title bars have. */
export const headerOptions = (): StackNavigationOptions => ({
  headerStatusBarHeight: ScreenUtil.getTopHeight(),
  headerStyle: {
    height: ScreenUtil.getStateBarHeight(),
    backgroundColor: THEME.colorStyle.titleBarBgColor,
    borderBottomWidth: 0.5,
    borderBottomColor: colours.line,
    elevation: 0,
    boxShadow: "none",
  },
  headerTitleStyle: {
    fontSize: THEME.fontSizeStyle.larger,
    fontWeight: "bold",
    color: THEME.colorStyle.textColor,
  },
});
