/*
 * Opens the record list against simulated answers and goes on to a record's detail. One test
 * checks which answers count as success and what the requests carry; the other checks the way back
 * after a payment.
 */
import { screen } from "@testing-library/react-native";
import { callsOf, open, pass, tap, toasts } from "../../../../test/kit";
import { events } from "../../../host/events";

const LIST = "tessel-ecommunity-api/outapi/arreceive/rechis/list";
const DETAIL = "tessel-ecommunity-api/outapi/arreceive/rechis/detail";

const record = { recId: "R1", dueName: "水费", payTime: "2024-05-12", payAmount: "38.70" };
const detail = {
  ...record,
  assetName: "3栋1201",
  detailNum: 1,
  detailMap: { "2024-05": { countAmount: 38.7, details: [{ dueName: "水费", matchAmount: "38.70" }] } },
};

test("this service's success is a text; its records stand without a unit", async () => {
  const phone = open({
    route: "PayRecordPage",
    params: { unitId: "unit-9" },
    // The code is the number 200 here. It isn't taken for the text "200", so the list is refused
    // and offers a retry.
    prepare: simulator => simulator.answer(LIST, { code: 200, data: {} }),
  });
  await pass(1500);
  expect(toasts(phone)).toEqual(["请求失败，请稍后重试"]);
  phone.answer(LIST, { code: "200", data: { "2024-05": [record] } });
  await tap(/点击屏幕重试/);
  phone.answer(DETAIL, { code: "200", data: detail });
  await tap("水费");
  await pass(1500);
  // A text has to match as a whole, so "38.7" is found only if no unit follows it.
  for (const text of ["¥38.70", "房屋", "收费项（1）", "38.7"]) expect(screen.getByText(text)).toBeTruthy();
  const sent = phone.requests.map(({ url }) => url.split("/rechis/")[1]).filter(Boolean);
  const list = "list?roomCode=room-3-1201&pageNo=1&xid=xid-1001&xqId=unit-9";
  // The list is asked for twice, because of the retry. The unit goes out as xqId, and the missing
  // orderId as an empty one.
  expect(sent).toEqual([list, list, "detail?orderId=&recId=R1&xid=xid-1001&xqId=unit-9"]);
});

test("the record of an order just paid is left for the first screen, whatever lies between", async () => {
  // The list hands its parameters on, so here it stands for the cashier.
  const phone = open({
    route: "PayRecordPage",
    params: { paySuccess: true, popN: 1, minus: 1 },
    prepare(simulator) {
      simulator.answer(LIST, { code: "200", data: { "2024-05": [record] } });
      simulator.answer(DETAIL, { code: "200", data: detail });
    },
  });
  await pass(1500);
  await tap("水费");
  await pass(1500);
  const heard = jest.fn();
  // The listener has to be there before the tap, as the event is told during the way back.
  const stop = events.listen("payResult", heard);
  await tap("返回");
  await pass(1000);
  stop();
  expect(heard.mock.calls).toEqual([[true]]);
  // Two screens are open, the list and the detail, yet one tap on back is enough to leave both.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toHaveLength(1);
});
