/*
 * Tests the monthly cards, from applying to renewing, on a simulated phone with a car park behind
 * it; month ends and the picker are also tested by themselves. A typical test opens a page, taps
 * as a resident would, lets time pass, and then compares texts, toasts, requests sent and calls to
 * the host. `phone.answer` overrides a reply, while changes made directly to `phone.estate` stand
 * for what others do meanwhile, which the open page hasn't heard of yet.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../simulator/Simulator";
import {
  callsOf,
  open,
  pass,
  pressBackKey,
  sentTo,
  show,
  shows,
  tap,
  tapOnHost,
  toasts,
} from "../../../test/kit";
import { Wheel } from "../../common/pickers/Wheel";
import { ParkBottomPicker } from "./ParkBottomPicker";
import { renewalEnds } from "./renewalEnds";

/** Turns the open wheel by some entries. */
async function turn(steps: number): Promise<void> {
  // The wheel is looked up anew for each step and gets time to settle, so that an increment starts
  // from the entry that the last one reached.
  for (let step = 0; step < steps; step += 1) {
    const wheel = screen.getByRole("adjustable");
    fireEvent(wheel, "accessibilityAction", { nativeEvent: { actionName: "increment" } });
    await pass(10);
  }
}

// Each month runs on from the end of the one before, so a short month shifts the later ends: from
// 2022-12-29 the second month ends on 2023-02-28, the third therefore begins on 03-01 and ends on
// 03-31.
test.each([
  ["2024-01-15", ["2024-02-14", "2024-03-14", "2024-04-14", "2025-01-14"]],
  ["2024-02-01", ["2024-02-29", "2024-03-31", "2024-04-30", "2025-01-31"]],
  ["2023-02-01", ["2023-02-28", "2023-03-31", "2023-04-30", "2024-01-31"]],
  ["2022-12-29", ["2023-01-28", "2023-02-28", "2023-03-31", "2023-12-31"]],
  ["2023-01-02", ["2023-02-01", "2023-03-01", "2023-04-01", "2024-01-01"]],
])("months from %s on end so", (start, expected) => {
  // `Date` counts months from 0, hence the `month - 1` below.
  const [year, month, day] = start.split("-").map(Number);
  const ends = renewalEnds(new Date(year, month - 1, day));
  expect([...ends.slice(0, 3), ends.at(-1)]).toEqual(expected);
  expect(ends).toHaveLength(12);
});

test("a picker hands over what its wheel shows, also when that was never turned or the texts have changed", async () => {
  const picked: string[] = [];
  const picker = (datas: string[]) => (
    <ParkBottomPicker
      ref={sheet => {
        current = sheet;
      }}
      datas={datas}
      onSureClick={text => picked.push(text)}
    />
  );
  let current: ParkBottomPicker | null = null as ParkBottomPicker | null;
  const { view } = show(picker(["甲", "乙", "丙"]));
  const openPicker = async () => {
    act(() => current?.showDialog("选择"));
    await pass(500);
  };
  await openPicker();
  await tap("确定");
  await openPicker();
  await turn(2);
  // Cancelling reports nothing, but the wheel stays where it was turned to. The next opening
  // therefore starts at 丙, which is picked without another turn.
  await tap("取消");
  await openPicker();
  await tap("确定");
  view.rerender(picker(["乙", "丁"]));
  await openPicker();
  // 丙 is no longer among the texts, so the wheel is back at its first entry.
  expect(screen.UNSAFE_getByType(Wheel).props.selected).toBe(0);
  await tap("确定");
  expect(picked).toEqual(["甲", "丙", "乙"]);
});

test("a resident applies for a monthly card, with a plate added on the way", async () => {
  const phone = open({ keyPage: "MyCarView" });
  await pass(100);
  await tap("申请月租车", "+添加车牌");
  await pass(500);
  // Nothing is picked yet, so this brings the first complaint, about the kind of space. The same
  // button after the rate is chosen brings the next one, about the plate.
  await tap("确定");
  await tap("请选择");
  await pass(500);
  await turn(1);
  await tap("确定");
  await pass(500);
  await tap("确定");
  await tap("请选择车牌");
  await pass(500);
  await tap("新增");
  await pass(1000);
  fireEvent.changeText(screen.getByPlaceholderText("请输入车牌号码"), "AB123");
  await tap("确定");
  await pass(1000);
  await tap("请选择车牌");
  await pass(500);
  // More steps than there are plates: the wheel doesn't loop, so it ends at the last one, which is
  // the plate just added.
  await turn(5);
  await tap("确定");
  await pass(500);
  expect(shows("粤BAB123")).toBe(true);
  // The delay keeps the first request under way while the second press comes. Only one application
  // may go out.
  phone.answer("pkapp_open_card", { delay: 500 });
  fireEvent.press(screen.getByText("确定"));
  fireEvent.press(screen.getByText("确定"));
  await pass(2000);
  expect(toasts(phone)).toEqual(["亲，请选择车位类型", "亲，请选择车牌", "亲，我们将快马加鞭为你审核..."]);
  // The test never picks a house, so the request must name the first one of the account.
  const [{ rid, building_name, room_name, name }] = JSON.parse(phone.host.account.params.roomList as string);
  expect(sentTo(phone, "pkapp_open_card")).toEqual([
    {
      xid: "xid-1001",
      park: "101",
      plate: "粤BAB123",
      type: 12,
      name,
      room: room_name,
      build: building_name,
      room_id: rid,
      telephone: phone.host.account.params.telephone,
    },
  ]);
  // This isn't the form's own label, which `rateLabel` writes with plain brackets and without 月租.
  expect(shows("B区室外月租（180.5元/月）")).toBe(true);
});

