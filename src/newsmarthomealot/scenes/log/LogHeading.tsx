import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { AutomationLogRecord } from "./AutomationLogRecord";

interface Props {
  record: AutomationLogRecord;
  /** The log is that of a linkage's own automations: their names matter less than the time. */
  ofLinkage: boolean;
}

/** When an automation ran, and which. */
export function LogHeading({ record: { createTime, automaticName }, ofLinkage }: Props) {
  if (!ofLinkage)
    return (
      <Text style={styles.line}>
        {createTime} 触发了{automaticName}
      </Text>
    );
  return (
    <View style={styles.lines}>
      <Text style={styles.time}>{createTime}</Text>
      {automaticName !== "" && <Text style={styles.name}>{`【${automaticName}】`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: 15, lineHeight: 22, color: colours.ink },
  lines: { gap: 5 },
  time: { fontSize: 16, color: colours.ink },
  // The bracket has blank space of its own at its left.
  name: { marginLeft: -6, fontSize: 13, color: colours.grey },
});
