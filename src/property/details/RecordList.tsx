import { observer } from "mobx-react";
import type { ComponentProps } from "react";
import { Image, StyleSheet } from "react-native";
import { PagedListView } from "../../common/lists/PagedListView";
import { Touch } from "../../common/Touch";
import add from "./images/addRecord.png";

interface HasId {
  id: number | string;
}

type Props<T extends HasId> = ComponentProps<typeof PagedListView<T>> & {
  /** What the button adds, for those who can't see it. */
  addLabel: string;
  onAdd(): unknown;
};

/** A list of records. The round button that floats over its end opens the form for a new one. */
export const RecordList = observer(function RecordList<T extends HasId>(props: Props<T>) {
  const { addLabel, onAdd, ...rest } = props;
  return (
    <>
      <PagedListView
        {...rest}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={rest.list.listDataSource.length > 0 && styles.content}
      />
      <Touch accessibilityLabel={addLabel} style={styles.button} onPress={onAdd}>
        <Image source={add} />
      </Touch>
    </>
  );
});

const styles = StyleSheet.create({
  // The last card can be scrolled out from under the button.
  content: { paddingBottom: 100 },
  button: { position: "absolute", bottom: 30, alignSelf: "center" },
});
