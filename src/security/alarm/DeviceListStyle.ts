/*
 * Works out the styles of the alarm home from the window's width and height: the carousel, the
 * banner, the terminals' panel and tiles, and the hours. What belongs to the carousel's picture
 * mostly grows with the width, while rows, texts and gaps keep fixed sizes. The entries ending in
 * IOS11 hold only what differs, so they have to be laid over their plain counterparts. Several
 * numbers depend on each other across entries, so a change to one of them needs a look at the
 * rest.
 */
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";

const line = { borderColor: colours.lineSoft, borderWidth: 0.5 };

/** The carousel of rooms, and the panel with the terminals of the one that is shown. */
export const DeviceListStyle = makeStyles(({ width, height }) => {
  // Scales a length drawn for a width of 375: part(140) is 140 there and 280 at 750. With it the
  // arm button spans 70 to 210, and the bars follow 6 beneath it.
  const part = (share: number) => (share / 375) * width;
  // The 43 are the grid's two paddings of 14 and a gap of 15. At a width of 375 a tile measures
  // 166, two take 332 of the 347 inside, and space-between leaves the 15 between them. tileArea
  // adds the same 15 below each tile.
  const tile = (width - 43) / 2;
  // On iOS 11 the carousel reaches up beneath the title bar.
  const inset = ScreenUtil.getTopHeight();
  // On iOS 11 the carousel grows by the inset and moves up by as much, so its lower edge stays
  // put: at a width of 375 and an inset of 20 it is 335 high, starts at -20 and still ends at 315.
  // The panel then slides 30 over that edge, so the buttons, 71 high in a row of 100, move to the
  // row's top. In `siren`, box-none lets taps beside the two buttons through to the tile.
  return {
    scroll: { flex: 1, width },
    content: { flexGrow: 1 },

    // A room's page
    carousel: { height: part(315) },
    carouselIOS11: { height: part(315) + inset, marginTop: -inset, paddingTop: inset },
    roomPage: { flex: 1, width, alignItems: "center" },
    roomBackground: { position: "absolute", width, height: "100%" },
    armButton: {
      position: "absolute",
      top: part(70),
      width: part(140),
      height: part(140),
      borderRadius: part(70),
      justifyContent: "center",
      alignItems: "center",
      backgroundColor: "white",
    },
    armIcon: { width: part(58), height: part(58) },
    armText: { marginTop: 6, fontSize: 16 },
    bars: { position: "absolute", top: part(210) + 6, width, flexDirection: "row", justifyContent: "center" },
    barsIOS11: { top: part(210) + 6 - inset },
    bar: { width: part(20), height: 2, marginHorizontal: 2, backgroundColor: "white" },

    // What stands at the foot of each page
    buttons: {
      position: "absolute",
      bottom: 0,
      width,
      height: 100,
      flexDirection: "row",
      alignItems: "flex-end",
    },
    // The panel covers the row's foot.
    buttonsIOS11: { alignItems: "flex-start" },
    button: {
      width: width / 2,
      height: 71,
      flexDirection: "row",
      justifyContent: "center",
      alignItems: "center",
      paddingHorizontal: 8,
      borderTopWidth: 0.5,
    },
    buttonRight: { borderLeftWidth: 0.5 },
    buttonIcon: { width: 26, height: 26, marginRight: 10 },
    buttonTexts: { flexShrink: 1 },
    buttonText: { fontSize: 14, lineHeight: 20 },

    // Under the carousel
    panel: { flexGrow: 1, width, backgroundColor: "white" },
    panelIOS11: { marginTop: -30 },
    banner: {
      width,
      height: 44,
      flexDirection: "row",
      justifyContent: "space-between",
      alignItems: "center",
      paddingHorizontal: 15,
      backgroundColor: "rgb(252,175,53)",
    },
    bannerName: { flexShrink: 1, marginRight: 10, fontSize: 16, color: "white" },
    bannerTime: { fontSize: 12, color: "white" },
    count: {
      height: 40,
      flexDirection: "row",
      justifyContent: "space-between",
      alignItems: "center",
      paddingLeft: 14,
    },
    countText: { fontSize: 14, color: colours.grey },
    add: { height: 40, paddingHorizontal: 14, justifyContent: "center" },
    addIcon: { width: 20, height: 20 },
    grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", paddingHorizontal: 14 },
    noTerminals: {
      width,
      height: height - part(315),
      paddingTop: 40,
      alignItems: "center",
      backgroundColor: colours.ground,
    },
    noTerminalsText: { marginBottom: 20, fontSize: 16, color: colours.grey },
    noTerminalsIcon: { width: 100, height: 100 },

    // A terminal
    tileArea: { width: tile, height: tile + 15 },
    tile: {
      ...line,
      width: tile,
      height: tile,
      alignItems: "center",
      borderRadius: 5,
      backgroundColor: "white",
      boxShadow: "0 1px 3px rgba(0,0,0,0.08)",
    },
    tilePicture: { width: tile - 10, height: tile - 10 },
    tileName: {
      position: "absolute",
      bottom: 0,
      width: "100%",
      height: 36,
      justifyContent: "center",
      paddingHorizontal: 6,
      borderBottomLeftRadius: 5,
      borderBottomRightRadius: 5,
      backgroundColor: "rgba(255,255,255,0.88)",
    },
    tileNameText: { fontSize: 13, lineHeight: 16, textAlign: "center", color: colours.ink },
    siren: {
      position: "absolute",
      top: 8,
      width: tile,
      flexDirection: "row",
      justifyContent: "center",
      gap: 11,
      pointerEvents: "box-none",
    },
    sirenButton: {
      width: 54,
      height: 28,
      justifyContent: "center",
      alignItems: "center",
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colours.green,
      backgroundColor: "white",
    },
    sirenText: { fontSize: 14, color: colours.green },

    // The hours
    hourPanel: { width, paddingBottom: ScreenUtil.getTabbarSafeHeight(), backgroundColor: "white" },
    hourBar: {
      width,
      height: 44,
      flexDirection: "row",
      justifyContent: "space-between",
      borderBottomWidth: 0.5,
      borderColor: colours.lineSoft,
    },
    hourItem: { height: 44, paddingHorizontal: 15, justifyContent: "center" },
    hourText: { fontSize: 16, color: colours.grey },
    hourTextOn: { color: colours.green },
  };
});
