/*
 * Shows the learned keys of a remote: a tap sends one, and holding one leads to a new name for it.
 * `LearnedKeys` feeds the grid and also takes the renaming. Holding goes through three steps:
 * `hold` notes the key and opens the layer, `edit` closes the layer and opens the name dialog, and
 * the dialog's answer goes to `rename`.
 */
import { createRef, type ReactNode } from "react";
import { Image, ScrollView, Text } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import type { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";
import { LoadedView } from "../../../common/views/LoadedView";
import { NamedPanelPage } from "../../../smartHome/panel/NamedPanelPage";
import remote from "../../images/ir_diy_icon.png";
import type { IrButton } from "../remote/records";
import { pressKey } from "../remote/remoteRequests";
import { KeyEditLayer } from "./KeyEditLayer";
import { KeyNameDialog } from "./KeyNameDialog";
import { KeyGrid, KeyTile, type PlacedKey } from "./KeyTile";
import { LearnedKeys } from "./LearnedKeys";

interface State {
  showEditModal: boolean;
  /** The key that was last held. */
  chooseButton?: PlacedKey;
}

/** The panel of a remote whose keys were learned one by one. */
export class DiyControllerPage extends NamedPanelPage<State> {
  override state: State = { showEditModal: false };
  /**
   * The device comes through a function, so that the keys can ask for it as it is at the time.
   */
  private readonly keys = new LearnedKeys(this, () => this.device);
  private readonly nameDialog = createRef<AIoTTextInputDialog>();

  /**
   * The loading isn't waited for, as `LoadedView` is given the same `buttons` and shows what
   * becomes of it.
   */
  protected override begin(): void {
    this.keys.buttons.load();
  }

  /** No press waits for the one before. */
  private readonly press = ({ virId }: IrButton): void => {
    // Sends only `virId`, and each answer brings its own toast, so three quick taps can bring
    // three.
    this.life.until(pressKey(this.device, { virId })).then(({ ok }) => {
      this.showToast(ok ? "已发射控制指令" : "控制失败");
    });
  };

  /**
   * Sets both in one step, so the layer never opens with the key that was held before.
   */
  private readonly hold = (chooseButton: PlacedKey): void =>
    this.setState({ chooseButton, showEditModal: true });

  private readonly edit = (): void => {
    // Changes only the flag, so `chooseButton` can still be read below.
    this.setState({ showEditModal: false });
    const { chooseButton } = this.state;
    if (!chooseButton) return;
    // The closure holds the key of this moment, so the name goes to it even if `chooseButton`
    // changes before the answer.
    this.nameDialog.current?.showByObj({ onSure: name => this.keys.rename(chooseButton.button, name) });
  };

  override renderView(): ReactNode {
    const { showEditModal, chooseButton } = this.state;
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Image source={remote} style={styles.picture} />
          <LoadedView of={this.keys.buttons} empty={<Text style={styles.empty}>暂无按键</Text>}>
            {buttons => (
              <KeyGrid>
                {buttons.map(button => (
                  <KeyTile key={button.virId} button={button} onPress={this.press} onHold={this.hold} />
                ))}
              </KeyGrid>
            )}
          </LoadedView>
        </ScrollView>
        <KeyEditLayer visible={showEditModal} placed={chooseButton} onEdit={this.edit} />
        <KeyNameDialog ref={this.nameDialog} />
      </>
    );
  }
}

/**
 * `flexGrow` lets the content fill the page when there are few keys, and still scroll when there
 * are many.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { flexGrow: 1, alignItems: "center", paddingBottom: 30 },
  picture: { width: 112, height: 150, marginVertical: 30 },
  empty: { fontSize: 14, color: colours.grey },
}));
