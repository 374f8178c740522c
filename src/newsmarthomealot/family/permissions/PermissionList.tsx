/*
 * Lays out sections of permission items as lines of two cards under their titles. It keeps no
 * state: a tap goes to the section's `onChange`, and the cards ask `isChanging` themselves. An
 * empty section shows its note instead, which can be pressed only if there is a `retry`.
 */
import { observer } from "mobx-react";
import { SectionList, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { CardLine, linesOfTwo } from "../../../common/rows/CardLine";
import { Touch } from "../../../common/Touch";
import { itemKey, type PermissionItem } from "./PermissionItem";
import { PermissionRow } from "./PermissionRow";

interface ListedSection {
  title: string;
  items: PermissionItem[];
  /** Stands under the title while there are no items. */
  note: string;
  /** They couldn't be loaded: the note offers another try. */
  retry?(): unknown;
  /**
   * Gets the very object that was listed. The store remembers waiting changes by object, so a copy
   * would not count as busy.
   */
  onChange(item: PermissionItem): void;
}

interface Props {
  sections: ListedSection[];
  /**
   * Passed down uncalled: the row calls it while rendering, so a change redraws that card rather
   * than the list.
   */
  isChanging(item: PermissionItem): boolean;
}

/** Cards under the titles of their sections. */
export const PermissionList = observer(function PermissionList({ sections, isChanging }: Props) {
  // `SectionList` wants its rows in `data`, so each section is wrapped: the lines of cards go
  // there and the original stays beside them for the header and for `onChange`. The position
  // serves as key, so equal titles would not clash.
  return (
    <SectionList
      style={styles.list}
      sections={sections.map((section, place) => ({
        key: String(place),
        section,
        data: linesOfTwo(section.items),
      }))}
      keyExtractor={([first]) => itemKey(first)}
      stickySectionHeadersEnabled={false}
      // Fills a tall screen at once.
      initialNumToRender={12}
      renderSectionHeader={({ section: { section } }) => (
        <>
          <Text numberOfLines={1} style={styles.title}>
            {section.title}
          </Text>
          {section.items.length === 0 && (
            <Touch
              disabled={!section.retry}
              accessibilityRole={section.retry ? "button" : "text"}
              onPress={section.retry}
            >
              <Text style={styles.note}>{section.note}</Text>
            </Touch>
          )}
        </>
      )}
      renderItem={({ item, index, section: { section } }) => (
        <CardLine
          cards={item}
          card={entry => (
            <PermissionRow
              key={itemKey(entry)}
              data={entry}
              isChanging={isChanging}
              onPress={section.onChange}
            />
          )}
          style={[styles.line, index === 0 && styles.first]}
        />
      )}
    />
  );
});

/**
 * The side margins of 15 and the gap of 15 add up to the 45 that `PermissionRow` takes off the
 * width before halving it.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: "white" },
  title: {
    height: 30,
    paddingHorizontal: 15,
    fontSize: 14,
    lineHeight: 30,
    color: colours.greyDeep,
    backgroundColor: colours.groundSoft,
  },
  note: { height: 82, lineHeight: 82, textAlign: "center", fontSize: 14, color: colours.grey },
  line: { gap: 15, marginHorizontal: 15, marginBottom: 15 },
  first: { marginTop: 15 },
});
