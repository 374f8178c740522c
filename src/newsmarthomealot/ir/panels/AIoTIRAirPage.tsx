/*
 * Draws an air conditioner's remote, whose keys send a whole state instead of a single change. A
 * key merges its change into `panel.shown`, tells the panel of the wish and queues a job that
 * sends it. `waiting` links the presses to the queued jobs: a later press alters it, and a
 * temperature job looks at it to learn whether it is still wanted.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, ScrollView, Text, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { AIoTIRControlStyle as ir } from "../../../common/styles/AIoTIRControlStyle";
import { Touch } from "../../../common/Touch";
import { CommandQueue } from "../../../smartHome/panel/CommandQueue";
import dryOff from "../../images/airDryOff.png";
import dryOn from "../../images/airDryOn.png";
import fanOff from "../../images/airFanOff.png";
import fanOn from "../../images/airFanOn.png";
import coolerIcon from "../../images/ir_tv_down.png";
import warmerIcon from "../../images/ir_tv_up.png";
import airConditioner from "../../images/irAirConditioner.png";
import coolOff from "../../images/thermostatCoolOff.png";
import coolOn from "../../images/thermostatCoolOn.png";
import heatOff from "../../images/thermostatHeatOff.png";
import heatOn from "../../images/thermostatHeatOn.png";
import { AIoTIRDeviceBasePage } from "../remote/AIoTIRDeviceBasePage";
import { AirKey, AirMode, airData } from "../remote/airData";
import type { IrPanelState } from "../remote/records";
import { isShort, PowerKey } from "./PowerKey";
import { RoundKey } from "./RoundKey";

/**
 * Both ends can be set. The bounds hold for the temperature keys alone; `set` itself doesn't check
 * them.
 */
const COOLEST = 16;
const WARMEST = 30;

const modes = [
  { name: "制冷", mode: AirMode.COOL, on: coolOn, off: coolOff },
  { name: "制暖", mode: AirMode.HEAT, on: heatOn, off: heatOff },
  { name: "送风", mode: AirMode.FAN, on: fanOn, off: fanOff },
  { name: "除湿", mode: AirMode.DRY, on: dryOn, off: dryOff },
];

/** An air conditioner's remote. While it is off it takes no key but power. */
export class AIoTIRAirPage extends AIoTIRDeviceBasePage {
  private readonly presses = new CommandQueue();
  /** The temperature that waits for its turn. */
  private waiting?: IrPanelState;

  /**
   * Each key carries the whole state, and so holds whatever became of the one before. It replaces a temperature that
   * still waits: sent late, that could switch on what somebody has switched off by hand meanwhile.
   */
  private set(label: string, key: AirKey, change: Partial<IrPanelState>): void {
    const { panel } = this;
    // Read before `ask`, and a new object each time, so that jobs can tell wishes apart by
    // identity even when their values are equal.
    const wish = { ...panel.shown, ...change };
    panel.ask(wish);
    // Fixed at the time of the press, so the job sends what was wished then, whatever the panel
    // shows by the time it runs.
    const press = { virId: this.keyId(label), airData: airData(wish, key) };
    // A press of any key withdraws the temperature that hasn't gone out yet, so the panel doesn't
    // go on counting on a wish that will never be sent.
    if (this.waiting) panel.takeBack(this.waiting);
    const isTemperature = change.temperature !== undefined;
    // Power and mode leave this empty, which also cancels a queued temperature job. Their own jobs
    // can't be cancelled.
    this.waiting = isTemperature ? wish : undefined;
    this.presses.add(async () => {
      if (isTemperature) {
        // With 25 queued and 26 pressed after it, `waiting` is the wish for 26: the job for 25
        // returns here, and the one for 26 sends.
        if (this.waiting !== wish) return;
        // Cleared before the send, since from here on a later press can no longer take this one
        // back.
        this.waiting = undefined;
      }
      await this.send(press, wish, () => wish);
    });
  }

  /**
   * Reads the status when it runs, not when the page was drawn. An unknown status counts as off,
   * so the wish is then to switch on.
   */
  private readonly turnPower = (): void =>
    this.set("开关", AirKey.POWER, { status: !this.panel.shown.status });

  private changeTemperature(label: string, key: AirKey, by: 1 | -1): void {
    // At 30 a step up gives 31, which is out of range: nothing is asked or sent.
    const temperature = this.panel.shown.temperature + by;
    if (temperature >= COOLEST && temperature <= WARMEST) this.set(label, key, { temperature });
  }

  override renderView(): ReactNode {
    // Until a status is known the page looks switched off, with the mode keys disabled.
    const { status = false, temperature, mode: current } = this.panel.shown;
    return (
      <ScrollView style={styles.page} contentContainerStyle={ir.mainContainer}>
        <Image source={airConditioner} style={ir.airIcon} />
        <View style={[ir.airTempBg, styles.row]}>
          {this.renderStep("调低温度", coolerIcon, () => this.changeTemperature("tmp-", AirKey.COOLER, -1))}
          <View style={ir.airTempTextBg}>
            <Text style={ir.airTempText}>{temperature}</Text>
            <Text style={ir.airTempTextSmall}>℃</Text>
          </View>
          {this.renderStep("调高温度", warmerIcon, () => this.changeTemperature("tmp+", AirKey.WARMER, 1))}
        </View>
        <View style={[ir.airBg, styles.row]}>
          {modes.map(({ name, mode, on, off }) => {
            // While the appliance is off no mode is lit, though the panel may still hold one.
            const lit = status && current === mode;
            return (
              <RoundKey
                key={name}
                name={name}
                role="radio"
                icon={lit ? on : off}
                lit={lit}
                disabled={!status}
                onPress={() => this.set(name, AirKey.MODE, { mode })}
              />
            );
          })}
        </View>
        <PowerKey on={status} onPress={() => this.whenStateIsKnown(this.turnPower)} />
      </ScrollView>
    );
  }

  private renderStep(label: string, icon: ImageSourcePropType, onPress: () => void): ReactNode {
    const disabled = !this.panel.shown.status;
    return (
      <Touch
        accessibilityLabel={label}
        disabled={disabled}
        style={[styles.step, disabled && styles.asleep]}
        onPress={onPress}
      >
        <Image source={icon} style={ir.airTempDown} />
      </Touch>
    );
  }
}

const styles = makeStyles(({ height }) => ({
  page: { flex: 1, backgroundColor: "white" },
  row: { marginTop: isShort(height) ? 35 : 70 },
  step: { padding: 15 },
  asleep: { opacity: 0.4 },
}));
