import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colours } from "../../colours";
import { slide } from "../../slide";
import { Touch } from "../../Touch";
import { FoldArrow } from "../../widgets/FoldArrow";
import { CheckMark } from "../CheckMark";
import { countFloatAdd, formatMoneyNumber } from "../money";
import type { BillPack, DueItem } from "./BillPack";

/** Lets a list's rows slide to their places when other data comes. */
export function useSliding(data: object): void {
  const drawn = useRef(data);
  if (drawn.current !== data) slide();
  drawn.current = data;
}

/**
 * How a bill list names its months, and colours what is owed and what isn't. Each list has one constant: a new record
 * would redraw all its rows.
 */
export interface BillLook {
  title(pack: BillPack): string;
  owed: string;
  settled: string;
  filledTag?: boolean;
}

export interface BillRowProps {
  /** 1: whole bills, with a tag on months that aren't paid. 2: only what is owed. */
  listType: 1 | 2;
  look: BillLook;
  canMonthRowSelect?: boolean;
  canSubRowsSelect?: boolean;
  /** A check mark was tapped: the month's own with -1, a fee's with its place. */
  selectCallback?(section: string, pack: number | string, item: number): void;
  /** Sets fees in from the months. */
  inset?: number;
}

interface Props extends BillRowProps {
  pack: BillPack;
  /** Handed back by `selectCallback`. */
  section: string;
  place: number | string;
  style?: StyleProp<ViewStyle>;
}

/** A month of bills, which opens to show its fees. It gets the record and follows that by itself. */
export const BillPackBlock = observer(function BillPackBlock({ pack, style, ...rest }: Props) {
  const { listType, look, canMonthRowSelect, selectCallback, section, place } = rest;
  const [open, setOpen] = useState(false);
  const title = look.title(pack);
  const toggle = () => {
    slide();
    setOpen(!open);
  };
  return (
    <View style={style}>
      <View style={styles.row}>
        {canMonthRowSelect && (
          <CheckMark
            name={title}
            checked={pack.isSelected}
            onPress={() => selectCallback?.(section, place, -1)}
          />
        )}
        <Touch style={styles.month} accessibilityState={{ expanded: open }} onPress={toggle}>
          <Text style={styles.title}>{title}</Text>
          {listType === 1 && pack.isPayTheFees !== 0 && <UnpaidTag look={look} />}
          <Text style={styles.total}>{pack.packTotalMoney}元</Text>
          <FoldArrow open={open} />
        </Touch>
      </View>
      <View style={styles.line} />
      {open &&
        pack.dueList.map((due, item, { length }) => (
          <DueRow key={item} due={due} item={item} isLast={item === length - 1} {...rest} />
        ))}
    </View>
  );
});

interface DueRowProps extends Omit<Props, "pack" | "style"> {
  due: DueItem;
  item: number;
  isLast: boolean;
}

const DueRow = observer(function DueRow({ due, item, isLast, listType, look, ...rest }: DueRowProps) {
  const { canSubRowsSelect, selectCallback, section, place, inset } = rest;
  const { dueName, dueTotalAmount, recAmount } = due;
  const whole = listType === 1;
  const color = whole && formatMoneyNumber(dueTotalAmount) > 0 ? look.owed : look.settled;
  return (
    <>
      <View style={[styles.row, { marginLeft: inset }]}>
        {canSubRowsSelect && (
          <CheckMark
            name={dueName}
            checked={due.isSelected}
            onPress={() => selectCallback?.(section, place, item)}
          />
        )}
        <Text style={[styles.due, { color }]}>{dueName}</Text>
        <Text style={[styles.amount, { color }]}>
          {whole ? countFloatAdd(dueTotalAmount, recAmount) : dueTotalAmount}元
        </Text>
      </View>
      <View style={[styles.line, !isLast && { marginLeft: inset }]} />
    </>
  );
});

const UnpaidTag = ({ look: { owed, filledTag } }: { look: BillLook }) => (
  <Text
    style={[
      styles.tag,
      { borderColor: owed, color: filledTag ? "white" : owed, backgroundColor: filledTag ? owed : undefined },
    ]}
  >
    未缴清
  </Text>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: "row", alignItems: "center" },
  month: { flex: 1, minHeight: 48, flexDirection: "row", alignItems: "center", paddingRight: 10 },
  title: { flexShrink: 1, fontSize: 15, color: colours.ink },
  total: { flexGrow: 1, marginHorizontal: 8, fontSize: 15, color: colours.ink, textAlign: "right" },
  due: { flex: 1, fontSize: 14 },
  amount: { marginLeft: 8, marginRight: 28, fontSize: 14 },
  tag: { marginLeft: 8, paddingHorizontal: 4, borderWidth: 1, borderRadius: 3, fontSize: 10, lineHeight: 14 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colours.line },
});
