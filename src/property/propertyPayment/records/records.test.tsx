import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, tap, toasts } from "../../../../test/kit";
import { events } from "../../../host/events";

const DETAIL = "arreceive/rechis/detail";

const receipt = {
  recId: "R1",
  payAmount: "1462.35",
  wyName: "物业服务中心",
  custName: "林晓",
  recChannel: "手机缴费",
  assetName: "3栋1201",
  payTime: "2024-05-06 10:00",
  payType: "微信",
  detailNum: 2,
  detailMap: {
    "2024-05": { countAmount: 286.4, details: [{ dueName: "物业管理费", matchAmount: "286.40" }] },
    "2024-04": { countAmount: 12.35, details: [{ dueName: "公摊电费", matchAmount: 12.35 }] },
  },
};

const shows = (text: string | RegExp) => screen.queryByText(text) !== null;

test("detail", async () => {
  const phone = open({
    route: "PaymentRecordDetailPage",
    params: { orderId: "P1", recId: "", paySuccess: true },
    prepare: simulator => simulator.answer(DETAIL, { code: "200", data: { ...receipt, detailMap: {} } }),
    phone: { os: "android" },
  });
  await pass(2000);
  phone.answer(DETAIL, { code: 200, data: receipt });
  await tap(/点击屏幕重试/);
  await pass(500);
  expect(shows("缴费项目(2)")).toBe(true);
  const heard = jest.fn();
  const stop = events.listen("payResult", heard);
  await pressBackKey();
  await pressBackKey();
  stop();
  expect(heard.mock.calls).toEqual([[true]]);
  expect(toasts(phone)).toEqual([]);
});
