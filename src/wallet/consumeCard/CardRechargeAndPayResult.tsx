/*
 * Tells how a payment or a recharge has ended, judged by the result type in its params and, for a
 * recharge, by what the resident said about it. A failed recharge gets a page of text alone; the
 * other results share one with the amount, the balance and a button. That button opens the details
 * of a payment, or goes back to recharge again. The finish button and the back key both close the
 * host's page.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, ScrollView, Text } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { Yuan } from "../../common/payment/money";
import { NetworkManager } from "../../host/NetworkManager";
import { CardDetailType } from "../CardDetailType";
import failed from "../images/cardFailed.png";
import processing from "../images/cardProcessing.png";
import success from "../images/cardSuccess.png";
import { CardRechargeAndPayResultType } from "./CardRechargeAndPayResultType";
import { CardStyles } from "./CardStyles";

interface ResultParams extends Params {
  /** A value of `CardRechargeAndPayResultType`. */
  currentResultType: number;
  operateMoney: string;
  remainMoney?: Yuan;
  /** 1: the resident has said that they paid for the recharge. */
  clickAliModalBtn?: 0 | 1;
  orderNo?: string;
  /** The resident goes on recharging. */
  needRefresh?(again: true): void;
}

const { CardRechargingType, CardPaySuccessType, CardRechargeFailedType } = CardRechargeAndPayResultType;

/**
 * Split at its line breaks when drawn, and each piece is keyed by its own wording, so no two lines
 * of it may be the same.
 */
const FAILED = `你未在支付宝完成充值操作，
如果继续在支付宝完成操作，
请在【我的->我的账单】里面查看最后结果`;
/** For a resident who says that they have paid: the money may still be on its way. */
const PENDING = `充值结果未知，
请在【我的->我的账单】里面查看最后结果`;

/** How a payment with the consume card, or its recharge, has ended. From here the resident leaves for the host. */
export class CardRechargeAndPayResult extends CommunityBasePage<ResultParams> {
  override rightButton1 = { title: "完成" };

  private get isPayment(): boolean {
    return this.params.currentResultType === CardPaySuccessType;
  }

  protected override stackHeader() {
    return { title: this.isPayment ? "付款结果" : "充值结果", ownBack: true };
  }

  /**
   * The host is told "true" after a payment and "false" after any recharge, also one that
   * succeeded.
   */
  override _handleBackPress(): void {
    NetworkManager.closeCurrentPage(this.isPayment ? "true" : "false");
  }

  override _rightBtnPress1(): void {
    this._handleBackPress();
  }

  /**
   * After a recharge this screen closes first, and then the opener is told, if it has passed
   * needRefresh.
   */
  private readonly clickButtonFuction = (): void => {
    const { orderNo, needRefresh } = this.params;
    if (this.isPayment) {
      const currentDetailType = CardDetailType.CardPayDetailType;
      this.openScreen("CardRechargeAndPayDetail", { orderNo, currentDetailType });
    } else {
      this.closeScreen();
      needRefresh?.(true);
    }
  };

  /**
   * Has no case for a failed recharge and would call it a success, so renderView has to deal with
   * that type before it reads this.
   */
  private get outcome(): { picture: ImageSourcePropType; text: string } {
    const { currentResultType, clickAliModalBtn } = this.params;
    if (this.isPayment) return { picture: success, text: "支付成功" };
    if (currentResultType === CardRechargingType)
      return { picture: processing, text: "银行处理中，预计10分钟左右到账" };
    // A 0 comes from a resident who said they had not paid, though the money has arrived: the
    // longer text tells them that the recharge did go through.
    const text = clickAliModalBtn === 0 ? "你已在支付宝完成充值操作，充值成功" : "充值成功";
    return { picture: success, text };
  }

  override renderView(): ReactNode {
    const { currentResultType, operateMoney, remainMoney, clickAliModalBtn } = this.params;
    if (currentResultType === CardRechargeFailedType) {
      // The same result type covers two cases: with 1 the picture and text say that the outcome is
      // unknown, otherwise that the recharge wasn't completed.
      const isPending = clickAliModalBtn === 1;
      return (
        <ScrollView contentContainerStyle={CardStyles.result}>
          <Image source={isPending ? processing : failed} style={CardStyles.resultPicture} />
          {(isPending ? PENDING : FAILED).split("\n").map(line => (
            <Text key={line} style={CardStyles.failureText}>
              {line}
            </Text>
          ))}
        </ScrollView>
      );
    }
    const { picture, text } = this.outcome;
    return (
      <ScrollView contentContainerStyle={CardStyles.result}>
        <Image source={picture} style={CardStyles.resultPicture} />
        <Text style={CardStyles.resultText}>{text}</Text>
        <Text style={CardStyles.money}>{`¥${operateMoney}`}</Text>
        <Text style={CardStyles.quiet}>{`zuva一卡通余额¥${remainMoney ?? ""}`}</Text>
        <ActionButton
          text={this.isPayment ? "查看详情" : "继续充值"}
          style={CardStyles.resultButton}
          onPress={this.clickButtonFuction}
        />
      </ScrollView>
    );
  }
}
