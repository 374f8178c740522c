/*
 * Draws one pair as a card: a line with its state above two slots, with a link picture between
 * them. Whether the pair has an id, and how many devices are left in it, makes it a new, a broken
 * or a standing one. The row keeps no state of its own; taps go back to the caller with the pair.
 * As an observer it draws again when observable data it has read changes.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import link from "../../images/doubleControlLink.png";
import offIcon from "../../images/doubleControlOff.png";
import onIcon from "../../images/doubleControlOn.png";
import moreIcon from "../../images/ic_more_gray.png";
import type { DoubleControlPair } from "./DoubleControlPair";
import { DoubleControlSlot } from "./DoubleControlSlot";

interface Props {
  pair: DoubleControlPair;
  /** The first slot is 0. */
  onSlot(slot: number, pair: DoubleControlPair): void;
  /** For pairs that stand. */
  onMore?(pair: DoubleControlPair): void;
}

/** A pair of devices, or the one that is being put together. */
export const DoubleControlRow = observer(function DoubleControlRow({ pair, onSlot, onMore }: Props) {
  const { automaticId, automaticState, devList } = pair;
  const isNew = !automaticId;
  // A new pair isn't broken however short its list is, since it is still being filled. A broken
  // one gets no onPress for its slots.
  const isBroken = !isNew && devList.length < 2;
  return (
    <View style={styles.row}>
      <View style={styles.top}>
        <Image source={automaticState ? onIcon : offIcon} style={styles.icon} />
        <Text style={styles.status}>{statusText(pair)}</Text>
        {onMore && (
          <Touch accessibilityLabel="更多" hitSlop={15} onPress={() => onMore(pair)}>
            <Image source={moreIcon} style={styles.more} />
          </Touch>
        )}
      </View>
      <View style={styles.slots}>
        {[0, 1].map(slot => (
          <DoubleControlSlot
            key={slot}
            caption={devList[slot]?.deviceName || (isBroken ? "设备已被删除" : "点击添加开关")}
            isFree={isNew && !devList[slot]?.deviceId}
            onPress={isBroken ? undefined : () => onSlot(slot, pair)}
          />
        ))}
        <Image source={link} style={styles.link} />
      </View>
    </View>
  );
});

/**
 * The order of the checks matters: a new pair has no state to tell, and one with a single device
 * asks to be deleted whatever its automaticState is.
 */
function statusText({ automaticId, automaticState, devList }: DoubleControlPair): string {
  if (!automaticId) return "未添加";
  if (devList.length < 2) return "请手动删除此双控，重新添加";
  return automaticState ? "开启中" : "停用中";
}

/**
 * The link is centred by hand: its left edge stands at half the width, and the margin of -25, half
 * of its 50, moves it back.
 */
const styles = StyleSheet.create({
  row: { height: 190, marginBottom: 10, paddingHorizontal: 15, backgroundColor: "white" },
  top: { height: 50, flexDirection: "row", alignItems: "center" },
  icon: { width: 18, height: 18, marginRight: 8 },
  status: { flex: 1, fontSize: 14, color: colours.greyDeep },
  more: { width: 26, height: 6 },
  slots: { flexDirection: "row", paddingTop: 10 },
  link: { position: "absolute", top: 28, left: "50%", width: 50, height: 24, marginLeft: -25 },
});
