/*
 * Builds one style sheet for many screens from a few shared fragments and the width and height
 * handed to the callback. The constants at the top hold what doesn't depend on the size; the
 * callback spreads them into named styles and adds sizes, some fixed and some scaled. In a spread
 * the later key wins, so an entry's own values must stand after the fragment that they override. A
 * change to a fragment reaches each style that spreads it.
 */
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

/**
 * The side margin of panels, inset lines and pinned parts. Full-width boxes subtract it too, once
 * or twice, so 375 leaves 360 or 345.
 */
const SIDE = 15;

/**
 * Without `as const` the direction would widen to `string`, which React Native's style types
 * refuse.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
const middle = { justifyContent: "center", alignItems: "center" } as const;
/**
 * Has no direction of its own: a style that lays its children side by side spreads `row` as well.
 */
const panel = { paddingHorizontal: SIDE, backgroundColor: "white" };
const text = { fontSize: 16, color: colours.ink };
const hint = { fontSize: 14, color: colours.grey };
const detail = { marginTop: 4, fontSize: 12, color: colours.grey };
/**
 * Has no width, so it relies on a parent that stretches it or on the style that spreads it. Some
 * heights count on the 0.5: a row of 60 holds content of 59.5 and its line, a header of 44.5 holds
 * 44 and its line.
 */
const line = { height: 0.5, backgroundColor: colours.line };
/**
 * Where a style also sets a width, that has to be `width - SIDE`: at 375 the line starts at 15, is
 * 360 long and ends at the edge. The full width would stick out by 15.
 */
const insetLine = { ...line, marginLeft: SIDE };
/**
 * The radius is half of the side, 37.5 of 75; change both together or it is no longer round. The
 * border's colour comes from the style that spreads it.
 */
const circle = { ...middle, width: 75, height: 75, borderWidth: 0.5, borderRadius: 37.5 };
/**
 * Top and bottom at 0 stretch it over the parent's full height, so that `alignItems` centres its
 * content vertically. Being absolute, it takes no room in the row, and a long text beside it can
 * run beneath it.
 */
const pinnedRight = { ...row, position: "absolute", top: 0, bottom: 0, right: SIDE } as const;
/**
 * Shows no border until the style that spreads it sets `borderWidth`: 0.5 for the small button, 1
 * for the wide one.
 */
const greenFrame = { ...middle, borderRadius: 4, borderColor: colours.green };

