/*
 * Asks in a dialog which infrared repeater to go on with, one entry for each, or offers to add one
 * when there are none. It keeps no state: the page passes visibility and repeaters in, and learns
 * of a choice through `onChoose`, whose missing argument stands for the offer to add. Closing is
 * left to the page as well, also after a choice.
 */
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import closeIcon from "../../../../images/ic_close.png";
import type { FeebiDevice } from "../../../base/records";

interface Props {
  visible: boolean;
  repeaters: readonly FeebiDevice[];
  onClose(): void;
  /** Without a repeater: one is to be added first. */
  onChoose(repeater?: FeebiDevice): void;
}

/** A remote for a TV or the like is added on the infrared repeater that sends for it. */
export function RepeaterChooser({ visible, repeaters, onClose, onChoose }: Props) {
  // Entries are 42 high, so two take 84 and fit without scrolling. Three would take 126; from
  // there on the list is fixed at 90, which leaves the edge of the third entry in sight.
  const isLong = repeaters.length > 2;
  return (
    <ModalFrame visible={visible} dim={colours.shade}>
      <View style={styles.column}>
        <View style={styles.box}>
          <Text style={styles.text}>请先添加智能遥控，通过智能遥控添加对应遥控器</Text>
          <ScrollView style={isLong ? styles.long : styles.short}>
            {repeaters.map(repeater => (
              <Entry
                key={repeater.uId}
                text={`跳转${repeater.deviceName ?? ""}`}
                onPress={() => onChoose(repeater)}
              />
            ))}
            {repeaters.length === 0 && <Entry text="跳转添加" onPress={() => onChoose()} />}
          </ScrollView>
        </View>
        <Touch accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={onClose}>
          <Image source={closeIcon} style={styles.closeIcon} />
        </Touch>
      </View>
    </ModalFrame>
  );
}

const Entry = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touch style={styles.entry} onPress={onPress}>
    <Text numberOfLines={1} style={styles.link}>
      {text}
    </Text>
  </Touch>
);

/**
 * At a width of 375 the column is 315 wide and the box, with its margins of 10, is 295. The close
 * button is placed against the column, 14 from its edges, and so lies 4 inside the box.
 */
const styles = makeStyles(({ width }) => ({
  column: { width: width - 60 },
  box: { margin: 10, borderRadius: 4, backgroundColor: "white" },
  text: {
    marginHorizontal: 15,
    marginTop: 25,
    marginBottom: 15,
    fontSize: 15,
    lineHeight: 22,
    color: colours.greyDeep,
  },
  short: { flexGrow: 0 },
  long: { flexGrow: 0, height: 90 },
  entry: {
    height: 42,
    justifyContent: "center",
    alignItems: "center",
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderColor: colours.line,
  },
  link: { fontSize: 17, color: colours.green },
  close: { position: "absolute", top: 14, right: 14 },
  closeIcon: { width: 20, height: 20 },
}));
