import { Component, createRef } from "react";
import { colours } from "../colours";
import { CustomAlertView } from "./CustomAlertView";

export interface Question {
  text: string;
  title?: string;
  /** The button that agrees, at the right. */
  yes?: string;
  no?: string;
  /** What is agreed to can't be taken back: the button is red. */
  danger?: boolean;
}

/** Short questions over a screen, one at a time. */
export class Questions extends Component<object, { needed: boolean }> {
  override state = { needed: false };
  private readonly alert = createRef<CustomAlertView>();
  private answer?: (agreed: boolean) => void;

  /** Answers whether the resident agreed. Whoever closes the question in another way doesn't. */
  ask({ text, title = "温馨提示", yes = "确定", no = "取消", danger }: Question): Promise<boolean> {
    this.answer?.(false);
    return new Promise(resolve => {
      this.answer = resolve;
      const close = (agreed: boolean) => () => resolve(agreed);
      const buttons = [
        { txt: no, txtStyle: { color: colours.greyDeep }, onPress: close(false) },
        { txt: yes, txtStyle: { color: danger ? colours.red : colours.green }, onPress: close(true) },
      ];
      this.setState({ needed: true }, () => {
        // An open alert would keep what it shows, and nobody could answer this question.
        this.alert.current?.hide();
        this.alert.current?.show({ title, messText: text, buttons, onHide: close(false) });
      });
    });
  }

  override render() {
    return this.state.needed && <CustomAlertView ref={this.alert} />;
  }
}
