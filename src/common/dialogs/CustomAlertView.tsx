import { Component, type ReactNode } from "react";
import {
  type ModalProps,
  ScrollView,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { colours } from "../colours";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { type DialogButton, DialogButtons } from "./DialogButtons";

interface Content {
  animationType: ModalProps["animationType"];
  /** Whether a tap beside the box closes the alert. */
  clickScreen: boolean;
  /** An empty title draws no title row. */
  title: string;
  /** Hides the title row whatever the title. */
  thide: boolean;
  headStyle?: StyleProp<TextStyle>;
  headContainerStyle?: StyleProp<ViewStyle>;
  messText: string;
  messStyle?: StyleProp<TextStyle>;
  /** A second text under the message, in orange. */
  hintText: string;
  hintStyle?: StyleProp<TextStyle>;
  /** The width that the buttons share, and that of the owner's own content. */
  innersWidth: number;
  buttons: readonly DialogButton[];
  /** The alert was closed without a button. */
  onHide?(): void;
}

type Options = { [field in keyof Content]?: Content[field] | null };

const plain: Content = {
  animationType: "fade",
  clickScreen: true,
  title: "提示",
  thide: false,
  headStyle: undefined,
  headContainerStyle: undefined,
  messText: "",
  messStyle: undefined,
  hintText: "",
  hintStyle: undefined,
  innersWidth: 270,
  buttons: [],
  onHide: undefined,
};

interface Props {
  /** The owner's own content, between the title and the message. */
  components?: ReactNode;
}

/** A short message with buttons. A screen keeps one and opens it with `show`; every button closes it. */
export class CustomAlertView extends Component<Props, Content & { modalVisible: boolean }> {
  override state = { ...plain, modalVisible: false };

  /** Opens the alert, unless it is open. Without options it shows its last content again. */
  show(options?: Options): void {
    const content = options && contentFrom(options);
    // The state as it will be counts: a button closes the alert and may open it anew in the same step.
    this.setState(now => (now.modalVisible ? null : { ...now, ...content, modalVisible: true }));
  }

  readonly hide = (): void => this.setState({ modalVisible: false });

  private readonly dismiss = (): void => {
    this.hide();
    this.state.onHide?.();
  };

  private readonly press = ({ onPress }: DialogButton): void => {
    this.hide();
    onPress?.();
  };

  override render() {
    const { modalVisible, animationType, clickScreen, innersWidth, buttons } = this.state;
    const { components } = this.props;
    return (
      <ModalFrame
        visible={modalVisible}
        dim={colours.shade}
        animationType={animationType}
        onOutsideTap={clickScreen ? this.dismiss : undefined}
        onBackKey={this.dismiss}
      >
        <View style={styles.box}>
          <View style={styles.content}>
            {this.renderTitle()}
            {components && <View style={{ width: innersWidth }}>{components}</View>}
            {this.renderTexts()}
          </View>
          {buttons.length > 0 && (
            <DialogButtons buttons={buttons} width={innersWidth} height={40} onPress={this.press} />
          )}
        </View>
      </ModalFrame>
    );
  }

  private renderTitle(): ReactNode {
    const { title, thide, headStyle, headContainerStyle } = this.state;
    if (thide || !title) return null;
    return (
      <View style={[styles.head, headContainerStyle]}>
        <Text style={[styles.title, headStyle]}>{title}</Text>
      </View>
    );
  }

  private renderTexts(): ReactNode {
    const { messText, messStyle, hintText, hintStyle } = this.state;
    if (!messText && !hintText) return null;
    return (
      <ScrollView style={styles.texts} contentContainerStyle={styles.gaps}>
        {messText !== "" && <Text style={[styles.message, messStyle]}>{messText}</Text>}
        {hintText !== "" && <Text style={[styles.message, styles.hint, hintStyle]}>{hintText}</Text>}
      </ScrollView>
    );
  }
}

/** What a call leaves out, or gives as null, is plain again whatever an earlier call said. */
function contentFrom(options: Options): Content {
  const given = Object.entries(options).filter(([, value]) => value != null);
  return { ...plain, ...Object.fromEntries(given) };
}

const styles = makeStyles(({ height }) => ({
  // A long text scrolls, so that the buttons stay in reach.
  box: {
    width: 270,
    maxHeight: 0.8 * height,
    borderRadius: 5,
    overflow: "hidden",
    backgroundColor: "white",
  },
  content: { flexShrink: 1, alignItems: "center", gap: 8, paddingTop: 16, paddingBottom: 20 },
  texts: { flexGrow: 0 },
  gaps: { gap: 8 },
  head: {
    minHeight: 30,
    minWidth: 240,
    justifyContent: "center",
    alignItems: "center",
    paddingHorizontal: 15,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: "500", color: colours.ink, textAlign: "center" },
  message: { width: 240, fontSize: 15, lineHeight: 22, color: colours.greyDeep, textAlign: "center" },
  hint: { color: colours.orange },
}));
