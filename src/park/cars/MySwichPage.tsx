/*
 * Shows the resident's plates in a small box, marks the default one and hands the marked plate to
 * the host. The plates are loaded first and the stored default after them. A choice is marked and
 * handed over at once, then sent to the service for the next time. `chosen` ties these steps
 * together: it decides which row is selected, and a default that arrives late gives way to it.
 * Going on and closing are left to the host.
 */
import { observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { Answer, SuccessRule } from "../../common/Requests";
import { Touch } from "../../common/Touch";
import { LoadedView } from "../../common/views/LoadedView";
import { NetworkManager } from "../../host/NetworkManager";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { CarPlate } from "../CarPlate";
import { askPlates, carWording, getCar, holding, type Plates } from "../carRequests";
import banner from "../images/icon_bg.png";
import close from "../images/icon_close.png";
import { DefaultPlateRow, ROW_HEIGHT } from "./DefaultPlateRow";

/** The kind of setting under which the service keeps a resident's default plate. */
const DEFAULT_PLATE = 2;
/**
 * More plates than this scroll.
 */
const ROWS_SHOWN = 4;

/** The service answers in either of its two forms. */
const stored: SuccessRule = ({ errcode, code }) =>
  Number(errcode ?? 22000) === 22000 && Number(code ?? 200) === 200;

interface BarrierParams extends Params {
  /** What the host goes on to: the button says so. */
  functionName: string;
}

/** Lies over a page of the host, at the barrier: the resident chooses the plate that the host goes on with. */
export class MySwichPage extends CommunityBasePage<BarrierParams> {
  protected override pageStyle = styles.page;
  /**
   * A refusal that came with a reply isn't told in a message; a request without a reply is.
   */
  private readonly plates = new Loaded<Plates>(
    () => this.askPlates(),
    refused => refused.reply || this.tell(refused, carWording),
  );
  /**
   * Undefined until a default has arrived or a row has been tapped.
   */
  private readonly chosen = observable.box<string | undefined>();

  /** The host's tab bar stays as it is. */
  override componentDidMount(): void {
    this.plates.load();
  }

  /** The back key belongs to the page beneath. */
  override onBackAndroid(): boolean {
    return false;
  }

  private async askPlates(): Promise<Answer<Plates>> {
    const answer = await this.life.until(askPlates(this.params));
    // Not awaited, so the plates appear without waiting for the default one. It is asked for once
    // the plates have arrived, and not at all if they fail.
    if (answer.ok) this.loadDefault();
    return answer;
  }

  private async loadDefault(): Promise<void> {
    const { xid } = this.params;
    const { ShopRequestGetUserConfig } = ServiceUrlTable.CAR_URL;
    // A reply without a text doesn't pass this rule. A resident who has no default plate yet
    // therefore sees no row marked, and no message either.
    const holdsPlate = holding(({ text }) => text);
    const request = getCar<{ text: string }>(
      ShopRequestGetUserConfig,
      { xid, type: DEFAULT_PLATE },
      holdsPlate,
    );
    // The resident can tap a row during this wait, which is why `chosen` is looked at afterwards
    // and not before.
    const answer = await this.life.until(request);
    if (answer.ok) {
      // Whoever has chosen meanwhile knows better.
      if (!this.chosen.get()) this.mark(answer.data.text);
    } else if (!answer.reply) this.tell(answer, carWording);
  }

  /**
   * The box and the host are set together, so that the row marked on the screen is the plate the
   * host works with. The host is told again even if the plate is the same as before.
   */
  private mark(plate: string): void {
    runInAction(() => this.chosen.set(plate));
    NetworkManager.saveCurrentCarNumber(plate);
  }

  /** The choice serves this passage of the barrier also where it couldn't be stored for the next. */
  private readonly choose = async ({ plate = "" }: CarPlate): Promise<void> => {
    // This has to come before the request: a default still on its way finds `chosen` set and
    // leaves it alone.
    this.mark(plate);
    // `text` is the field from which `loadDefault` reads the plate again, under the same `type`.
    const query = { xid: this.params.xid, type: DEFAULT_PLATE, text: plate, pid: 2 };
    // By `stored`, a code of "500" is a refusal and an `errcode` of "22000" a success. A reply
    // with neither number also counts as stored, since both fall back to their good values.
    await this.submit(getCar(ServiceUrlTable.CAR_URL.ShopRequestSetUserConfig, query, stored), carWording);
  };

  /**
   * The button passes on the function's name without the plate, which the host already has from
   * `mark`. It stands outside `LoadedView` and so doesn't depend on the plates.
   */
  override renderView(): ReactNode {
    const { functionName } = this.params;
    return (
      <View style={styles.box}>
        <Image source={banner} style={styles.banner} />
        <View style={styles.head}>
          <Text style={styles.title}>请选择默认车牌</Text>
          <Touch
            accessibilityLabel="关闭"
            style={styles.close}
            onPress={() => NetworkManager.dismissSwitchVC()}
          >
            <Image source={close} />
          </Touch>
        </View>
        <LoadedView of={this.plates}>{({ plates }) => this.renderPlates(plates)}</LoadedView>
        <ActionButton
          text={functionName}
          style={styles.button}
          onPress={() => NetworkManager.openSwitch(functionName)}
        />
      </View>
    );
  }

  /**
   * The height follows the number of plates up to four: two give 158, four give 316, and ten stay
   * at 316 and scroll. Without plates it is 1 instead of 0. The plates serve as keys, so they must
   * differ.
   */
  private renderPlates(plates: CarPlate[]): ReactNode {
    return (
      <ScrollView style={{ height: Math.max(1, Math.min(plates.length, ROWS_SHOWN) * ROW_HEIGHT) }}>
        {plates.map(plate => (
          <DefaultPlateRow
            key={plate.plate}
            plate={plate.plate}
            unitName={this.params.unitName}
            selected={plate.plate === this.chosen.get()}
            onPress={() => this.choose(plate)}
          />
        ))}
      </ScrollView>
    );
  }
}

/**
 * The banner is out of the flow and drawn first, so the head of the same height lies over it. The
 * close button is out of the flow too, which leaves the title in the middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", alignItems: "center" },
  box: { width: 280, overflow: "hidden", borderRadius: 8, backgroundColor: "white" },
  banner: { position: "absolute", width: 280, height: 60 },
  head: { height: 60, justifyContent: "center", alignItems: "center" },
  title: { fontSize: 17, color: "white" },
  close: { position: "absolute", right: 0, padding: 20 },
  button: { marginTop: 15, borderRadius: 0 },
});
