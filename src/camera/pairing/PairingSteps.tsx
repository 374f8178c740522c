import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, ScrollView, Text, View } from "react-native";
import { Touch } from "../../common/Touch";
import { AIoTCatEyeStyle as styles } from "./AIoTCatEyeStyle";
import { ResetHelp } from "./ResetHelp";

/** How a kind of camera is brought into pairing mode. */
export interface PairingGuide {
  picture: ImageSourcePropType;
  steps: string[];
  /** The link for those whose camera does something else … */
  help: string;
  /** … and the picture of what it opens. */
  helpPicture: ImageSourcePropType;
}

interface Props {
  guide: PairingGuide;
  helpVisible: boolean;
  setHelpVisible(visible: boolean): void;
  /** What leads on, at the screen's foot. */
  children: ReactNode;
}

export const PairingSteps = ({ guide, helpVisible, setHelpVisible, children }: Props) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Image source={guide.picture} resizeMode="contain" style={styles.picture} />
    {guide.steps.map(step => (
      <Text key={step} style={styles.step}>
        {step}
      </Text>
    ))}
    <Touch style={styles.help} onPress={() => setHelpVisible(true)}>
      <Text style={styles.helpText}>{guide.help}</Text>
    </Touch>
    <View style={styles.space} />
    {children}
    <ResetHelp visible={helpVisible} picture={guide.helpPicture} onClose={() => setHelpVisible(false)} />
  </ScrollView>
);
