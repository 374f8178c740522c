/*
 * Fills the shared ArrowPad with four arrows and a confirming key in the centre, each of which
 * reports its own name through `onPress`.
 */
import type { ImageSourcePropType } from "react-native";
import { AIoTIRControlStyle } from "../../../common/styles/AIoTIRControlStyle";
import { ArrowPad } from "../../../common/widgets/ArrowPad";
import pad from "../../images/irDirectionPad.png";
import downIcon from "../../images/robotDown.png";
import leftIcon from "../../images/robotLeft.png";
import rightIcon from "../../images/robotRight.png";
import upIcon from "../../images/robotUp.png";

interface Props {
  onPress(label: string): void;
}

/** Moves about in an appliance's menus. */
export function DirectionPad({ onPress }: Props) {
  // The name goes to ArrowPad and back to the caller as the command, so it has to stay a label
  // that the remote knows.
  const key = (name: string, icon?: ImageSourcePropType) => ({ name, icon, onPress: () => onPress(name) });
  return (
    <ArrowPad
      size={160}
      ground={pad}
      up={key("上", upIcon)}
      left={key("左", leftIcon)}
      centre={key("确定")}
      right={key("右", rightIcon)}
      down={key("下", downIcon)}
      style={{ marginTop: AIoTIRControlStyle.tvDirectionBg.marginTop }}
    />
  );
}
