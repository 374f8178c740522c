import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import helpIcon from "../../../images/helpIcon.png";
import type { DeviceCatalogueEntry } from "../DeviceAddCatalogue";
import type { PairingGuide } from "../PairingGuide";
import { PairingGuideView } from "./PairingGuideView";

interface Props {
  pageDevice: DeviceCatalogueEntry;
  vm: { getDeviceCategoryInfo(entry: DeviceCatalogueEntry): PairingGuide };
  startAddClick?(): unknown;
  instructionHintOnPress?(guide: PairingGuide): void;
}

/** How the chosen kind of device is made ready; some brands have instructions of their own. */
export function AIoTDevicesAddExplainView({ pageDevice, vm, startAddClick, instructionHintOnPress }: Props) {
  const guide = vm.getDeviceCategoryInfo(pageDevice);
  return (
    <PairingGuideView guide={guide} onStart={() => startAddClick?.()}>
      {guide.instructionHint !== "" && (
        <Touch style={styles.instructions} onPress={() => instructionHintOnPress?.(guide)}>
          <Text style={styles.text}>{guide.instructionHint}</Text>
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
