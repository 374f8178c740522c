/*
 * Turns the window's width and height into one table of styles for the smart home's main view, its
 * overlays and its scene tiles. The factory first derives the tile's size and a few shared pieces,
 * then spreads or reuses them in the table, so a change to a piece reaches each style built on it.
 * Header and drop-down heights come from ScreenUtil, colours from the theme and the palette.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { THEME } from "../Theme";

/**
 * The literal types matter: without "as const", the strings would widen to string and no longer
 * fit the style types. Spread it first, since keys written after it win.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
/**
 * Centres on both axes but names no direction, so children keep React Native's default column.
 * Exchanging it for the row piece would turn a stack into a line.
 */
const centred = { justifyContent: "center", alignItems: "center" } as const;
/**
 * Shared by three overlays. For the family groups it colours only the view below the transparent
 * spacer, not the root, so the title bar still shows through unchanged.
 */
const dimmed = colours.shade;

/** The home views of the cloud smart home: naming a home, the main view with its layers, and scene tiles. */
export const SmartCommonStyle = makeStyles(({ width, height }) => {
  const { focusTextColor, textColor, unEditableTextColor } = THEME.colorStyle;
  // The full-window size of the three overlay roots. Inside this factory the name hides any global
  // window.
  const window = { width, height };
  // One object serves the first weather text and the first, third and fifth parts of the device
  // count; changing it for one of them changes them all.
  const white14 = { fontSize: 14, color: "white" };
  // Marks the second and fourth parts of the device count, between the white ones. The colour
  // follows the theme's focus colour, whatever the name here says.
  const green14 = { fontSize: 14, color: focusTextColor };

  // Two tiles to a row.
  const tileWidth = (width - 45) / 2;
  // The height follows the width, so a tile keeps its shape on each phone. At 360 wide a tile is
  // (360 - 45) / 2 = 157.5 by 97.65. Of the 45, 30 goes to the four side margins of two tiles, and
  // 15 is left over for the row's ends.
  const tileHeight = 0.62 * tileWidth;
  // Width and height include the vertical padding of 10, so at 360 wide 77.65 of the 97.65 remains
  // for the content. The margin of 7.5 is part of the sum behind the tile width: raising it alone
  // could push the second tile out of the row.
  const tile = {
    width: tileWidth,
    height: tileHeight,
    margin: 7.5,
    paddingVertical: 10,
    borderRadius: 5,
    backgroundColor: "white",
    boxShadow: "0 2px 4px rgba(0,0,0,0.1)",
  };
  // Cuts children off at the rounded corners, which the plain tile does not do. Two names in the
  // table point to this one object.
  const clippedTile = { ...tile, overflow: "hidden" } as const;

  // The loading mark is placed for a 25 by 25 square: in a tile of 157.5 by 97.65 its top is 36.33
  // and its left 66.25, so another size needs another number here. The picture on the agreement
  // page takes the smaller of two heights: at 360 by 640 that is 252 against 255, at 320 by 568 it
  // is 183 against 224. Both chooser lists have flexGrow 0 with a maxHeight, so they stay as low
  // as their rows and scroll beyond the limit.
  return {
    // Scene tiles
    sceneContainer: tile,
    sceneContainerOne: clippedTile,
    sceneContainer1: clippedTile,
    sceneLoading: { position: "absolute", top: (tileHeight - 25) / 2, left: (tileWidth - 25) / 2 },
    commonSceneListItemTwoSonImage: { width: 0.18 * tileWidth, height: 0.09 * tileWidth },

    // Naming a home
    commonHomeNoIdentifyRoot: { marginTop: 0.093 * height, marginLeft: 35 },
    commonHomeNoIdentifyTextOne: { fontSize: 18, color: textColor },
    commonHomeNoIdentifyTextTwo: { marginTop: 8, fontSize: 18, color: textColor },
    commonHomeNoIdentifyInputText: {
      width: width - 70,
      height: 44,
      marginTop: 0.093 * height,
      paddingVertical: 0,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: colours.line,
      borderRadius: 4,
      backgroundColor: colours.ground,
      fontSize: 16,
      color: textColor,
    },
    commonHomeNoIdentifyTouch: {
      ...centred,
      width: width - 70,
      height: 44,
      marginTop: 20,
      borderRadius: 4,
    },
    commonHomeNoIdentifyTouchText: { fontSize: 16, color: "white" },

    // Confirming a home and joining the experience plan
    commonAgreePageRoot: { alignItems: "center" },
    commonAgreePageHouseTip: {
      width: width - 32,
      marginTop: 0.094 * height,
      fontSize: 18,
      color: textColor,
    },
    commonAgreePageHouseNameRoot: {
      ...row,
      width: width - 32,
      justifyContent: "space-between",
      marginTop: 8,
    },
    commonAgreePageHouseName: { flexShrink: 1, fontSize: 30, color: textColor },
    // On a small phone both answers beneath it stay in view.
    commonAgreeImagePage: {
      width: 0.87 * width,
      height: Math.min(0.7 * width, height - 385),
      marginTop: 0.04 * height,
      resizeMode: "contain",
    },
    commonAgreePlanRoot: { ...row, marginTop: 0.016 * height },
    commonAgreePlanTextOne: { fontSize: 16, color: textColor },
    commonAgreePlanTextTwo: { fontSize: 16, color: "#4A90E2" },
    commonAgreePlanTextThree: { fontSize: 16, color: textColor },
    commonAgreePlanAgreeBtn: {
      ...centred,
      width: 0.4 * width,
      height: 44,
      marginTop: 0.02 * height,
      borderRadius: 4,
      backgroundColor: focusTextColor,
    },
    commonAgreePlanAgreeBtnText: { fontSize: 16, color: "white" },
    commonAgreePlanDisAgreeBtn: {
      paddingVertical: 12,
      paddingHorizontal: 20,
      fontSize: 16,
      textAlign: "center",
      color: unEditableTextColor,
    },
    commonAgreeOtherText: { fontSize: 16, color: focusTextColor },

    // House chooser: a sheet at the foot, no higher than its houses need
    commonAgreeMadalRoot: { ...window, justifyContent: "flex-end", backgroundColor: dimmed },
    commonAgreeMadalRoot1: { width, backgroundColor: "white" },
    commonAgreeMadalList: {
      flexGrow: 0,
      width,
      maxHeight: 0.3 * height,
      marginVertical: 0.01 * height,
    },
    commonAgreeMadalDivide: { width, height: 10, backgroundColor: colours.ground },
    commonAgreeMadalCancelText: {
      width,
      paddingTop: 15,
      paddingBottom: 30,
      fontSize: 16,
      textAlign: "center",
      color: textColor,
    },

    // Behind a dialog in the middle of the window
    commonAgreeCreatSuccess: { ...window, ...centred, backgroundColor: dimmed },

    // Header of the main view, in the place of a whole title bar
    smartSettingMainContainer: { width, backgroundColor: "white" },
    smartSettingContainer: {
      ...row,
      height: ScreenUtil.getStateBarHeight() - 1,
      paddingTop: ScreenUtil.getAiotStatusBarOffset(),
    },
    smartHeadView: { ...row, flex: 3, paddingLeft: 15 },
    smartHeadViewOnew: { ...row, flexShrink: 1 },
    smartSettingRoomText: { flexShrink: 1, fontSize: 20, fontWeight: "bold", color: "black" },
    smartSettingRoomImage: { width: 10, height: 6, marginLeft: 6 },
    mainUserTypeRoot: {
      ...centred,
      height: 18,
      marginLeft: 6,
      paddingHorizontal: 8,
      borderRadius: 9,
      backgroundColor: focusTextColor,
    },
    mainUserType: { fontSize: 11, color: "white" },
    smartSettingRoomMessage: { ...centred, width: 44, height: 44 },
    smartSettingRoomMessageImage: { width: 30, height: 30 },
    smartSettingRoomDevice: { ...centred, width: 30, height: 40, marginRight: 10 },
    smartSettingRoomDeviceImage: { width: 20, height: 20 },
    orangeCircleCantainer: {
      position: "absolute",
      // The corner of the icon, which lies 7 inside its touch box.
      top: 7,
      right: 7,
      width: 6,
      height: 6,
      borderRadius: 3,
      backgroundColor: colours.alarm,
    },

    // Family groups, dropping down from under the title bar
    commonMainListMadalRoot: { ...window, backgroundColor: "transparent" },
    commonMainListMadalempty: {
      width,
      height: ScreenUtil.getMarginTopHeight(),
      backgroundColor: "transparent",
    },
    commonMainListMadalView: { flex: 1, backgroundColor: dimmed },
    commonMainListMadalList: { flexGrow: 0, width, maxHeight: 0.25 * height },
    commonMainListMadalItem: { backgroundColor: "white" },
    commonMainEmpty: { flex: 1 },

    // Banner over the background picture: a greeting, the weather, and how many devices are on
    conmmonrenderDesViewRoot: { width, height: 0.28 * height, backgroundColor: "transparent" },
    conmmonrenderDesChickenRoot: { marginTop: 20, marginLeft: 15 },
    conmmonrenderDesChickenText: { maxWidth: width - 30, fontSize: 16, color: "white" },
    conmmonrenderDesTemp: { ...row, marginTop: 10, marginLeft: 15 },
    conmmonrenderDesTempTextOne: white14,
    conmmonrenderDesTempTextTwo: { marginLeft: 8, fontSize: 14, color: colours.whiteFaded },
    commonMainDeviceCountRoot: { ...row, marginTop: 10, marginLeft: 15 },
    commonMainDeviceCountRootTextOne: white14,
    commonMainDeviceCountRootTexTwo: green14,
    commonMainDeviceCountRootTextThree: white14,
    commonMainDeviceCountRootTextFour: green14,
    commonMainDeviceCountRootTextFive: white14,

    // First-use guide: adding a device
    commonNoDeviceRootAddText: { fontSize: 16, color: focusTextColor },
  };
});
