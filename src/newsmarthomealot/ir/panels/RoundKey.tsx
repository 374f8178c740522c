import { Image, type ImageSourcePropType, Text } from "react-native";
import { AIoTIRControlStyle } from "../../../common/styles/AIoTIRControlStyle";
import { Touch } from "../../../common/Touch";

interface Props {
  name: string;
  icon: ImageSourcePropType;
  role: "switch" | "radio";
  lit: boolean;
  disabled?: boolean;
  onPress(): void;
}

/** A round key with its name beneath, which is lit while it holds. */
export const RoundKey = ({ name, icon, role, lit, disabled, onPress }: Props) => (
  <Touch
    accessibilityRole={role}
    accessibilityLabel={name}
    accessibilityState={{ checked: lit, disabled }}
    disabled={disabled}
    style={AIoTIRControlStyle.airModeBg}
    onPress={onPress}
  >
    <Image source={icon} style={AIoTIRControlStyle.airModeIcon} />
    <Text style={AIoTIRControlStyle.airModeText}>{name}</Text>
  </Touch>
);
