/*
 * Keeps the resident's bank cards in two steps: a bind request parks the card in `wallet.bindings`
 * under its order id and answers with a page, and the link on that page moves it into
 * `wallet.cards`. Releasing takes a sealed request with the pay password.
 */
import { webPage } from "../../estate/replies/webPage";
import { answering, Refusal, type Service } from "../../estate/service";
import { unsealed } from "./sealedPasswords";
import { bankCard, walletOf } from "./Wallet";

/** Binding and releasing bank cards. The resident confirms a binding on the bank's own page. */
export const bankCards: Service = (app, state) => {
  const { post } = answering(app, "/tessel-app-api/app/bindCard");

  post("/getCardList", ({ userId }) => walletOf(state(), userId).cards);

  post("/bind", ({ userId, bankCardNo }) => {
    const wallet = walletOf(state(), userId);
    // 62 and 14 to 17 more digits make 16 to 19 in all.
    if (!/^62\d{14,17}$/.test(bankCardNo)) throw new Refusal("480", "暂不支持该银行卡，请更换一张银联卡");
    if (wallet.cards.some(card => card.bankCardNo === bankCardNo)) throw new Refusal("489", "该银行卡已绑定");
    const card = bankCard(bankCardNo);
    wallet.bindings[card.orderId] = card;
    return webPage(
      "银联业务开通",
      `<p>${card.bankName} ${card.cardType}（尾号 ${bankCardNo.slice(-4)}）</p>
       <p><a href="https://bank.estate.invalid/binding/${card.orderId}">同意协议并开通</a></p>`,
    );
  });

  app.get("/binding/:orderId", context => {
    const { wallet } = state();
    const card = wallet.bindings[context.req.param("orderId")];
    if (!card) return context.html(webPage("银联业务开通", "<p>页面已失效，请返回后重新绑定。</p>"));
    // Taken out before the card is added, so opening the same link again shows the expired page
    // and adds no second card.
    delete wallet.bindings[card.orderId];
    wallet.cards.push(card);
    return context.html(webPage("开通成功", "<p>银行卡已绑定，请返回。</p>"));
  });

  post("/releaseBind", ({ data }) => {
    const { userId, payPassword, orderId } = unsealed(data);
    const wallet = walletOf(state(), userId);
    if (payPassword !== wallet.password) throw new Refusal("500", "支付密码错误");
    // Checked beforehand because the filter below would pass over an unknown id in silence. Cards
    // from `createWallet` have the ids `bind-0` to `bind-2`, as `map` passes the index for
    // `binding`.
    if (!wallet.cards.some(card => card.orderId === orderId)) throw new Refusal("500", "银行卡未绑定");
    wallet.cards = wallet.cards.filter(card => card.orderId !== orderId);
  });
};
