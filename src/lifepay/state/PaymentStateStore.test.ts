/*
 * Drives the store through its bound actions and checks what the two halves of its state then
 * show. The statement tests open two months with three items, and a toggle sends back the total
 * last shown, as a screen would. The cashier tests begin with a fresh cashier and read its scene
 * anew after each step.
 */
import type { AccountStatementItem, ResultData } from "./AccountStatement";
import { PaymentStateStore } from "./PaymentStateStore";

/**
 * Amounts come as numbers and as text, such as 60.2 and "40.30", and have to add up alike.
 */
const item = (id: number, amount: number | string): AccountStatementItem => ({
  id,
  name: `费用${id}`,
  amount,
  amountDiscount: 0,
  checked: false,
});

/**
 * The month's amount is given apart from its items because checking everything adds up months,
 * while a single toggle adds up items. In the statement below both agree: 60.20 + 40.30 = 100.50.
 */
const month = (amount: number, ...items: AccountStatementItem[]) => ({ amount, items, checked: false });

/** Later months come first, as the server sends them. */
const statement: ResultData = new Map([
  ["202405", month(100.5, item(1, 60.2), item(2, "40.30"))],
  ["202404", month(20, item(3, 20))],
]);

function openStatement(resultData = statement) {
  const store = new PaymentStateStore();
  store.actions.initUnpayDetailListScene({ resultData });
  const shown = () => {
    const { sum, sumNum, allChecked, resultData: months } = store.unPayDetailListScene ?? fail();
    return { sum, sumNum, allChecked, months: [...months.values()].map(({ checked }) => checked) };
  };
  // Without a `rowID` the whole month is toggled. The test is for undefined, since place 0 is an
  // item too.
  const toggle = (sectionID: string, checked: boolean, rowID?: number) => {
    const { sum, sumNum } = shown();
    if (rowID === undefined) store.actions.sectionCheckChange({ sectionID, checked, sum, sumNum });
    else store.actions.rowCheckChange({ sectionID, rowID, checked, sum, sumNum });
    return shown();
  };
  return { store, shown, toggle };
}

/**
 * Stands below its first use, which works because it is called only while a test runs, after the
 * module has loaded. Its type `never` takes null and undefined away from what `??` gives.
 */
const fail = (): never => {
  throw new Error("Nothing has been loaded");
};

test("whatever is checked, and in whatever order, the total is exact and the months follow", () => {
  const { store, shown, toggle } = openStatement();
  expect(shown()).toEqual({ sum: "0.00", sumNum: 0, allChecked: false, months: [false, false] });
  store.actions.allCheckChange({ checked: true });
  expect(shown()).toEqual({ sum: "120.50", sumNum: 3, allChecked: true, months: [true, true] });
  // The second item goes: 120.50 - 40.30 = 80.20, and its month is no longer wholly checked.
  expect(toggle("202405", false, 1)).toEqual({
    ...{ sum: "80.20", sumNum: 2, allChecked: false },
    months: [false, true],
  });
  // Only the missing item may be added. Adding the month's whole 100.50 would give 180.70.
  expect(toggle("202405", true)).toEqual({
    sum: "120.50",
    sumNum: 3,
    allChecked: true,
    months: [true, true],
  });
  expect(toggle("202404", false)).toMatchObject({ sum: "100.50", sumNum: 2, allChecked: false });
  expect(toggle("202404", true, 0)).toMatchObject({ sum: "120.50", sumNum: 3, allChecked: true });
  // Replacing a month must not move it from its place.
  expect([...(store.unPayDetailListScene ?? fail()).resultData.keys()]).toEqual(["202405", "202404"]);
});

test("choosing one item leaves the records of all others as they are", () => {
  const { store, toggle } = openStatement();
  const before = store.unPayDetailListScene?.resultData;
  toggle("202405", true, 0);
  const after = store.unPayDetailListScene?.resultData;
  expect(after?.get("202404")).toBe(before?.get("202404"));
  expect(after?.get("202405")?.items[1]).toBe(before?.get("202405")?.items[1]);
  const { state } = store;
  // The same toggle again asks for what already holds, so the very same state object has to
  // remain.
  toggle("202405", true, 0);
  expect(store.state).toBe(state);
});

test("the number 4 is WeChat, an unknown one is no way to pay, and an order stays with its way", () => {
  const { actions, ...store } = cashier();
  actions.changePayType(4);
  expect(store.scene()).toMatchObject({ weixin: true, unionpay: false, payType: 4 });
  actions.retrieveOrderInfo({ payType: 4, payInfo: "wallet:1", orderNo: "1" });
  // 5 has no channel, so the choice falls back to 0, while the order already retrieved stays.
  actions.changePayType(5);
  expect(store.scene()).toMatchObject({ weixin: false, payType: 0, orderNo: "1" });
  // 0 has no channel either, so this order is ignored whole, its number included.
  actions.retrieveOrderInfo({ payType: 0, payInfo: "wallet:2", orderNo: "2" });
  expect(store.scene()).toMatchObject({ orderNo: "1", clientPayState: { weixin: { payInfo: "wallet:1" } } });
  actions.getClientIp("10.0.0.1");
  actions.getClientIp("10.0.0.2");
  expect(store.scene()?.clientPayState.ccb).toMatchObject({ clientIp: "10.0.0.2", prevClientIp: "10.0.0.1" });
  actions.clearOrderNo({ payType: 1 });
  expect(store.scene()).toMatchObject({ zhifubao: true, payType: 1, orderNo: "" });
});

test("the warning before leaving comes once for each way, and a wallet's late word changes nothing", () => {
  const { actions, ...store } = cashier();
  actions.changePayType(1);
  actions.changePayStatus({ payType: 1, payStatus: 2 });
  actions.exitConfirm();
  expect(store.scene()?.shouldAlert).toBe(true);
  // The first call has marked this way as warned, so the second gives no warning.
  actions.exitConfirm();
  expect(store.scene()?.shouldAlert).toBe(false);
  actions.quitPayScene();
  actions.changePayStatus({ payType: 1, payStatus: 1 });
  expect(store.scene()).toBeNull();
});

/**
 * `scene` is a function because a scene copied here would stay the one of this moment.
 */
function cashier() {
  const store = new PaymentStateStore();
  store.actions.initPayScene();
  return { actions: store.actions, scene: () => store.payCheckScene };
}
