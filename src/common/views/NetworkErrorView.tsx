/*
 * Draws an error picture and a hint as one touchable surface that calls the caller's retry.
 * `LoadedView` shows it for a failed load and passes the record's own `load`.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text } from "react-native";
import noNetwork from "../../images/flagNetError.png";
import { colours } from "../colours";
import { Touch } from "../Touch";

interface Props {
  hintText?: string;
  errorImage?: ImageSourcePropType;
  _clickToRefresh?(): void;
}

/** Fills what is left of the screen after a failed load; a tap anywhere tries again. */
export function NetworkErrorView({ hintText, errorImage = noNetwork, _clickToRefresh }: Props) {
  // An empty hint falls back to the standard sentence as well, hence `||` and not a default. The
  // retry gets no press event, and without a retry a tap does nothing.
  return (
    <Touch style={styles.page} dim={1} onPress={() => _clickToRefresh?.()}>
      <Image source={errorImage} style={styles.picture} />
      <Text style={styles.text}>{hintText || "网络异常，请点击屏幕重试~"}</Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 220, justifyContent: "center", alignItems: "center", backgroundColor: "white" },
  picture: { width: 100, height: 100 },
  text: { marginTop: 20, marginHorizontal: 15, fontSize: 14, color: colours.greyDeep, textAlign: "center" },
});
