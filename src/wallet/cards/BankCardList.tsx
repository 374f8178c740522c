/*
 * Lists the resident's cards, opens one on a tap and leads to adding another. A PagedList asks for
 * the cards and holds them, and PagedListView draws them. Adding goes through AddCardGate, which
 * gets this page and the list's reload; the header button and the button of the empty list both
 * end there. A card's own screen gets a callback with which it can have the list loaded again.
 */
import { createRef, type ReactNode } from "react";
import { RefreshControl, View } from "react-native";
import { colours } from "../../common/colours";
import { PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { Touch } from "../../common/Touch";
import { AddCardGate } from "../base/AddCardGate";
import type { BankCard } from "../base/BankCard";
import { NoCards } from "../base/NoCards";
import { cardList } from "../base/requests";
import addIcon from "../images/addCard.png";
import { BankCardCell } from "./BankCardCell";

interface BankCardListParams extends Params {
  userId: string;
}

/** The resident's bank cards. */
export class BankCardList extends CommunityBasePage<BankCardListParams> {
  override titleLabel = { title: "银行卡" };
  override rightButton1 = { image: addIcon, label: "添加银行卡" };

  /**
   * Filled when the gate is mounted by renderView; the gate is reached through this ref alone.
   */
  private readonly gate = createRef<AddCardGate>();
  /**
   * The request is built anew on each load, so it reads userId from the params at that time. The
   * second function hands the cards on unchanged, since the reply's data is already the array of
   * rows.
   */
  private readonly cards = new PagedList<BankCard>(
    () => this.rowsOf(cardList(this.params.userId), cards => cards),
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    // The list doesn't load by being created; without this call the screen would wait for a pull.
    this.cards.reload();
  }

  /**
   * The optional call makes a tap do nothing while the gate isn't mounted. Being an arrow
   * property, it can be handed to NoCards as it is.
   */
  private readonly addCard = () => this.gate.current?.addCard();

  override _rightBtnPress1(): unknown {
    return this.addCard();
  }

  private openCard(cardData: BankCard): void {
    // The detail screen calls this with true after a release and also after a lost answer. That is
    // why the cards are asked for again instead of the one card being struck from the list here.
    const needRefresh = this.life.whileOpen((released: boolean) => released && this.cards.reload());
    this.openScreen("BankCardDetail", { cardData, needRefresh });
  }

  override renderView(): ReactNode {
    const { cards } = this;
    return (
      <View style={UnionPayStyle.background}>
        <PagedListView
          list={cards}
          keyExtractor={({ orderId }) => orderId}
          refreshControl={
            <RefreshControl
              refreshing={cards.refreshing}
              onRefresh={cards.refresh}
              title="Loading..."
              tintColor={colours.green}
              colors={[colours.green]}
            />
          }
          row={card => (
            <Touch onPress={() => this.openCard(card)}>
              <BankCardCell
                bankName={card.bankName}
                cardType={card.cardType}
                cardNo={card.bankCardNo}
                bankShortName={card.bankShortName}
                bankLogoUrl={card.logoUrl}
              />
            </Touch>
          )}
          empty={<NoCards hint="添加储蓄卡、信用卡便捷支付" addCard={this.addCard} />}
          end=""
        />
        <AddCardGate ref={this.gate} page={this} reload={cards.reload} />
      </View>
    );
  }
}
