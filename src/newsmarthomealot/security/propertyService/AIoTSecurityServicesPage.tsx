/*
 * Offers a family group the security service and asks for the consent it needs. The store says
 * whether the service runs: if it does, the button leads to the details, and if not, it opens the
 * consent dialog. Consent goes through `switchAlarmPush`, and success reopens the same dialog with
 * another card. The store is shared with the details screen, so a service ended there is no longer
 * running here either.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params, RouteName } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { Touch } from "../../../common/Touch";
import { RetryLine } from "../../../common/views/RetryLine";
import { FB } from "../../../smartHome/FB";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { clearRedDot, hasRedDot } from "../../base/family/redDots";
import { SecurityServiceStore } from "../../base/family/SecurityServiceStore";
import { CardLayer } from "../../components/CardLayer";
import helpIcon from "../../images/helpIcon.png";
import { ConsentCard } from "../consent/ConsentCard";
import { ServiceLine } from "../consent/ServiceLine";
import { SuccessCard } from "../consent/SuccessCard";
import { ALARM_EXPLAINED, ALARM_SERVICE, PRIVACY_LINK } from "../consent/texts";
import { switchAlarmPush } from "../linkage/switchAlarmPush";

interface ServiceParams extends Params {
  /** The current home unless told otherwise. */
  groupInfo?: FamilyGroupRecord;
  /** The store of the screen before, which has asked already. */
  securityVM?: SecurityServiceStore;
  addressNum?: string | null;
  reloadData?(): void;
}

/**
 * `show` and `authSuccess` work together: `show` opens the dialog, and `authSuccess` chooses
 * between the consent and the success card.
 */
interface State {
  /** The service is new to the resident. */
  redFive: boolean;
  /** The agreement is ticked. */
  agree: boolean;
  /** The dialog is open: it asks for the consent, and then tells of the success. */
  show: boolean;
  authSuccess: boolean;
}

/** The services that the estate offers a family group, and the consent that they need. */
export class AIoTSecurityServicesPage extends AIoTBasePage<ServiceParams, State> {
  // Kept from the start: the home behind this screen may turn to another group.
  private readonly groupInfo = this.params.groupInfo ?? FB().currentHomeGroup;
  /**
   * Must come after `groupInfo`, which it reads, as initialisers run in order. The same fixed id
   * serves the question whether the service runs, the red dot and the consent, so they all concern
   * one group.
   */
  private readonly groupId = this.groupInfo?.groupId ?? "";
  private readonly securityVM = this.params.securityVM ?? new SecurityServiceStore();
  override titleLabel = { title: "小区安全服务", subTitle: this.groupInfo?.groupName };
  override rightButton1 = { image: helpIcon, label: "使用帮助" };
  override bottomLine = { hidden: true };

