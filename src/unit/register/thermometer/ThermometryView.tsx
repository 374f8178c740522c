/*
 * Draws the state of a thermometer link: temperature, status, device name, connection and the
 * buttons that fit them. It keeps no state of its own; as MobX observers, the view and its
 * connection line redraw when the link's observable fields that they read change. Taps go the
 * other way, to the two callbacks or to the link's own `reconnect`, and their effect comes back
 * through the link.
 */
import { observer } from "mobx-react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import bluetooth from "../images/bluetooth.png";
import { MeasureStatus, type ThermometerLink } from "./ThermometerLink";

interface Props {
  link: ThermometerLink;
  /**
   * One handler serves all three labels of the button (start, cancel, save and report), so it has
   * to tell the cases apart by the link's status.
   */
  startBtnClick(): unknown;
  /**
   * Called from two labels: measure again once measured, pair again while idle.
   */
  afreshBtnClick(): void;
}

const { idle, measuring, measured } = MeasureStatus;
/**
 * Both tables are indexed by the status without a fallback, so a new status needs an entry in
 * each, or its text stays blank.
 */
const statuses = { [idle]: "初始状态", [measuring]: "测温中...", [measured]: "已测完" };
const actions = { [idle]: "开始测温", [measuring]: "取消", [measured]: "保存并上报" };

/** The thermometer, and what it measures. */
export const ThermometryView = observer(function ThermometryView({
  link,
  startBtnClick,
  afreshBtnClick,
}: Props) {
  // Read during render, so that the observer tracks these fields.
  const { status, temperature, time, deviceName, isConnected } = link;
  // This only colours the button. A grey one still passes its tap on, which cancelling needs:
  // while measuring, `isReady` is false and the label is 取消.
  const isReady = isConnected && status !== measuring;
  // Both Touch elements are keyed by the status, so React mounts new ones when it changes and
  // nothing that the old ones held carries over to the new label. A missing temperature shows as
  // 0.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.ring}>
        <View style={styles.disc}>
          <Text style={styles.figures}>
            {temperature || 0}
            <Text style={styles.unit}>℃</Text>
          </Text>
          <Text style={styles.status}>{statuses[status]}</Text>
        </View>
      </View>
      <Text style={styles.text}>设备：{deviceName}</Text>
      <View style={styles.line}>
        <Image source={bluetooth} style={!isConnected && styles.faint} />
        <Connection link={link} />
      </View>
      {status === measured && <Text style={styles.text}>体温时间：{time}</Text>}
      <View style={styles.space} />
      <Touch key={status} style={[styles.button, isReady && styles.ready]} onPress={startBtnClick}>
        <Text style={[styles.buttonText, isReady && styles.readyText]}>{actions[status]}</Text>
      </Touch>
      <View style={styles.foot}>
        {status !== measuring && (
          <Touch key={status} style={styles.link} onPress={afreshBtnClick}>
            <Text style={styles.readyText}>{status === measured ? "重新测温>>" : "重新配对>>"}</Text>
          </Touch>
        )}
      </View>
    </ScrollView>
  );
});

/**
 * An observer of its own, so a change in `isLooking` redraws this line and not the whole page. The
 * order matters: a connected link says so even if it is still looking, and the offer to reconnect
 * is left for when neither holds.
 */
const Connection = observer(function Connection({ link }: Pick<Props, "link">) {
  if (link.isConnected) return <Text style={styles.text}>已连接</Text>;
  if (link.isLooking) return <Text style={[styles.text, styles.waiting]}>正在连接...</Text>;
  // `reconnect` is handed over without its object, so it has to keep its own `this`.
  return (
    <Touch hitSlop={12} onPress={link.reconnect}>
      <Text style={[styles.text, styles.waiting]}>
        未连接，<Text style={styles.readyText}>点击重新连接</Text>
      </Text>
    </Touch>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: "white" },
  content: { flexGrow: 1, alignItems: "center", gap: 12, paddingTop: 40, paddingBottom: 20 },
  ring: {
    width: 186,
    height: 186,
    marginBottom: 12,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 93,
    backgroundColor: colours.greenWash,
  },
  disc: {
    width: 163,
    height: 163,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 82,
    backgroundColor: colours.green,
  },
  figures: { fontSize: 48, color: "white" },
  unit: { fontSize: 20 },
  status: { fontSize: 14, color: "white" },
  line: { flexDirection: "row", alignItems: "center", gap: 4 },
  text: { fontSize: 15, color: colours.greyDeep },
  waiting: { color: colours.grey },
  faint: { opacity: 0.4 },
  space: { flex: 1 },
  button: {
    alignSelf: "stretch",
    height: 44,
    marginHorizontal: 15,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.grey,
  },
  buttonText: { fontSize: 16, color: colours.grey },
  ready: { borderColor: colours.green },
  readyText: { color: colours.green },
  // The button stays in its place while the link is hidden.
  foot: { alignSelf: "stretch", height: 44 },
  link: { alignSelf: "flex-end", paddingHorizontal: 15, paddingVertical: 12 },
});
