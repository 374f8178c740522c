/*
 * Shows a picture, a title and three hints in a page that scrolls where the screen is too short.
 * Only the title depends on `hasFailed`: a failed search asks for another try, while a finished
 * one says that nothing was found.
 */
import { Image, ScrollView, Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import picture from "../../newsmarthomealot/images/noDoorBell.png";

/**
 * Each text is also its own key in the list, so no two may be alike.
 */
const hints = [
  "1. 请确保门铃已接通电源和网络",
  "2. 请确保门铃和手机连接到同一个路由器网络",
  "3. 长按门铃背后“Reset”按钮3秒左右，听到复位成功提示音后重新添加",
];

/** No bell was found, or nobody knows whether there is one, and what may help. */
export const NoDoorBellView = ({ hasFailed }: { hasFailed: boolean }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Image source={picture} style={styles.picture} />
    <Text style={styles.title}>{hasFailed ? "门铃搜索失败，请刷新重试" : "未找到可添加门铃"}</Text>
    {hints.map(hint => (
      <Text key={hint} style={styles.hint}>
        {hint}
      </Text>
    ))}
  </ScrollView>
);

const styles = makeStyles(() => ({
  page: { alignItems: "center", paddingTop: 60, paddingHorizontal: 30, paddingBottom: 30 },
  picture: { width: 120, height: 120 },
  title: { marginTop: 15, marginBottom: 15, fontSize: 16, color: "rgb(255,115,45)" },
  hint: { alignSelf: "stretch", marginTop: 10, fontSize: 14, lineHeight: 20, color: colours.greyDeep },
}));
