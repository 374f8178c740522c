import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";

/** What lies beneath the hold button. The layer over the screen leaves the same room, and so draws the button in place. */
export const holdPlace = makeStyles(() => ({
  beneath: {
    height: 64 + ScreenUtil.getTabbarSafeHeight(),
    paddingBottom: ScreenUtil.getTabbarSafeHeight(),
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
  },
}));
