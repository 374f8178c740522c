import { actionBound, makeObservable, observable } from "mobx";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import type { ScreenProps } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { Touch } from "../../common/Touch";
import { ChoiceMark } from "../../common/widgets/ChoiceMark";
import { AIoTCatEyeStyle as styles } from "../pairing/AIoTCatEyeStyle";
import { PairingSteps } from "../pairing/PairingSteps";
import { cameraKinds } from "./cameraKinds";

/** How a device is brought into pairing mode. The resident confirms that it is before they go on. */
export abstract class CameraGuidePage extends AIoTBasePage {
  protected abstract readonly xmType: number;
  isConfirm = false;
  modalVisible = false;

  constructor(props: ScreenProps) {
    super(props);
    makeObservable(this, {
      isConfirm: observable,
      modalVisible: observable,
      setConfirm: actionBound,
      setModalVisible: actionBound,
    });
  }

  protected override bar() {
    return { titleLabel: { title: cameraKinds[this.xmType].title } };
  }

  setConfirm(): void {
    this.isConfirm = !this.isConfirm;
  }

  setModalVisible(visible: boolean): void {
    this.modalVisible = visible;
  }

  private readonly openNext = (): void => this.openScreen("AIotCatEyeWifiPage", { xmType: this.xmType });

  override renderView(): ReactNode {
    const { isConfirm, modalVisible, setConfirm, setModalVisible } = this;
    const { guide } = cameraKinds[this.xmType];
    return (
      <PairingSteps guide={guide} helpVisible={modalVisible} setHelpVisible={setModalVisible}>
        <Touch
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isConfirm }}
          style={styles.confirm}
          onPress={setConfirm}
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
