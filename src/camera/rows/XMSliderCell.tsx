import { ImageSwitch } from "../../common/widgets/ImageSwitch";
import { Slider } from "../../common/widgets/Slider";
import { CameraRow } from "./CameraRow";
import { sliderScales } from "./sliderScales";

interface Props {
  /** The row's place in its list: a slider's scale and unit depend on it. */
  rowID: string;
  /** "1" for a choice that the row leads to, "2" for a slider; any other is a switch. */
  rowType: string;
  rowName: string;
  rowValue: string;
  openVolume(): unknown;
  /** Each movement of the slider, from 0 to 1. */
  sliderValueChanged(rowID: string, position: number): void;
  onPress?(): unknown;
}

export function XMSliderCell(props: Props) {
  const { rowID, rowType, rowName, rowValue, openVolume, sliderValueChanged, onPress } = props;
  if (rowType === "1") return <CameraRow name={rowName} value={rowValue} leadsOn onPress={onPress} />;
  if (rowType === "2") {
    const { unit, positionOf } = sliderScales[rowID];
    return (
      <CameraRow name={rowName} value={`${rowValue}${unit}`}>
        <Slider
          accessibilityLabel={rowName}
          width={160}
          value={positionOf(Number.parseInt(rowValue, 10) || 0)}
          onValueChange={position => sliderValueChanged(rowID, position)}
        />
      </CameraRow>
    );
  }
  return (
    <CameraRow name={rowName}>
      <ImageSwitch
        accessibilityLabel={rowName}
        switchState={rowValue === "1"}
        onSwitchStateListener={openVolume}
      />
    </CameraRow>
  );
}
