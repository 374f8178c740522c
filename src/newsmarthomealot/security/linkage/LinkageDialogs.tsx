import { makeObservable, observable, runInAction } from "mobx";
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import type { RouteName } from "../../../common/Navigation";
import { CardLayer } from "../../components/CardLayer";
import type { BindingRoom } from "../../family/houses/HouseBindingStore";
import { HouseBoundCard } from "../../family/houses/HouseBoundCard";
import { HouseListCard } from "../../family/houses/HouseListCard";
import { ConsentCard } from "../consent/ConsentCard";
import { SuccessCard } from "../consent/SuccessCard";
import { PRIVACY_LINK } from "../consent/texts";
import { communityServices } from "./communityServices";
import type { Service } from "./LabFuncItem";

export enum Dialog {
  none = 0,
  houses = 1,
  houseBound = 2,
  consent = 3,
  serviceRuns = 4,
}

interface Props {
  /** Read while a dialog is drawn, so that it follows the houses. */
  houses(): readonly BindingRoom[];
  onSelectIndex(place: number): unknown;
  onPressBindRoomSucceed(): void;
  onAuthAgree(service: Service): unknown;
  /** The terms, an agreement or the risks. */
  onRead(page: RouteName): void;
}

/**
 * The steps from a home without a house to a service of the estate that runs for it. A screen places them once and says
 * which one is shown; they send nothing by themselves.
 */
export class LinkageDialogs extends Component<Props> {
  showBindDialog = Dialog.none;
  /** The houses are the same for all services. */
  serviceTag?: Service = undefined;
  /** Outlasts the dialog, which closes while an agreement is read. */
  agree = false;

  constructor(props: Props) {
    super(props);
    makeObservable(this, { showBindDialog: observable, serviceTag: observable, agree: observable });
  }

  showDialog(showBindDialog: Dialog, serviceTag?: Service): void {
    runInAction(() => Object.assign(this, { showBindDialog, serviceTag }));
  }

  readonly closeDialog = (): void => this.showDialog(Dialog.none, this.serviceTag);

  private readonly tick = (): void =>
    runInAction(() => {
      this.agree = !this.agree;
    });

  override render(): ReactNode {
    return (
      <Observer>
        {() => (
          <CardLayer
            visible={this.showBindDialog !== Dialog.none}
            cardStyle={this.showBindDialog <= Dialog.houseBound && { width: 270 }}
            onOutsideTap={this.closeDialog}
          >
            {/* A tap that meets no button closes it. */}
            <Pressable accessible={false} focusable={false} style={styles.step} onPress={this.closeDialog}>
              {this.renderStep()}
            </Pressable>
          </CardLayer>
        )}
      </Observer>
    );
  }

  private renderStep(): ReactNode {
    const { showBindDialog, serviceTag, closeDialog } = this;
    const { houses, onSelectIndex, onPressBindRoomSucceed } = this.props;
    if (showBindDialog === Dialog.houses)
      return <HouseListCard houses={houses()} onSelectIndex={onSelectIndex} onClose={closeDialog} />;
    if (!serviceTag) return null;
    const { offer, service } = communityServices[serviceTag];
    if (showBindDialog === Dialog.houseBound)
      return <HouseBoundCard offer={offer} button="下一步" onPress={onPressBindRoomSucceed} />;
    if (showBindDialog === Dialog.consent) return this.renderConsent(serviceTag);
    return <SuccessCard title="授权成功" lead="已为您开启以下小区服务:" service={service} />;
  }

  private renderConsent(serviceTag: Service): ReactNode {
    const { onAuthAgree, onRead } = this.props;
    const { title, access, explained, risk, scenes, agreement } = communityServices[serviceTag];
    return (
      <ConsentCard
        title={title}
        paragraphs={[
          { text: access, link: PRIVACY_LINK, onLink: () => onRead("AIoTPrivacyProtectionProvisions") },
          ...(explained ? [{ text: explained }] : []),
          ...(risk
            ? [{ text: risk.text, link: "（可能带来哪些风险）", onLink: () => onRead(risk.page) }]
            : []),
          ...(scenes ? [{ text: scenes }] : []),
        ]}
        agreement={agreement.text}
        onAgreement={() => onRead(agreement.page)}
        agree={this.agree}
        onTick={this.tick}
        onConsent={() => onAuthAgree(serviceTag)}
      />
    );
  }
}

// A long text scrolls inside.
const styles = StyleSheet.create({ step: { flexShrink: 1 } });
