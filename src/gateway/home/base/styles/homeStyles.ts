import { colours } from "../../../../common/colours";
import type { Device } from "../../../../phone/device";

/** Under the title bar. */
const BAR = 64;

/** The gateway and its members. */
export const homeStyles = ({ width, height }: Device) =>
  ({
    hostSectionHeader: {
      height: 131,
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: "white",
    },
    hostIconCircle: {
      width: 75,
      height: 75,
      borderRadius: 37.5,
      borderWidth: 0.5,
      borderColor: colours.line,
      alignItems: "center",
      justifyContent: "center",
    },
    memberMainContainer: { height: height - BAR },

    // Several gateways in one list
    gatewayGroupHeader: { height: 44.5, backgroundColor: "white" },
    gatewayTitleContainer: { height: 44, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
    gatewayTitleArrow: { width: 16, height: 16, marginLeft: "auto" },
    gatewayTitleText: { fontSize: 16, color: colours.ink },
    gatewayBottomLine: { height: 0.5, backgroundColor: colours.line },
    gatewayCellContainer: { backgroundColor: "white" },
    gatewaySectionHeader: { height: 135, alignItems: "center", justifyContent: "center" },
    gatewayIconCircle: {
      width: 75,
      height: 75,
      borderRadius: 37.5,
      alignItems: "center",
      justifyContent: "center",
    },
    gatewayDeleteContainer: { paddingVertical: 20, alignItems: "center" },
    gatewayDeleteInnerContainer: {
      width: width - 30,
      height: 44,
      borderWidth: 1,
      borderColor: colours.green,
      borderRadius: 4,
      alignItems: "center",
      justifyContent: "center",
    },
    gatewayDeleteText: { fontSize: 16, color: colours.green },

    // Security sensors and whether they are armed
    defensePageContainer: { width, height: height - BAR, backgroundColor: colours.groundSoft },
    defenseMainContainer: { backgroundColor: "white" },
    defenseMiddleContainer: {
      flexDirection: "row",
      alignItems: "center",
      paddingHorizontal: 15,
      paddingVertical: 10,
    },
    defenseImage: { width: 55, height: 60, resizeMode: "contain" },
    defenseSubContainer: { flex: 1, marginHorizontal: 12 },
    defenseOnLineContainer: { flexDirection: "row", alignItems: "center" },
    defenseDeviceName: { flexShrink: 1, fontSize: 16, color: colours.ink },
    defenseOnline: { marginLeft: 8, paddingHorizontal: 4, borderWidth: 0.5, borderRadius: 2, fontSize: 11 },
    defenseRoomName: { marginTop: 6, fontSize: 13, color: colours.grey },
    defenseSwitchStyle: { width: 50, height: 25 },
    defenseSeparatorLine: { height: 0.5, marginLeft: 15, backgroundColor: colours.line },
  }) as const;
