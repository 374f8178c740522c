/*
 * Draws a fan's remote: two rows of text keys and a power key. A row key hands its label straight
 * to the inherited `press`. The power key goes through `whenStateIsKnown` first, because the label
 * it sends depends on whether the fan is on.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { AIoTIRControlStyle as ir } from "../../../common/styles/AIoTIRControlStyle";
import { Touch } from "../../../common/Touch";
import fan from "../../images/irFan.png";
import { AIoTIRDeviceBasePage } from "../remote/AIoTIRDeviceBasePage";
import { isShort, PowerKey } from "./PowerKey";

/**
 * These texts are both what the keys read and what they send, so rewording one changes the
 * command. The first label of a row is its React key too, and must differ between rows.
 */
const rows = [
  ["一档", "二档", "三档"],
  ["开/风速", "摇头", "模式"],
];

export class AIoTIRFanPage extends AIoTIRDeviceBasePage {
  /** A fan's "开关" only switches it off. */
  private readonly turnPower = (): void => this.pressPower(this.panel.shown.status ? "开关" : "开/风速");

  override renderView(): ReactNode {
    const { status } = this.panel.shown;
    return (
      <ScrollView style={styles.page} contentContainerStyle={ir.mainContainer}>
        <Image source={fan} style={ir.fanIcon} />
        {rows.map((labels, place) => (
          <View key={labels[0]} style={[ir.fanBg, place > 0 ? styles.next : styles.first]}>
            {labels.map(label => (
              <Touch key={label} style={ir.fan} onPress={() => this.press(label)}>
                <Text style={ir.fanText}>{label}</Text>
              </Touch>
            ))}
          </View>
        ))}
        <PowerKey on={status} onPress={() => this.whenStateIsKnown(this.turnPower)} />
      </ScrollView>
    );
  }
}

const styles = makeStyles(({ height }) => ({
  page: { flex: 1, backgroundColor: "white" },
  first: isShort(height) ? { marginTop: 35 } : {},
  next: { marginTop: 20 },
}));
