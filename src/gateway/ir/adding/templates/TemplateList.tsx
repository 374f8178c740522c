/*
 * Draws one titled column of names as radio rows, of which the one at the position in the given
 * store is marked. The list itself keeps no selection: a tap goes out through `onSelect`, the
 * owner changes the store, and the rows follow because each of them observes it. Two such columns
 * can stand side by side, as the widths are shares of 4 and 6.
 */
import { observer } from "mobx-react";
import { FlatList, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { THEME } from "../../../../common/Theme";
import { Touch } from "../../../../common/Touch";
import type { PosStore } from "../../remote/air/PosStore";

interface Props {
  title: string;
  names: readonly string[];
  /** Which of them is selected. */
  position: PosStore;
  /** What reads in the place of an empty list. */
  emptyText?: string;
  /** A grey list, whose selected row is white and so belongs to what stands beside it. */
  isSide?: boolean;
  /**
   * Gets the row's place in `names`, counted from 0, and not its name, since names may repeat.
   */
  onSelect(position: number): void;
}

/** Names under a heading, one of them selected. */
export function TemplateList({ title, names, position, emptyText, isSide, onSelect }: Props) {
  return (
    <View style={isSide ? styles.side : styles.main}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <FlatList
        data={names}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item, index }) => (
          <Row name={item} place={index} position={position} isSide={isSide} onSelect={onSelect} />
        )}
        ListEmptyComponent={<Text style={styles.empty}>{emptyText}</Text>}
      />
    </View>
  );
}

interface RowProps extends Pick<Props, "position" | "isSide" | "onSelect"> {
  name: string;
  place: number;
}

/**
 * Reads the position itself, as an observer. `FlatList` doesn't draw its rows again while its own
 * props stay the same, so a position read further up would leave the old row marked.
 */
const Row = observer(function TemplateRow({ name, place, position, isSide, onSelect }: RowProps) {
  // Compared by place: with two models that are both called "未知型号" at places 0 and 2, a position
  // of 2 marks only the latter.
  const isSelected = position.currPos === place;
  return (
    <Touch
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      style={[styles.row, isSide ? isSelected && styles.selected : styles.lined]}
      onPress={() => onSelect(place)}
    >
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
        {name}
      </Text>
    </Touch>
  );
});

/**
 * Both columns stretch by `flex`, so they need a parent that lays out in a row: at a width of 360
 * they take 144 and 216.
 */
const styles = makeStyles(() => ({
  side: { flex: 4, backgroundColor: THEME.colorStyle.irPageColor },
  main: { flex: 6, backgroundColor: "white" },
  title: { paddingHorizontal: 15, lineHeight: 40, fontSize: 14, color: colours.grey },
  row: { height: 44, justifyContent: "center", paddingHorizontal: 15 },
  selected: { backgroundColor: "white" },
  lined: { borderBottomWidth: THEME.space.lineHeight, borderBottomColor: colours.lineSoft },
  name: { fontSize: 16, color: colours.ink },
  selectedName: { color: THEME.colorStyle.focusTextColor },
  empty: { marginTop: 60, fontSize: 14, color: colours.grey, textAlign: "center" },
}));
