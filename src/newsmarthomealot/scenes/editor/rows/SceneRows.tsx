/*
 * Draws the body of the scene editor from its store, from top to bottom: what sets the scene off,
 * what it then does, and when it is valid. SceneRows is a mobx observer, and the plain function
 * conditions runs inside its render, so observable state that either of them reads makes the rows
 * render again. Taps go out through the callbacks of the props, while deletions go straight to the
 * store.
 */
import { observer } from "mobx-react";
import type { ReactNode, RefObject } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../../common/buttons/ActionButton";
import { colours } from "../../../../common/colours";
import { rowKey } from "../../../../common/rows/rowKey";
import type { EditorActionRow } from "../../automation/editorRows";
import type { SceneEditorStore } from "../../automation/SceneEditorStore";
import { EditorRow } from "./EditorRow";
import { SceneActionRow } from "./SceneActionRow";
import { SceneConditionRow } from "./SceneConditionRow";

interface Props {
  store: SceneEditorStore;
  /** What sets a linkage off, in words. It stands in the place of the conditions. */
  linkage?: string;
  /**
   * Filled only while the button for a first condition is drawn; with a linkage or with conditions
   * in the store there is no view behind it.
   */
  addConditionBtn: RefObject<View | null>;
  onCondition(): void;
  /** Without a row, for a new action. */
  onAction(row?: EditorActionRow, index?: number): void;
  onValidTime(): void;
}

/** When a scene runs and what it does. */
export const SceneRows = observer(function SceneRows(props: Props) {
  // The index given to onAction is the row's place in actionData. ActionChoice.open takes such a
  // pair and later replaces by that index, so the rows must be drawn in the store's order, neither
  // sorted nor filtered.
  const { store, onAction, onValidTime } = props;
  return (
    <>
      <View style={styles.section}>{conditions(props)}</View>
      <Text style={styles.heading}>就执行以下动作</Text>
      <View style={styles.section}>
        {store.actionData.map((row, at) => (
          <SceneActionRow
            key={rowKey(row)}
            row={row}
            onPress={() => onAction(row, at)}
            onDelete={() => store.removeAction(row)}
          />
        ))}
        <ActionButton outlined text="添加动作+" style={styles.add} onPress={() => onAction()} />
      </View>
      <View style={styles.validTime}>
        <EditorRow
          title="生效时间"
          value={`${store.weekText} ${store.validTimeText}`}
          onPress={onValidTime}
        />
      </View>
    </>
  );
});

/**
 * Picks one of three contents. A linkage wins over whatever the store holds, and even an empty
 * string counts as one, since only undefined is ruled out.
 */
function conditions({ store, linkage, addConditionBtn, onCondition }: Props): ReactNode {
  if (linkage !== undefined) return <Text style={styles.linkage}>{linkage}</Text>;
  if (store.conditionData.length === 0) {
    // Android may flatten a view that only lays out its children; collapsable={false} keeps a
    // native view for the ref to point at.
    return (
      <View ref={addConditionBtn} collapsable={false} style={styles.add}>
        <ActionButton outlined text="添加条件+" onPress={onCondition} />
      </View>
    );
  }
  // removeConditionDevice is handed over detached from the store, so it has to work without the
  // caller supplying `this`.
  return store.conditionData.map(row => (
    <SceneConditionRow
      key={rowKey(row)}
      row={row}
      onPress={onCondition}
      onDelete={() => store.removeConditionData(row)}
      onDeleteDevice={store.removeConditionDevice}
    />
  ));
}

const styles = StyleSheet.create({
  section: { borderTopWidth: 1, borderColor: colours.lineSoft, backgroundColor: "white" },
  linkage: { margin: 15, fontSize: 16, color: colours.green },
  add: { width: 200, marginVertical: 15, alignSelf: "center" },
  heading: {
    height: 44,
    marginTop: 10,
    paddingHorizontal: 15,
    fontSize: 16,
    lineHeight: 44,
    color: colours.ink,
    backgroundColor: "white",
  },
  validTime: { marginTop: 10 },
});
