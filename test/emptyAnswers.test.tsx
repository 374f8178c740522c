/*
 * Opens six screens one by one, each with its request answered by a success that carries no data.
 * A screen must then show its own words for emptiness, and no sign of a failure.
 */
import { screen } from "@testing-library/react-native";
import { open, pass } from "./kit";

// Where there is nothing, a service may tell success without any data.

const NOTHING = { code: "200" };
const NO_PLATES = { text: '{"errcode":"22000"}' };

test.each([
  ["AIotDailyRecordPage", "queryAutoRecordList", NOTHING, "暂无智能场景执行日志"],
  ["HumiturePage", "acquireDeviceState", NOTHING, /--/],
  ["certificatePage", "ncov/pass-voucher/query", NOTHING, "暂无凭证"],
  ["LifePrePayDiscount", "discounts", NOTHING, "不存在优惠数据"],
  ["MyCarPage", "getUserPlateList", NO_PLATES, /请添加车牌/],
  ["ParkingRenewalPage", "pkapp_get_user_plate_list", NO_PLATES, "暂无可续费的月租车"],
] as const)("%s says that there is nothing", async (route, path, answer, text) => {
  // `prepare` runs before the screen is drawn, so its first request already meets this answer.
  open({ route, prepare: phone => phone.answer(path, { ...answer, times: 2 }) });
  await pass(3000);
  expect(screen.getAllByText(text)).not.toHaveLength(0);
  expect(screen.queryByText(/失败|重试/)).toBeNull();
});
