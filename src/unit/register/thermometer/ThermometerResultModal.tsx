/*
 * Shows a box with a picture and one line of text, and keeps both its visibility and that text in
 * its own state. Two methods open it and differ only in the text they set, while a tap inside or
 * outside the box runs the same closing handler.
 */
import { Component } from "react";
import { Image, Pressable, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import success from "../images/success.png";

interface State {
  visible: boolean;
  text: string;
}

/** Says that something went well. A tap anywhere closes it. */
export class ThermometerResultModal extends Component<object, State> {
  override state = { visible: false, text: "" };

  showDialog(): void {
    this.setState({ visible: true, text: "添加成功" });
  }

  showUploadDialog(): void {
    this.setState({ visible: true, text: "提交成功" });
  }

  /**
   * Only `visible` changes; setState merges, so the last text stays in the box while it goes away.
   * As an arrow field it can be handed over as a bare callback.
   */
  readonly closeDialog = (): void => this.setState({ visible: false });

  override render() {
    const { visible, text } = this.state;
    return (
      <ModalFrame visible={visible} dim={colours.shade} animationType="fade" onOutsideTap={this.closeDialog}>
        <Pressable style={styles.box} onPress={this.closeDialog}>
          <Image source={success} />
          <Text style={styles.text}>{text}</Text>
        </Pressable>
      </ModalFrame>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    width: 270,
    height: 150,
    justifyContent: "center",
    alignItems: "center",
    gap: 14,
    borderRadius: 8,
    backgroundColor: "white",
  },
  text: { fontSize: 16, color: colours.green },
});
