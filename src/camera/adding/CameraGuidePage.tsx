/*
 * Shows the pairing steps for one kind of device and leads on to the Wi-Fi form. A subclass
 * supplies just `xmType`, which selects the title and the guide from `cameraKinds` and goes along
 * to the next screen, so both speak of the same kind. The tick lives in the state and can be taken
 * back, which disables the button again.
 */
import type { ReactNode } from "react";
import { Text } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import type { Params } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { Touch } from "../../common/Touch";
import { ChoiceMark } from "../../common/widgets/ChoiceMark";
import { AIoTCatEyeStyle as styles } from "../pairing/AIoTCatEyeStyle";
import { PairingSteps } from "../pairing/PairingSteps";
import { cameraKinds } from "./cameraKinds";

interface State {
  /** The resident has done what the steps say. */
  isConfirm: boolean;
  /** The help is open. */
  modalVisible: boolean;
}

/** How a device is brought into pairing mode. The resident confirms that it is before they go on. */
export abstract class CameraGuidePage extends AIoTBasePage<Params, State> {
  /**
   * Must be a key of `cameraKinds`: its entry is read without a check.
   */
  protected abstract readonly xmType: number;
  override state: State = { isConfirm: false, modalVisible: false };

  /**
   * A method, because `xmType` is a field of the subclass and is set only after this class's own
   * fields. A field here that looked up the title would still find `xmType` undefined.
   */
  protected override bar() {
    return { titleLabel: { title: cameraKinds[this.xmType].title } };
  }

  private readonly openNext = (): void => this.openScreen("AIotCatEyeWifiPage", { xmType: this.xmType });

  override renderView(): ReactNode {
    const { isConfirm, modalVisible } = this.state;
    const { guide } = cameraKinds[this.xmType];
    return (
      <PairingSteps
        guide={guide}
        helpVisible={modalVisible}
        setHelpVisible={visible => this.setState({ modalVisible: visible })}
      >
        <Touch
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isConfirm }}
          style={styles.confirm}
          onPress={() => this.setState({ isConfirm: !isConfirm })}
        >
          <ChoiceMark checked={isConfirm} style={styles.tick} />
          <Text style={styles.confirmText}>已确认上述操作</Text>
        </Touch>
        <ActionButton
          outlined
          text="下一步"
          disabled={!isConfirm}
          style={styles.next}
          onPress={this.openNext}
        />
      </PairingSteps>
    );
  }
}
