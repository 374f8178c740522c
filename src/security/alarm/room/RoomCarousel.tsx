/*
 * Lays the rooms out as pages of a looping pager, with a row of bars that marks the shown one. The
 * carousel is no observer: it reads the alarm's place only to tell the pager where to begin, while
 * the pages and bars observe the alarm themselves and follow its later moves. Where the pages come
 * to rest goes to `callEnd`, and the alarm isn't moved here.
 */
import { observer } from "mobx-react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Pager } from "../../../common/tabs/Pager";
import { DeviceListStyle as styles } from "../DeviceListStyle";
import type { AlarmHours } from "./AlarmHours";
import type { RoomAlarm } from "./RoomAlarm";
import { type RoomActions, RoomPage } from "./RoomPage";

interface Props extends RoomActions {
  alarm: RoomAlarm;
  hours: AlarmHours;
  isIOS11: boolean;
  /** Each time that the pages have come to rest. */
  callEnd(place: number): void;
}

/** The resident's rooms, a page each. */
export function RoomCarousel({ callEnd, isIOS11, ...room }: Props) {
  const { rooms, houseIndex } = room.alarm;
  // Whoever has no list of rooms was sent here for one.
  const places = Array.from({ length: Math.max(1, rooms.length) }, (_, place) => place);
  return (
    <View style={[styles.carousel, isIOS11 && styles.carouselIOS11]}>
      <Pager
        loop
        first={houseIndex}
        pages={places.map(place => <RoomPage key={place} place={place} isIOS11={isIOS11} {...room} />)}
        onRest={callEnd}
      />
      <Bars alarm={room.alarm} count={places.length} style={isIOS11 && styles.barsIOS11} />
    </View>
  );
}

interface BarsProps {
  alarm: RoomAlarm;
  count: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * With three rooms and `houseIndex` 1, the bars at 0 and 2 are faded. They take no touches, which
 * go to what lies beneath.
 */
const Bars = observer(function Bars({ alarm, count, style }: BarsProps) {
  return (
    <View pointerEvents="none" style={[styles.bars, style]}>
      {Array.from({ length: count }, (_, place) => (
        <View key={place} style={[styles.bar, place !== alarm.houseIndex && { opacity: 0.5 }]} />
      ))}
    </View>
  );
});
