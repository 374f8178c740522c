/*
 * Draws a tappable banner across the width that `makeStyles` supplies and about a third as high.
 * It begins with a bundled picture and after one second swaps in a video with a badge over it. The
 * same picture is handed to the video as its child, and a tap goes to `onPress` in either stage.
 */
import { useState } from "react";
import { Image, Text, View } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { useLife } from "../../../../common/useLife";
import { settings } from "../../../../shell/network/Settings";
import { CachedVideo } from "../../../components/CachedVideo";
import badge from "../../../images/hot_tap.png";
import thumb from "../../../images/recommond_bg.png";
import still from "../../../images/video_bg.png";

/** Advertises the infrared remote above the catalogue: a picture at first, then a video. */
export function PromotionHeader({ onPress }: { onPress(): void }) {
  const [isVideo, setIsVideo] = useState(false);
  // Nothing sets this back, so the change happens once and the video stays for as long as the
  // banner is mounted.
  useLife(life => life.after(1000, () => setIsVideo(true)));
  const picture = <Image source={still} resizeMode="cover" style={styles.picture} />;
  return (
    <Touch accessibilityLabel="万能遥控器，推荐" style={styles.header} dim={0.9} onPress={onPress}>
      {isVideo ? (
        <>
          <CachedVideo
            address={`${settings.APP_MEDIA_HOST}aiotcloud/video/SmartHomeScene1.mov`}
            storeKey="aiotVideo_addDevicePage"
            style={styles.picture}
          >
            {picture}
          </CachedVideo>
          <View style={styles.badge}>
            <Image source={badge} resizeMode="stretch" style={styles.badgeGround} />
            <Text style={styles.badgeText}>万能遥控器</Text>
            <Image source={thumb} />
            <Text style={styles.badgeText}>{"推荐> "}</Text>
          </View>
        </>
      ) : (
        picture
      )}
    </Touch>
  );
}

/**
 * Sizes are shares of the width. At 400 the header is 132 high; the badge starts at 96 and is 28
 * high, so it ends at 124, 8 above the lower edge.
 */
const styles = makeStyles(({ width }) => ({
  header: { width, height: 0.33 * width, overflow: "hidden" },
  picture: { position: "absolute", width, height: 0.33 * width },
  badge: {
    position: "absolute",
    top: 0.24 * width,
    right: 10,
    width: 0.36 * width,
    height: 0.07 * width,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 3,
  },
  badgeGround: { position: "absolute", width: "100%", height: "100%" },
  badgeText: { fontSize: 0.032 * width, color: "white" },
}));
