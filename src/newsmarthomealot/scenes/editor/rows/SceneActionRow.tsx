/*
 * Shows one action of a scene as an editor row that can be swiped to delete it. The action's type
 * decides the title and what stands beside or below it, while presses and deletion are passed to
 * the owner unchanged.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { SwipeToDelete } from "../../../../common/rows/SwipeToDelete";
import { OutputType } from "../../automation/AutomationRecord";
import type { EditorActionRow } from "../../automation/editorRows";
import { EditorRow } from "./EditorRow";
import { DeviceDetail, RowDetail } from "./RowDetail";

interface Props {
  row: EditorActionRow;
  onPress(): void;
  onDelete(): void;
}

export const SceneActionRow = ({ row, onPress, onDelete }: Props) => (
  <SwipeToDelete onDelete={onDelete}>{renderAction(row, onPress)}</SwipeToDelete>
);

function renderAction(row: EditorActionRow, onPress: () => void): ReactNode {
  switch (row.actionType) {
    case OutputType.PUSH:
      return (
        <EditorRow title="推送" onPress={onPress}>
          <Text style={styles.push}>内容: {row.actionDesc}</Text>
        </EditorRow>
      );
    // The description holds just the number: "5" is shown as "5秒".
    case OutputType.DELAY:
      return <EditorRow title="延时" value={`${row.actionDesc}秒`} onPress={onPress} />;
    // The description serves as the title here, and the automation's own name stands below it.
    case OutputType.AUTOMATION:
      return (
        <EditorRow title={row.actionDesc} onPress={onPress}>
          <RowDetail name={row.automatic.automaticName} does="执行" />
        </EditorRow>
      );
    // Whatever isn't a push, a delay or an automation is shown as a device.
    default:
      return (
        <EditorRow title="设备" onPress={onPress}>
          <DeviceDetail device={row.device} />
        </EditorRow>
      );
  }
}

const styles = StyleSheet.create({ push: { fontSize: 15, color: colours.green } });
