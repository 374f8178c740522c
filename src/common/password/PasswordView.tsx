import { Component } from "react";
import { AccessibilityInfo, View, type ViewProps } from "react-native";
import { isAndroid } from "../../phone/device";
import { colours } from "../colours";
import { oneAtATime } from "../oneAtATime";
import { makeStyles } from "../perDevice";

interface Props extends ViewProps {
  /** The digits typed so far. */
  keyboardText?: string;
  /**
   * Told the password once it is complete; again only after a digit was taken back or all were cleared, and not while
   * the promise that it returns is open.
   */
  inputFinish?(text: string): unknown;
}

const LENGTH = 6;
const boxes = Array.from({ length: LENGTH }, (_, place) => place);
const spoken = (count: number): string => `已输入 ${count} 位`;

/** Six boxes that show how many digits of the pay password are typed, and nothing else of it. */
export class PasswordView extends Component<Props, { count: number }> {
  override state = { count: 0 };
  private readonly finish = oneAtATime((text: string) => this.props.inputFinish?.(text));

  _clearPwd(): void {
    this.setState({ count: 0 });
  }

  override componentDidUpdate({ keyboardText: before = "" }: Props, { count }: { count: number }): void {
    const { keyboardText: text = "" } = this.props;
    // Android and browsers speak the changed label by themselves.
    if (count !== this.state.count && !isAndroid()) {
      AccessibilityInfo.announceForAccessibility(spoken(this.state.count));
    }
    if (text === before) return;
    this.setState({ count: text.length });
    if (text.length === LENGTH) this.finish(text);
  }

  override render() {
    const { keyboardText: _, inputFinish: __, ...rest } = this.props;
    const { count } = this.state;
    return (
      <View
        {...rest}
        accessible
        accessibilityLabel={spoken(count)}
        accessibilityLiveRegion="polite"
        style={styles.row}
      >
        {boxes.map(place => (
          <View key={place} style={[styles.box, place === count && styles.next]}>
            {place < count && <View style={styles.dot} />}
          </View>
        ))}
      </View>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  row: { paddingTop: 10, flexDirection: "row", justifyContent: "center", backgroundColor: "white" },
  box: {
    width: (width - 80) / 6,
    height: ((width - 80) / 6) * 1.4,
    marginHorizontal: 5,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 2,
    backgroundColor: colours.lineSoft,
  },
  next: { borderWidth: 3, borderColor: colours.green },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: colours.ink },
}));
