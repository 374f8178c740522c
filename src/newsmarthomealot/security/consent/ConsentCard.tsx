import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import { PlainPart } from "../../components/PlainPart";
import { ServiceLine } from "./ServiceLine";

interface Paragraph {
  text: string;
  /** Closes the paragraph. */
  link?: string;
  onLink?(): void;
}

interface Props {
  title: string;
  paragraphs: Paragraph[];
  /** The agreement beside the tick. Reading it doesn't tick it. */
  agreement: string;
  onAgreement(): void;
  agree: boolean;
  onTick(): void;
  onConsent(): unknown;
}

/** What the resident agrees to before the estate may reach their home. Nothing starts without the press on its button. */
export function ConsentCard(props: Props) {
  const { title, paragraphs, agreement, onAgreement, agree, onTick, onConsent } = props;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.paragraphs}>
        {paragraphs.map(({ text, link, onLink }) => (
          <Text key={text} style={styles.text}>
            {text}
            {link && (
              <Text accessibilityRole="link" style={styles.link} onPress={onLink}>
                {link}
              </Text>
            )}
          </Text>
        ))}
      </ScrollView>
      <View style={styles.agreement}>
        <Touch
          accessibilityRole="checkbox"
          accessibilityLabel="同意协议"
          accessibilityState={{ checked: agree }}
          hitSlop={12}
          onPress={onTick}
        >
          <ChoiceMark checked={agree} style={styles.tick} />
        </Touch>
        <Touch accessibilityRole="link" hitSlop={8} style={styles.agreementText} onPress={onAgreement}>
          <Text style={styles.link}>{agreement}</Text>
        </Touch>
      </View>
      {/* While it waits for the tick, a tap on it isn't one on the card. */}
      <PlainPart>
        <ActionButton text="同意授权" disabled={!agree} style={styles.button} onPress={onConsent} />
      </PlainPart>
      <ServiceLine text="Corvane云提供计算支持" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, padding: 20, gap: 14 },
  title: { fontSize: 17, fontWeight: "500", color: colours.ink, textAlign: "center" },
  // On a small phone the texts scroll, and the button stays in sight.
  scroll: { flexGrow: 0, flexShrink: 1 },
  paragraphs: { gap: 10 },
  text: { fontSize: 14, lineHeight: 21, color: colours.greyDeep },
  link: { fontSize: 14, lineHeight: 21, color: colours.blue },
  agreement: { flexDirection: "row", alignItems: "center", gap: 8 },
  agreementText: { flexShrink: 1 },
  tick: { width: 18, height: 18 },
  button: { borderRadius: 22 },
});
