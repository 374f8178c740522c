/*
 * Binds the lamp's switch, its colour loop and its white light to `LampButton`. Each button
 * observes the lamp's shown values and hands its press to `controls`, which shows the wish at once
 * and takes it back on a refusal.
 */
import { observer } from "mobx-react";
import loopOff from "../../newsmarthomealot/images/lampLoopOff.png";
import loopOn from "../../newsmarthomealot/images/lampLoopOn.png";
import switchOff from "../../newsmarthomealot/images/lampSwitchOff.png";
import switchOn from "../../newsmarthomealot/images/lampSwitchOn.png";
import whiteOff from "../../newsmarthomealot/images/lampWhiteOff.png";
import whiteOn from "../../newsmarthomealot/images/lampWhiteOn.png";
import { LampButton } from "./LampButton";
import type { LampControls } from "./LampControls";

interface Props {
  controls: LampControls;
}

export const SwitchButton = observer(function SwitchButton({ controls, label }: Props & { label: string }) {
  const { lampSwitch } = controls.lamp.shown;
  return (
    <LampButton
      label={label}
      picture={lampSwitch ? switchOn : switchOff}
      checked={lampSwitch}
      onPress={controls.pressSwitch}
    />
  );
});

/** Lets the lamp run through its colours. */
export const LoopButton = observer(function LoopButton({ controls }: Props) {
  // Dimmed but not disabled while the lamp is off: the press still reaches `pressColorLoop`, which
  // then tells the resident to switch the lamp on first.
  const { lampSwitch, colorChange } = controls.lamp.shown;
  return (
    <LampButton
      label="七彩渐变"
      picture={colorChange ? loopOn : loopOff}
      checked={colorChange}
      dimmed={!lampSwitch}
      onPress={controls.pressColorLoop}
    />
  );
});

export const WhiteButton = observer(function WhiteButton({ controls }: Props) {
  // `whiteLight` is also set when the lamp itself tells a hue and saturation of `WHITE`. A press
  // while it is on doesn't switch it off, but asks for white again.
  const { lampSwitch, whiteLight } = controls.lamp.shown;
  return (
    <LampButton
      label="白炽光"
      picture={whiteLight ? whiteOn : whiteOff}
      checked={whiteLight}
      dimmed={!lampSwitch}
      onPress={controls.pressWhiteLight}
    />
  );
});
