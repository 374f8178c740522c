/*
 * Renames or deletes one terminal, and for a siren opens the pairing and linking screens. The
 * state holds the name twice, as typed and as last known from the gateway; they differ while an
 * edit is unsaved, and the title shows the second. lookAgain compares the screen with the
 * gateway's list, when the screen is seen again as well as around a rename or deletion. The screen
 * before learns of changes through terminalOperation.
 */
import type { ReactNode } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { systemAlert } from "../../common/dialogs/SystemAlert";
import type { Params } from "../../common/Navigation";
import { NewestAnswer } from "../../common/NewestAnswer";
import { SettingItemRow } from "../../common/rows/SettingItemRow";
import { TextInputRow } from "../../common/rows/TextInputRow";
import { ScreenUtil } from "../../common/ScreenUtil";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import arrow from "../../images/close_more.png";
import { isGoodName } from "../alerts";
import { SecurityBasePage } from "../SecurityBasePage";
import { isSiren, type SecurityTerminal } from "../SecurityGateway";
import { SHRequestCode } from "../SHRequestCode";
import { securityRequest } from "../securityRequest";

interface DetailParams extends Params {
  item: SecurityTerminal;
  gateWayId: string;
  /** Has the screen before load its terminals anew. */
  terminalOperation?(changed: true): void;
}

interface State {
  /** As typed. */
  terminalName: string;
  /** As the gateway has it. */
  titleName: string;
}

const FAILED = { text: "网络异常，请重试~" };

/** A terminal of the alarm system: its name, and where a siren is set up. */
export class SecurityAlarmTerminalDetail extends SecurityBasePage<DetailParams, State> {
  /**
   * Both begin alike, which lookAgain takes to mean that nothing is being edited. The name can be
   * missing here in spite of its type.
   */
  override state: State = { terminalName: this.params.item.name, titleName: this.params.item.name };
  override rightButton1 = { title: "完成" };
  private readonly answers = new NewestAnswer();

  override componentDidMount(): void {
    super.componentDidMount();
    whenSeenAgain(this.life, this.props.navigation, this.lookAgain);
  }

  /** Somebody else may have renamed or deleted the terminal. */
  private readonly lookAgain = async (): Promise<void> => {
    const { gateWayId: gatewayId, item } = this.params;
    // Taken before the request goes out, so that a rename made while the answer is under way can
    // still outdate it.
    const counts = this.answers.ask();
    const request = securityRequest<unknown>(SHRequestCode.GET_TERMINAL_BY_GATEWAY_ID, { gatewayId });
    const answer = await this.life.until(request);
    // A failed answer, or one without a list, says nothing about the terminal. Without this check
    // it would pass for a deletion and close the screen.
    if (!answer.ok || !Array.isArray(answer.data) || !counts(true)) return;
    const found: SecurityTerminal | undefined = answer.data.find(({ sn }) => sn === item.sn);
    // An edit under way is kept: with 大门 typed over 入户门磁, a reading that brings 新入户门磁 changes
    // neither name. Without an edit both names take it.
    if (!found) this.handleBackPress();
    else if (this.state.terminalName === this.state.titleName)
      this.setState({ terminalName: found.name, titleName: found.name });
  };

  protected override bar() {
    return { titleLabel: { title: this.state.titleName } };
  }

  /** How the gateway knows the terminal. */
  private get terminal() {
    return { terminalSN: this.params.item.sn, gatewayId: this.params.gateWayId };
  }

  override async _rightBtnPress1(): Promise<void> {
    const changeName = ScreenUtil.trim(this.state.terminalName);
    // The field gets the trimmed name as well: if " 大门 " stayed there while titleName became "大门",
    // lookAgain would take the spaces for an unsaved edit and stop following the gateway.
    this.setState({ terminalName: changeName });
    if (!isGoodName(changeName, "设备")) return;
    if (changeName === this.state.titleName) {
      // To send it would take back what somebody else has named the terminal since.
      Keyboard.dismiss();
      return this.lookAgain();
    }
    const request = securityRequest(SHRequestCode.CHANGE_TERMINAL_NAME, { ...this.terminal, changeName });
    const renamed = await this.submit(request, {
      ...FAILED,
      // The screen before loaded its terminals when this one was left: too early.
      reload: () => this.life.closed && this.params.terminalOperation?.(true),
      lookAgain: this.lookAgain,
    });
    Keyboard.dismiss();
    if (!renamed) return;
    // A reading asked for before the rename may still arrive with the old name. Outdating it first
    // keeps it from putting that name back into the title.
    this.answers.outdate();
    this.setState({ titleName: changeName });
  }

  private readonly askToDelete = (): void =>
    systemAlert({
      message: "请先确认该设备上的二维码是否完好，避免删除后无法再次添加使用，继续删除？",
      buttons: [{ text: "取消" }, { text: "确认", onPress: this.delete }],
    });

  private readonly delete = (): void => {
    const request = securityRequest(SHRequestCode.DELETE_TERMINAL, this.terminal);
    // Unlike the reload after a rename, this one doesn't depend on whether the screen is closed.
    const reload = () => this.params.terminalOperation?.(true);
    this.submit(request, { ...FAILED, done: () => this.closeScreen(), reload, lookAgain: this.lookAgain });
  };

  override handleBackPress(): void {
    this.closeScreen();
    // Done on leaving whether or not anything changed. A rename saved while the screen is open
    // relies on it, because its own reload does nothing until the screen is closed.
    this.params.terminalOperation?.(true);
  }

  private openForSiren(route: "IThinkPairPage" | "AcoustoOpticLinkPage"): void {
    // This screen's parameters spell gateWayId, those of the siren's screens gatewayId, so the
    // fields are renamed on the way.
    const { gateWayId: gatewayId, item: currDevice } = this.params;
    this.openFresh(route, { gatewayId, currDevice });
  }

  override renderView(): ReactNode {
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <TextInputRow
          title="设备名称"
          textInputValue={this.state.terminalName}
          maxLength={10}
          enableLineTop={false}
          enableLineBottom={false}
          style={styles.name}
          onChangeText={terminalName => this.setState({ terminalName })}
          onClearText={() => this.setState({ terminalName: "" })}
        />
        {isSiren(this.params.item) && (
          <View style={styles.siren}>
            <SirenRow title="手动配对" onPress={() => this.openForSiren("IThinkPairPage")} />
            <SirenRow title="联动设备" onPress={() => this.openForSiren("AcoustoOpticLinkPage")} />
          </View>
        )}
        <ActionButton text="删除" style={styles.delete} onPress={this.askToDelete} />
      </ScrollView>
    );
  }
}

const SirenRow = ({ title, onPress }: { title: string; onPress(): void }) => (
  <SettingItemRow clickable title={title} rightImg={arrow} enableLineBottom={false} onPress={onPress} />
);

const styles = StyleSheet.create({
  name: { height: 50, marginTop: 10, backgroundColor: "white" },
  siren: { backgroundColor: "white" },
  delete: { marginTop: 30, marginHorizontal: 15 },
});
