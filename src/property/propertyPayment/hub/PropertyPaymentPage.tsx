/*
 * Shows the chosen house, its unpaid months with the sum of those chosen, and the entries to the
 * other payment screens. The model holds the data; the page loads it on opening, on a retry, after
 * a change of house and after a payment, and tells failures in a toast. Choosing months changes
 * the model's bills directly, and the pay bar follows through its observer. Whatever opens from
 * here gets the house's ids from the model, so a house has to be known first.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { ActivityIndicator, Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { HousePickerDialog } from "../../../common/houses/HousePickerDialog";
import type { OpenScreen } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import type { BillPack } from "../../../common/payment/bills/BillPack";
import { BillPackGroupList } from "../../../common/payment/bills/BillPackGroupList";
import { PayBar } from "../../../common/payment/offers/PayBar";
import { PaymentTitleBar } from "../../../common/payment/PaymentTitleBar";
import { payWordingOfDesc } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import type { Answer } from "../../../common/Requests";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import arrow from "../../../images/arrowDown.png";
import openBox from "../../../images/empyt_view.png";
import { device } from "../../../phone/device";
import background from "../images/hubBackground.png";
import { HubEntries } from "./HubEntries";
import { type HubParams, PropertyPaymentModel } from "./PropertyPaymentModel";
import { PropertyPaymentStyle as styles } from "./PropertyPaymentStyle";

/** Where property payment begins: what a house owes, all of it chosen for payment, and the ways to everything else. */
export class PropertyPaymentPage extends CommunityBasePage<HubParams, { showHouseDialog: boolean }> {
  override state = { showHouseDialog: false };
  /**
   * Built once from the parameters of the opening and kept for as long as the page lives.
   */
  private readonly model = new PropertyPaymentModel(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(async () => this.opened(await this.life.until(this.model.dues.open())));
    // A payment leads back to here. Who has only left the cashier is on the screen before it.
    whenPaid(this.life, () => this.model.dues.load(this.props.navigation.isFocused()));
  }

  /**
   * It goes through open as the first load does, so it also helps when the houses themselves
   * couldn't be had.
   */
  private readonly retry = async (): Promise<void> => this.opened(await this.waitFor(this.model.dues.open()));

  /**
   * A missing house is told here, because it isn't a failed answer that tellOf could report.
   */
  private opened(answer: Answer<BillPack[]> | undefined): void {
    if (this.model.houses.hasNone) this.showToast("暂无房屋数据");
    this.tellOf(answer);
  }

  /**
   * An undefined answer has nothing to tell. A refusal with 403 stays silent, and others are
   * worded from the server's text where there is one.
   */
  private tellOf(answer: Answer<BillPack[]> | undefined): void {
    if (answer && !answer.ok) this.tell(answer, { ...payWordingOfDesc, silent: [403] });
  }

  private readonly pickHouse = (showHouseDialog: boolean): void => this.setState({ showHouseDialog });

  private readonly changeHouse = async (index: number): Promise<void> => {
    // A choice that arrives when the dialog is already shut is dropped.
    if (!this.state.showHouseDialog) return;
    // The house must change before the bills are loaded, since the load asks for the current one.
    this.model.houses.choose(index);
    this.pickHouse(false);
    this.tellOf(await this.waitFor(this.model.dues.load()));
  };

  private readonly openEntry: OpenScreen = (route, params = {}) => {
    // Nothing opens without a house, as its roomCode would be undefined. An entry's own parameters
    // come last and would win over the house's.
    if (this.model.houses.current) this.openFresh(route, { ...this.model.house(), ...params });
  };

  private readonly next = (): void => {
    const { dues, chosen } = this.model;
    // Bills of the house before may still be in sight.
    if (dues.isCurrent && chosen.length > 0)
      this.openEntry("UnPaymentPage", { title: "账单", popValue: 1, billsData: chosen });
  };

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <Image source={background} style={styles.background} resizeMode="stretch" />
        <PaymentTitleBar title="物业缴费" onBack={this._handleBackPress} />
        {this.house()}
        {this.content()}
        {this.housePicker()}
      </View>
    );
  }

  /** It stays when a house's bills don't arrive, so that another one's can be paid. */
  private house(): ReactNode {
    // The bar keeps its place but stays empty until a house is known.
    const { current } = this.model.houses;
    return (
      <View style={styles.houseBar}>
        {current && (
          <Touch style={styles.house} accessibilityHint="选择房屋" onPress={() => this.pickHouse(true)}>
            <Text style={styles.houseText}>{current.address}</Text>
            <Image source={arrow} tintColor="white" />
          </Touch>
        )}
      </View>
    );
  }

  /**
   * The missing house is checked before the network error, so a resident without one isn't told
   * that the network failed.
   */
  private content(): ReactNode {
    const { houses, dues, billsData, PromEcCount } = this.model;
    if (houses.hasNone)
      return (
        <NetworkErrorView
          hintText="暂无房屋数据，请点击屏幕重试~"
          errorImage={openBox}
          _clickToRefresh={this.retry}
        />
      );
    if (dues.networkError) return <NetworkErrorView _clickToRefresh={this.retry} />;
    // The entries stay usable while bills load and when nothing is due. The pay bar depends on
    // there being bills, not on the choice: with all months left out it stays and shows ¥0.
    return (
      <>
        <ScrollView contentContainerStyle={styles.content}>
          <HubEntries couponCount={PromEcCount} onOpen={this.openEntry} />
          {this.bills()}
        </ScrollView>
        {billsData.length > 0 && <Total model={this.model} onNext={this.next} />}
      </>
    );
  }

  private bills(): ReactNode {
    // toggle is taken off the model and called on its own, which works because it uses nothing but
    // its argument.
    const { dues, billsData, toggle } = this.model;
    // No data means that the answer is still awaited, while an empty list means that nothing is
    // owed; the two must not be mixed up.
    if (!dues.data) return <ActivityIndicator color={colours.green} style={styles.loading} />;
    if (billsData.length === 0) return <Text style={styles.nothing}>暂无待缴账单~</Text>;
    return (
      <View style={styles.card}>
        <Text style={styles.billsTitle}>待缴账单</Text>
        <BillPackGroupList
          data={billsData}
          listType={2}
          listWidth={device().width - 20}
          groupStyle={styles.month}
          canMonthRowSelect
          canSubRowsSelect={false}
          selectCallback={(_, place) => toggle(billsData[Number(place)])}
        />
      </View>
    );
  }

  private housePicker(): ReactNode {
    // The dialog reports a position in addresses, and changeHouse passes that same index to the
    // model.
    const { addresses, currentHouseIndex } = this.model.houses;
    return (
      <HousePickerDialog
        dialogTitle="选择要缴费的房屋"
        dialogIsShow={this.state.showHouseDialog}
        dialogPickData={addresses}
        dialogDefaultIndex={currentHouseIndex}
        dialogOnItemChoiced={this.changeHouse}
        dialogOnCancel={() => this.pickHouse(false)}
      />
    );
  }
}

/** It alone follows what is chosen, beside the month's own row. */
const Total = observer(({ model, onNext }: { model: PropertyPaymentModel; onNext(): void }) => (
  <PayBar
    label="实付："
    amount={model.moneyText}
    button="下一步"
    onPress={onNext}
    lift={ScreenUtil.getTabBarBottom()}
  />
));
