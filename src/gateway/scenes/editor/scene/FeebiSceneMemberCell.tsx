/*
 * Draws one device of a scene with its room, the state it takes and a cross to delete it. Colour
 * lamps also get their brightness and a colour swatch, read through `lampLight`, which evens out
 * the field names of the two platforms.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import cross from "../../../../images/image_delete.png";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import { roomNameOf } from "../../../base/records";
import { GatewayDeviceRow } from "../../../base/views/GatewayDeviceRow";
import type { PlacedMember } from "./FeebiSceneVm";
import { lampLight } from "./sceneMember";

interface Props {
  member: PlacedMember;
  onDelete(member: PlacedMember): unknown;
}

/** A device of a scene with the state that it takes. */
export function FeebiSceneMemberCell({ member, onDelete }: Props) {
  const { deviceID: deviceId, zoneType, deviceName, state } = member;
  // Only 0 reads as off; a missing state reads as on.
  const stateText = state === 0 ? "关" : "开";
  // The id is made a number first, as the strict comparison would fail on a text.
  const isLamp = toNumber(deviceId) === DeviceType.ID_LIGHT_RGB_IN_LP;
  return (
    <GatewayDeviceRow device={{ deviceId, zoneType, deviceName }} detail={roomNameOf(member)}>
      {isLamp ? (
        <LampState member={member} stateText={stateText} />
      ) : (
        <Text style={styles.state}>{stateText}</Text>
      )}
      <Touch accessibilityLabel={`删除${deviceName}`} hitSlop={12} onPress={() => onDelete(member)}>
        <Image source={cross} style={styles.cross} />
      </Touch>
    </GatewayDeviceRow>
  );
}

function LampState({ member, stateText }: { member: PlacedMember; stateText: string }) {
  const { luminance, hue, saturation } = lampLight(member);
  // From 0 to 255 into percent: 128 gives 50.2, shown as 50%.
  const brightness = Math.round((luminance / 255) * 100);
  // Hue 85 becomes 120 degrees and saturation 255 becomes 100%, a full green. Lightness stays at
  // 50%, so a dim lamp's swatch is no darker; the text tells the brightness.
  const colour = `hsl(${Math.round((360 * hue) / 255)}, ${Math.round((100 * saturation) / 255)}%, 50%)`;
  return (
    <View style={styles.lamp}>
      <Text style={styles.state}>{`${stateText}，亮度${brightness}%，`}</Text>
      <View accessibilityLabel="颜色" style={[styles.swatch, { backgroundColor: colour }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  state: { fontSize: 14, color: colours.grey },
  lamp: { flexDirection: "row", alignItems: "center" },
  swatch: { width: 16, height: 16, borderRadius: 8 },
  cross: { width: 20, height: 20 },
});
