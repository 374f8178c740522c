/*
 * Renders one line of the pass list: the group heading, if the line carries one, and then a card
 * whose form depends on `isValid`. A valid line gets a code that opens the pass, while any other
 * gets a plain card with, for a refusal, the reason. `isValid` follows from the group the pass
 * arrived in, not from its own status. Opening and deleting are left to the callbacks.
 */
import { memo } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { QrCodeView } from "../../common/codes/QrCodeView";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import { FrequencyPill } from "../FrequencyPill";
import { PassStatus, type PassVoucher } from "../PassVoucher";
import { PassCard } from "./PassCard";
import type { PassLine } from "./PassList";
import { passQrText } from "./passTexts";

interface Props {
  line: PassLine;
  onOpen(pass: PassVoucher): void;
  onDelete(pass: PassVoucher): void;
}

/** A pass in the list. A valid one shows its code, and can be deleted with a long press. */
export const PassLineView = memo(function PassLineView({ line, onOpen, onDelete }: Props) {
  // `memo` compares props shallowly, so it spares a line the render only if the same `line` object
  // and the same callbacks are handed over again.
  const { pass, isValid, heading } = line;
  return (
    <>
      {heading && (
        <View style={styles.head}>
          <Text style={styles.heading}>{heading}</Text>
          {isValid && <Text style={styles.hint}>长按可删除</Text>}
        </View>
      )}
      {isValid ? (
        <Pressable accessible={false} onLongPress={() => onDelete(pass)}>
          <ValidPass pass={pass} onOpen={onOpen} onDelete={onDelete} />
        </Pressable>
      ) : (
        <PastPass pass={pass} />
      )}
    </>
  );
});

/**
 * The code needs its own long press, because a touch that begins on it is taken by the inner
 * element and not by the Pressable around the card. It also carries the delete action for screen
 * readers, as that Pressable isn't accessible itself.
 */
function ValidPass({ pass, onOpen, onDelete }: Omit<Props, "line"> & { pass: PassVoucher }) {
  const code = (
    <Touch
      accessibilityLabel="查看二维码"
      accessibilityActions={[{ name: "delete", label: "删除凭证" }]}
      onAccessibilityAction={() => onDelete(pass)}
      onPress={() => onOpen(pass)}
      onLongPress={() => onDelete(pass)}
    >
      <QrCodeView code={passQrText(pass)} size={55} />
    </Touch>
  );
  // The status is overwritten in a copy, so the badge says 有效 whatever status the pass carries.
  // The callbacks still get the pass as it came.
  return (
    <PassCard pass={{ ...pass, entryRecordStatus: PassStatus.valid }} side={code}>
      {pass.frequency ? (
        <View style={styles.frequency}>
          <FrequencyPill text={pass.frequency} />
        </View>
      ) : null}
    </PassCard>
  );
}

function PastPass({ pass }: { pass: PassVoucher }) {
  // `Number` lets a status that arrived as text match the enum, too.
  const wasRefused = Number(pass.entryRecordStatus) === PassStatus.refused;
  return (
    <PassCard pass={pass}>
      {wasRefused && pass.failReason ? (
        <View style={styles.reason}>
          <Text style={styles.reasonText}>{pass.failReason}</Text>
        </View>
      ) : null}
    </PassCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "baseline", gap: 8, marginTop: 20, marginHorizontal: 15 },
  heading: { fontSize: 16, fontWeight: "bold", color: colours.ink },
  hint: { fontSize: 12, color: colours.grey },
  frequency: { alignSelf: "flex-end", marginTop: 8 },
  reason: { marginTop: 10, padding: 10, borderRadius: 4, backgroundColor: colours.coralSoft },
  reasonText: { fontSize: 13, lineHeight: 18, color: colours.red },
});