test("a plate that the partner applies for first is offered no more, neither in the form nor in the list", async () => {
  const phone = open({ keyPage: "MyCarView" });
  await pass(100);
  await tap("申请月租车", "粤A66B08");
  await pass(500);
  await tap("请选择");
  await pass(500);
  await tap("确定");
  await pass(500);
  // The application goes straight into the car park, so the form still has the plate chosen and
  // learns of it only by being refused.
  phone.estate.carPark.applyForCard("粤A66B08", 11);
  await tap("确定");
  await pass(500);
  await tap("粤A66B08");
  await pass(500);
  expect(toasts(phone)).toEqual(["该车牌不能申请月租车"]);
  // The refusal made the form look again for its plates, and the one applied for is no longer
  // free.
  expect(screen.UNSAFE_getByType(Wheel).props.entries).toEqual(["粤C77F12"]);
  await tap("取消");
  await pressBackKey();
  await pass(1000);
  expect(screen.getAllByLabelText("审核中")).toHaveLength(2);
});

test("a car park without rates hasn't failed", async () => {
  const phone = open({ route: "ApplyCardPage" });
  await pass(500);
  // The first reply is a success without any data: no picker opens and nothing is said. The second
  // is a real failure, told in the service's own words, so two presses make one toast.
  for (const answer of [
    { code: "22000", msg: "成功" },
    { code: "500", msg: "服务繁忙" },
  ]) {
    phone.answer("pkapp_get_park", answer);
    await tap("类型");
  }
  expect(toasts(phone)).toEqual(["服务繁忙"]);
});

test("houses that didn't arrive can be asked for again", async () => {
  const phone = open({
    keyPage: "MyCarView",
    // Set before the page opens, since it asks for the houses on mounting. With `times: 1` the
    // retry gets the usual reply.
    prepare: simulator =>
      simulator.answer("getUserCardWithRight", { code: "500", msg: "服务繁忙", times: 1 }),
  });
  await pass(100);
  await tap("申请月租车", "粤A66B08");
  await pass(500);
  // The plate came along from the list and doesn't depend on the houses.
  expect([toasts(phone), shows("粤A66B08")]).toEqual([["服务繁忙"], true]);
  await tap(/加载失败/);
  await pass(500);
  expect(shows("选择房屋")).toBe(true);
});

const renewal = { keyPage: "ParkingRenewalPage" };
const orders = (phone: Simulator) => sentTo(phone, "pkapp_recharge_card");

test("a card is renewed for some months: after a payment that was given up a question comes first, and then a new order", async () => {
  // A card without a last day begins today, so the clock is fixed: on 2026-03-09 the first month
  // ends on 04-08.
  jest.setSystemTime(new Date(2026, 2, 9, 12));
  const phone = open({ keyPage: "MyCarView" });
  await pass(500);
  await tap("去缴费", "粤BF20188");
  await pass(500);
  expect([shows("2026-03-09"), shows("2026-04-08"), shows("A区室内月租(300元)")]).toEqual([true, true, true]);
  await tap("2026-04-08");
  await pass(500);
  // Two steps on from one month make three, and so the last day becomes 2026-06-08.
  await turn(2);
  await tap("确定");
  await pass(500);
  phone.answer("pkapp_recharge_card", { delay: 500, times: 1 });
  fireEvent.press(screen.getByText("确定"));
  fireEvent.press(screen.getByText("确定"));
  await pass(1000);
  const begin = Date.UTC(2026, 2, 9) / 1000;
  expect(orders(phone)).toEqual([{ xid: "xid-1001", park: 101, plate: "粤BF20188", begin, months: 3 }]);
  await tapOnHost(phone, "取消支付");
  // The order that was given up still counts as a try, so the page asks before it makes a second
  // one.
  await tap("确定");
  await tap("继续支付");
  const [first, second] = phone.estate.carPark.orders;
  // Three months at 300 yuan. The host gets the sum as a text, and each try has an order of its
  // own.
  expect(callsOf(phone, "ParkingRenewalManager.jumpToPay")).toEqual([
    [first.order, "900"],
    [second.order, "900"],
  ]);
  await tapOnHost(phone, "立即支付");
  await pass(500);
  // The card now runs to 06-08, so the next renewal begins the day after. Since the card's end has
  // changed, the choice of three months isn't carried over and one month is offered.
  expect([shows("2026-06-09"), shows("2026-07-08")]).toEqual([true, true]);
  await tap("确定");
  // These are new months, so the third order goes out without a question.
  expect(orders(phone)).toHaveLength(3);
  await pressBackKey();
  await pass(1000);
  expect(shows("有效期2026-06-08")).toBe(true);
});

