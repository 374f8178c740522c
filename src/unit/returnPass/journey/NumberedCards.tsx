/*
 * Draws a scrolling list of records from a `NumberedRows` store, leaving the fields of each to the
 * `card` callback. Adding and deleting go through the store, whose change redraws the observer; a
 * card's number is just its place in the list, so later cards move up a number after a deletion.
 * Scrolling to a new card has to wait for the layout, so `add` only sets a flag, which
 * `scrollToNew` picks up when the content changes size.
 */
import { observer } from "mobx-react";
import { type ReactNode, useRef } from "react";
import { type ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { rowKey } from "../../../common/rows/rowKey";
import { Touch } from "../../../common/Touch";
import { FormScroll } from "../../../common/views/FormScroll";
import type { NumberedRows } from "./NumberedRows";

interface Props<T extends object> {
  rows: NumberedRows<T>;
  /** With no more records than this left, a deletion scrolls back to the first. */
  topAt?: number;
  /** The fields of a record. */
  card(record: T): ReactNode;
  /** Stands above the records. */
  children: ReactNode;
  /** Shows `children` alone. */
  hidden?: boolean;
}

/** A part of a form with records that are numbered, and a button for another one. */
export const NumberedCards = observer(function NumberedCards<T extends object>(props: Props<T>) {
  // The store keeps at least one record, so with the default of 0 a deletion never scrolls.
  const { rows, topAt = 0, card, children, hidden } = props;
  const view = useRef<ScrollView>(null);
  // A ref and not state, since changing it must not cause another drawing.
  const hasGrown = useRef(false);
  const add = () => {
    rows.add();
    hasGrown.current = true;
  };
  const remove = (record: T) => {
    // The length is read after the removal. With `topAt` 2, going from three records to two
    // scrolls up, while going from four to three leaves the view where it is.
    rows.remove(record);
    if (rows.list.length <= topAt) view.current?.scrollTo({ y: 0 });
  };
  // Only now is there room to scroll to.
  const scrollToNew = () => {
    // The content also changes size after a deletion or when rows appear above the cards. Without
    // the flag each of these would throw the resident to the end.
    if (hasGrown.current) view.current?.scrollToEnd();
    hasGrown.current = false;
  };
  return (
    <FormScroll
      ref={view}
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
      onContentSizeChange={scrollToNew}
    >
      {children}
      {!hidden && (
        <>
          {rows.list.map((record, place) => (
            <View key={rowKey(record)} style={styles.card}>
              <Text style={styles.number}>{String(place + 1).padStart(2, "0")}</Text>
              {card(record)}
              <Touch
                disabled={!rows.canRemove}
                style={[styles.remove, !rows.canRemove && styles.disabled]}
                onPress={() => remove(record)}
              >
                <Text style={styles.removeText}>删除</Text>
              </Touch>
            </View>
          ))}
          <ActionButton outlined text="继续添加" style={styles.add} onPress={add} />
        </>
      )}
    </FormScroll>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 30 },
  card: { marginTop: 10, backgroundColor: "white" },
  number: {
    alignSelf: "flex-start",
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderBottomRightRadius: 8,
    overflow: "hidden",
    fontSize: 13,
    color: "white",
    backgroundColor: colours.green,
  },
  remove: { alignSelf: "flex-end", paddingHorizontal: 15, paddingVertical: 12 },
  disabled: { opacity: 0.4 },
  removeText: { fontSize: 14, color: colours.red },
  add: { alignSelf: "center", width: 160, marginTop: 20 },
});
