/*
 * Draws one device as a card with its name, a state line, its room and a picture, and sends
 * commands from the switch on it. `controlDevice` waits for the store's answer and then writes the
 * new state into the device record, from which the switch takes its position. The state line
 * depends on the kind of device and on whether the store knows the arming. All measures follow
 * from `tileSize`, which is derived from the window's width.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { type ReactNode, useState } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles, perDevice } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { ImageSwitch } from "../../../common/widgets/ImageSwitch";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import { controlRequest } from "../../base/devices/controlRequest";
import type { HomeDeviceStore } from "../../base/devices/HomeDeviceStore";
import { reportedStatus } from "../../base/devices/reportedStatus";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { DeviceTypeCatalog } from "../../base/deviceTypes/DeviceTypeCatalog";
import { toast } from "../../base/toasts";
import pin from "../../images/roomPin.png";

interface Props {
  rowData: AIoTDeviceRecord;
  deviceVm: HomeDeviceStore;
  /**
   * Without it the card can't be pressed, but its switch still works.
   */
  onPress?(device: AIoTDeviceRecord): void;
  /** A command was answered. */
  onControlResult?(): void;
}

/** A device on the home's grid. Switches, lamps and curtains can be turned on and off right here. */
export const HomeDeviceTile = observer(function HomeDeviceTile(props: Props) {
  const { rowData: device, deviceVm, onPress, onControlResult } = props;
  const { deviceId, deviceName, deviceType, deviceStatus, deviceState, groupName } = device;
  const [waiting, setWaiting] = useState(false);
  // A demonstration device has no id and so gets no switch, whatever its type.
  const hasSwitch = Boolean(deviceId) && DeviceTypeCatalog.isSwitchDevice(device);

  const controlDevice = async (on: boolean): Promise<void> => {
    // Only 0 counts as offline here, so a device with an unknown status is still sent the command.
    // The dot is stricter the other way round and reports 在线 for nothing but 1.
    if (deviceStatus === 0) {
      toast("设备已离线");
      return;
    }
    // A curtain is opened with the number 1 under `OnOffStop`, where a lamp is turned on with
    // `true` under `OnOff`.
    const command =
      deviceType === AIoTDeviceType.ID_CURTAIN
        ? controlRequest(device, "OnOffStop", { status: Number(on) })
        : controlRequest(device, "OnOff", { status: on });
    // While waiting, the switch is dimmed and refuses to change, so a double tap sends one
    // command.
    setWaiting(true);
    const obeys = await deviceVm.controlDevice(command);
    setWaiting(false);
    // Code after an `await` no longer runs inside an action, so this write gets its own. A refused
    // command leaves the record alone, and the switch stays where it was.
    if (obeys) runInAction(() => (device.deviceState = on ? 1 : 0));
    toast(obeys ? "控制成功" : "控制失败");
    // Called after success and failure alike, but not for an offline device, for which no command
    // was sent.
    onControlResult?.();
  };

  return (
    <View style={styles.card}>
      <Touch dim={0.6} disabled={!onPress} style={styles.face} onPress={() => onPress?.(device)}>
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {deviceName}
          </Text>
          {deviceId && (
            <View
              accessibilityRole="image"
              accessibilityLabel={deviceStatus === 1 ? "在线" : "离线"}
              style={[styles.dot, deviceStatus === 1 && styles.online]}
            />
          )}
        </View>
        {renderDeviceType(device, deviceVm.isArmingKnown)}
        <View style={styles.room}>
          {deviceId && (
            <>
              <Image source={pin} style={styles.pin} />
              <Text numberOfLines={1} style={styles.roomName}>
                {groupName || "默认分组"}
              </Text>
            </>
          )}
        </View>
        <Image
          source={AIoTUtils.getAIoTHomeDeviceTypeImg(device)}
          style={[styles.picture, deviceStatus === 0 && styles.away]}
        />
      </Touch>
      {hasSwitch && (
        <ImageSwitch
          switchState={deviceState === 1}
          shouldChange={!waiting}
          switchStyle={[styles.switch, waiting && styles.waiting]}
          accessibilityLabel={`${deviceName}的开关`}
          onSwitchStateListener={controlDevice}
        />
      )}
    </View>
  );
});

