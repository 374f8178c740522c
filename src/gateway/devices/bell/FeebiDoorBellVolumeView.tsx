/*
 * Shows the volume of one door bell as a percentage with a slider below it, and sends a new volume
 * once the slider is let go. The state sits in one BellVolume: opening the view asks it for the
 * bell's data, dragging changes the choice through `choose`, and letting go stores the last place,
 * sends it and toasts the answer. After a failed load the row turns into a retry button.
 */
import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { toast } from "../../../common/indicator";
import { makeStyles } from "../../../common/perDevice";
import { SettingItemRow } from "../../../common/rows/SettingItemRow";
import { THEME } from "../../../common/Theme";
import { Slider } from "../../../common/widgets/Slider";
import { NetworkManager } from "../../../host/NetworkManager";
import { BACK_SWIPE } from "../../../smartHome/panel/DevicePanelPage";
import { BellVolume } from "./BellVolume";
import type { DoorBell } from "./DoorBell";

const TITLE = "门铃喇叭音量";

interface Props {
  /** The step to begin with, from 0 to 9. */
  volume?: number;
  deviceInfo: DoorBell;
}

/** Shows how loud a door bell rings, and sets it. */
export const FeebiDoorBellVolumeView = observer(function FeebiDoorBellVolumeView({
  volume = 0,
  deviceInfo,
}: Props) {
  // Made once for the life of the view, so later values of `deviceInfo` or `volume` don't reach
  // it.
  const [bell] = useState(() => new BellVolume(deviceInfo, volume));
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ gestureResponseDistance: BACK_SWIPE });
    bell.getDeviceInfo();
  }, [bell, navigation]);
  const letGo = async (place: number): Promise<void> => {
    // The final place goes in first, because setDoorBellVolume takes no argument and has to find
    // the choice in the store.
    bell.choose(place);
    toast(NetworkManager, await bell.setDoorBellVolume());
  };
  // The slider works from 0 to 1 and the store in percent: a `_volume` of 40 puts the knob at 0.4.
  return (
    <View style={styles.block}>
      <SettingItemRow
        title={TITLE}
        value={bell.hasFailed ? "获取失败，点击重试" : `${bell._volume}%`}
        enableLineTop={false}
        enableLineBottom={false}
        clickable={bell.hasFailed}
        onPress={bell.getDeviceInfo}
      />
      <View style={styles.slider}>
        <Slider
          accessibilityLabel={TITLE}
          width={THEME.space.wWidth - 30}
          value={bell._volume / 100}
          onValueChange={bell.choose}
          onSlidingComplete={letGo}
        />
      </View>
    </View>
  );
});

const styles = makeStyles(() => ({
  block: { minHeight: 90, backgroundColor: "white" },
  slider: { alignItems: "center" },
}));
