/*
 * Shows the state that an air conditioner is believed to be in, with the keys that change it
 * below. A press goes through AirPageVm, which alters the state in its airPageStore; the whole
 * state is then sent as one command, and the answer goes back to AirPageVm. The panel and its rows
 * read that same store.
 */
import type { ReactNode } from "react";
import { ImageBackground, ScrollView, Text, View } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { THEME } from "../../../../common/Theme";
import { BaseIrPage } from "../BaseIrPage";
import panel from "../images/bg_air_state_info.png";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { AirCode } from "../keys/keyCodes";
import { IrAddSubButton } from "../widgets/IrAddSubButton";
import { IrKeyBtn } from "../widgets/IrKeyBtn";
import { AirPageVm } from "./AirPageVm";
import { AirStateRow } from "./AirStateRow";

const secondRow = [
  AirCode.KEY_MODE,
  AirCode.KEY_WIND_SPEED,
  AirCode.KEY_AUTO_WIND_DIRECTION,
  AirCode.KEY_WIND_DIRECTION,
];

/** An air conditioner's remote. Its keys aren't taught: they belong to a set of codes. */
export class AirControllerPage extends BaseIrPage {
  /**
   * Made with the page, so each new page starts from off, cooling, 25 degrees and swinging, not
   * from what an earlier page sent.
   */
  private readonly airPageVm = new AirPageVm();

  /**
   * The order matters: interceptClick changes the state, and only then is command read. From
   * cooling at 25, KEY_TEMP_ADD makes it 26 and the command carries 26. When interceptClick
   * answers true, as for a temperature key while the power is off, nothing is sent. A refusal
   * makes follow put the power back to what was last told, unless a later press has been sent.
   */
  protected override sendCode(key: FeebiIrKey): void {
    const { airPageVm, irCodeVm, remote } = this;
    if (!airPageVm.interceptClick(key))
      airPageVm.follow(irCodeVm.sendIrAirCode(remote, key, airPageVm.command));
  }

  override renderView(): ReactNode {
    // The undefined has to come after the spread to take the place of the handler for holding;
    // before it, the spread would put that handler back.
    const handlers = { ...this.keyHandlers, onKeyLongClick: undefined };
    return (
      <ScrollView contentContainerStyle={styles.page}>
        {this.renderState()}
        <View style={styles.keys}>
          <View style={styles.firstRow}>
            <IrKeyBtn irKey={this.key(AirCode.KEY_POWER)} width={80} height={80} {...handlers} />
            <IrAddSubButton
              addIrKey={this.key(AirCode.KEY_TEMP_ADD)}
              subIrKey={this.key(AirCode.KEY_TEMP_SUB)}
              text="温度"
              lying
              {...handlers}
            />
          </View>
          <View style={styles.row}>
            {secondRow.map(code => (
              <IrKeyBtn key={code} irKey={this.key(code)} captioned {...handlers} />
            ))}
          </View>
        </View>
      </ScrollView>
    );
  }

  private renderState(): ReactNode {
    // Switching off hides the temperature but leaves it in the store, so it is back when the power
    // is. The label makes a screen reader say "25摄氏度" in place of the three separate texts.
    const { airPageStore: air } = this.airPageVm;
    return (
      <ImageBackground source={panel} resizeMode="stretch" imageStyle={styles.panel} style={styles.state}>
        <View
          accessible
          accessibilityLabel={air.isPowerOn ? `${air.curTemperature}摄氏度` : "空调已关闭"}
          style={styles.temperature}
        >
          <Text style={styles.large}>{air.isPowerOn ? air.curTemperature : "--"}</Text>
          <Text style={styles.degree}>o</Text>
          <Text style={styles.large}>c</Text>
        </View>
        <View>
          <AirStateRow title="模式" air={air} infos={air.modeInfos} posStore={air.modePosStore} />
          <AirStateRow title="风速" air={air} infos={air.speedInfos} posStore={air.speedPosStore} />
          <AirStateRow title="风向" air={air} infos={air.directionInfos} posStore={air.directionPosStore} />
        </View>
      </ImageBackground>
    );
  }
}

/**
 * The panel and the keys share the spare height at 0.88 to 1. Neither goes below 230, so a screen
 * too short for both scrolls.
 */
const styles = makeStyles(() => ({
  page: { flexGrow: 1 },
  state: { flexGrow: 0.88, minHeight: 230, justifyContent: "space-evenly", alignItems: "center" },
  panel: { width: "100%", height: "100%" },
  temperature: { flexDirection: "row" },
  large: { fontSize: 60, lineHeight: 72, color: "white" },
  degree: { marginTop: 4, fontSize: 22, color: "white" },
  keys: {
    flexGrow: 1,
    minHeight: 230,
    justifyContent: "space-evenly",
    paddingHorizontal: THEME.space.pagePadding,
  },
  firstRow: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingLeft: 32,
  },
  row: { flexDirection: "row", justifyContent: "space-between" },
}));
