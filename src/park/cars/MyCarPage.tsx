/*
 * Lists the resident's plates and leads from them to adding, applying, paying and deleting. A
 * `PagedList` fetches the plates and the cards report taps back to the page. The list is loaded
 * again after a change, on the refresh event and when the page is seen again, so it follows what
 * the service holds. Applying passes through two checks first: there must be a plate, and the
 * resident must have a house.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { askHouseList } from "../../common/houses/houses";
import { type Loading, PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";
import { EmptyRecordView } from "../../common/views/EmptyRecordView";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { isCertified } from "../../host/HouseRecord";
import { NetworkManager } from "../../host/NetworkManager";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { CarPlate } from "../CarPlate";
import { askPlates, carWording, postCar, succeeded } from "../carRequests";
import noCar from "../images/icon_empty.png";
import { CarCard } from "./CarCard";

/** The resident's plates in this estate's car park, and what can be done about their monthly cards. */
export class MyCarPage extends CommunityBasePage {
  override titleLabel = { title: "我的车辆" };
  override rightButton1 = { title: "账单   " };
  /**
   * The plates come in a single answer, so `requestPlates` takes no page number.
   */
  private readonly list = new PagedList<CarPlate>(() => this.requestPlates(), {
    whole: true,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    // `AddCarPlateView` emits this event once a plate has been bound.
    this.life.listen("kNotify_refresh_carList", this.list.reload);
    // A card may have been paid for elsewhere while the page was out of sight.
    whenSeenAgain(this.life, this.props.navigation, this.list.lookAgain);
  }

  /**
   * There are three outcomes: the plates, undefined if the service has replied with a refusal, or
   * a function that tells the failure if no reply came. An empty array means that there are no
   * plates, so a failure must not be turned into one.
   */
  private async requestPlates(): Loading<CarPlate> {
    const answer = await askPlates(this.params);
    if (answer.ok) return answer.data.plates;
    return answer.reply ? undefined : () => this.tell(answer, carWording);
  }

  override _rightBtnPress1(): void {
    this.openScreen("MyCarBills");
  }

  private readonly add = (): void => this.openScreen("AddCarPlateView");

  /**
   * A card passes its plate. The general button passes nothing, and the application then opens
   * with an empty plate.
   */
  private readonly apply = async ({ plate = "" }: CarPlate = {}): Promise<void> => {
    // The order matters. Without plates there is nothing to apply for, so the resident is sent to
    // add one first. `hasHouse` is looked at before `hasCertified`, which saves a request where
    // the house was known from the start.
    if (this.list.listDataSource.length === 0) this.add();
    else if (this.params.hasHouse || (await this.hasCertified())) this.openScreen("ApplyCardPage", { plate });
    else NetworkManager.jumpToHouseIdentification();
  };

  /** Whether a house has become the resident's own since they opened this function. */
  private async hasCertified(): Promise<boolean> {
    const answer = await this.waitFor(askHouseList({ currentUnit: true }));
    // One certified house is enough. A failed request counts as none, and the resident is then led
    // to the host's identification.
    return answer.ok && answer.data.some(isCertified);
  }

  private readonly pay = ({ plate }: CarPlate): void => this.openScreen("ParkingRenewalPage", { plate });

  /**
   * The plate isn't taken out of the list here. `reload` fetches the list anew, so a refused
   * deletion leaves the card in place.
   */
  private readonly remove = async ({ plate }: CarPlate): Promise<void> => {
    const { xid, park } = this.params;
    const request = postCar(
      ServiceUrlTable.CAR_URL.AccessRequestDeleteCarNumber,
      { xid, plate, park },
      succeeded,
    );
    // "删除失败" stands in where a refusal brings no message of its own.
    await this.submit(request, { otherwise: "删除失败", lost: "请求失败", reload: this.list.reload });
  };

  /**
   * The bar is left out while there are no plates, because the empty view has the same two
   * buttons. A plate without a text gets its place in the list as key.
   */
  override renderView(): ReactNode {
    return (
      <>
        <PagedListView
          list={this.list}
          row={plate => (
            <CarCard
              plate={plate}
              unitName={this.params.unitName}
              onApply={this.apply}
              onPay={this.pay}
              onDelete={this.remove}
            />
          )}
          keyExtractor={({ plate }, place) => plate ?? String(place)}
          end=""
          empty={this.renderEmpty()}
          contentContainerStyle={styles.list}
          ListFooterComponentStyle={null}
        />
        {this.list.listDataSource.length > 0 && <View style={styles.bar}>{this.renderButtons()}</View>}
      </>
    );
  }

  /**
   * Both buttons are outlined here, and both lead to adding a plate as long as the list is empty.
   */
  private renderEmpty(): ReactNode {
    return (
      <EmptyRecordView isAbsolute={false} picture={noCar} text="当前小区未查询到车辆信息，请添加车牌">
        <View style={styles.choices}>{this.renderButtons(true)}</View>
      </EmptyRecordView>
    );
  }

  /**
   * `outlined` concerns the second button alone; the first one is outlined in either place.
   */
  private renderButtons(outlined = false): ReactNode {
    return (
      <>
        <ActionButton outlined text="+添加车牌" style={styles.button} onPress={this.add} />
        <ActionButton
          outlined={outlined}
          text="申请月租车"
          style={styles.button}
          onPress={() => this.apply()}
        />
      </>
    );
  }
}

/**
 * The bar keeps its buttons clear of the screen's lower edge: where `getTabBarBottom` gives 34,
 * the padding is 44, and where it gives 0, it is 10.
 */
const styles = makeStyles(() => ({
  list: { paddingBottom: 12 },
  choices: { alignSelf: "stretch", flexDirection: "row", gap: 15, marginTop: 24, marginHorizontal: 30 },
  bar: {
    flexDirection: "row",
    gap: 15,
    padding: 10,
    paddingBottom: 10 + ScreenUtil.getTabBarBottom(),
    backgroundColor: colours.white,
  },
  button: { flex: 1 },
}));
