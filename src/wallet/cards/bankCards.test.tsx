/*
 * Plays the card screens as a resident would, against a simulated phone whose replies can be
 * delayed, lost or replaced. The tests cover binding, releasing, going back during a request,
 * failed loading and an unknown pay password. They check the texts on screen and also what was
 * sent and logged. Time moves on by pass, so the waits have to fit the delays that are set for the
 * replies. A reply set by phone.answer serves the next matching request, and later requests get
 * the normal one again.
 */
import { screen } from "@testing-library/react-native";
import { enter } from "../../../test/cashiers";
import { callsOf, open, pass, pressBackKey, pull, sentTo, tap, toasts, type } from "../../../test/kit";
import { NO_REPLY } from "../../common/Requests";

test("a first card is bound: with a new pay password, and on the bank's own form", async () => {
  const phone = open({ keyPage: "bankCardList", scenario: "first-time" });
  await pass(100);
  await tap("添加银行卡", "添加储蓄卡、信用卡便捷支付");
  expect(screen.getByText("请先设置支付密码，再绑定银行卡。")).toBeTruthy();
  await tap("去设置");
  await pass(1000);
  // The new pay password is typed twice, the second time to confirm it.
  await enter("258036");
  await enter("258036");
  await pass(1000);

  // An empty field and a number that is too short get different messages. The second has 15 digits
  // once the spaces are dropped, one fewer than the 16 that are needed.
  for (const [typed, refusal] of [
    ["", "请先输入银行卡号"],
    ["6217 0012 3456 789", "您输入的卡号格式不正确，请重新输入"],
  ]) {
    await type("银联卡号", typed);
    await tap("下一步");
    expect(toasts(phone).at(-1)).toBe(refusal);
  }
  // The delay keeps the first request open while the button is tapped a second time.
  phone.answer("bindCard/bind", { delay: 500 });
  await type("银联卡号", "6217-0098 7654-3210 9991");
  await tap("下一步");
  await tap("下一步");
  await pass(1500);
  // One request in spite of two taps. The typed text has 20 digits among its dashes and spaces;
  // the field drops the signs and cuts at 19, so the last 1 is gone.
  expect(sentTo(phone, "/bind")).toEqual([expect.objectContaining({ bankCardNo: "6217009876543210999" })]);

  const form = String(screen.UNSAFE_getByProps({ title: "网页" }).props.srcDoc);
  // The link is taken out of the bank's form and opened as the phone would, which completes the
  // binding.
  const [link] = form.match(/https:[^"]*binding[^"]*/) ?? [];
  await phone.phone.openPage(String(link));
  await pressBackKey();
  await pass(1000);
  // The list has loaded again by itself after the form was left, and shows the last four digits of
  // the new number.
  expect(screen.getByText("****  ****  ****  0999")).toBeTruthy();
  // Neither the form's link nor the card number may get into the log, as whoever has the form can
  // bind the card.
  expect(JSON.stringify(callsOf(phone, "NetworkManager.logMsg"))).not.toMatch(/binding|6217/);
});

test("a card is released with the right pay password alone, which nobody on the way can read", async () => {
  const phone = open({ keyPage: "bankCardList" });
  await pass(100);
  await tap("招商银行");
  await pass(1000);
  await tap("更多");
  await tap("解除绑定");
  await pass(1000);
  await enter("999999");
  expect(toasts(phone)).toEqual(["支付密码错误"]);
  // Two ways to get no usable answer: the first reply is lost, and the second is a gateway's error
  // text without the wallet's fields.
  phone.answer("checkPayPassword", { lost: true, times: 1 });
  await enter("147258");
  await pass(30_000);
  phone.answer("checkPayPassword", { text: '{"status":504}' });
  await enter("147258");
  // Only the wrong password is called wrong. The right one, typed twice without a usable answer,
  // gives the message about the missing reply.
  expect(toasts(phone)).toEqual(["支付密码错误", NO_REPLY, NO_REPLY]);
  // The release waits for a password that has been confirmed, so none of the three tries may have
  // sent one.
  expect(sentTo(phone, "/releaseBind")).toEqual([]);

  await enter("147258");
  await pass(1500);
  expect(phone.estate.wallet.cards.map(({ bankShortName }) => bankShortName)).toEqual(["CCB", "ICBC"]);
  expect(screen.queryByText("招商银行")).toBeNull();
  expect(screen.getByText("中国工商银行")).toBeTruthy();
  // Requests and log are searched together: neither the right password nor the wrong one may
  // appear in them as plain text.
  expect(JSON.stringify([phone.requests, callsOf(phone, "NetworkManager.logMsg")])).not.toMatch(
    /147258|999999/,
  );
});

test("back during a slow answer ends it: no card is released, and no form opens", async () => {
  const phone = open({ keyPage: "bankCardList" });
  /** The answer comes while the screen is sliding out. */
  const backBeforeAnswer = async () => {
    // With a reply due after 500 ms, back is pressed about 20 ms before it comes, while the screen
    // is still mounted but no longer focused.
    await pass(480);
    await pressBackKey();
    await pass(1000);
  };
  await pass(100);
  await tap("添加银行卡");
  await pass(1000);
  phone.answer("bindCard/bind", { delay: 500 });
  await type("银联卡号", "6217009876543210999");
  await tap("下一步");
  await backBeforeAnswer();

  // The list's card can be tapped, so no form has opened over it.
  await tap("招商银行");
  await pass(1000);
  await tap("更多");
  await tap("解除绑定");
  await pass(1000);
  phone.answer("checkPayPassword", { delay: 600 });
  await enter("147258");
  await backBeforeAnswer();
  // The limit stands on the card's own screen only, so back has closed the password screen and
  // nothing more.
  expect(screen.getByText("单笔限额")).toBeTruthy();
  expect(sentTo(phone, "/releaseBind")).toEqual([]);
});

test("cards that don't arrive aren't taken for none, and those on screen stay", async () => {
  const phone = open({
    keyPage: "bankCardList",
    prepare: simulator => simulator.answer("getCardList", { code: "500", msg: "服务繁忙", times: 1 }),
  });
  await pass(100);
  // The first load fails: the message is shown, but not the invitation to add a first card, which
  // would claim that the wallet is empty.
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(screen.queryByText("添加储蓄卡、信用卡便捷支付")).toBeNull();
  await tap("网络异常，请点击屏幕重试~");
  expect(screen.getByText("招商银行")).toBeTruthy();

  // The same failure during a pull, when there are cards on screen to be kept.
  phone.answer("getCardList", { code: "500", msg: "服务繁忙", times: 1 });
  await pull();
  expect(screen.getByText("招商银行")).toBeTruthy();
});

test("while nobody knows whether there is a pay password, one can be set, but not without the old one", async () => {
  const phone = open({ keyPage: "bankCardList" });
  // The replies are used in this order: an empty text for the first tap on the add button, an
  // error with a message for the second.
  phone.answer("isPayPasswordExist", { text: "" });
  phone.answer("isPayPasswordExist", { code: "500", msg: "未设置支付密码" });
  await pass(100);
  await tap("添加银行卡");
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！"]);
  await tap("添加银行卡");
  await tap("去设置");
  await pass(1000);
  // The way to a password is offered, but it begins with the current one, so an existing password
  // can't be replaced without it.
  expect(screen.getByText("请输入目前的支付密码，完成身份验证")).toBeTruthy();
});
