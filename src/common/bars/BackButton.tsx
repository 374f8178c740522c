/*
 * Draws the back button and locks it for a while after each press that it passes on. The lock's
 * timer belongs to a `ScreenLife`, which ends when the button is unmounted.
 */
import { Component } from "react";
import { Image, type ImageSourcePropType, StyleSheet } from "react-native";
import backIcon from "../../images/backIcon.png";
import { ScreenLife } from "../ScreenLife";
import { Touch } from "../Touch";

interface Props {
  goBack?(): void;
  imageUri?: ImageSourcePropType;
}

/** The header's back button. After a press it takes none for 1.5 seconds, so a double tap goes back once. */
export class BackButton extends Component<Props> {
  private readonly life = new ScreenLife();
  private disabled = false;

  override componentWillUnmount(): void {
    this.life.end();
  }

  private readonly press = (): void => {
    // Without a `goBack` the press returns before the lock is set.
    if (this.disabled || !this.props.goBack) return;
    // A plain field instead of state, so the lock holds at once, without waiting for a render. It
    // is set before `goBack` runs, which may take the screen away.
    this.disabled = true;
    this.life.after(1500, () => {
      this.disabled = false;
    });
    this.props.goBack();
  };

  override render() {
    return (
      <Touch style={styles.area} dim={1} accessibilityLabel="返回" onPress={this.press}>
        <Image source={this.props.imageUri ?? backIcon} style={styles.icon} />
      </Touch>
    );
  }
}

const styles = StyleSheet.create({
  area: { width: 40, height: 40, justifyContent: "center", alignItems: "center" },
  icon: { width: 20, height: 20 },
});
