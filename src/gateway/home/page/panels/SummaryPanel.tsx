/*
 * Builds the panel at the top of the home out of the house, greeting and device stores. The
 * climate and the counts are observers of their own, which get the device store and read it
 * themselves. Both show dashes for what isn't known yet, so that a missing answer doesn't pass for
 * a zero.
 */
import { observer } from "mobx-react";
import { Image, ImageBackground, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { climateOf } from "../../../base/devices/climate";
import { isOffline } from "../../../base/devices/deviceState";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import type { FeebiHomeDeviceVm } from "../stores/FeebiHomeDeviceVm";
import type { GatewayHome } from "../stores/GatewayHome";
import alarm from "./images/feebi_alarm.png";
import more from "./images/feebi_more-yellow.png";
import ground from "./images/rozire_main_des_bg.png";

/** A greeting, the climate indoors, the latest alarm, and how many devices there are. */
export const SummaryPanel = observer(function SummaryPanel({ home }: { home: GatewayHome }) {
  // The flag alone decides whether the alarm line is there; the text isn't looked at.
  const { isShowAlarmMessage, alarmMessage } = home.houseVm.houseBean;
  return (
    <ImageBackground source={ground} resizeMode="cover" style={styles.panel}>
      <Text style={styles.greeting}>{home.initVm.iBean.chickenConten}</Text>
      <Climate deviceVm={home.deviceVm} />
      {isShowAlarmMessage && (
        <Touch style={styles.alarm} hitSlop={6} onPress={() => home.jumpDeviceMessageListPage()}>
          <Image source={alarm} style={styles.alarmIcon} />
          <Text numberOfLines={1} style={styles.alarmText}>
            {alarmMessage}
          </Text>
          <Image source={more} style={styles.more} />
        </Touch>
      )}
      <DeviceCounts deviceVm={home.deviceVm} />
    </ImageBackground>
  );
});

interface Devices {
  /**
   * The store is handed over whole and not its values: the part that reads a field is the one that
   * is redrawn when it changes, and the panel around it is left alone.
   */
  deviceVm: Pick<FeebiHomeDeviceVm, "devices" | "state" | "isIncomplete" | "isHaveMainDevice">;
}

const Climate = observer(function Climate({ deviceVm }: Devices) {
  // The first sensor of this kind speaks for the whole house, and further ones are passed over.
  // Without one, `reading` is undefined.
  const sensor = deviceVm.devices.find(({ deviceId }) => toNumber(deviceId) === DeviceType.ID_SENSOR_THTB);
  const reading = sensor?.Sensordata;
  const { temperature, humidity } = climateOf(reading);
  // A reading whose number is 0 or NaN counts as none. Whatever `climateOf` made of it is then
  // dropped, and dashes stand for both values.
  const told = toNumber(reading) ? `${temperature}℃/${humidity}%` : "--℃-/--";
  return <Text style={styles.text}>{`室内   ${told}`}</Text>;
});

const DeviceCounts = observer(function DeviceCounts({ deviceVm }: Devices) {
  // An incomplete list keeps the dashes whatever the state is. With a complete one, either a
  // finished load or a main device is enough to show numbers.
  const { devices, state, isIncomplete, isHaveMainDevice } = deviceVm;
  // Cameras alone don't tell how many devices there are: those of the gateway may be missing.
  const isKnown = !isIncomplete && (state === "loaded" || isHaveMainDevice);
  // Both numbers become known at the same moment. Twelve devices with three of them away read 12
  // and 3, since the total includes those that are offline.
  return (
    <Text style={styles.text}>
      目前共接入
      <Text style={styles.count}>{isKnown ? devices.length : "--"}</Text>
      {"台，离线  "}
      <Text style={styles.count}>{isKnown ? devices.filter(isOffline).length : "--"}</Text>
      {" 台"}
    </Text>
  );
});

/**
 * The height is a minimum, 0.28 * 800 = 224 points on a phone 800 high, because the alarm line
 * comes and goes and a larger font may need more room.
 */
const styles = makeStyles(({ width, height }) => ({
  panel: {
    width,
    minHeight: 0.28 * height,
    justifyContent: "center",
    alignItems: "flex-start",
    gap: 0.014 * height,
    paddingHorizontal: 15,
    paddingVertical: 8,
  },
  greeting: { fontSize: 16, lineHeight: 22, color: "white" },
  text: { fontSize: 14, lineHeight: 20, color: "white" },
  count: { fontSize: 18, color: colours.greenLight },
  // It may reach over the picture.
  alarm: {
    maxWidth: "100%",
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    backgroundColor: colours.shade,
  },
  alarmIcon: { width: 18, height: 18 },
  alarmText: { flexShrink: 1, fontSize: 14, color: colours.yellow },
  more: { width: 7, height: 12 },
}));