test("whoever may pay twice for the same months is asked first", async () => {
  const phone = open({ ...renewal, phone: { os: "ios" } });
  await pass(500);
  // A refused order begins no try, so the next press goes through without a question.
  phone.answer("pkapp_recharge_card", { code: "500", msg: "", times: 1 });
  await tap("确定");
  await pass(100);
  expect([toasts(phone), callsOf(phone, "NetworkManager.jumpToPay")]).toEqual([["支付失败"], []]);
  await tap("确定");
  // The car park hears of this payment a minute later. Until then the plates still come with the
  // old last day, as if nothing had been paid.
  await tapOnHost(phone, "支付后1分钟到账");
  phone.emit("selectedWifiCallback", {});
  await pass(500);
  await tap("确定");
  await tap("取消", /可能会重复扣款/);
  await tap(screen.getByLabelText(/^结束/).props.accessibilityLabel);
  await pass(500);
  // Another number of months makes no difference to the question: a try is known by the plate and
  // the card's present end, not by how long the renewal is.
  await turn(1);
  await tap("确定");
  await pass(500);
  await tap("确定");
  await pass(500);
  expect(shows(/可能会重复扣款/)).toBe(true);
  await tap("取消");
  // The refused order and the paid one; neither of the cancelled questions led to another.
  expect(orders(phone)).toHaveLength(2);
  // By now the payment has arrived, and the plates asked for next bring a new last day. The
  // question is no longer due.
  await pass(60_000);
  phone.emit("selectedWifiCallback", {});
  await pass(500);
  await tap("确定");
  expect([shows(/可能会重复扣款/), orders(phone).length]).toEqual([false, 3]);
});

test("a first card begins on the day that it is paid, and after midnight is still the one that was paid for", async () => {
  // Ten seconds before midnight, so that the wait below crosses into the next day.
  jest.setSystemTime(new Date(2026, 2, 9, 23, 59, 50));
  const phone = open({ route: "ParkingRenewalPage", params: { plate: "粤BF20188", homeRentCarCash: true } });
  await pass(500);
  await tap("2026-04-08");
  await pass(500);
  await turn(1);
  await tap("确定");
  await pass(500);
  await tap("确定");
  await tapOnHost(phone, "支付后1分钟到账");
  await pass(20_000);
  await tap("确定");
  // The question comes although the first day has moved on, because a first card's try is kept
  // under an end of 0 and not under the day it begins.
  await tap("继续支付");
  expect([shows("2026-03-10"), shows("2026-05-09")]).toEqual([true, true]);
  // Paying takes the plates anew, which moves the first day from the 9th to the 10th and keeps the
  // two months.
  expect(orders(phone)).toMatchObject(
    [9, 10].map(day => ({ begin: Date.UTC(2026, 2, day) / 1000, months: 2 })),
  );
});

test("only what the rows show is paid, also when the plates have come anew since the order", async () => {
  const phone = open(renewal);
  await pass(500);
  await tap("粤B12345");
  await pass(500);
  await turn(1);
  await tap("确定");
  await pass(500);
  // Holds the order back for a second, so that the plates asked for below arrive before it.
  phone.answer("pkapp_recharge_card", { delay: 1000 });
  fireEvent.press(screen.getByText("确定"));
  // The office has made the space dearer.
  phone.estate.carPark.plateOf("粤BD67890").rate = 400;
  phone.emit("selectedWifiCallback", {});
  await pass(2000);
  // The order was made once and the chosen plate stayed, but its price row changed while the order
  // was under way. That is enough to keep the host from being called.
  expect([orders(phone).length, shows("粤BD67890"), shows(/400元/)]).toEqual([1, true, true]);
  expect(toasts(phone)).toEqual(["续费信息已更新，请确认后重试"]);
  expect(callsOf(phone, "ParkingRenewalManager.jumpToPay")).toEqual([]);

  phone.estate.carPark.plates = [];
  phone.emit("payResult", undefined);
  await pass(500);
  expect(shows("暂无可续费的月租车")).toBe(true);
});

