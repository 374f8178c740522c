/*
 * Holds the styles that the head and the house chooser share, worked out from the system, its
 * version and the height of the phone. The head's top padding is the delicate part, as it has to
 * clear the status bar and a notch.
 */
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";

/** The home's head, and the list of houses that drops down from it. */
export const feebiSmartHomeStyle = makeStyles(({ os, apiLevel, height }) => {
  // True on iOS at any version, and on Android from API level 20 on. Otherwise the head gets no
  // top padding and `notch` goes unused.
  const isUnderStatusBar = os === "ios" || apiLevel > 19;
  // A notch leaves 8 points of its height to the head.
  const notch = Math.max(0, ScreenUtil.getSafeTopOffset() - 8);
  // A safe offset of 44 gives a notch of 36 and a padding of 23 + 36 = 59; an offset of 8 or less
  // leaves 23. The head's height has to stay equal to the free strip in `HouseChooser`, which
  // takes it from `getStateBarHeight` too.
  return {
    head: {
      height: ScreenUtil.getStateBarHeight(),
      paddingTop: isUnderStatusBar ? 23 + notch : 0,
      flexDirection: "row",
      alignItems: "center",
      borderBottomWidth: 0.5,
      borderColor: colours.line,
      backgroundColor: "white",
    },
    house: { flex: 1, height: "100%", flexDirection: "row", alignItems: "center" },
    houseIcon: { width: 20, height: 20, marginRight: 6 },
    houseName: { flexShrink: 1, fontSize: 16, color: colours.ink },
    controls: { flexDirection: "row", alignItems: "center", paddingRight: 12 },
    join: {
      marginLeft: 4,
      paddingHorizontal: 8,
      paddingVertical: 4,
      borderWidth: 0.5,
      borderRadius: 3,
      borderColor: colours.green,
    },
    joinText: { fontSize: 13, color: colours.green },

    chooserRest: { flex: 1, backgroundColor: colours.shade },
    chooserList: { flexGrow: 0, maxHeight: 0.3 * height, backgroundColor: "white" },
    chooserRows: { paddingVertical: 0.01 * height },
    chooserBelow: { flex: 1 },

    menuText: { fontSize: 15, color: colours.ink },
    moreDevices: {
      alignSelf: "center",
      marginVertical: 20,
      paddingHorizontal: 16,
      paddingVertical: 9,
      borderWidth: 0.5,
      borderRadius: 4,
      borderColor: colours.green,
    },
    moreDevicesText: { fontSize: 14, color: colours.green },
  };
});
