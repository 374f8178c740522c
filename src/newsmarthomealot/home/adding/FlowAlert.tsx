import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";

/** An alert that tells when it has closed, be it by a button, the back key or a tap beside it. */
export class FlowAlert extends CustomAlertView {
  onClosed = (): void => {};

  override componentDidUpdate(_: object, before: { modalVisible: boolean }): void {
    if (before.modalVisible && !this.state.modalVisible) this.onClosed();
  }
}
