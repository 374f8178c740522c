import { ImageSwitch } from "../../common/widgets/ImageSwitch";
import { CameraRow } from "./CameraRow";

export interface SwitchRow {
  /** "1" for the camera's kind, "2" for a switch; any other leads on. */
  type: string;
  name: string;
  /** "1" while the switch is on. */
  isOpen: string;
}

interface Props {
  /** The row's place in its list. */
  rowID: string;
  rowData: SwitchRow;
  openLight(row: number): unknown;
  onPress?(): unknown;
}

export function XMSwitchCell({ rowID, rowData, openLight, onPress }: Props) {
  const { type, name, isOpen } = rowData;
  if (type === "1") return <CameraRow name={name} value="网络摄像机" />;
  if (type !== "2") return <CameraRow name={name} leadsOn onPress={onPress} />;
  return (
    <CameraRow name={name}>
      <ImageSwitch
        accessibilityLabel={name}
        switchState={isOpen === "1"}
        onSwitchStateListener={() => (rowID === "1" ? openLight(1) : undefined)}
      />
    </CameraRow>
  );
}
