/*
 * Draws a modal box with one text field and two buttons, driven from outside by method calls as
 * well as by props. What the openings change lives in the state, which the props fill once, and
 * the two handlers live in fields beside it. `show` and `showByObj` update both and open the box,
 * typing goes through `write`, and the buttons run `cancel` or `confirm`. `confirm` asks
 * `refusalOf` first, and a refused text leaves the box open with a toast.
 */
import { Component, type ReactNode } from "react";
import { Text, View } from "react-native";
import type { HostMessage } from "../../host/hostModule";
import { NetworkManager } from "../../host/NetworkManager";
import { GeneralButton } from "../buttons/GeneralButton";
import { colours } from "../colours";
import { ModalFrame } from "../layers/ModalFrame";
import { makeStyles } from "../perDevice";
import { RowLine } from "../rows/RowLine";
import { TextInputRow } from "../rows/TextInputRow";
import { THEME } from "../Theme";
import { Touch } from "../Touch";

/** What `showByObj` may replace; what is missing or empty stays as it is, except the text. */
interface Options {
  title?: string;
  currValue?: string | null;
  placeholder?: string;
  onSure?(text: string): void;
  onCancel?(): void;
}

/** The options, `visible` and `isPassword` are what the dialog starts with; `show` and `showByObj` change them. */
interface Props extends Options {
  visible?: boolean;
  isPassword?: boolean;
  /** The field takes no more characters. */
  maxLength?: number;
  /** "确 定" refuses a longer text with `alertText`. Less than `maxLength`, it leaves room to type and shorten. */
  maxLengthAlert?: number;
  alertText?: string;
  /** A small text under the field. */
  hint?: string;
  onHint?(): void;
}

/** Names come from servers, which may leave them out or send a number. */
const textOf = (value: unknown): string => String(value ?? "");

/**
 * What an opening call can change. The length limits, `alertText` and the hint aren't here: they
 * are read from the props at each use.
 */
interface State {
  visible: boolean;
  title?: string;
  currValue: string;
  placeholder: string;
  isPassword: boolean;
}

/**
 * Asks for one line of text. Screens hold it by a reference and open it with `show` or `showByObj`.
 * `AIoTTextInputDialog` is the same for the smart-home screens.
 */
export class TextInputDialog extends Component<Props, State> {
  override state: State = {
    visible: this.props.visible ?? false,
    title: this.props.title,
    currValue: textOf(this.props.currValue),
    placeholder: this.props.placeholder ?? "",
    isPassword: this.props.isPassword ?? false,
  };
  private onSure = this.props.onSure;
  private onCancel = this.props.onCancel;

  /**
   * Starts afresh: an argument left out clears what an earlier opening had set, the handlers
   * included, and the field is no longer masked.
   */
  show(
    title?: string,
    currValue?: string | null,
    placeholder = "",
    isPassword = false,
    onSure?: Options["onSure"],
    onCancel?: Options["onCancel"],
  ): void {
    this.onSure = onSure;
    this.onCancel = onCancel;
    this.setState({ visible: true, title, currValue: textOf(currValue), placeholder, isPassword });
  }

  /**
   * After a `show` with a title, handlers and masking, `{ currValue: "客厅" }` keeps all three and
   * changes just the text. Without `currValue` the text is emptied.
   */
  showByObj({ title, currValue, placeholder, onSure, onCancel }: Options): void {
    this.onSure = onSure || this.onSure;
    this.onCancel = onCancel || this.onCancel;
    // The updater form builds on the newest state, also when a `show` just before it hasn't been
    // drawn yet.
    this.setState(now => ({
      visible: true,
      title: title || now.title,
      currValue: textOf(currValue),
      placeholder: placeholder || now.placeholder,
    }));
  }

  /**
   * Runs neither handler. The typed text stays in the state until the next opening replaces it.
   */
  hide(): void {
    this.setState({ visible: false });
  }

  protected toast(message: HostMessage): void {
    NetworkManager.logErrorMsg(message);
  }