/** The line under the name. It stays empty where the switch lies, and while nobody knows whether a sensor is still armed. */
function renderDeviceType(device: AIoTDeviceRecord, isArmingKnown: boolean): ReactNode {
  // This has to be asked first: a demonstration lock is a safety device too, and would otherwise
  // claim to be armed or not.
  if (!device.deviceId) return <Text style={[styles.state, styles.lively]}>点击体验&gt;</Text>;
  if (DeviceTypeCatalog.isFamilySafetyDevice(device)) {
    if (!isArmingKnown) return null;
    // A missing `deployStatus` counts as disarmed.
    const armed = Boolean(device.deployStatus);
    return <Text style={[styles.state, armed && styles.lively]}>{armed ? "已布防" : "未布防"}</Text>;
  }
  if (device.deviceType !== AIoTDeviceType.ID_SENSOR_THTB) return null;
  return (
    <Text numberOfLines={2} style={[styles.state, styles.lively, styles.measured]}>
      {`${measured(device, "temperature")}℃ ${measured(device, "humidity")}%`}
    </Text>
  );
}

/** Sensors report hundredths, or nothing that is a number while they have no value. */
function measured(device: AIoTDeviceRecord, name: string): string {
  // A value that wasn't reported becomes "", which parses to NaN and leaves just the unit on the
  // tile. "2351" becomes "23.5", and a real zero is kept as "0.0".
  const hundredths = Number.parseFloat(reportedStatus(device, name) ?? "");
  return Number.isNaN(hundredths) ? "" : (hundredths / 100).toFixed(1);
}

/** Two tiles fit side by side. */
export const tileSize = perDevice(({ width: window }) => {
  // A window 375 wide gives tiles of 168.5 by about 103.7. The 38 is the width that two tiles
  // leave free in a row.
  const width = (window - 38) / 2;
  return { width, height: (width * 208) / 338 };
});

/**
 * Used to centre the switch on the card; it doesn't set the switch's own height.
 */
const SWITCH_HEIGHT = 25;
const PADDING = 12;
const NAME_HEIGHT = 18;

/**
 * At a window width of 375, 63.7 points are left beneath the name and the picture gets its full
 * 60. At 320 the tile is about 86.8 high and the picture shrinks to 46.8. The state and room lines
 * keep the same width free at their right, so they don't run under it.
 */
const styles = makeStyles(() => {
  // On a narrow phone it would reach up to the name.
  const picture = Math.min(60, tileSize.height - PADDING - NAME_HEIGHT - 10);
  return {
    card: { ...tileSize, borderRadius: 7, backgroundColor: "white" },
    face: { flex: 1, justifyContent: "space-between", padding: PADDING },
    title: { flexDirection: "row", alignItems: "center", gap: 6 },
    name: { flex: 1, fontSize: 14, lineHeight: NAME_HEIGHT, fontWeight: "bold", color: colours.ink },
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colours.grey },
    online: { backgroundColor: colours.green },
    state: { marginRight: picture, fontSize: 12, lineHeight: 18, color: colours.grey },
    // A narrow phone breaks it.
    measured: { lineHeight: 14 },
    lively: { color: colours.green },
    room: { height: 18, marginRight: picture, flexDirection: "row", alignItems: "center" },
    pin: { width: 12, height: 12, marginRight: 2 },
    roomName: { flexShrink: 1, fontSize: 11, color: colours.grey },
    picture: { position: "absolute", right: 10, bottom: 8, width: picture, height: picture },
    away: { opacity: 0.4 },
    switch: { position: "absolute", left: PADDING, top: (tileSize.height - SWITCH_HEIGHT) / 2 },
    waiting: { opacity: 0.4 },
  };
});
