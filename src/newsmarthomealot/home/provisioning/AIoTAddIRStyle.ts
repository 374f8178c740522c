/*
 * Builds one style sheet for the steps from the device's width and the safe height at the bottom.
 * Texts, input and confirmation share one side margin, and the picture area is sized so that the
 * video fits into it.
 */
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";

const green = colours.green;
const darkGrey = colours.ink;
const lightGrey = colours.greyDeep;
const ground = "rgb(225, 223, 221)";

/** The steps of adding a Wi-Fi device. */
export const AIoTAddIRStyle = makeStyles(({ width }) => {
  // The button doesn't use this margin: its width of width - 60 leaves 30 at each side when
  // centred.
  const side = 25;
  // Keeps the proportions of 960 by 544. A width of 360 gives a height of 204, so pictureArea
  // stays at its minimum of 230; from about 406 on, the video is the higher one and sets the
  // area's height.
  const video = { width, height: (544 / 960) * width };
  // The page fills at least the height there is, and the space takes up what is left over,
  // shrinking to no less than 20 when the content is long. The unready style only dims; it doesn't
  // stop presses.
  return {
    screen: { flex: 1, backgroundColor: ground },
    page: { flexGrow: 1, paddingBottom: 20 + ScreenUtil.getTabbarSafeHeight() },

    // The guide's picture, which a video replaces
    pictureArea: { width, height: Math.max(230, video.height) },
    pictureGround: { flex: 1, alignItems: "center", backgroundColor: ground },
    picture: { width: 180, height: 180, marginTop: 50 },
    video: { ...video, position: "absolute" },

    text: { marginHorizontal: side, marginTop: 10, fontSize: 14, lineHeight: 21, color: darkGrey },
    hint: { marginHorizontal: side, marginTop: 10, fontSize: 14, lineHeight: 21, color: lightGrey },
    warning: { marginHorizontal: side, marginTop: 5, fontSize: 14, lineHeight: 21, color: "#e02020" },

    confirm: {
      flexDirection: "row",
      alignItems: "center",
      alignSelf: "flex-start",
      gap: 8,
      marginTop: 10,
      marginLeft: side,
      paddingVertical: 10,
    },
    confirmText: { fontSize: 14, color: darkGrey },
    icon: { width: 20, height: 20 },

    inputBox: {
      flexDirection: "row",
      alignItems: "center",
      height: 44,
      marginTop: 15,
      marginHorizontal: side,
      paddingLeft: 12,
      borderWidth: 1,
      borderColor: "#aaaaaa",
      borderRadius: 4,
    },
    input: { flex: 1, alignSelf: "stretch", marginLeft: 10, padding: 0, fontSize: 14, color: darkGrey },
    eye: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 12 },

    hotspot: { width: 314, height: 322, marginTop: 30, alignSelf: "center" },

    space: { flexGrow: 1, minHeight: 20 },
    button: {
      width: width - 60,
      height: 44,
      alignSelf: "center",
      justifyContent: "center",
      alignItems: "center",
      borderWidth: 1,
      borderColor: green,
      borderRadius: 4,
    },
    buttonText: { fontSize: 16, color: green },
    unready: { opacity: 0.4 },
  };
});
