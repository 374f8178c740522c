/*
 * Walks through the screens for a blaster's remotes on a simulated phone, from the grid to a panel
 * and from the kinds to the brands. It also checks that a refused request is reported and can be
 * repeated.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, tap, tapSlowly, toasts, type } from "../../../../test/kit";

test("a blaster's remotes open their panels, and follow what is changed there", async () => {
  open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("万能遥控器");
  await pass(1000);
  const shown = ["电视遥控", "空调遥控", "风扇遥控"];
  for (const name of shown) expect(screen.getByText(name)).toBeTruthy();

  await tapSlowly("风扇遥控", "设备详情");
  await type("请输入设备名称", "大风扇");
  // After the return the grid is tapped by the new name, so this step fails if the list did not
  // follow the renaming.
  await tapSlowly("完成", "返回", "大风扇", "设备详情");
  await tap("删除设备");
  await tap("删除");
  await pass(1000);
  expect(screen.getByText("我的虚拟遥控器")).toBeTruthy();
  expect(screen.queryByText("大风扇")).toBeNull();
  // Shows that just the deleted remote has gone, not the whole list.
  expect(screen.getByText("电视遥控")).toBeTruthy();
});

test.each([
  ["机顶盒", "F009", "e7278228cff34087bd97ea9baf1a27fw"],
  ["IPTV", "F010", "j5480547nzl53946pi14jx4xmm4x80ls"],
])("%s: the brands of that kind of appliance are offered", async (word, kind, productKey) => {
  const phone = open({ route: "AddControllerPage" });
  await pass(1000);
  // Matches the word at the start of the text.
  await tap(new RegExp(`^${word}`));
  await pass(1000);
  expect(screen.getByText(`选择${word}品牌`)).toBeTruthy();
  expect(screen.getByText(`常见${word}品牌`)).toBeTruthy();
  // The brand request has to be the latest one, and it must carry the type and key of the chosen
  // kind.
  expect(phone.requests.at(-1)?.body).toMatchObject({ type: kind, productKey });
  expect(screen.getByText("Norvik")).toBeTruthy();
});

test.each([
  ["MyWifiControllerPage", "getVirtualByDev", "电视遥控"],
  ["ChooseControllerBrandPage", "getBrandIndex", "Norvik"],
] as const)("%s: a refusal is told, and another try offered", async (route, service, row) => {
  const phone = open({
    route,
    // The first request is refused; the row can appear at the end only if the repeated one is
    // answered normally.
    prepare: simulator => simulator.answer(service, { code: "500", msg: "服务繁忙" }),
  });
  await pass(1000);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  await tap("网络异常，请点击屏幕重试~");
  await pass(1000);
  expect(screen.getByText(row)).toBeTruthy();
});
