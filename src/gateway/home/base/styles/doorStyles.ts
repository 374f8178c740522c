import { colours } from "../../../../common/colours";
import type { Device } from "../../../../phone/device";

/** Door locks and door bells. */
export const doorStyles = ({ width, height }: Device) => {
  // The keypad was drawn for a window of 375 by 667.
  const [across, down] = [width / 375, height / 667];
  return {
    // Help
    doorLockMainContainer: { padding: 15, backgroundColor: "white" },
    doorLockMainTitle: { fontSize: 18, color: colours.ink },
    doorLockStep1Title: { marginTop: 15, fontSize: 16, color: colours.ink },
    doorLockStep1Content: { marginTop: 8, fontSize: 14, lineHeight: 22, color: colours.grey },
    doorLockContentHilight: { color: colours.green },
    doorLockImage: { width: width - 30, marginVertical: 15, resizeMode: "contain" },
    doorLockStep2Title: { marginTop: 15, fontSize: 16, color: colours.ink },
    doorLockContentHilight2: { color: colours.orange },

    // Keypad
    doorLockInputMainContainer: { flex: 1, alignItems: "center", backgroundColor: "white" },
    doorLockIcon: { width: 50, height: 50, marginTop: 30 },
    doorLockHint: { marginTop: 15, alignItems: "center" },
    doorLockPassword: { height: 35, flexDirection: "row", alignItems: "center" },
    doorLockHintText: { fontSize: 16, color: colours.ink },
    doorLockSeparatorLine: { width: width - 100 * across, height: 0.5, backgroundColor: colours.line },
    doorLockGridContainer: { width, marginTop: 15 * down },
    doorLockKeyGrid: { flexDirection: "row", flexWrap: "wrap" },
    doorLockCellContainer: {
      width: width / 3,
      height: 90 * down,
      alignItems: "center",
      justifyContent: "center",
    },
    doorLockPassItemContainer: { width: 13, height: 35, alignItems: "center", justifyContent: "center" },
    doorLockPassText: { fontSize: 20, color: colours.ink },

    // Makes of locks
    doorLockTypeHeader: { height: 44, justifyContent: "center", paddingHorizontal: 15 },
    doorLockTypeText: { fontSize: 14, color: colours.grey },
    doorTypeMainContainer: { height: 44, backgroundColor: "white" },
    doorTypeInfoContainer: { flex: 1, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
    doorTypeName: { flex: 1, fontSize: 16, color: colours.ink },

    // Door bells on the home's network
    doorbellContainer: { flex: 1, backgroundColor: colours.groundSoft },
    doorbellErrorImage: { width: 60, marginTop: 80, alignSelf: "center", resizeMode: "contain" },
    doorbellEroorText: { marginTop: 15, fontSize: 16, textAlign: "center", color: "rgb(255,115,45)" },
    doorbellNormalText: { marginTop: 8, fontSize: 14, textAlign: "center", color: colours.grey },
    doorbellCellContainer: { height: 95, alignItems: "center", justifyContent: "flex-end" },
    doorbellCellInnerContainer: {
      width: width - 30,
      height: 80,
      flexDirection: "row",
      alignItems: "center",
      paddingHorizontal: 15,
      backgroundColor: "white",
    },
    doorbellCellRightButton: {
      width: 60,
      height: 25,
      borderWidth: 0.5,
      borderColor: colours.green,
      borderRadius: 4,
      alignItems: "center",
      justifyContent: "center",
    },
    doorbellAddText: { fontSize: 14, color: colours.green },
    doorbellDeviceImage: { width: 40, height: 40 },
    doorbellBottomContainer: { padding: 15 },
    doorbellMainContainer: { flex: 1 },
  } as const;
};
