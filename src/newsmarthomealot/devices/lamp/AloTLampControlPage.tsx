import type { ReactNode } from "react";
import { Image, ScrollView, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles, perDevice } from "../../../common/perDevice";
import { AIoTManager } from "../../../host/AIoTManager";
import brightnessHigh from "../../images/brightnessHigh.png";
import brightnessLow from "../../images/brightnessLow.png";
import colorTempHigh from "../../images/colorTempHigh.png";
import colorTempLow from "../../images/colorTempLow.png";
import bulbOff from "../../images/lampBulbOff.png";
import bulbOn from "../../images/lampBulbOn.png";
import loopOff from "../../images/lampLoopOff.png";
import loopOn from "../../images/lampLoopOn.png";
import switchOff from "../../images/lampSwitchOff.png";
import switchOn from "../../images/lampSwitchOn.png";
import whiteOff from "../../images/lampWhiteOff.png";
import whiteOn from "../../images/lampWhiteOn.png";
import { DevicePanelPage } from "../panel/DevicePanelPage";
import { OfflineNotice } from "../panel/OfflineNotice";
import { ColorWheel } from "./ColorWheel";
import { LampButton } from "./LampButton";
import { LampControlStore } from "./LampControlStore";
import { LampSlider } from "./LampSlider";

const wheel = perDevice(({ width }) => ({ size: Math.round(0.78 * width) }));

/** Controls a colour lamp. */
export class AloTLampControlPage extends DevicePanelPage {
  override titleLabel = { title: "智能照明" };
  readonly lampVm = new LampControlStore(this.device);

  protected override begin(): void {
    AIoTManager.getClickLocationColor({ isCreate: 1, width: wheel.size, height: wheel.size }, () => {});
    this.lampVm.load();
  }

  override renderView(): ReactNode {
    const { lampVm } = this;
    const { lampSwitch, colorChange, whiteLight, luminance, thumb } = lampVm.lamp.shown;
    return (
      <View style={styles.page}>
        <OfflineNotice device={this.device} />
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <View style={styles.wheel}>
            <Image source={lampSwitch ? bulbOn : bulbOff} style={styles.bulb} />
            <ColorWheel size={wheel.size} lit={lampSwitch} thumb={thumb} onPick={lampVm.pickColor} />
          </View>
          <LampSlider
            label="色温"
            low={colorTempLow}
            high={colorTempHigh}
            value={lampVm.warmth}
            disabled={!lampSwitch}
            onSlidingComplete={lampVm.chooseWarmth}
          />
          <LampSlider
            label="亮度"
            low={brightnessLow}
            high={brightnessHigh}
            value={luminance / 255}
            disabled={!lampSwitch}
            onSlidingComplete={lampVm.chooseLuminance}
          />
          <View style={styles.buttons}>
            <LampButton
              label="七彩渐变"
              picture={colorChange ? loopOn : loopOff}
              checked={colorChange}
              dimmed={!lampSwitch}
              onPress={lampVm.pressColorLoop}
            />
            <LampButton
              label="开灯"
              picture={lampSwitch ? switchOn : switchOff}
              checked={lampSwitch}
              onPress={lampVm.pressSwitch}
            />
            <LampButton
              label="白炽光"
              picture={whiteLight ? whiteOn : whiteOff}
              checked={whiteLight}
              dimmed={!lampSwitch}
              onPress={lampVm.pressWhiteLight}
            />
          </View>
        </ScrollView>
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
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
