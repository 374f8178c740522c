import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import type { Params } from "../../../../common/Navigation";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { AIoTManager } from "../../../../host/AIoTManager";
import { AlarmSoundRow } from "./AlarmSoundRow";
import { AlarmSoundStore } from "./AlarmSoundStore";
import { alarmRing, type RingKind } from "./rings";

interface AlarmSoundParams extends Params {
  deviceId: string;
  /** The ring's store of the screen before, which then shows the choice too. */
  alarmSoundVM?: AlarmSoundStore;
}

interface State {
  /** The ring that was pressed last, also while it isn't saved. */
  pressed?: string;
}

/** Chooses the ring of a device's alarms. Each choice is heard at once. */
export class AIoTAlarmSoundPage extends AIoTBasePage<AlarmSoundParams, State> {
  override titleLabel = { title: "推送铃声" };
  override state: State = {};
  private readonly vm = this.params.alarmSoundVM ?? new AlarmSoundStore(this.params.deviceId, this.kind);

  protected get kind(): RingKind {
    return alarmRing;
  }

  private async choose(sound: string): Promise<void> {
    this.setState({ pressed: sound });
    AIoTManager.playNotifyRing(sound);
    await this.submit(this.vm.setDeviceAlarmSound(sound));
  }

  override renderView(): ReactNode {
    const { pressed = this.vm.alarmSound } = this.state;
    return (
      <ScrollView style={styles.page}>
        {this.kind.choices.map(({ title, sound }) => (
          <AlarmSoundRow
            key={sound}
            title={title}
            isSelect={sound === pressed}
            onPress={() => this.choose(sound)}
          />
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });
