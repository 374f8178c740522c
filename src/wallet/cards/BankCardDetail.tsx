/*
 * Shows one card with its limit and lets the resident release it. The path runs from the header
 * button to the menu, from there to the password screen, and back through the callback release,
 * which sends the request and tells the opener that its list is out of date. The card comes from
 * the params and isn't loaded here; the only state of its own is whether the menu is open.
 */
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { ModalFrame } from "../../common/layers/ModalFrame";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { Touch } from "../../common/Touch";
import moreIcon from "../../images/ic_more_gray.png";
import type { BankCard } from "../base/BankCard";
import { askWithPassword } from "../base/requests";
import limitIcon from "../images/cardLimit.png";
import { BankCardCell } from "./BankCardCell";

interface BankCardDetailParams extends Params {
  cardData: BankCard;
  userId: string;
  /**
   * Tells the opener to load its cards again. It is called with true after a lost answer as well,
   * so it is no proof that the card is gone.
   */
  needRefresh?(released: true): void;
}

/** One bank card, which can be released here. */
export class BankCardDetail extends CommunityBasePage<BankCardDetailParams, { menu: boolean }> {
  override titleLabel = { title: "银行卡" };
  override rightButton1 = { image: moreIcon, imageSize: { width: 26, height: 6 }, label: "更多" };
  override state = { menu: false };

  override _rightBtnPress1(): void {
    this.setState({ menu: true });
  }

  private readonly closeMenu = (): void => this.setState({ menu: false });

  private readonly askPassword = (): void => {
    // Closed first, so that the menu doesn't lie open when the resident comes back without having
    // given a password.
    this.closeMenu();
    this.openScreen("UnBindCard", { deleveryPwd: this.release });
  };

  /**
   * UnBindCard calls this once the password has been found right, doesn't wait for it, and closes
   * itself right afterwards. It is an arrow property because it is handed over as a bare function
   * and still needs this screen as its this.
   */
  private readonly release = async (payPassword: string): Promise<void> => {
    // The password screen holds the callback and could call it after this screen has closed;
    // nothing is released then, nor with an empty password.
    if (!payPassword || this.life.closed) return;
    const { userId, cardData, needRefresh } = this.params;
    const entry = { userId, payPassword, orderId: cardData.orderId };
    // The opener is told inside the awaited chain, as soon as the reply is there, and not after
    // the wait, so its reload doesn't depend on what this screen does next.
    const answer = await this.waitFor(
      askWithPassword("tessel-app-api/app/bindCard/releaseBind", entry).then(reply => {
        // After a lost answer the card may be gone, too.
        if (reply.ok || reply.lost) needRefresh?.(true);
        return reply;
      }),
    );
    // A released card has nothing left to show, so the screen closes. After a lost or unsent
    // request it stays open and tells the resident, who can try again from the menu.
    if (answer.ok) this.closeScreen();
    else if (answer.lost || answer.unsent) this.tell(answer);
  };

  override renderView(): ReactNode {
    const { cardData: card } = this.params;
    return (
      <View style={UnionPayStyle.background}>
        <BankCardCell
          bankName={card.bankName}
          cardType={card.cardType}
          cardNo={card.bankCardNo}
          bankShortName={card.bankShortName}
          bankLogoUrl={card.logoUrl}
        />
        <View style={UnionPayStyle.detailContainer}>
          <View style={UnionPayStyle.detailSubContainer}>
            <Image source={limitIcon} style={UnionPayStyle.detailLimitIcon} />
            <Text style={UnionPayStyle.detailLimitHint}>单笔限额</Text>
          </View>
          <Text style={UnionPayStyle.detailLimitHint}>{card.moneyQuota}</Text>
        </View>
        <ModalFrame
          visible={this.state.menu}
          animationType="fade"
          style={UnionPayStyle.modalView}
          onOutsideTap={this.closeMenu}
          onBackKey={this.closeMenu}
        >
          <View style={styles.menu}>
            <Touch style={UnionPayStyle.modalSubView} onPress={this.askPassword}>
              <Text style={UnionPayStyle.modalText}>解除绑定</Text>
            </Touch>
          </View>
        </ModalFrame>
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  menu: { paddingBottom: ScreenUtil.getTabBarBottom(), backgroundColor: "white" },
}));
