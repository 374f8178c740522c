import type { ReactNode } from "react";
import { ScanFrame } from "../../common/codes/ScanFrame";
import { systemAlert } from "../../common/dialogs/SystemAlert";
import type { Params } from "../../common/Navigation";
import { events } from "../../host/events";
import { SecurityBasePage } from "../SecurityBasePage";
import { SHRequestCode } from "../SHRequestCode";
import { securityRequest } from "../securityRequest";
import { namesSiren, readTerminalQrText, type TerminalLabel } from "./TerminalQrText";

interface ScanParams extends Params {
  /** The gateway that gets the terminal. */
  id: string;
  /** It has a siren already. */
  hasAcoustoOptic?: boolean;
  /** A value of `SmartHomeProvider`: the maker whose codes are read. */
  forProvider?: number;
}

const UNSUPPORTED = "暂不支持此二维码";

/** Adds a terminal by the code that is printed on it. */
export class DevicesAddScan extends SecurityBasePage<ScanParams, { resting: boolean }> {
  override state = { resting: false };
  override titleLabel = { title: "扫一扫" };
  /** A code is being dealt with. The camera reports it many times a second. */
  private isRecording = false;

  private setRecording(isRecording: boolean): void {
    this.isRecording = isRecording;
    this.setState({ resting: isRecording });
  }

  private readonly take = (text: string): void => {
    if (this.isRecording) return;
    this.setRecording(true);
    const label = readTerminalQrText(text);
    if (this.params.hasAcoustoOptic && namesSiren(text))
      this.refuse("目前一个网关暂仅支持添加一个声光报警器");
    else if (label) this.add(label, text);
    else this.refuse(UNSUPPORTED);
  };

  private async add({ sn, code, mcode }: TerminalLabel, scanResult: string): Promise<void> {
    const parameters = { gatewayId: this.params.id, terminalSN: sn, type: code, mCode: mcode, scanResult };
    const added = securityRequest(SHRequestCode.ADD_TERMINAL, parameters).then(answer => {
      if (answer.ok) this.closeScreen();
      // The gateway has it, or perhaps; also when the resident has left meanwhile.
      if (answer.ok || !answer.refused) events.emit("addIThinkTerminalNotification");
      return answer;
    });
    const answer = await this.waitFor(added);
    // The code is at fault only where it was looked at.
    if (!answer.ok) this.refuse(answer.refused ? UNSUPPORTED : "网络异常，请重试~");
  }

  private refuse(message: string): void {
    systemAlert({
      title: "提示",
      message,
      buttons: [{ text: "确认", onPress: () => this.setRecording(false) }],
    });
  }

  override renderView(): ReactNode {
    return <ScanFrame resting={this.state.resting} onCode={this.take} />;
  }
}
