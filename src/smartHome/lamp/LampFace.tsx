/*
 * Lays out the panel of a colour lamp: the wheel around a bulb, two sliders, and a row for the
 * buttons passed as children. All values are read from `controls`, and every gesture goes back to
 * it. Since the component is an observer, a wish that `controls` shows or takes back redraws the
 * panel without any state here.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Image, ScrollView, View } from "react-native";
import { makeStyles } from "../../common/perDevice";
import brightnessHigh from "../../newsmarthomealot/images/brightnessHigh.png";
import brightnessLow from "../../newsmarthomealot/images/brightnessLow.png";
import colorTempHigh from "../../newsmarthomealot/images/colorTempHigh.png";
import colorTempLow from "../../newsmarthomealot/images/colorTempLow.png";
import bulbOff from "../../newsmarthomealot/images/lampBulbOff.png";
import bulbOn from "../../newsmarthomealot/images/lampBulbOn.png";
import { ColorWheel } from "./ColorWheel";
import { type LampControls, wheel } from "./LampControls";
import { LampSlider } from "./LampSlider";

interface Props {
  controls: LampControls;
  /** The buttons beneath. */
  children?: ReactNode;
}

/** A colour lamp: its wheel, its sliders, and the buttons that its holder gives it. */
export const LampFace = observer(function LampFace({ controls, children }: Props) {
  // The luminance goes from 0 to 255 and the slider from 0 to 1, so 51 becomes 0.2. The `&&` below
  // leaves a missing value undefined until the lamp has told it, and a 0 stays 0.
  const { lampSwitch, luminance, thumb } = controls.lamp.shown;
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <View style={styles.wheel}>
        <Image source={lampSwitch ? bulbOn : bulbOff} style={styles.bulb} />
        <ColorWheel
          size={wheel.size}
          lit={lampSwitch}
          thumb={lampSwitch ? thumb : null}
          onPick={controls.pickColor}
        />
      </View>
      <LampSlider
        label="色温"
        low={colorTempLow}
        high={colorTempHigh}
        value={controls.warmth}
        disabled={!lampSwitch}
        onSlidingComplete={controls.chooseWarmth}
      />
      <LampSlider
        label="亮度"
        low={brightnessLow}
        high={brightnessHigh}
        value={luminance && luminance / 255}
        disabled={!lampSwitch}
        onSlidingComplete={controls.chooseLuminance}
      />
      <View style={styles.buttons}>{children}</View>
    </ScrollView>
  );
});

/**
 * On a screen 400 wide the wheel measures 312 and its box 332, which leaves 10 above and below.
 * The bulb has no offsets, so the box centres it, inside the ring's hole of about 150.
 */
const styles = makeStyles(() => ({
  content: { flexGrow: 1 },
  wheel: { height: wheel.size + 20, justifyContent: "center", alignItems: "center" },
  bulb: { position: "absolute", width: 100, height: 100 },
  buttons: {
    flexGrow: 1,
    minHeight: 110,
    flexDirection: "row",
    justifyContent: "space-evenly",
    alignItems: "center",
  },
}));
