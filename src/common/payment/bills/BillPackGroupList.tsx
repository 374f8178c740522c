import { observer } from "mobx-react";
import { ScrollView, type StyleProp, type ViewStyle } from "react-native";
import { colours } from "../../colours";
import { useSteady } from "../../rows/useSteady";
import type { BillPack } from "./BillPack";
import { type BillLook, BillPackBlock, type BillRowProps, useSliding } from "./BillPackBlock";

const monthly: BillLook = {
  title: ({ year, month }) => [year && `${year}年`, month && `${month}月`, "账单"].join(""),
  owed: colours.red,
  settled: colours.grey,
};

interface Props extends Omit<BillRowProps, "look" | "inset"> {
  data: readonly BillPack[];
  /** With a width of its own, the list sets its fees in. */
  listWidth?: number;
  groupStyle?: StyleProp<ViewStyle>;
  /** The space above every month but the first. */
  groupSpacing?: number;
}

/**
 * A house's months with their fees, all closed at first. It scrolls by itself, or with the page that it lies in. A tap
 * on a check mark changes nothing here: the holder changes `isSelected` of that record.
 */
export const BillPackGroupList = observer(function BillPackGroupList(props: Props) {
  const { data, listWidth, groupStyle, groupSpacing, ...rows } = useSteady(props);
  useSliding(data);
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ flexGrow: 0, width: listWidth }}
    >
      {data.map((pack, place) => (
        <BillPackBlock
          key={place}
          {...rows}
          pack={pack}
          section="0"
          place={place}
          look={monthly}
          inset={listWidth === undefined ? 0 : 18}
          style={place > 0 && groupSpacing ? [groupStyle, { marginTop: groupSpacing }] : groupStyle}
        />
      ))}
    </ScrollView>
  );
});
