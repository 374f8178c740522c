/*
 * Turns one number into a picture, a colour and a sentence that always agree, since all three ask
 * whether `count` is above 0.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import failed from "../../newsmarthomealot/images/add_device_failed.png";
import success from "../../newsmarthomealot/images/add_device_success.png";

/** How a search for devices ended: how many were found. */
export function AddedHeader({ count }: { count: number }) {
  // With 3 the text is "成功添加3个设备" in green; with 0 it is orange and names no number.
  return (
    <View style={styles.header}>
      <Image source={count > 0 ? success : failed} />
      <Text style={[styles.text, { color: count > 0 ? colours.green : colours.orange }]}>
        {count > 0 ? `成功添加${count}个设备` : "没能找到设备"}
      </Text>
    </View>
  );
}

/**
 * The header is two thirds as high as the screen is wide: 240 for a width of 360.
 */
const styles = makeStyles(({ width }) => ({
  header: { width, height: (width * 2) / 3, justifyContent: "center", alignItems: "center" },
  text: { marginTop: 20, fontSize: 16 },
}));
