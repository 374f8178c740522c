import { colours } from "../../../../common/colours";
import type { Device } from "../../../../phone/device";

/** Scenes with their devices, timers and automations. */
export const sceneStyles = ({ width }: Device) =>
  ({
    sceneStateContainer: {
      height: 44,
      flexDirection: "row",
      alignItems: "center",
      paddingHorizontal: 15,
      backgroundColor: "white",
    },
    sceneTopContainer: { backgroundColor: "white" },
    sceneStateName: { fontSize: 16, color: colours.ink },
    scenceDeviceIsSelect: { position: "absolute", top: 15, right: 15, width: 20, height: 13 },
    sceneSperatorLine: { width: width - 15, height: 0.5, marginLeft: 15, backgroundColor: colours.line },
    scenceDeviceControl: { marginLeft: "auto", fontSize: 14, color: colours.grey },
    scenceConfigureLine: { height: 0.5, marginLeft: 15, backgroundColor: colours.line },
    scenceDeviceSubContainer: { flex: 1, marginHorizontal: 12, justifyContent: "center" },

    // Devices with timers: a row and the line under it
    timingMainContainer: { flex: 1, backgroundColor: colours.groundSoft },
    itemMainContainer: { height: 60, backgroundColor: "white" },
    itemContainer: { height: 59.5, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
    itemImage: { width: 50, height: 50, resizeMode: "contain" },
    itemSubContainer: { flex: 1, marginHorizontal: 12, justifyContent: "center" },
    itemDeviceName: { fontSize: 16, color: colours.ink },
    itemDeviceRoom: { marginTop: 4, fontSize: 13, color: colours.grey },
    itemStateContainer: {
      position: "absolute",
      top: 0,
      bottom: 0,
      right: 15,
      flexDirection: "row",
      alignItems: "center",
    },
    itemIconContainer: { padding: 5 },
    itemDeleteIcon: { width: 20, height: 20 },
    itemDivider: { width: width - 15, height: 0.5, marginLeft: 15, backgroundColor: colours.line },

    // Timers: a row and the gap under it
    itemDeviceMainContainer: { height: 90 },
    itemDeviceContainer: {
      height: 75,
      flexDirection: "row",
      alignItems: "center",
      paddingHorizontal: 15,
      backgroundColor: "white",
    },
    itemTimeTitle: { fontSize: 22, color: colours.ink },
    itemBelowContainer: { marginTop: 4, flexDirection: "row", alignItems: "center" },
    itemDateTitle: { fontSize: 13, color: colours.grey },
    itemWiderDivider: { width, height: 15, backgroundColor: colours.groundSoft },

    // What sets an automation off
    conditionHeaderContainer: { height: 44, justifyContent: "center", paddingHorizontal: 15 },
    conditionHeaderText: { fontSize: 14, color: colours.grey },
    conditionListSelectImage: { width: 20, height: 20 },
    conditionTypeImageContainer: { width: 50, height: 50, alignItems: "center", justifyContent: "center" },
    conditionTypeImageSize: { width: 35, height: 35, resizeMode: "contain" },
    conditionRightInfoContainer: { flex: 1, marginLeft: 10, justifyContent: "center" },
    conditionDeviceName: { fontSize: 16, color: colours.ink },
    conditionDeviceDes: { marginTop: 4, fontSize: 12, color: colours.grey },
    taskTimerContainer: { alignItems: "center", paddingVertical: 20, backgroundColor: "white" },
    taskTimerText: { fontSize: 16, color: colours.ink },
  }) as const;
