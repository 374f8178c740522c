import { Component } from "react";
import { type GestureResponderEvent, Image, Pressable, Text, View } from "react-native";
import deleteIcon from "../../images/ic_keyboard_del.png";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";

interface Props {
  /** Told the whole text after every change. */
  textChanged?(text: string): void;
}

const DELETE = "删除";
const BLANK = "";
const rows = [
  ["1", "2", "3"],
  ["4", "5", "6"],
  ["7", "8", "9"],
  [BLANK, "0", DELETE],
];

/** The keypad for the pay password: the phone's own keyboard, which may learn what is typed, stays out of it. */
export class Customkeyboard extends Component<Props> {
  private text = "";
  /** The key under the only finger; it is typed when the finger lifts. */
  private held?: string;
  /** Several fingers are down, or were a moment ago. */
  private overlapping = false;

  _clearKeyBoardText(): void {
    this.change("");
  }

  private change(text: string): void {
    this.text = text;
    this.props.textChanged?.(text);
  }

  private type(key: string): void {
    if (key !== DELETE && this.text.length < 6) this.change(this.text + key);
    if (key === DELETE && this.text) this.change(this.text.slice(0, -1));
  }

  private readonly press = (key: string): void => {
    if (!this.overlapping) this.type(key);
  };

  /**
   * Two thumbs type so quickly that one comes down before the other lifts. A phone then counts only the first as a
   * press and a browser neither, so from the second finger on keys are typed as they are touched.
   */
  private readonly touch = (key: string, fingers: number): void => {
    const before = this.held;
    this.held = fingers === 1 ? key : undefined;
    this.overlapping = fingers > 1;
    if (!this.overlapping) return;
    if (before !== undefined) this.type(before);
    this.type(key);
  };

  private readonly lift = (fingers: number): void => {
    this.held = undefined;
    if (fingers === 0) this.overlapping = false;
  };

  override render() {
    return (
      <View style={styles.keypad}>
        {rows.map((row, place) => (
          <View key={place} style={styles.row}>
            {row.map(key =>
              key === BLANK ? (
                <View key={key} style={styles.key} />
              ) : (
                <Key key={key} name={key} onPress={this.press} onTouch={this.touch} onLift={this.lift} />
              ),
            )}
          </View>
        ))}
      </View>
    );
  }
}

interface KeyProps {
  name: string;
  onPress(name: string): void;
  onTouch(name: string, fingers: number): void;
  onLift(fingers: number): void;
}

function Key({ name, onPress, onTouch, onLift }: KeyProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      style={({ pressed }) => [styles.key, name !== DELETE && styles.digitKey, pressed && styles.pressed]}
      onPress={() => onPress(name)}
      onTouchStart={event => onTouch(name, fingersOf(event))}
      onTouchEnd={event => onLift(fingersOf(event))}
      onTouchCancel={event => onLift(fingersOf(event))}
    >
      {name === DELETE ? <Image source={deleteIcon} /> : <Text style={styles.digit}>{name}</Text>}
    </Pressable>
  );
}

const fingersOf = ({ nativeEvent }: GestureResponderEvent): number => nativeEvent.touches.length;

const styles = makeStyles(({ width }) => ({
  keypad: { width, backgroundColor: colours.pressed },
  row: { flexDirection: "row", gap: 1, marginTop: 1 },
  key: { width: (width - 2) / 3, height: (width - 2) / 6, justifyContent: "center", alignItems: "center" },
  digitKey: { backgroundColor: "white" },
  pressed: { backgroundColor: colours.lineFaint },
  // A quick double press would select the digit in a browser, and no longer count as a press.
  digit: { fontSize: 24, color: colours.ink, userSelect: "none" },
}));
