/*
 * Shows the chosen house, what it owes and the ways on from there, read from a model that the page
 * owns. Opening has the model find the houses and then the dues of the current one; another
 * choice, a payment or a retry asks again. The answer decides the layout: dues bring a sum and a
 * button to pay, no dues bring promotions and a button to pay ahead, and a failure brings a retry
 * below the house, if one is known. The page itself keeps only which picker is open.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, Image, Text, View } from "react-native";
import { CommonBase } from "../../../common/bars/CommonBase";
import { RightItem } from "../../../common/bars/NavBar";
import { colours } from "../../../common/colours";
import { BottomPickerDialog } from "../../../common/houses/BottomPickerDialog";
import type { OpenScreen } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { PaymentTitleBar } from "../../../common/payment/PaymentTitleBar";
import { payWording } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import { Touch } from "../../../common/Touch";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import arrow from "../../../images/arrowDown.png";
import more from "../../../images/close_more.png";
import records from "../../images/recordsWhite.png";
import { LifePayStyle as styles } from "./LifePayStyle";
import { type LifePayParams, NewLifePayViewModel } from "./NewLifePayViewModel";
import { PrePayPromotions } from "./PrePayPromotions";

/**
 * `chooseInMenu` goes by the place in this list, where 1 is Alipay, so a new order here needs a
 * change there.
 */
const MENU = ["交易记录", "支付宝缴费"];

/** Where life payment's second edition begins: what a house owes, and the ways to pay that, or to pay ahead. */
export class NewLifePayPage extends CommunityBasePage<
  LifePayParams,
  { showHouseDialog: boolean; showPayDialog: boolean }
