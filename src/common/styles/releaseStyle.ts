import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { THEME } from "../Theme";

const row = { flexDirection: "row", alignItems: "center" } as const;
const lineGrey = colours.lineFaint;
const bandGrey = colours.pressed;

/** Lists, details, logs and forms of the release strips. */
export const releaseStyle = makeStyles(({ width }) => {
  const { focusTextColor, textColor, unEditableTextColor } = THEME.colorStyle;
  const headPicture = { width: 30, height: 30, borderRadius: 15 };
  const label = { fontSize: 16, color: unEditableTextColor };
  const value = { fontSize: 16, color: textColor };
  const line = { height: 1, backgroundColor: lineGrey };
  const band = { width, height: 10, backgroundColor: bandGrey };
  const bottomBar = { ...row, height: 50, justifyContent: "center", backgroundColor: "white" } as const;
  const formBlock = { height: 90, paddingHorizontal: 15, backgroundColor: "white" };
  // Three pictures to a row: 29 goes to the side margins, 12 to the gaps.
  const logImageWidth = (width - 29 - 12) / 3;

  return {
    // Page bodies and gaps
    greenBackground: { flex: 1, flexDirection: "column", backgroundColor: lineGrey },
    extraView: { width, height: ScreenUtil.getTabbarSafeHeight(), backgroundColor: "white" },
    separatorLineView: band,
    separatorLine: line,
    listFootView: { alignItems: "center", paddingVertical: 10 },

    // List cell: who applied and from where, then what leaves and when
    mainContainer: { flexDirection: "column", width, backgroundColor: "white" },
    headContainer: { flexDirection: "row", paddingTop: 12, paddingBottom: 6, paddingHorizontal: 15 },
    userImage: headPicture,
    head_inner_Container: { flex: 1, marginLeft: 10 },
    listUserName: { minHeight: 20, fontSize: 16, lineHeight: 20, color: textColor },
    userAddress: { minHeight: 22, fontSize: 13, lineHeight: 22, color: unEditableTextColor },
    userType: {
      width: 40,
      marginLeft: 8,
      borderWidth: 1,
      borderRadius: 3,
      fontSize: 12,
      lineHeight: 16,
      textAlign: "center",
    },
    middleContainer: { flexDirection: "row", paddingLeft: 15, paddingBottom: 10 },
    spaceBetweenContainer: { ...row, justifyContent: "space-between", gap: 8 },
    middleText: label,
    // The value ends 15 before the edge, and gives way to the postponed days beside it.
    middleTextDetail: { ...value, flexShrink: 1, width: width - 85, paddingLeft: 10, paddingRight: 9 },
    releaseExpireDate: { marginRight: 15, fontSize: 13, lineHeight: 22, color: "rgb(255,102,102)" },

    // Log rows: texts and pictures stand in a column beside the head picture
    thumb: { ...headPicture, marginLeft: 15, marginRight: 6 },
    userInfoContainer: { ...row, paddingTop: 12 },
    userNameAndTypeContainer: { ...row, flexShrink: 1 },
    userName: label,
    userDate: {
      marginLeft: "auto",
      marginRight: 15,
      fontSize: 12,
      textAlign: "right",
      color: unEditableTextColor,
    },
    userLogDetail: { marginLeft: 51, marginRight: 15, paddingVertical: 6, fontSize: 14, color: textColor },
    UserSeparatorLine: { ...line, marginLeft: 8 },
    imageSeparatorLine: { ...line, marginLeft: 51 },
    imageContainer: {
      flexDirection: "row",
      flexWrap: "wrap",
      marginHorizontal: 14.5,
      paddingBottom: 10,
      // A little less than 12 for both gaps: rounding would push the third picture into the next row.
      columnGap: 5.9,
      rowGap: 6,
    },
    logImage: { width: logImageWidth, height: (logImageWidth * 83) / 111 },

    // Detail blocks: a person with a call button, or a label and its value
    detailMainContainer: { flexDirection: "column", width, backgroundColor: "white" },
    detailContainer: { ...row, width, paddingVertical: 10 },
    detailPhoneContainer: { marginLeft: "auto", marginRight: 15 },
    detailImage: { ...headPicture, marginLeft: 15 },
    detailUserName: { marginLeft: 10, fontSize: 16, color: textColor },
    detailPhoneButton: {
      width: 30,
      height: 30,
      justifyContent: "center",
      alignItems: "center",
      borderWidth: 1,
      borderColor: focusTextColor,
      borderRadius: 15,
    },
    detailContentContainer: { flexDirection: "column", alignItems: "center" },
    detailTitle: { ...label, marginLeft: 15 },
    detailContent: { ...value, flexShrink: 1, width: width - 105, marginLeft: 11 },
    detailSeparatorLine: { ...line, marginLeft: 15 },
    detailSeparatorView: band,

    // Bottom bars with one action, or with three side by side
    bottomContainer: { ...bottomBar, width },
    bottomDetailContainer: { ...bottomBar, width: width / 3, borderWidth: 0.5, borderColor: lineGrey },
    bottomImage: {},
    bottomTitle: { marginLeft: 8, fontSize: 16, color: textColor },

    // Comment and approval forms
    headViewBackground: formBlock,
    commentViewStyle: formBlock,
    inputTextStyle: {
      height: 90,
      paddingTop: 10,
      paddingHorizontal: 0,
      fontSize: 16,
      textAlignVertical: "top",
      color: textColor,
    },
    tipViewStyle: { height: 25, justifyContent: "center", paddingLeft: 15, backgroundColor: "white" },
    tipTextStyle: { width: 200, fontSize: 12, color: colours.greySoft },
    middleRemindStyle: {
      ...row,
      height: 45,
      justifyContent: "space-between",
      paddingHorizontal: 15,
      backgroundColor: "white",
    },
    imageStyle: { width: 10, height: 15 },
    remindTextStyle: { ...label, width: 150 },
    remindToLookView: { paddingBottom: 10, paddingHorizontal: 15, backgroundColor: "white" },
    remindToLookNameText: { fontSize: 16, color: colours.azure },
    nineSquareViewStyle: { backgroundColor: "white" },
    bottomViewBackGround: { flex: 1, backgroundColor: colours.pressed },

    // Statement head: a marked title over three lines of small print
    checkHeadHeight: { height: 100, backgroundColor: "white" },
    checkHeadView: { ...row, height: 40, paddingLeft: 15 },
    checkHeadInnerView: { width: 2, height: 13, marginRight: 8, backgroundColor: focusTextColor },
    checkHeadTextTitle: { fontSize: 16, color: textColor },
    checkHeadTextStatement: {
      height: 54,
      marginHorizontal: 15,
      fontSize: 12,
      lineHeight: 15,
      color: colours.greyDeep,
    },
  };
});
