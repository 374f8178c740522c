/*
 * Draws the bar over the home: the way back, the house's name that opens the choice of houses, the
 * alarms, and one control that depends on the resident's standing in the house. What it shows
 * comes from the house's store, and taps either set a flag there or call the home. The last
 * control is an observer of its own.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { BackButton } from "../../../../common/bars/BackButton";
import { smartHomeStyle } from "../../../../common/styles/smartHomeStyle";
import { Touch } from "../../../../common/Touch";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import { isAndroid } from "../../../../phone/device";
import { isManager } from "../../../base/rights";
import type { GatewayHome } from "../stores/GatewayHome";
import { asMember } from "./allowed";
import { feebiSmartHomeStyle as styles } from "./feebiSmartHomeStyle";
import houseIcon from "./images/house_choose_icon.png";
import messageIcon from "./images/rozire_message_icon.png";
import settingsIcon from "./images/rozire_settings_icon.png";

/** Which house is shown, and the ways to its alarms and its settings. */
export const HomeHead = observer(function HomeHead({ home }: { home: GatewayHome }) {
  const { houseVm } = home;
  const { house, isShowAlarmMessage } = houseVm.houseBean;
  // `join` turns a missing part into nothing, where adding the two would print "undefined".
  const name = house ? [house.building_name, house.room_name].join("") : "";

  // The sound stops before anything is checked, so a tap silences the alarm even if the list may
  // not open.
  const openAlarms = () => {
    DevovuVazaroz.stopPlayAlarm();
    if (isCovered(home)) return;
    // The mark for new alarms goes only along with the opened list. Who is refused keeps it.
    asMember(home, () => {
      home.openScreen("FeebiAlarmDeviceList");
      houseVm.removeAlarmMessage();
    });
  };
  return (
    <View style={styles.head}>
      <BackButton goBack={home._handleBackPress} />
      <Touch
        style={styles.house}
        accessibilityLabel={`${name}，切换房屋`}
        onPress={() => houseVm.setHouseDialogState(true)}
      >
        <Image source={houseIcon} style={styles.houseIcon} />
        <Text numberOfLines={1} style={styles.houseName}>
          {name}
        </Text>
      </Touch>
      <View style={styles.controls}>
        <Touch
          style={smartHomeStyle.smartSettingRoomMessage}
          accessibilityLabel={isShowAlarmMessage ? "报警消息，有新报警" : "报警消息"}
          onPress={openAlarms}
        >
          <Image source={messageIcon} style={smartHomeStyle.smartSettingRoomMessageImage} />
          {isShowAlarmMessage && <View style={smartHomeStyle.orangeCircleCantainer} />}
        </Touch>
        <JoinControl home={home} />
      </View>
    </View>
  );
});

/** An iPhone's host may show a page of its own over the home. */
const isCovered = ({ viewDisappear }: GatewayHome): boolean => !isAndroid() && viewDisappear;

/** A manager's way to the settings; for others the way into the house's gateway home, or out of it. */
const JoinControl = observer(function JoinControl({ home }: { home: GatewayHome }) {
  // A manager is told by the house record alone, so their button doesn't wait for the server as
  // the others do.
  const { houseBean, isChecked } = home.houseVm;
  if (isManager(houseBean.house)) {
    return (
      <Touch
        style={smartHomeStyle.smartSettingRoomDevice}
        accessibilityLabel="设置"
        onPress={() => !isCovered(home) && home.openScreen("FeebiHomeManagePage")}
      >
        <Image source={settingsIcon} style={smartHomeStyle.smartSettingRoomMessageImage} />
      </Touch>
    );
  }
  // Until the server has told, a member would read that they may apply.
  if (!isChecked) return null;
  // 0 offers to apply, 1 shows an application under way and can't be pressed, 2 offers to quit.
  // Any other state shows nothing.
  switch (houseBean.joinHouseState) {
    case 0:
      return <JoinButton text="申请加入" onPress={home.applyToJoinFamily} />;
    case 1:
      return (
        <View style={styles.join}>
          <Text style={styles.joinText}>申请中</Text>
        </View>
      );
    case 2:
      return <JoinButton text="退出" onPress={home.quitToFamily} />;
    default:
      return null;
  }
});

/**
 * The wrapper keeps the press event from reaching the home's methods as an argument.
 */
const JoinButton = ({ text, onPress }: { text: string; onPress(): unknown }) => (
  <Touch style={styles.join} hitSlop={8} onPress={() => onPress()}>
    <Text style={styles.joinText}>{text}</Text>
  </Touch>
);
