import { useState } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { LayoutButton } from "../../../../common/buttons/LayoutButton";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import helpIcon from "../../../images/helpIcon.png";
import type { DeviceCatalogueEntry } from "../DeviceAddCatalogue";
import type { PairingGuide } from "../PairingGuide";

interface Props {
  pageDevice: DeviceCatalogueEntry;
  vm: { getDeviceCategoryInfo(entry: DeviceCatalogueEntry): PairingGuide };
  startAddClick?(): unknown;
  instructionHintOnPress?(guide: PairingGuide): void;
}

/** How the chosen kind of device is made ready, and the button that starts adding it. */
export function AIoTDevicesAddExplainView({ pageDevice, vm, startAddClick, instructionHintOnPress }: Props) {
  const [show, setShow] = useState(false);
  const guide = vm.getDeviceCategoryInfo(pageDevice);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.area}>
        <Image source={guide.img} resizeMode="contain" style={styles.picture} />
      </View>
      {guide.title !== "" && (
        <Text style={[styles.text, !guide.content && styles.centred]}>{guide.title}</Text>
      )}
      {guide.content !== "" && <Text style={styles.text}>{guide.content}</Text>}
      {guide.hint !== "" && (
        <Touch style={styles.hint} onPress={() => setShow(true)}>
          <Text style={styles.link}>{guide.hint}</Text>
        </Touch>
      )}
      {guide.instructionHint !== "" && (
        <Touch style={styles.instructions} onPress={() => instructionHintOnPress?.(guide)}>
          <Text style={styles.instructionText}>{guide.instructionHint}</Text>
          <Image source={helpIcon} />
        </Touch>
      )}
      <LayoutButton
        customStyles={{ container: styles.start, text: styles.startText }}
        titleArray={["开始添加"]}
        onPress={() => startAddClick?.()}
      />
      <ModalFrame visible={show} dim={colours.shadeLight} animationType="fade">
        <View style={styles.card}>
          <Image source={guide.modalImg ?? guide.img} resizeMode="contain" style={styles.cardPicture} />
          {guide.modalHint !== "" && <Text style={styles.cardText}>{guide.modalHint}</Text>}
          <Touch style={styles.known} onPress={() => setShow(false)}>
            <Text style={styles.link}>知道了</Text>
          </Touch>
        </View>
      </ModalFrame>
    </ScrollView>
  );
}

const green = colours.green;

const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { alignItems: "center", paddingBottom: 20 },
  area: { width, height: width, justifyContent: "center", alignItems: "center" },
  picture: { width: width - 40, height: width - 40 },
  text: { width: width - 30, marginBottom: 10, fontSize: 14, lineHeight: 22, color: colours.greyDeep },
  centred: { textAlign: "center" },
  hint: { maxWidth: width - 30, paddingVertical: 5 },
  link: { fontSize: 14, lineHeight: 20, color: green },
  instructions: { flexDirection: "row", alignItems: "center", gap: 5, paddingVertical: 5 },
  instructionText: { fontSize: 14, color: colours.grey },
  start: {
    width: width - 30,
    height: 40,
    marginTop: 15,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderColor: green,
    borderRadius: 4,
  },
  startText: { fontSize: 16, color: green },
  card: { width: width - 50, alignItems: "center", borderRadius: 8, backgroundColor: "white" },
  cardPicture: { width: width - 80, height: width - 80, marginTop: 10 },
  cardText: { marginHorizontal: 20, fontSize: 14, lineHeight: 22, color: colours.greyDeep },
  known: { paddingVertical: 15, paddingHorizontal: 40 },
}));
