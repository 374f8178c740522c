/*
 * Shows the alarm chart of the chosen period below a head that opens the choice of period and
 * leads to the notices. The store holds the period and one loader for each, and this component
 * only reads them: a choice in the sheet goes out through _actionSheetPress and returns as a
 * changed statType. The block below the head is the chart, a line to try again or a spinner,
 * whichever the loader's state calls for.
 */
import { observer } from "mobx-react";
import { useRef } from "react";
import { ActivityIndicator, Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { Touch } from "../../../common/Touch";
import { RetryLine } from "../../../common/views/RetryLine";
import arrowDown from "../../images/arrowDown.png";
import { HEIGHT } from "./AlarmPlot";
import { AlarmStatChart } from "./AlarmStatChart";
import type { FamilySecurityStore } from "./FamilySecurityStore";

/**
 * The order is fixed by StatType: its values 1, 2 and 3 stand at the indexes 0, 1 and 2.
 */
const PERIODS = ["日", "周", "月"];

interface Props {
  vm: FamilySecurityStore;
  _actionSheetPress(index: number): void;
  gotoNoticePage(): void;
}

/** The alarms of a day, a week or a month, and the way to each of them. */
export const AlarmStatistics = observer(function AlarmStatistics(props: Props) {
  const { vm, _actionSheetPress, gotoNoticePage } = props;
  const sheet = useRef<ActionSheet>(null);
  const chosen = vm.statType - 1;
  // Data is looked at before failure, so a chart that has data stays even if hasFailed is set. An
  // empty list counts as data too and leaves the notice to the chart. `load` is passed on without
  // its object, so it has to work without `this`.
  const { data, hasFailed, load } = vm.statData[vm.statType];
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Touch
          accessibilityLabel={`统计周期：${PERIODS[chosen]}`}
          hitSlop={12}
          style={styles.period}
          onPress={() => sheet.current?.show()}
        >
          <Text style={styles.text}>{PERIODS[chosen]}</Text>
          <Image source={arrowDown} style={styles.arrow} />
        </Touch>
        <Touch hitSlop={12} onPress={gotoNoticePage}>
          <Text style={styles.text}>详情</Text>
        </Touch>
      </View>
      {data ? (
        <AlarmStatChart datas={data} statType={vm.statType} />
      ) : (
        <View style={styles.missing}>
          {hasFailed ? (
            <RetryLine text="加载失败" onRetry={load} />
          ) : (
            <ActivityIndicator accessibilityLabel="加载中" color={colours.green} />
          )}
        </View>
      )}
      <ActionSheet
        ref={sheet}
        items={PERIODS}
        itemColors={PERIODS.map((_, index) => (index === chosen ? colours.green : colours.ink))}
        action={_actionSheetPress}
      />
    </View>
  );
});

const styles = makeStyles(() => ({
  block: { paddingTop: 12 },
  head: { flexDirection: "row", justifyContent: "space-between", paddingHorizontal: 15 },
  period: { flexDirection: "row", alignItems: "center", gap: 5 },
  text: { fontSize: 14, color: colours.greyDeep },
  arrow: { width: 10, height: 6 },
  missing: { height: HEIGHT + 20, justifyContent: "center", alignItems: "center" },
}));
