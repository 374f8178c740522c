/*
 * Draws one terminal as a picture with its name; a tap on it calls the handler for its details.
 * Sirens get two more buttons, one to silence and one to sound them. The tile keeps no state and
 * sends no command itself: every tap calls a handler from its parent with this terminal.
 */
import { Image, Text, View } from "react-native";
import { Touch } from "../../common/Touch";
import { isSiren, type SecurityTerminal } from "../SecurityGateway";
import { DeviceListStyle as styles } from "./DeviceListStyle";
import { pictureOf } from "./TerminalKind";

export interface TerminalActions {
  pushToTerminalDetail(terminal: SecurityTerminal): void;
  onButtonPressOpen(terminal: SecurityTerminal): unknown;
  onButtonPressClose(terminal: SecurityTerminal): unknown;
}

interface Props extends TerminalActions {
  terminal: SecurityTerminal;
}

/** A terminal of the gateway; a siren can be switched here. */
export function TerminalTile({ terminal, ...actions }: Props) {
  // The siren buttons stand beside the large touch area, not within it, so pressing one doesn't
  // count as a tap for the details too.
  return (
    <View style={styles.tileArea}>
      <Touch style={styles.tileArea} onPress={() => actions.pushToTerminalDetail(terminal)}>
        <View style={styles.tile}>
          <Image source={pictureOf(terminal)} style={styles.tilePicture} />
          <View style={styles.tileName}>
            <Text numberOfLines={2} style={styles.tileNameText}>
              {terminal.name}
            </Text>
          </View>
        </View>
      </Touch>
      {isSiren(terminal) && (
        <View style={styles.siren}>
          <SirenButton text="撤销" onPress={() => actions.onButtonPressClose(terminal)} />
          <SirenButton text="开启" onPress={() => actions.onButtonPressOpen(terminal)} />
        </View>
      )}
    </View>
  );
}

const SirenButton = ({ text, onPress }: { text: string; onPress(): unknown }) => (
  <Touch style={styles.sirenButton} onPress={onPress}>
    <Text style={styles.sirenText}>{text}</Text>
  </Touch>
);