  override state: State = { redFive: false, agree: false, show: false, authSuccess: false };

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.whenClosed(() => this.params.reloadData?.());
    this.findRedDot();
    // A store handed over has been asked already, and a second question would be needless. Just a
    // store made here has to be filled.
    if (!this.params.securityVM) this.waitFor(this.askRunning(), false);
  }

  /**
   * Used on opening and as the retry after a failure; the arrow function keeps `this` when it is
   * handed to the retry line.
   */
  private readonly askRunning = (): Promise<void> => this.securityVM.getIsRunning(this.groupId);

  /**
   * The answer comes after the first drawing, so the button starts without a dot and gets it
   * later.
   */
  private async findRedDot(): Promise<void> {
    this.setState({ redFive: await this.life.until(hasRedDot(this.groupId, "redFive")) });
  }

  override _rightBtnPress1(): void {
    this.openScreen("AIoTSecurityServicesDocument");
  }

  /**
   * The stored dot is cleared only where one was showing, and the one on screen goes in any case.
   * The same `runs` then decides the way: false opens the dialog and ends here, true goes on to
   * the details.
   */
  private readonly onItemClick = (): void => {
    if (this.state.redFive) clearRedDot(this.groupId, "redFive");
    const { securityVM, groupInfo, params } = this;
    this.setState({ redFive: false, show: !securityVM.runs });
    if (!securityVM.runs) return;
    // A house bound a moment ago isn't in the group's record yet.
    const addressNum = params.addressNum ?? groupInfo?.addressNum;
    this.openScreen("AIoTSecurityServicesDetailPage", { securityVM, addressNum, groupInfo });
  };

  /**
   * Takes the tick away too, so that a dialog closed without consent starts unticked the next
   * time. Resetting `authSuccess` makes the next opening ask again instead of showing the old
   * success.
   */
  private readonly _closeDialog = (): void =>
    this.setState({ agree: false, show: false, authSuccess: false });

  private readonly _viewClause = (): void => this.read("AIoTPrivacyProtectionProvisions");
  private readonly _viewProtocol = (): void => this.read("AIoTPropertyVisitProtocol");

  /** The dialog comes back with the resident, its tick as it was. */
  private read(route: RouteName): void {
    // Changes `show` alone. Going through `_closeDialog` would also clear `agree`, and the
    // resident would have to tick again after reading.
    this.setState({ show: false });
    this.openScreen(route, { viewCallback: () => this.setState({ show: true }) });
  }

  /**
   * The dialog is closed while the request runs, so consent can't be given twice from it. A false
   * result leaves it closed with `agree` unchanged; a true one opens it again with the success
   * card.
   */
  private readonly _agreeAuth = async (): Promise<void> => {
    this.setState({ show: false });
    if (await switchAlarmPush(this, this.securityVM, this.groupId, true))
      this.setState({ show: true, authSuccess: true });
  };

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <View style={styles.service}>
          <ServiceLine text={ALARM_SERVICE} />
          {this.renderState()}
        </View>
        <Text style={styles.coming}>更多小区联动服务即将推出，敬请期待</Text>
        <Text style={styles.coming}>（新服务需要您额外的授权同意才会运行）</Text>
        <CardLayer visible={this.state.show} onOutsideTap={this._closeDialog}>
          {this.state.authSuccess ? (
            <SuccessCard title="授权成功" lead="已为您开启以下小区服务" service={ALARM_SERVICE} />
          ) : (
            this.renderConsent()
          )}
        </CardLayer>
      </View>
    );
  }

  /**
   * The order of the checks matters: while the answer is awaited or has failed, `runs` says
   * nothing reliable, and showing 允许运行 then would invite consent to a service that may be running.
   * The dot needs both a service that doesn't run and `redFive`.
   */
  private renderState(): ReactNode {
    const { state, runs } = this.securityVM;
    if (state === "asking")
      return <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.state} />;
    if (state === "failed")
      return (
        <View style={styles.state}>
          <RetryLine text="加载失败" onRetry={this.askRunning} />
        </View>
      );
    return (
      <View style={styles.state}>
        {runs && (
          <View style={styles.running}>
            <View style={styles.ring} />
            <Text style={styles.runningText}>运行中</Text>
          </View>
        )}
        <Touch style={styles.button} onPress={this.onItemClick}>
          <Text style={styles.buttonText}>{runs ? "查看详情" : "允许运行"}</Text>
          {!runs && this.state.redFive && <View accessibilityLabel="新" style={styles.dot} />}
        </Touch>
      </View>
    );
  }

  /**
   * The two links lead to different documents, the privacy terms and the agreement with the
   * property office, and both come back to this dialog. The tick lives in the page's state rather
   * than in the card, so it outlasts the card's absence while a document is read.
   */
  private renderConsent(): ReactNode {
    const { agree } = this.state;
    return (
      <ConsentCard
        title="授权小区访问"
        paragraphs={[
          {
            text: "授权后，您的智能家居套件将与小区物业形成脱敏数据互通关系。",
            link: PRIVACY_LINK,
            onLink: this._viewClause,
          },
          { text: ALARM_EXPLAINED },
        ]}
        agreement="同意小区物业访问协议"
        onAgreement={this._viewProtocol}
        agree={agree}
        onTick={() => this.setState({ agree: !agree })}
        onConsent={this._agreeAuth}
      />
    );
  }
}

/**
 * The spinner, the retry and the button share `state` with its minimum height of 60, which keeps
 * the lines below from jumping much between them. The dot is placed absolutely, so it doesn't
 * shift the button's text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  service: { paddingTop: 30, paddingHorizontal: 20, marginBottom: 40 },
  state: { minHeight: 60, marginTop: 20, alignItems: "center", justifyContent: "center", gap: 16 },
  running: { flexDirection: "row", alignItems: "center", gap: 6 },
  ring: { width: 10, height: 10, borderRadius: 5, borderWidth: 2, borderColor: colours.green },
  runningText: { fontSize: 14, color: colours.green },
  button: {
    minWidth: 120,
    height: 36,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderColor: colours.green,
    borderRadius: 18,
  },
  buttonText: { fontSize: 15, color: colours.green },
  dot: {
    position: "absolute",
    top: 0,
    right: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colours.alarm,
  },
  coming: { fontSize: 13, lineHeight: 22, color: colours.grey, textAlign: "center" },
});
