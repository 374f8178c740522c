/*
 * Shows the last alarm's name and time, or nothing while the banner is hidden. It reads them from
 * the store while rendering, so that mobx draws it again when they change, without new props.
 */
import { observer } from "mobx-react";
import { Text } from "react-native";
import { Touch } from "../../common/Touch";
import type { AlarmNews } from "./AlarmNews";
import { DeviceListStyle as styles } from "./DeviceListStyle";

/** The last alarm. A tap leads to its message. */
export const AlarmBanner = observer(function AlarmBanner({
  news,
  onPress,
}: {
  news: AlarmNews;
  onPress(): unknown;
}) {
  const { shown, name, time } = news.banner;
  if (!shown) return null;
  return (
    <Touch accessibilityLabel={`报警消息 ${name}`} style={styles.banner} onPress={onPress}>
      <Text numberOfLines={1} style={styles.bannerName}>
        {name}
      </Text>
      <Text style={styles.bannerTime}>{time}</Text>
    </Touch>
  );
});
