/*
 * Lays a spinning picture in a `ModalFrame` whose visibility is held in this component's own
 * state. It takes no props: whoever holds its instance calls `showLoading` and `hideLoading`.
 */
import { Component } from "react";
import { Image, StyleSheet, View } from "react-native";
import networkCenter from "../../images/network_center.png";
import networkEdge from "../../images/network_edge.png";
import { Spinning } from "../Spinning";
import { ModalFrame } from "./ModalFrame";

/** A turning ring over the screen. The back key doesn't take it away. */
export class ModalLoadingView extends Component<object, { visible: boolean }> {
  override state = { visible: false };

  showLoading(): void {
    this.setState({ visible: true });
  }

  hideLoading(): void {
    // Calls aren't counted: one is enough, however often `showLoading` came before.
    this.setState({ visible: false });
  }

  override render() {
    return (
      <ModalFrame visible={this.state.visible}>
        <View style={styles.box}>
          <Spinning style={styles.ring}>
            <Image source={networkEdge} style={styles.ring} />
          </Spinning>
          <Image source={networkCenter} style={styles.centre} />
        </View>
      </ModalFrame>
    );
  }
}

/**
 * The absolute ring takes no room, so the centre image sits in the middle, 7.5 from each edge.
 */
const styles = StyleSheet.create({
  box: { width: 40, height: 40, justifyContent: "center", alignItems: "center" },
  ring: { position: "absolute", width: 40, height: 40 },
  centre: { width: 25, height: 25 },
});