test("plates that don't arrive leave the account for transfers, and no button to pay without the estate's leave", async () => {
  const phone = open({
    ...renewal,
    params: { homeRentCarCash: false, homeAutoTransferMoney: 1, homeAutoShowTransferMoney: 1 },
    // Fails the first request for the plates alone; the account is loaded separately.
    prepare: simulator => simulator.answer("pkapp_get_user_plate_list", { code: "500", times: 1 }),
  });
  await pass(500);
  // The account is open without a tap because both transfer parameters are set.
  expect([toasts(phone), shows("6217 0000 1234 5678 901")]).toEqual([["网络异常"], true]);
  await tap(/点击屏幕/);
  await pass(500);
  expect([shows("粤B12345"), shows("确定")]).toEqual([true, false]);
  // A tap on the heading folds the account away again.
  await tap("请自行转账至物业管理处");
  expect(shows("收款人")).toBe(false);
});

test("a card that the partner renews meanwhile isn't paid for the same months", async () => {
  const phone = open(renewal);
  await pass(500);
  const before = screen.getByLabelText(/^结束/).props.accessibilityLabel;
  // The page isn't told, so its next order still starts from the old last day.
  phone.partner("renews a car's monthly card");
  await tap("确定");
  await pass(500);
  expect([toasts(phone), callsOf(phone, "ParkingRenewalManager.jumpToPay")]).toEqual([
    ["续费起始日期有误"],
    [],
  ]);
  // After the refusal the plates were loaded again, and the row shows an end reckoned from the
  // partner's renewal.
  expect(screen.getByLabelText(/^结束/).props.accessibilityLabel).not.toBe(before);
  // Order and sum come as numbers here, yet the host must get both as texts.
  phone.answer("pkapp_recharge_card", { data: { order: 20260309, money: 180.5 } });
  await tap("确定");
  expect(callsOf(phone, "ParkingRenewalManager.jumpToPay")).toEqual([["20260309", "180.5"]]);
});

test("a renewal that made no order isn't paid, nor called a success; one that costs nothing is the host's", async () => {
  const phone = open(renewal);
  await pass(500);
  // In turn: no data at all, no sum, a success code that is a number, and a sum of 0. The first
  // three end in a toast; the last goes to the host, because 0 is a clear amount and a missing sum
  // isn't.
  const replies = [
    {},
    { data: { order: "PK1" } },
    // Where money is concerned only the text counts.
    { code: 22000, data: { order: "PK2", money: 180 } },
    { data: { order: "PK3", money: 0 } },
  ];
  for (const reply of replies) {
    phone.answer("pkapp_recharge_card", { code: "22000", msg: "成功", ...reply });
    await tap("确定");
  }
  expect(toasts(phone)).toEqual(["支付失败", "支付失败", "支付失败"]);
  expect(callsOf(phone, "ParkingRenewalManager.jumpToPay")).toEqual([["PK3", "0"]]);
});

test("who has paid a renewal hears nothing of a list beneath that can't be had", async () => {
  const phone = open({ keyPage: "MyCarView" });
  await pass(500);
  await tap("去缴费", "粤BF20188");
  await pass(500);
  await tap("确定");
  // The renewal page asks for its plates under another name, `pkapp_get_user_plate_list`, so these
  // losses strike the list beneath and not the page being paid on.
  phone.answer("getUserPlateList", { lost: true, times: 5 });
  await tapOnHost(phone, "立即支付");
  await pass(31_000);
  expect(toasts(phone)).toEqual([]);
});

test("a refusal leaves the chosen car and its months as they were", async () => {
  const phone = open(renewal);
  await pass(500);
  phone.estate.carPark.approve(phone.estate.carPark.plateOf("粤BD67890"));
  await tap(/^车牌/);
  await pass(500);
  await turn(1);
  await tap("确定");
  await pass(500);
  // The labels of both rows hold their values, so comparing them shows whether the car or its last
  // day has changed.
  const chosen = () => screen.getAllByLabelText(/^(车牌|结束)/).map(({ props }) => props.accessibilityLabel);
  const before = chosen();
  phone.answer("pkapp_recharge_card", { code: "500", msg: "系统繁忙" });
  await tap("确定");
  await pass(500);
  expect(chosen()).toEqual(before);
  // Makes sure that the choice differs from the first plate, to which the page would fall back if
  // it lost the chosen one.
  expect(before[0]).not.toContain("粤B12345");
});
