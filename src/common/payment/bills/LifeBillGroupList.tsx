import { observer } from "mobx-react";
import { Fragment, useState } from "react";
import {
  RefreshControl,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { colours } from "../../colours";
import { useSteady } from "../../rows/useSteady";
import type { YearlyBills } from "./BillPack";
import { type BillLook, BillPackBlock, type BillRowProps, useSliding } from "./BillPackBlock";

const yearly: BillLook = {
  title: ({ monthBegin }) => `${monthBegin ? `${monthBegin}月` : ""}账单`,
  owed: "#ff732b",
  settled: colours.ink,
  filledTag: true,
};

interface Props extends Omit<BillRowProps, "look" | "inset"> {
  data: YearlyBills;
  /** Loads further years. Without it the list can't be pulled. */
  _onRefresh?(): void;
  /** They are on their way. */
  isRefreshing?: boolean;
  groupStyle?: StyleProp<ViewStyle>;
  /** The space above every month but a year's first. */
  groupSpacing?: number;
}

/**
 * A house's months under their years, the newest month of a year on top. Check marks work as in `BillPackGroupList`;
 * they tell the year and the month's key in `data`.
 */
export const LifeBillGroupList = observer(function LifeBillGroupList(props: Props) {
  const { data, _onRefresh, isRefreshing = false, groupStyle, groupSpacing, ...rows } = useSteady(props);
  const [pulled, setPulled] = useState(false);
  useSliding(data);
  const pull = () => {
    setPulled(true);
    _onRefresh?.();
  };
  return (
    <ScrollView
      nestedScrollEnabled
      style={!_onRefresh && styles.list}
      refreshControl={
        _onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={pull} title="加载更多..." />
      }
    >
      {_onRefresh && !pulled && <Text style={styles.hint}>下拉加载更多</Text>}
      {Object.entries(data).map(([year, packs]) => (
        <Fragment key={year}>
          <Text style={styles.year}>{year}年</Text>
          <View style={styles.months}>
            {Object.entries(packs)
              .reverse()
              .map(([key, pack], place) => (
                <BillPackBlock
                  key={key}
                  {...rows}
                  pack={pack}
                  section={year}
                  place={key}
                  look={yearly}
                  style={place > 0 && groupSpacing ? [groupStyle, { marginTop: groupSpacing }] : groupStyle}
                />
              ))}
          </View>
        </Fragment>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  hint: {
    paddingVertical: 10,
    fontSize: 12,
    color: colours.grey,
    textAlign: "center",
    backgroundColor: "white",
  },
  year: { paddingHorizontal: 15, paddingVertical: 10, fontSize: 14, color: colours.greyDeep },
  months: { paddingLeft: 15, backgroundColor: "white" },
});
