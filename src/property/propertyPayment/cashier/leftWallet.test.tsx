import { callsOf, open, pass, tap, tapOnHost, tapSlowly, toasts } from "../../../../test/kit";

// Alone in this file: after a test nobody listens any more, not even the module that hears when a resident comes back.
test("who has left a wallet, which says much later that nothing was paid, is asked before they pay in another one", async () => {
  const phone = open({ keyPage: "kfunction_manager_property_payment" });
  await pass(1000);
  await tapSlowly("下一步", "下一步", "确定");
  await tapOnHost(phone, "切到其他应用");
  await pass(11 * 60_000);
  expect(toasts(phone)).toEqual([]);
  // The bank may still be at work on the payment.
  await tap("支付宝");
  await tap("确定");
  await tap("取消", /可能会重复扣款/);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(1);
});