> {
  override state = { showHouseDialog: false, showPayDialog: false };
  /**
   * One model lasts as long as the page, so the chosen house is still chosen after a trip to the
   * bills. It can't show a refusal itself and is given the page's way to do so.
   */
  private readonly model = new NewLifePayViewModel(this.params, refused => this.tell(refused, payWording));

  override componentDidMount(): void {
    super.componentDidMount();
    // Handed over without its object, as `load` and `findHouses` are further down. This works only
    // as long as the store binds its methods to the model.
    this.afterOpening(this.model.open);
    // A payment leads back to here. Who has only left the cashier is on the screen before it.
    whenPaid(this.life, () => this.model.load(this.props.navigation.isFocused()));
  }

  /**
   * Opens the picker at once if a house is known. Otherwise it looks for houses first, and opens
   * the picker only if there are any.
   */
  private readonly pickHouse = async (): Promise<void> => {
    const { houses, findHouses, load } = this.model;
    if (!houses.current) {
      if (!(await this.life.until(findHouses()))) return;
      // Not awaited: the resident can choose while the dues of the current house are under way,
      // since the model drops an answer that a later question has overtaken.
      load();
    }
    this.setState({ showHouseDialog: true });
  };

  private readonly changeHouse = (index: number): void => {
    // A picker that has been closed may not choose again: each choice asks for dues and throws the
    // loaded promotions away.
    if (!this.state.showHouseDialog) return;
    this.setState({ showHouseDialog: false });
    this.model.choose(index);
  };

  private readonly chooseInMenu = (index: number): void => {
    // Closed before the next page opens, so the menu doesn't stand open on the way back.
    this.setState({ showPayDialog: false });
    const title = MENU[index];
    // Utility bills belong to no house.
    if (index === 1) this.openScreen("AliPayPage", { title });
    else this.openForHouse("PayRecordPage", { title });
  };

  /**
   * Does nothing while no house is known, since the pages behind it need a room code. That code is
   * spread in last, so one in `added` can't replace it.
   */
  private readonly openForHouse: OpenScreen = (route, added = {}) => {
    const house = this.model.houses.current;
    if (house) this.openScreen(route, { ...added, roomCode: house.rid });
  };

  /**
   * The model's `load` goes along as the callback, so a payment further on asks for the dues again
   * here. An argument passed to it would arrive as `hasPaid`.
   */
  private readonly pay = (): void =>
    this.openForHouse("NewUnPayList", { title: "待缴账单", paySuccessCallback: this.model.load });

  private readonly payAhead = (): void =>
    this.openForHouse("NewPrePayPage", { title: "预存优惠", paySuccessCallback: this.model.load });

  /**
   * Takes `showPrePay` as it stands at the press. While the dues aren't known it is false, and the
   * page of bills then offers to pay what is owed.
   */
  private readonly openBills = (): void =>
    this.openForHouse("NewTotalPayList", { title: "全部账单", showPrePay: this.model.showPrePay });

  override renderView(): ReactNode {
    // The retry is `open` rather than `load`: the houses themselves may be what failed, and
    // without one `load` returns at once.
    const { houses, networkError, open } = this.model;
    const menu = (
      <RightItem
        icon={records}
        label="菜单"
        style={CommonBase.navRightViewStyle1}
        onPress={() => this.setState({ showPayDialog: true })}
      />
    );
    return (
      <View style={styles.page}>
        <PaymentTitleBar title="生活缴费" color={colours.green} onBack={this._handleBackPress} right={menu} />
        {(houses.current || !networkError) && this.head()}
        {networkError ? <NetworkErrorView _clickToRefresh={open} /> : this.content()}
        {this.pickers()}
      </View>
    );
  }

  /** Also when the dues of a house don't arrive, another one can be chosen. */
  private head(): ReactNode {
    // Before a house is known the line is blank; the word that there is none waits for `hasNone`.
    // With an error the sum and the button go, and the choice of house stays.
    const { houses, networkError } = this.model;
    return (
      <View style={styles.head}>
        <Touch style={styles.house} accessibilityHint="选择房屋" onPress={this.pickHouse}>
          <Text style={styles.houseText}>{houses.hasNone ? "暂无房屋" : houses.current?.address}</Text>
          <Image source={arrow} tintColor="white" />
        </Touch>
        {!networkError && this.payment()}
      </View>
    );
  }

  private payment(): ReactNode {
    // The spinner depends on a missing text, not on a sum of 0: without a house the text is
    // "0.00", which counts as true and is shown. Until the dues are known `showPrePay` is false,
    // so the button to pay stands below the spinner.
    const { moneyText, showPrePay } = this.model;
    return (
      <>
        {!showPrePay && (
          <>
            <View style={styles.amount}>
              {moneyText ? (
                <Text style={styles.money} numberOfLines={1} adjustsFontSizeToFit>
                  {moneyText}
                </Text>
              ) : (
                <ActivityIndicator color="white" />
              )}
            </View>
            <Text style={styles.caption}>待缴金额(元)</Text>
          </>
        )}
        <Touch style={styles.button} onPress={showPrePay ? this.payAhead : this.pay}>
          <Text style={styles.buttonText}>{showPrePay ? "预缴" : "缴费"}</Text>
        </Touch>
      </>
    );
  }

  private content(): ReactNode {
    // The count needs its `!!`: a bare 0 would be left over as a child, and React Native can't
    // draw a number outside a `Text`.
    const { showPrePay, promotions, unPayDict } = this.model;
    return (
      <>
        {showPrePay && <PrePayPromotions promotions={promotions} />}
        <Touch style={styles.bills} onPress={this.openBills}>
          <Text style={styles.billsTitle}>全部账单</Text>
          {!!unPayDict?.cycleCount && <Text style={styles.unpaid}>{unPayDict.cycleCount}个未缴清</Text>}
          <Image source={more} />
        </Touch>
      </>
    );
  }

  private pickers(): ReactNode {
    const { showHouseDialog, showPayDialog } = this.state;
    // The house picker starts at the current house. The menu has no current entry and gets -1,
    // which is no place in `MENU`.
    const { addresses, currentHouseIndex } = this.model.houses;
    return (
      <>
        <BottomPickerDialog
          dialogTitle="房屋"
          dialogIsShow={showHouseDialog}
          dialogPickData={addresses}
          dialogDefaultIndex={currentHouseIndex}
          dialogOnItemChoiced={this.changeHouse}
          dialogOnCancel={() => this.setState({ showHouseDialog: false })}
        />
        <BottomPickerDialog
          dialogTitle="菜单"
          dialogIsShow={showPayDialog}
          dialogPickData={MENU}
          dialogDefaultIndex={-1}
          dialogOnItemChoiced={this.chooseInMenu}
          dialogOnCancel={() => this.setState({ showPayDialog: false })}
        />
      </>
    );
  }
}
