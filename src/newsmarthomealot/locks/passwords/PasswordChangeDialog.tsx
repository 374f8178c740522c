/*
 * Collects the old password and the new one, typed twice, on a card with its own buttons for
 * deleting and confirming. The texts and their masking are MobX observables: the fields write to
 * them, and the card is drawn from them. Both buttons end in one handler, which shortens the field
 * in use or checks the entries before it calls the screen. The callback gets the key and no texts,
 * so the screen has to read them from the dialog's public properties.
 */
import { makeObservable, observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { ThrottledTouchable } from "../../../common/buttons/ThrottledTouchable";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { MaskedField } from "../../../common/textInput/MaskedField";
import { toast } from "../../base/toasts";
import { CardModal, type CardModalProps } from "../../components/CardModal";
import { CONFIRM, LONGEST_PASSWORD } from "./PasswordInputDialog";

/**
 * These names are also property names of the dialog, and with "Encrypt" added they name the
 * masking flags. Renaming one means renaming its partner.
 */
type Entry = "oldPwd" | "newPwd" | "reNewPwd";

/**
 * The order counts: the fields are drawn in it, and `_checkFormData` takes the first two as the
 * old and the new password.
 */
const entries: { entry: Entry; name: string; placeholder: string }[] = [
  { entry: "oldPwd", name: "原密码", placeholder: "请输入原密码" },
  { entry: "newPwd", name: "新密码", placeholder: "请输入新密码" },
  { entry: "reNewPwd", name: "重复的新密码", placeholder: "请再次输入新密码" },
];

/**
 * The inherited keys are starting texts for the three fields.
 */
interface Options extends Record<Entry, string> {
  title: string;
  /** Hears "删除", and "确定" once the entries are sound. While its promise is open the button waits. */
  buttonOnPress(key: string): unknown;
}

/** Asks for a password and, twice, for the one that is to replace it. The screen reads the entries on "确定". */
export class PasswordChangeDialog extends CardModal<Options, CardModalProps & Partial<Options>> {
  protected override readonly closedBy = { cross: true, backKey: true };
  protected override readonly cardStyle = styles.card;
  title = "";
  oldPwd = "";
  newPwd = "";
  reNewPwd = "";
  /**
   * True hides the digits. `take` leaves these flags alone, so a field that was made readable is
   * still readable at the next showing.
   */
  oldPwdEncrypt = true;
  newPwdEncrypt = true;
  reNewPwdEncrypt = true;
  /** What is being typed. In a browser the press on a button takes the focus away; that doesn't count. */
  private focused?: Entry;
  /**
   * Not observable, since nothing drawn depends on it.
   */
  private buttonOnPress?: Options["buttonOnPress"];

  /**
   * `makeObservable` needs the properties to exist, so it runs here, after the field initialisers.
   */
  constructor(props: CardModalProps & Partial<Options>) {
    super(props);
    makeObservable(this, {
      title: observable,
      oldPwd: observable,
      newPwd: observable,
      reNewPwd: observable,
      oldPwdEncrypt: observable,
      newPwdEncrypt: observable,
      reNewPwdEncrypt: observable,
    });
  }

  /**
   * An option wins over a prop, and a prop over the default. As `||` is used, an empty string
   * counts as missing: `oldPwd: ""` with a prop of "888888" starts with "888888". The callback
   * uses `??`, so there null or undefined falls through to the prop.
   */
  protected override take(options: Partial<Options>): void {
    const { props } = this;
    this.title = options.title || props.title || "修改开锁密码";
    for (const { entry } of entries) this[entry] = options[entry] || props[entry] || "";
    this.buttonOnPress = options.buttonOnPress ?? props.buttonOnPress;
    // Otherwise "删除" in a new showing would shorten the field that was used in the last one.
    this.focused = undefined;
  }

  /**
   * A refused confirmation ends in a toast, and the screen hears nothing. "删除" takes the last
   * digit from the focused field, as "654321" to "65432"; with no field in use it changes nothing
   * but is still reported.
   */
  private readonly _buttonOnPress = (key: string): unknown => {
    if (key === CONFIRM) {
      const refusal = this._checkFormData();
      if (refusal) return toast(refusal);
    } else if (this.focused) this.write(this.focused, this[this.focused].slice(0, -1));
    // Returned so that the throttled button can see the screen's promise.
    return this.buttonOnPress?.(key);
  };

  /** What is wrong with the entries, if anything. */
  private _checkFormData(): string | undefined {
    // The repeated password needs no check of its own: it has to equal the new one, which has
    // passed by then.
    for (const { entry, name } of entries.slice(0, 2)) {
      if (!this[entry]) return `${name}不能为空`;
      if (this[entry].length > LONGEST_PASSWORD) return `${name}不能超过${LONGEST_PASSWORD}位`;
    }
    // Comes before the comparison with the repetition, so "888888" in all three fields is refused
    // for being the old password.
    if (this.oldPwd === this.newPwd) return "新旧密码不能相同";
    return this.newPwd === this.reNewPwd ? undefined : "两次输入的密码不一致";
  }

  /**
   * Both the fields and "删除" change the text here, inside a MobX action, so that observers see one
   * finished change.
   */
  private write(entry: Entry, text: string): void {
    runInAction(() => {
      this[entry] = text;
    });
  }

  private toggle(entry: Entry): void {
    runInAction(() => {
      // The template type keeps the name within the three flags declared above.
      this[`${entry}Encrypt`] = !this[`${entry}Encrypt`];
    });
  }

  protected override renderCard(): ReactNode {
    return (
      <>
        <Text style={styles.title}>{this.title}</Text>
        <View style={styles.entries}>
          {entries.map(({ entry, name, placeholder }) => (
            <MaskedField
              key={entry}
              label={name}
              placeholder={placeholder}
              value={this[entry]}
              maxLength={LONGEST_PASSWORD}
              keyboardType="numeric"
              returnKeyType="done"
              shown={!this[`${entry}Encrypt`]}
              onToggle={() => this.toggle(entry)}
              onChangeText={text => this.write(entry, text)}
              onFocus={() => {
                this.focused = entry;
              }}
              onSubmitEditing={() => {
                // Submitting is what ends the use of a field. There is deliberately no blur
                // handler: it would clear the field before the press on "删除" arrives.
                this.focused = undefined;
              }}
            />
          ))}
        </View>
        <View style={styles.buttons}>
          <Touch style={[styles.button, styles.delete]} onPress={() => this._buttonOnPress("删除")}>
            <Text style={styles.buttonText}>删除</Text>
          </Touch>
          <ThrottledTouchable
            touchType="TouchableOpacity"
            touchStyle={styles.button}
            onPress={() => this._buttonOnPress(CONFIRM)}
          >
            <Text style={styles.buttonText}>{CONFIRM}</Text>
          </ThrottledTouchable>
        </View>
      </>
    );
  }
}

/**
 * The card keeps 15 free on either side: on a screen 390 wide it measures 360.
 */
const styles = makeStyles(({ width }) => ({
  card: { width: width - 30, maxWidth: width - 30, height: 380, padding: 20 },
  title: { marginRight: 30, fontSize: 17, lineHeight: 24, fontWeight: "500", color: colours.ink },
  entries: { flexGrow: 1, justifyContent: "space-evenly" },
  buttons: { flexDirection: "row", gap: 15 },
  button: {
    flex: 1,
    height: 44,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 4,
    backgroundColor: colours.green,
  },
  delete: { backgroundColor: colours.red },
  buttonText: { fontSize: 16, color: "white" },
}));
