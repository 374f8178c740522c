import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";

/** What the screens of the votes share: the ground, bands between their parts, and the bar at the bottom. */
export const communityVoteStyle = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
  band: { height: 10, backgroundColor: colours.ground },
  closingBand: { height: 20, backgroundColor: colours.ground },
  bar: {
    flexDirection: "row",
    height: 50 + ScreenUtil.getTabbarSafeHeight(),
    paddingBottom: ScreenUtil.getTabbarSafeHeight(),
    justifyContent: "center",
    alignItems: "center",
    borderTopWidth: 0.5,
    borderTopColor: colours.line,
    backgroundColor: "white",
  },
  barText: { fontSize: 16, color: colours.grey },
  chosen: { color: colours.green },
}));
