import { useState } from "react";
import { Image, type ImageSourcePropType, type StyleProp, type ViewStyle } from "react-native";
import { OptionalTouch } from "../../common/buttons/OptionalTouch";
import ticked from "../../images/checkBoxSelect.png";
import empty from "../../images/checkBoxUnselect.png";

interface Props {
  /** Whether taps are taken. */
  enabled?: boolean;
  /** Which picture is shown. The button's own state begins with it, and then changes with taps alone. */
  selected?: boolean;
  /** Whether a tap changes that state. */
  isHoldingState?: boolean;
  normalImage?: ImageSourcePropType;
  selectedImage?: ImageSourcePropType;
  onStateChanged?(newState: boolean): void;
  style?: StyleProp<ViewStyle>;
}

/** A check mark with a picture for each of its states. */
export function CommonStateButton({
  enabled = true,
  selected = false,
  isHoldingState = false,
  normalImage = empty,
  selectedImage = ticked,
  onStateChanged,
  style,
}: Props) {
  const [held, hold] = useState(selected);
  const turn = () => {
    if (isHoldingState) hold(!held);
    onStateChanged?.(!held);
  };
  return (
    <OptionalTouch
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      style={style}
      onPress={enabled ? turn : undefined}
    >
      <Image source={selected ? selectedImage : normalImage} />
    </OptionalTouch>
  );
}
