/*
 * Draws one room's page: a background, the large button that arms or disarms, and below it the
 * hours and the gateway. All pages share one alarm, which knows of a single room, so a page first
 * compares its place with the alarm's and otherwise stays blank. Two views of the state run side
 * by side: `switchOn`, which is undefined as soon as the knowledge is out of date, and the
 * gateway's own `alarmStatus`, which remains. Presses go out through the actions and the hours
 * object.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { isOnline } from "../../SecurityGateway";
import { DeviceListStyle as styles } from "../DeviceListStyle";
import armedIcon from "../images/bufangIcon.png";
import disarmedIcon from "../images/bufangIconNo.png";
import gatewayDisarmed from "../images/group5.png";
import gatewayArmed from "../images/icon.png";
import hoursOff from "../images/iconDevice.png";
import disarmedBack from "../images/noSafetyBack.png";
import hoursOn from "../images/page1.png";
import armedBack from "../images/safetyBack.png";
import { type AlarmHours, hourText } from "./AlarmHours";
import type { RoomAlarm } from "./RoomAlarm";

export interface RoomActions {
  switchSafety(): unknown;
  openGateways(): unknown;
}

interface Props extends RoomActions {
  alarm: RoomAlarm;
  hours: AlarmHours;
  /** The room's place among the pages. */
  place: number;
  isIOS11: boolean;
}

/** A room's page in the carousel. Only the room that is shown has something to tell. */
export const RoomPage = observer(function RoomPage({ alarm, hours, place, isIOS11, ...actions }: Props) {
  const isShown = place === alarm.houseIndex;
  // A neighbour that is swiped into view must not wear this room's state, so it gets undefined and
  // with it the disarmed background.
  const switchOn = isShown ? alarm.switchOn : undefined;
  // Unknown looks like disarmed in the background and colours only. ArmButton is given `switchOn`
  // itself, where undefined and 0 stay apart.
  const armed = switchOn !== undefined && switchOn !== 0;
  return (
    <View style={styles.roomPage}>
      <Image source={armed ? armedBack : disarmedBack} resizeMode="cover" style={styles.roomBackground} />
      {isShown && alarm.isCurrent ? (
        <ArmButton switchOn={switchOn} onPress={actions.switchSafety} />
      ) : (
        <View style={[styles.armButton, { opacity: 0.5 }]} />
      )}
      {isShown && alarm.gateway && (
        <View style={[styles.buttons, isIOS11 && styles.buttonsIOS11]}>
          <HoursButton alarmStatus={Number(alarm.gateway.alarmStatus)} armed={armed} hours={hours} />
          <GatewayButton alarm={alarm} armed={armed} onPress={actions.openGateways} />
        </View>
      )}
    </View>
  );
});

/**
 * The page shows this only while `isCurrent` holds, so undefined means a gateway that gave no
 * status, not a failed request. Offering to disarm agrees with `switchSafety` in RoomAlarm, which
 * by default arms only from 0 and disarms from undefined.
 */
function ArmButton({ switchOn, onPress }: { switchOn?: number; onPress(): unknown }) {
  // A gateway may not say whether it is armed. Then there is an act to offer, and no state.
  if (switchOn === undefined)
    return (
      <Touch style={styles.armButton} onPress={onPress}>
        <Text style={[styles.armText, { color: colours.slate }]}>状态未知</Text>
        <Text style={[styles.armText, { color: colours.green }]}>点击撤防</Text>
      </Touch>
    );
  const armed = switchOn !== 0;
  return (
    <Touch
      accessibilityRole="switch"
      accessibilityState={{ checked: armed }}
      style={styles.armButton}
      onPress={onPress}
    >
      <Image source={armed ? armedIcon : disarmedIcon} style={styles.armIcon} />
      <Text style={[styles.armText, { color: armed ? colours.green : colours.slate }]}>
        {armed ? "布防中" : "未布防"}
      </Text>
    </Touch>
  );
}

interface HoursButtonProps {
  /** As the gateway told it last. */
  alarmStatus: number;
  /**
   * Can be false while `alarmStatus` is 1: after a failed request `switchOn` is undefined, but the
   * gateway's last word is kept. The hours then stay in view and can be opened, in white.
   */
  armed: boolean;
  hours: AlarmHours;
}

const HoursButton = observer(function HoursButton({ alarmStatus, armed, hours }: HoursButtonProps) {
  const { ink, line } = paints(armed);
  // A missing status comes as Number(undefined), which is NaN. It equals neither 0 nor 1 and so
  // ends in the empty frame below.
  if (alarmStatus === 0)
    return (
      <View style={[styles.button, line]}>
        <Image source={hoursOff} style={styles.buttonIcon} />
        <Text style={[styles.buttonText, ink]}>报警关闭</Text>
      </View>
    );
  // Hours belong to an armed gateway. Of any other state nothing is known but that it isn't disarmed.
  if (alarmStatus !== 1) return <View style={[styles.button, line]} />;
  const { start, end } = hours.hours;
  return (
    <Touch style={[styles.button, line]} onPress={hours.open}>
      <Image source={hoursOn} style={[styles.buttonIcon, !armed && { tintColor: "white" }]} />
      <View style={styles.buttonTexts}>
        <Text style={[styles.buttonText, ink]}>报警时间</Text>
        <Text style={[styles.buttonText, ink]}>{`${hourText(start)}-${hourText(end)} > `}</Text>
      </View>
    </Touch>
  );
});

interface GatewayButtonProps {
  alarm: RoomAlarm;
  armed: boolean;
  onPress(): unknown;
}

const GatewayButton = observer(function GatewayButton({ alarm, armed, onPress }: GatewayButtonProps) {
  const { ink, line } = paints(armed);
  const { gateway } = alarm;
  // The page shows this button only with a gateway, but the button observes the alarm by itself,
  // and `moveTo` forgets the gateways at once.
  if (!gateway) return null;
  return (
    <Touch style={[styles.button, styles.buttonRight, line]} onPress={onPress}>
      <Image source={armed ? gatewayArmed : gatewayDisarmed} style={styles.buttonIcon} />
      <View style={styles.buttonTexts}>
        <Text numberOfLines={1} style={[styles.buttonText, ink]}>
          {gateway.name}
        </Text>
        <Text style={[styles.buttonText, ink]}>{isOnline(gateway) ? "在线 >" : "离线 >"}</Text>
      </View>
    </Touch>
  );
});

/**
 * Depends on the same flag as the page's background, so that text and borders change together with
 * it.
 */
const paints = (armed: boolean) => ({
  ink: { color: armed ? "black" : "white" },
  line: { borderColor: armed ? "rgba(0,0,0,0.2)" : colours.whiteFaded },
});
