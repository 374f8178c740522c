/*
 * Walks through the naming page and the pages behind it against a simulated home, from the typed
 * name to what the gateway's register holds in the end. `openNaming` prepares a device and opens
 * the page; the tests then tap, let time pass and compare toasts, texts and saved remotes. Chosen
 * requests get a prepared answer, to bring about failures and gaps in the code library.
 */
import { screen } from "@testing-library/react-native";
import { ROOM } from "../../../../../simulator/estate/home/people";
import { open, pass, tap, tapSlowly, toasts, type } from "../../../../../test/kit";
import { IrPageMode } from "../../../../host/GatewayKitConstants";
import { FeebiDeviceBean } from "../../../base/devices/FeebiDeviceBean";
import { DeviceType } from "../../../base/FeebiConstants";

/** Names a remote of the resident's living room, or a new one beside it. */
async function openNaming(isNew: boolean, deviceType: number) {
  // Made empty before the page opens, because the params need the object; `prepare` fills the same
  // one once the estate exists.
  const device = new FeebiDeviceBean();
  const onUpdateIrDevice = jest.fn();
  const phone = open({
    route: "AddIrStep2Page",
    params: { device, onUpdateIrDevice, mode: isNew ? undefined : IrPageMode.EDIT },
    prepare({ estate }) {
      const known = estate.gatewayHomes.register(ROOM).remotes.find(one => one.deviceName === "客厅电视");
      // A new remote takes over the known one's other fields and loses only its identity, type and
      // name. When `isNew` is false, `Object.assign` skips the false.
      Object.assign(device, known, isNew && { id: 0, deviceType, deviceName: "" });
    },
  });
  await pass(1000);
  // A function, so that each call reads the register as it is by then, with whatever was saved
  // since.
  const remotes = () => phone.estate.gatewayHomes.register(ROOM).remotes;
  return { phone, device, remotes, onUpdateIrDevice };
}

const HINT = "请输入设备名称(最多10个字)";

test("a television gets the codes of its brand and model", async () => {
  const { phone, remotes } = await openNaming(true, DeviceType.IR_TV);
  // Fails once and after 800 ms, so there is time to tap too early, and the retry gets the
  // ordinary answer.
  phone.answer("DevovuVazaroz.request 731", { code: "500", msg: "网关忙", times: 1, delay: 800 });
  expect(screen.getByDisplayValue("电视")).toBeTruthy();
  await type(HINT, "卧室电视");
  await tap("下一步");
  await pass(500);
  // Too early: it isn't known yet what there is.
  await tap("下一步");
  await pass(1000);
  await tap("网关忙，点击重试");
  await pass(1000);

  await tap("Norvik");
  expect(screen.getByText("暂无型号")).toBeTruthy();
  await tap("下一步");
  await tap("晨曜");
  await tap("CY-2");
  await tap("下一步");
  // The whole list is compared, which also shows that the early tap gave no toast.
  expect(toasts(phone)).toEqual(["没有可用的型号", "该型号不可用"]);
  await tap("星澜");
  await tap("XL200");
  await tap("下一步");
  await pass(1000);
  await tap("保存");
  await type("请输入（最多10个字）", "主卧电视");
  await tap("确 定");
  await pass(1000);
  expect(remotes().at(-1)).toMatchObject({ deviceName: "主卧电视", codeIndex: 4, codeCmdData: "fb021400ff" });
});

test("a brand that has no list of models, or no codes, leaves the others to choose", async () => {
  const { phone } = await openNaming(true, DeviceType.IR_TV);
  // "星澜" stands at places 1 and 2, and only place 2 has models. Its first model leads to index 0,
  // where the codes are null, and so counts as unavailable; "XL200" leads to index 1 and gets
  // "fb02".
  const data = {
    sortedBrands: [{ name: "云帆" }, { name: "星澜" }, null],
    allBrands: ["云帆", "星澜", "星澜"],
    allModels: [null, null, ["XL100", "XL200"]],
    allCmdDataIndexs: [null, null, [0, 1]],
  };
  phone.answer("DevovuVazaroz.request 730", { data });
  phone.answer("DevovuVazaroz.request 731", { data: [null, "fb02"] });
  await tapSlowly("下一步");
  screen.getByText("暂无型号");
  await tapSlowly("星澜", "下一步");
  expect(toasts(phone)).toEqual(["该型号不可用"]);
  await tapSlowly("XL200", "下一步");
  screen.getByText("保存");
});

test("a remote is renamed, and one of own keys saved under its name", async () => {
  const { phone, device, remotes, onUpdateIrDevice } = await openNaming(false, DeviceType.IR_TV);
  // A name of blanks only is refused with the hint as a toast, the first of the two expected
  // below.
  await type(HINT, " ");
  await tap("完成");
  await type(HINT, "大电视");
  await tap("完成");
  await pass(1000);
  expect(toasts(phone)).toEqual([HINT, "修改名称成功"]);
  expect(remotes().find(({ id }) => id === device.id)?.deviceName).toBe("大电视");
  expect(onUpdateIrDevice).toHaveBeenCalledWith(device);
  // The first page has to go before another opens, or its texts could be found along with the
  // second's.
  phone.view.unmount();

  const own = await openNaming(true, DeviceType.IR_CUSTOM);
  await type(HINT, "扫地机器人");
  await tap("完成");
  await pass(1000);
  expect(own.remotes().at(-1)).toMatchObject({ deviceName: "扫地机器人", learnType: 1 });
  expect(screen.getByText("新建按键＋")).toBeTruthy();
});
