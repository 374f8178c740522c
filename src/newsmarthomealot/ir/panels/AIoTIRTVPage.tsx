/*
 * Lays out the remote as a scrolling column with the number pad fixed beneath it. Apart from
 * power, the keys end in the inherited `press` with the label of the key as the command. Power
 * calls `pressPower` without a label and without waiting for the state, which here decides only
 * how the key looks.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, ScrollView, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { AIoTIRControlStyle as ir } from "../../../common/styles/AIoTIRControlStyle";
import { Touch } from "../../../common/Touch";
import backIcon from "../../images/irBack.png";
import television from "../../images/irTelevision.png";
import quieterIcon from "../../images/irVolumeDown.png";
import louderIcon from "../../images/irVolumeUp.png";
import { AIoTIRDeviceBasePage } from "../remote/AIoTIRDeviceBasePage";
import { DirectionPad } from "./DirectionPad";
import { NumberPad } from "./NumberPad";
import { isShort, PowerKey } from "./PowerKey";

/** The remote of a television, a set-top box or an IPTV box. */
export class AIoTIRTVPage extends AIoTIRDeviceBasePage {
  /**
   * Shared by both pads. As an arrow function it keeps its `this` when it is handed over.
   */
  private readonly pressKey = (label: string): void => this.press(label);

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={ir.mainContainer}>
          <Image source={television} style={[ir.tvIcon, styles.television]} />
          <View style={styles.navigation}>
            <DirectionPad onPress={this.pressKey} />
            {/* The title bar has a "返回" of its own. */}
            <Touch accessibilityLabel="返回键" style={styles.back} onPress={() => this.press("返回")}>
              <Image source={backIcon} style={ir.airModeIcon} />
            </Touch>
          </View>
          <View style={ir.tvVoiceBg}>
            {this.renderVolume("音量-", quieterIcon)}
            {this.renderVolume("音量+", louderIcon)}
          </View>
          <PowerKey on={this.panel.shown.status} onPress={() => this.pressPower()} />
        </ScrollView>
        <NumberPad onPress={this.pressKey} />
      </View>
    );
  }

  /**
   * The label is read out by a screen reader and sent as the command, so it can't be reworded for
   * one alone. The back key above keeps the two apart.
   */
  private renderVolume(label: string, icon: ImageSourcePropType): ReactNode {
    return (
      <Touch accessibilityLabel={label} style={ir.tvVoiceItem} onPress={() => this.press(label)}>
        <Image source={icon} style={ir.tvVoice} />
      </Touch>
    );
  }
}

/**
 * On a short phone the picture shrinks and the pad moves up by 25. The back key takes the same top
 * distance as DirectionPad, so that they start level.
 */
const styles = makeStyles(({ height }) => ({
  page: { flex: 1, backgroundColor: "white" },
  television: isShort(height) ? { width: 110, height: 76, marginTop: 10 } : {},
  navigation: { marginTop: isShort(height) ? -25 : 0, alignSelf: "stretch", alignItems: "center" },
  back: { position: "absolute", top: ir.tvDirectionBg.marginTop, right: 10 },
}));
