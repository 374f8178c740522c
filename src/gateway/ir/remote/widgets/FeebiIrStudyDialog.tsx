/*
 * Shows which key to press on the handheld remote while a repeater listens. The owner calls `show`
 * with the key's name and a callback, and `hide` once learning has ended; the button does both,
 * closing the dialog and then calling back.
 */
import { Component } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { RowLine } from "../../../../common/rows/RowLine";
import { Spinning } from "../../../../common/Spinning";
import { Touch } from "../../../../common/Touch";
import loading from "../images/ic_loading.png";

interface State {
  visible: boolean;
  /**
   * Apart from `visible`, since the wheel can stand still while the dialog stays open.
   */
  turns: boolean;
  keyName: string;
}

/** Stands while a repeater learns a key. Only its button, or its page, closes it. */
export class FeebiIrStudyDialog extends Component<object, State> {
  override state: State = { visible: false, turns: false, keyName: "" };
  private onCancel?: () => void;

  /**
   * A further call replaces the name and the callback of the one before, and sets the wheel
   * turning again.
   */
  show(keyName: string, onCancel: () => void): void {
    this.onCancel = onCancel;
    this.setState({ visible: true, turns: true, keyName });
  }

  /**
   * Doesn't call back, so an owner that ends the learning itself isn't told of a cancellation. The
   * name stays in the state until the next `show`.
   */
  hide(): void {
    this.setState({ visible: false });
  }

  private readonly cancel = (): void => {
    this.hide();
    this.onCancel?.();
  };

  /**
   * The back key only stills the wheel; learning goes on.
   */
  private readonly stopTurning = (): void => this.setState({ turns: false });

  override render() {
    const { visible, turns, keyName } = this.state;
    const wheel = <Image source={loading} style={styles.wheel} />;
    return (
      <ModalFrame visible={visible} dim={colours.shadeDeep} onBackKey={this.stopTurning}>
        <View accessibilityViewIsModal style={styles.box}>
          <View style={styles.message}>
            {turns ? <Spinning duration={700}>{wheel}</Spinning> : wheel}
            <Text style={styles.text}>{`请将遥控器对准红外转发器，按【${keyName}】`}</Text>
          </View>
          <RowLine />
          <Touch style={styles.button} onPress={this.cancel}>
            <Text style={styles.cancel}>取 消</Text>
          </Touch>
        </View>
      </ModalFrame>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  box: { width: width - 30, height: 150, borderRadius: 5, backgroundColor: "white" },
  message: { flex: 1, flexDirection: "row", alignItems: "center", paddingHorizontal: 20 },
  wheel: { width: 30, height: 30 },
  text: { flex: 1, marginLeft: 12, fontSize: 16, lineHeight: 22, color: colours.ink },
  button: { height: 48, justifyContent: "center", alignItems: "center" },
  cancel: { fontSize: 16, color: colours.green },
}));