  private readonly write = (currValue: string): void => this.setState({ currValue });

  private readonly cancel = (): void => {
    // Hidden before the handler runs: a handler that opens the dialog again with `show` would
    // otherwise have it closed by this call.
    this.hide();
    this.onCancel?.();
  };

  private readonly confirm = (): void => {
    const { currValue } = this.state;
    // Spaces at the ends don't count for the check, but the handler gets the text as typed: with a
    // limit of 10, ten digits between two spaces pass and arrive as 12 characters.
    const refusal = this.refusalOf(currValue.trim());
    // Compared with undefined, since a string of whatever content is a refusal.
    if (refusal !== undefined) {
      this.toast({ desc: refusal });
      return;
    }
    this.hide();
    this.onSure?.(currValue);
  };

  /**
   * Expects the trimmed text and answers the message to toast, or undefined when the text may
   * pass.
   */
  private refusalOf({ length }: string): string | undefined {
    const { maxLengthAlert, alertText } = this.props;
    // The placeholder already asks for the text, so it serves as the message too.
    if (length === 0) return this.state.placeholder;
    // A text of exactly `maxLengthAlert` passes; a limit that is absent or 0 refuses nothing.
    if (maxLengthAlert && length > maxLengthAlert) return alertText || "长度超出范围";
    return undefined;
  }

  override render(): ReactNode {
    const { title, currValue, placeholder, isPassword, visible } = this.state;
    const { maxLength, hint, onHint } = this.props;
    const { textColor, focusTextColor } = THEME.colorStyle;
    return (
      <ModalFrame visible={visible} dim={colours.shadeDeep}>
        <View accessibilityViewIsModal style={styles.box}>
          {title ? (
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          ) : null}
          <TextInputRow
            textInputValue={currValue}
            placeholder={placeholder}
            isPassword={isPassword}
            maxLength={maxLength}
            autoFocus
            enableLineTop={false}
            enableLineBottom={false}
            textInputFontSize={15}
            textInputStyle={styles.text}
            style={styles.field}
            onChangeText={this.write}
            onClearText={() => this.write("")}
          />
          {hint ? (
            <Touch style={styles.hint} onPress={() => onHint?.()}>
              <Text style={styles.hintText}>{hint}</Text>
            </Touch>
          ) : null}
          <View style={{ height: hint ? 9 : 23.5 }} />
          <RowLine />
          <View style={styles.buttons}>
            <GeneralButton
              text="取 消"
              fontSize={17}
              textColor={textColor}
              highlightTextColor={focusTextColor}
              btnStyle={styles.button}
              onClick={this.cancel}
            />
            <GeneralButton
              text="确 定"
              fontSize={17}
              textColor={focusTextColor}
              highlightTextColor={focusTextColor}
              btnStyle={[styles.button, styles.sure]}
              onClick={this.confirm}
            />
          </View>
        </View>
      </ModalFrame>
    );
  }
}

/**
 * In a window 375 wide the box takes 270, the field 240 with 15 left on either side, and each
 * button 135.
 */
const styles = makeStyles(({ width }) => {
  const { colorStyle, fontSizeStyle, space } = THEME;
  return {
    box: { width: width - 105, paddingTop: 20, borderRadius: 5, backgroundColor: "white" },
    title: {
      marginHorizontal: 15,
      marginBottom: 15,
      textAlign: "center",
      fontSize: fontSizeStyle.large,
      color: colorStyle.textColor,
    },
    field: { width: width - 135, height: 40, marginLeft: 15, backgroundColor: colours.pressed },
    text: { textAlign: "left" },
    hint: { marginTop: 9, marginHorizontal: 15 },
    hintText: { fontSize: fontSizeStyle.small, color: colorStyle.unEditableTextColor },
    buttons: { flexDirection: "row" },
    button: { width: (width - 105) / 2, height: 44 },
    sure: { borderLeftWidth: space.lineHeight, borderLeftColor: colorStyle.lineColor },
  };
});
