/*
 * Builds one table of styles for smart home pages from the platform, the window's size and the
 * theme. Most rows share the same horizontal piece and let the middle part shrink or grow, so that
 * buttons and states keep their place at the end. Few values depend on the phone: the page height,
 * the chooser rows, some widths and a small shift of an icon on iOS. Outlines and dividers are
 * declared once above the table and reused in it.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { THEME } from "../Theme";

/**
 * The table below also has a key called row. Inside it, the spread still means this constant,
 * because a property name does not hide a variable. Styles that spread it add their own
 * justifyContent, since this piece sets none.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
/**
 * Centres a child on both axes and leaves size to the style that spreads it: 44 by 44 for a touch
 * box, 60 by 60 for the scene icon, 70 by 70 for a picture in a card.
 */
const centred = { justifyContent: "center", alignItems: "center" } as const;
/**
 * Joins three places that should look like one ground: the page body, the hint block under an
 * invitation and the band of 10 in the scene editor.
 */
const panelGrey = colours.groundSoft;

/** What the cloud and the gateway smart home share: rows, scene editors, empty views and the curtain panel. */
export const smartHomeStyle = makeStyles(({ os, width, height }) => {
  // Two of these have narrow uses: the page colour lies only behind the scene grid, and the line
  // colour draws the dividers and the border of a scene tile. The text colours recur through most
  // rows, so a theme change is felt widely.
  const { focusTextColor, textColor, unEditableTextColor, lineColor, irPageColor } = THEME.colorStyle;
  // Holds no radius, because the shapes differ. Half the height gives a round end: 30 on the 60 by
  // 60 scene icon makes a circle, 22 on the 44-high adding button makes a pill. The circle in the
  // scene grid gets neither size nor radius here, so the view that uses it has to supply both.
  const greenOutline = { borderWidth: 0.5, borderColor: focusTextColor };
  // Starts 15 in, level with the text of the rows, and has no width: it relies on a column parent
  // that stretches its children. The line under the scene icon sets its width instead, 345 at 360
  // wide, so that 15 + 345 reaches the edge exactly.
  const indentedLine = { height: 0.5, marginLeft: 15, backgroundColor: lineColor };
  // The page body leaves 64 for the bar above it, so a window 640 high gives 576. In the header, a
  // 25-wide icon centred in its 44-wide box spans 9.5 to 34.5, and the unread mark at left 24, 8
  // wide, sits on its upper right part; move one and the other must follow. The curtain's two
  // pictures and their frame are all 210 square, and the top one is absolute at 0, 0. They cover
  // each other only while the three sizes agree, and a mismatch would show while the curtain
  // fades.
  return {
    // Page bodies
    mainContainer: { height: height - 64, backgroundColor: panelGrey },
    sceneConfigureContainer: { flex: 1, backgroundColor: "white" },
    cameraConfigureListContainer: { flex: 1 },

    // Empty data
    accountNoDataContainer: { alignItems: "center" },
    accountNoDataImage: { width: 100, height: 100, marginTop: 65 },
    accountNoDataText: {
      marginTop: 20,
      fontSize: 16,
      lineHeight: 35,
      textAlign: "center",
      color: colours.greySoft,
    },

    // Chooser rows: a name, and a tick at the end of the chosen row
    roomItemContainer: { ...row, height: 0.08 * height, justifyContent: "space-between" },
    roomItemImage: { width: 18, height: 13, marginRight: 32 },

    // Header buttons, with the mark of unread messages
    smartSettingRoomMessage: { ...centred, width: 44, height: 44 },
    smartSettingRoomMessageImage: { width: 25, height: 25 },
    smartSettingRoomDevice: { ...centred, width: 29, height: 44 },
    smartSettingRoomDeviceImage: { top: os === "ios" ? 3 : 0, width: 25, height: 25 },
    orangeCircleCantainer: {
      position: "absolute",
      top: 11,
      left: 24,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: colours.alarm,
    },

    // Member and invitation rows: head picture, name and tag over the number, buttons at the end
    detailMainContainer: { width, backgroundColor: "white" },
    detailContainer: { ...row, minHeight: 64, paddingLeft: 15 },
    detailSeparatorLine: indentedLine,
    detailImage: { width: 30, height: 30, marginRight: 10, borderRadius: 15 },
    accountUserName: { fontSize: 16, color: textColor },
    accountPhoneNumber: { marginTop: 4, fontSize: 14, color: unEditableTextColor },
    accountUserType: {
      marginLeft: 8,
      paddingHorizontal: 5,
      borderWidth: 0.5,
      borderRadius: 3,
      fontSize: 12,
      textAlign: "center",
    },
    deleteAccountContainer: { ...row, marginLeft: "auto" },
    deleteAccountButton: { width: 30, height: 30, marginRight: 15 },
    accountInvitateLabel: { marginRight: 15, fontSize: 14, color: unEditableTextColor },
    accountInvitateButton: {
      ...greenOutline,
      width: 50,
      marginRight: 15,
      paddingVertical: 4,
      borderRadius: 3,
      fontSize: 14,
      textAlign: "center",
      color: focusTextColor,
    },
    accountInvitateContainer: { paddingVertical: 35, paddingHorizontal: 15, backgroundColor: panelGrey },
    accountHintUser: { fontSize: 14, lineHeight: 20, color: unEditableTextColor },
    accountHintHouse: { fontSize: 16, color: focusTextColor },

    // Scene grid
    sceneItemView: { width, flexDirection: "row", flexWrap: "wrap", backgroundColor: irPageColor },
    sceneItemOutContainer: {
      ...centred,
      borderWidth: 0.5,
      borderColor: lineColor,
      borderRadius: 5,
      backgroundColor: "white",
    },
    sceneItemCircle: { ...centred, ...greenOutline },
    sceneItemName: { fontSize: 14, lineHeight: 22, textAlign: "center", color: textColor },
    sceneItemDeleteButton: { position: "absolute", top: 0, right: 0, width: 25, height: 25 },

    // Device rows: picture, name over room, and at the end the state that a scene sets
    scenceMainContainer: { width, backgroundColor: "white" },
    scenceDeviceInfoContainer: { ...row, justifyContent: "space-between" },
    scenceDeviceSubContainer: { ...row, flexShrink: 1, paddingVertical: 10, paddingLeft: 15 },
    scenceDeviceNewSubContainer: { ...row, flex: 1, paddingVertical: 10, paddingLeft: 15 },
    scenceDeviceImage: { width: 50, height: 50 },
    scenceDeviceTextContainer: { flexShrink: 1, marginHorizontal: 10 },
    scenceDeviceName: { fontSize: 16, lineHeight: 22, color: textColor },
    scenceRoomName: { fontSize: 12, lineHeight: 22, color: unEditableTextColor },
    scenceStateName: { marginRight: 25, fontSize: 14, textAlign: "right", color: unEditableTextColor },
    sceneceLightColor: { width: 15, height: 15, marginRight: 10, borderRadius: 7.5 },
    scenceEditDevice: { ...row, justifyContent: "flex-end" },
    scenceConfigureLine: indentedLine,

    // Scene editor: icon and name above the devices, the adding button below them
    scenceHeadContainer: {
      ...row,
      width,
      justifyContent: "space-between",
      paddingHorizontal: 15,
      backgroundColor: "white",
    },
    scenceHeadSelectIcon: {
      ...centred,
      ...greenOutline,
      width: 60,
      height: 60,
      marginVertical: 10,
      borderRadius: 30,
    },
    scenceHeadIconLine: { ...indentedLine, width: width - 15 },
    scenceHeadScenceName: { fontSize: 16, color: textColor },
    scenceHeadInputView: { ...row, flex: 1, justifyContent: "flex-end" },
    scenceHeadTextInput: {
      flex: 1,
      height: 45,
      padding: 0,
      fontSize: 16,
      textAlign: "right",
      color: textColor,
    },
    scenceHeadSeparatorView: { width, height: 10, backgroundColor: panelGrey },
    scenceConfigureList: { fontSize: 16, color: textColor },
    scenceConfigureListContainer: {
      ...row,
      height: 45,
      justifyContent: "space-between",
      paddingHorizontal: 15,
      backgroundColor: "white",
    },
    scenceConfigureFootContainer: { alignItems: "center", marginTop: 45, marginBottom: 60 },
    scenceConfigureTextContainer: {
      ...centred,
      ...greenOutline,
      width: 150,
      height: 44,
      borderRadius: 22,
      backgroundColor: "white",
    },
    scenceConfigureText: { fontSize: 16, color: focusTextColor },

    // Cards under tabs
    tabView: { flex: 1, padding: 10 },
    card: {
      ...centred,
      height: 250,
      margin: 5,
      borderRadius: 5,
      backgroundColor: "white",
      boxShadow: "0 1px 4px rgba(0,0,0,0.15)",
    },
    row: { ...row, justifyContent: "space-around", marginVertical: 10 },
    imgStyle: { ...centred, width: 70, height: 70 },
    tab_content: { flex: 1, marginBottom: 50 },

    // Curtain panel: the curtain fades over the window
    CurainsCantainer: { flex: 1, alignItems: "center" },
    CurainscontrolImgBg: { width: 210, height: 210, marginTop: 34 },
    CurtainsForBottomImg: { width: 210, height: 210 },
    CurtainsForTopImg: { position: "absolute", top: 0, left: 0, width: 210, height: 210 },
    CurainscontrolCantainer: {
      flexDirection: "row",
      width: 0.78 * width,
      justifyContent: "space-between",
      marginTop: 70,
    },
    stopBtnCantainer: {},
  };
});
