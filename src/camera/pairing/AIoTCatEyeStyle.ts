import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";

/** How a camera is brought into pairing mode, and onto the Wi-Fi. */
export const AIoTCatEyeStyle = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { flexGrow: 1, alignItems: "center", paddingBottom: 20 + ScreenUtil.getTabbarSafeHeight() },

  picture: { width: 0.72 * width, height: 0.72 * width, marginVertical: 10 },
  step: { width: width - 30, marginBottom: 10, fontSize: 15, lineHeight: 23, color: colours.greyDeep },
  help: { maxWidth: width - 30, paddingVertical: 8 },
  helpText: { fontSize: 14, lineHeight: 20, color: colours.green, textDecorationLine: "underline" },
  space: { flexGrow: 1, minHeight: 10 },

  confirm: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 12, paddingHorizontal: 15 },
  confirmText: { fontSize: 14, color: colours.ink },
  tick: { width: 20, height: 20 },
  next: { width: width - 24 },

  form: { padding: 15, paddingBottom: 30 },
  heading: { marginVertical: 15, fontSize: 18, lineHeight: 26, color: colours.ink },
  wifi: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: 4,
    backgroundColor: colours.ground,
  },
  wifiName: { flex: 1, fontSize: 16, color: colours.ink },
  noWifi: { flex: 1, fontSize: 14, color: colours.grey },
  label: { marginTop: 25, marginBottom: 10, fontSize: 14, lineHeight: 21, color: colours.greyDeep },
  start: { marginTop: 40 },

  card: { width: 0.9 * width, alignItems: "center", borderRadius: 8, backgroundColor: "white" },
  cardPicture: { width: 0.6 * width, height: 0.6 * width, marginTop: 15 },
  cardText: {
    marginHorizontal: 20,
    fontSize: 15,
    lineHeight: 23,
    color: colours.greyDeep,
    textAlign: "center",
  },
  known: { paddingVertical: 15, paddingHorizontal: 40 },
  knownText: { fontSize: 16, lineHeight: 22, color: colours.green },
}));
