import { CameraRow } from "./CameraRow";

interface Props {
  /** "1" for a value that is only read; any other leads on. */
  rowType: string;
  rowName: string;
  rowValue: string;
  onPress?(): unknown;
}

export const XMValueCell = ({ rowType, rowName, rowValue, onPress }: Props) => (
  <CameraRow name={rowName} value={rowValue} leadsOn={rowType !== "1"} onPress={onPress} />
);
