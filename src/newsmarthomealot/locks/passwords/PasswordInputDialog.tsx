/*
 * Gathers up to six digits on a keypad of twelve keys and reports each press to its owner. A press
 * first changes the typed digits, then calls the callback with the key and the result, while MobX
 * redraws the marks. "确定" changes nothing in here: closing the dialog and using the digits are up
 * to the callback.
 */
import { makeObservable, observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { type ColorValue, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { KeypadKey } from "../../../smartHome/lock/keypad/KeypadKey";
import { CardModal, type CardModalProps } from "../../components/CardModal";

/** Six digits at most. */
export const LONGEST_PASSWORD = 6;

const DELETE = "删除";
/**
 * Callbacks compare the key they hear with this constant, which is also the text on the button.
 */
export const CONFIRM = "确定";
/**
 * Listed row by row, three to a row. A key's index is its tag, so tag 9 is "删除", 10 is "0" and 11
 * is "确定".
 */
const keys = ["1", "2", "3", "4", "5", "6", "7", "8", "9", DELETE, "0", CONFIRM];
const keyColours: Record<string, ColorValue> = { [DELETE]: colours.red, [CONFIRM]: colours.green };

interface Options {
  /** Without one the last title stays. */
  title: string;
  inputText: string;
  /** Hears of every key, with the digits as they are after it. While its promise is open the key waits. */
  buttonOnPress(key: string, text: string): unknown;
}

/** Asks for a lock's password on a keypad of its own. The screen decides what to do with it, and when to close. */
export class PasswordInputDialog extends CardModal<Options, CardModalProps & Partial<Options>> {
  protected override readonly closedBy = { cross: true, backKey: true };
  protected override readonly cardStyle = styles.card;
  title = this.props.title ?? "请输入密码";
  /**
   * Starts from the prop, but a later `take` looks at its own options alone.
   */
  private typed = this.props.inputText ?? "";
  private buttonOnPress = this.props.buttonOnPress;

  /**
   * `typed` is private, so it has to be named in the type argument before MobX accepts it.
   */
  constructor(props: CardModalProps & Partial<Options>) {
    super(props);
    makeObservable<this, "typed">(this, { title: observable, typed: observable });
  }

  /**
   * Title and callback outlast a showing that doesn't bring new ones. The digits don't: without
   * `inputText` they start empty, so an earlier password never reappears.
   */
  protected override take({ title, inputText, buttonOnPress }: Partial<Options>): void {
    this.title = title ?? this.title;
    this.typed = inputText ?? "";
    this.buttonOnPress = buttonOnPress ?? this.buttonOnPress;
  }

  /** The digits typed, also after the dialog has closed. */
  inputText(): string {
    return this.typed;
  }

  /**
   * A digit beyond the sixth is dropped but still reported: "7" after "123456" calls the callback
   * with "7" and "123456". "删除" on an empty entry likewise reports an empty text.
   */
  private readonly keyOnPress = (key: string): unknown => {
    runInAction(() => {
      if (key === DELETE) this.typed = this.typed.slice(0, -1);
      else if (key !== CONFIRM && this.typed.length < LONGEST_PASSWORD) this.typed += key;
    });
    // Comes after the action, so the callback gets the new digits. The returned value lets the key
    // wait for a promise.
    return this.buttonOnPress?.(key, this.typed);
  };

  protected override renderCard(): ReactNode {
    // The count is all that is drawn or spoken; the digits themselves stay out of the card.
    const { length } = this.typed;
    return (
      <>
        <Text style={styles.title}>{this.title}</Text>
        <View accessible accessibilityLabel={`已输入${length}位`} style={styles.entry}>
          <Text style={styles.marks}>{masked(length)}</Text>
        </View>
        <View style={styles.keys}>
          {keys.map((key, place) => (
            <View key={key} style={styles.cell}>
              <KeypadKey
                title={key}
                titleColor={keyColours[key] ?? colours.greyDeep}
                tag={place}
                fontSize={key.length > 1 ? 17 : 26}
                outWidth={60}
                innerWidth={60}
                underlayColor={colours.lineSoft}
                onClick={tag => this.keyOnPress(keys[tag])}
              />
            </View>
          ))}
        </View>
      </>
    );
  }
}

/** A mark for each digit, in groups of three. */
function masked(length: number): string {
  // Five digits give "●●●  ●●". Three stay together, since a gap with nothing after it would put
  // the marks off centre.
  const marks = "●".repeat(length);
  return length > 3 ? `${marks.slice(0, 3)}  ${marks.slice(3)}` : marks;
}

/**
 * Cells of a third by a quarter make four rows of three. Three times 33.3% stays just under the
 * full width, so the third key doesn't wrap.
 */
const styles = makeStyles(({ width }) => ({
  card: { width: width - 30, maxWidth: width - 30, height: 450, padding: 20 },
  title: { marginRight: 30, fontSize: 17, lineHeight: 24, fontWeight: "500", color: colours.ink },
  entry: {
    height: 46,
    marginTop: 18,
    marginBottom: 10,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: 4,
  },
  marks: { fontSize: 18, letterSpacing: 6, color: colours.ink },
  keys: { flexGrow: 1, flexShrink: 1, flexDirection: "row", flexWrap: "wrap" },
  cell: { width: "33.3%", height: "25%", justifyContent: "center", alignItems: "center" },
}));