/** What the lists and forms of the gateway's screens look like, by what they are about. */
export const feebiCommonStyle = makeStyles(({ width, height }) => {
  // The 64 is taken off unscaled: a height of 667 leaves 603, one of 736 leaves 672.
  const page = { width, height: height - 64 };
  // Both factors are 1 at 375 by 667. At a width of 414 `wide` is 1.104, so the password's line is
  // 414 - 110.4 = 303.6 long.
  const wide = width / 375;
  // Scales the height of the lock's keys apart from their width: at 736 it is about 1.103, and a
  // key of 90 becomes about 99. Three keys of `width / 3` fill a line exactly, so a margin on them
  // would wrap the third.
  const high = height / 667;
  return {
    hostSectionHeader: { ...middle, height: 131, backgroundColor: "white" },
    hostIconCircle: { ...circle, borderColor: colours.line },

    defensePageContainer: page,
    defenseMainContainer: { backgroundColor: "white" },
    defenseMiddleContainer: { ...row, ...panel, paddingVertical: 8 },
    defenseImage: { width: 55, height: 60, resizeMode: "contain" },
    defenseSubContainer: { flex: 1, marginLeft: 10 },
    defenseOnLineContainer: {
      marginLeft: 8,
      paddingHorizontal: 4,
      borderWidth: 0.5,
      borderRadius: 2,
      borderColor: colours.green,
    },
    defenseDeviceName: text,
    defenseOnline: { fontSize: 12, color: colours.green },
    defenseRoomName: detail,
    defenseSwitchStyle: { marginLeft: 10 },
    defenseSeparatorLine: insetLine,

    memberMainContainer: { height: page.height },

    sceneStateContainer: { ...row, ...panel, height: 44 },
    sceneTopContainer: {
      ...row,
      height: 44,
      justifyContent: "space-between",
      paddingHorizontal: SIDE,
    },
    sceneStateName: hint,
    scenceDeviceIsSelect: { position: "absolute", top: SIDE, right: SIDE, width: 20, height: 13 },
    sceneSperatorLine: { ...insetLine, width: width - SIDE },
    scenceDeviceControl: hint,
    scenceConfigureLine: insetLine,
    scenceDeviceSubContainer: { flex: 1, marginLeft: 10 },

    doorLockMainContainer: { ...panel, flexGrow: 1 },
    doorLockMainTitle: { ...text, marginTop: SIDE, fontWeight: "bold" },
    doorLockStep1Title: { ...text, marginTop: SIDE },
    doorLockStep1Content: { ...hint, marginTop: 8, lineHeight: 20 },
    doorLockContentHilight: { color: colours.green },
    doorLockImage: { width: width - 2 * SIDE, marginTop: SIDE, resizeMode: "contain" },
    doorLockStep2Title: { ...text, marginTop: SIDE },
    doorLockContentHilight2: { color: colours.orange },

    doorLockInputMainContainer: { flex: 1, alignItems: "center", backgroundColor: "white" },
    doorLockIcon: { width: 50, height: 50 },
    doorLockHint: { marginTop: 10 },
    doorLockPassword: { ...row, height: 35 },
    doorLockHintText: hint,
    doorLockSeparatorLine: { ...line, width: width - 100 * wide },
    doorLockGridContainer: { width, marginTop: 15 * high },
    doorLockKeyGrid: { flexDirection: "row", flexWrap: "wrap" },
    doorLockCellContainer: { ...middle, width: width / 3, height: 90 * high },
    doorLockPassItemContainer: { ...middle, width: 13, height: 35 },
    doorLockPassText: text,

    doorLockTypeHeader: { height: 44, justifyContent: "center", paddingHorizontal: SIDE },
    doorLockTypeText: hint,
    doorTypeMainContainer: { height: 44, backgroundColor: "white" },
    doorTypeInfoContainer: { ...row, flex: 1, paddingHorizontal: SIDE },
    doorTypeName: { ...text, flex: 1 },

    timingMainContainer: { flex: 1 },
    itemMainContainer: { height: 60, backgroundColor: "white" },
    itemContainer: { ...row, height: 59.5, paddingHorizontal: SIDE },
    itemImage: { width: 50, height: 50, resizeMode: "contain" },
    itemSubContainer: { flex: 1, marginLeft: 10 },
    itemDeviceName: text,
    itemDeviceRoom: detail,
    itemStateContainer: pinnedRight,
    itemIconContainer: middle,
    itemDeleteIcon: { width: 20, height: 20 },
    itemDivider: { ...insetLine, width: width - SIDE },
    itemDeviceMainContainer: { height: 90 },
    itemDeviceContainer: { ...panel, height: 75, justifyContent: "center" },
    itemTimeTitle: { fontSize: 30, color: colours.ink },
    itemBelowContainer: row,
    itemDateTitle: hint,
    itemWiderDivider: { width, height: 15 },

    conditionHeaderContainer: { height: 44, justifyContent: "center", paddingHorizontal: SIDE },
    conditionHeaderText: hint,
    conditionListSelectImage: { width: 20, height: 20 },
    conditionTypeImageContainer: { ...middle, width: 50, height: 50 },
    conditionTypeImageSize: { width: 35, height: 35 },
    conditionRightInfoContainer: { flex: 1 },
    conditionDeviceName: text,
    conditionDeviceDes: detail,

    taskTimerContainer: { ...row, ...panel },
    taskTimerText: text,

    doorbellContainer: { flex: 1 },
    doorbellErrorImage: { width: 60, marginTop: 80, alignSelf: "center", resizeMode: "contain" },
    doorbellEroorText: { marginTop: SIDE, fontSize: 14, color: "rgb(255,115,45)", textAlign: "center" },
    doorbellNormalText: { ...hint, marginTop: SIDE, textAlign: "center" },
    doorbellCellContainer: { ...middle, height: 95 },
    doorbellCellInnerContainer: { ...row, ...panel, width: width - 2 * SIDE, height: 80 },
    doorbellCellRightButton: { ...greenFrame, width: 60, height: 25, borderWidth: 0.5 },
    doorbellAddText: { fontSize: 14, color: colours.green },
    doorbellDeviceImage: { width: 40, height: 40 },
    doorbellBottomContainer: { paddingVertical: SIDE },
    doorbellMainContainer: { flex: 1, marginLeft: 10 },

    gatewayGroupHeader: { height: 44.5, backgroundColor: "white" },
    gatewayTitleContainer: { ...row, height: 44, paddingHorizontal: SIDE },
    gatewayTitleArrow: { width: 16, height: 16 },
    gatewayTitleText: { ...text, flex: 1 },
    gatewayBottomLine: line,
    gatewayCellContainer: { backgroundColor: "white" },
    gatewaySectionHeader: { ...middle, height: 135 },
    gatewayIconCircle: { ...circle, borderColor: colours.line },
    gatewayDeleteContainer: { ...middle, paddingVertical: SIDE },
    gatewayDeleteInnerContainer: { ...greenFrame, width: width - 2 * SIDE, height: 44, borderWidth: 1 },
    gatewayDeleteText: { fontSize: 16, color: colours.green },
  };
});
