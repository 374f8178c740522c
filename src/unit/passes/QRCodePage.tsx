import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { QrCodeView } from "../../common/codes/QrCodeView";
import { colours } from "../../common/colours";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { HostParams } from "../../host/HostLaunchProps";
import { device } from "../../phone/device";
import { askUnit } from "../askUnit";
import { PassStatus, type PassVoucher } from "../PassVoucher";
import { passQrText } from "./passTexts";

const CHECKS = 10_000;
/** One check may fail by chance. After so many in a row the resident is told. */
const FAILURES = 2;

interface QrCodeParams extends Params {
  /** The host's parameters, with the pass's own. */
  params: HostParams & Pick<PassVoucher, "id" | "passType">;
  /** The pass is no longer valid. */
  callback?(): void;
}

/** The code of a pass, for whoever keeps the gate. It closes when the pass is no longer valid. */
export class QRCodePage extends CommunityBasePage<QrCodeParams, { failures: number }> {
  /** How many checks have failed in a row. */
  override state = { failures: 0 };
  override titleLabel = { title: "二维码" };
  protected override pageStyle = styles.page;

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.every(CHECKS, () => this.check());
  }

  private async check(): Promise<void> {
    const { userId, id } = this.params.params;
    const request = askUnit<PassVoucher | undefined>("ncov/pass-voucher/query-detail", { userId, id });
    const answer = await this.life.until(request);
    const checked = answer.ok ? answer.data : undefined;
    this.setState(({ failures }) => ({ failures: checked ? 0 : failures + 1 }));
    if (!checked || Number(checked.entryRecordStatus) === PassStatus.valid) return;
    this.showToast("凭证已失效");
    this.params.callback?.();
    this.closeScreen();
  }

  override renderView(): ReactNode {
    return (
      <View style={styles.middle}>
        <QrCodeView code={passQrText(this.params.params)} size={Math.min(device().width - 60, 250)} />
        <Text style={styles.hint}>{this.state.failures >= FAILURES ? "暂时无法核实凭证是否有效" : ""}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  middle: { flex: 1, justifyContent: "center", alignItems: "center" },
  // It keeps its place while it is empty, so that the code doesn't move under the scanner.
  hint: { minHeight: 20, marginTop: 16, fontSize: 14, lineHeight: 20, color: colours.grey },
});
