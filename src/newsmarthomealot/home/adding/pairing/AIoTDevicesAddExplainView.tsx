/*
 * Passes a pairing guide and the start action to the shared guide view and adds, as its child, a
 * row that opens further instructions. The row depends on the guide naming a page; a hint alone
 * doesn't bring it up.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import type { RouteName } from "../../../../common/Navigation";
import { Touch } from "../../../../common/Touch";
import { PairingGuideView } from "../../../../smartHome/adding/PairingGuideView";
import helpIcon from "../../../images/helpIcon.png";
import type { PairingGuide } from "../PairingGuide";

interface Props {
  guide: PairingGuide;
  onStart(): unknown;
  onInstructions(page: RouteName): void;
}

/** How the chosen kind of device is made ready; some brands have instructions of their own. */
export function AIoTDevicesAddExplainView({ guide, onStart, onInstructions }: Props) {
  // As a constant the page keeps its checked type inside the `onPress` closure, so
  // `onInstructions` receives one that is present.
  const { instructionPage, instructionHint } = guide;
  return (
    <PairingGuideView guide={guide} onStart={onStart}>
      {instructionPage && (
        <Touch style={styles.instructions} onPress={() => onInstructions(instructionPage)}>
          <Text style={styles.text}>{instructionHint}</Text>
          <Image source={helpIcon} />
        </Touch>
      )}
    </PairingGuideView>
  );
}

const styles = StyleSheet.create({
  instructions: { flexDirection: "row", alignItems: "center", gap: 5, paddingVertical: 5 },
  text: { fontSize: 14, color: colours.grey },
});
