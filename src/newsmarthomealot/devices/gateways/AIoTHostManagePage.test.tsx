/*
 * Plays a resident who manages gateways, from the settings through to the home screen. Each test
 * starts with `openGateways`, which leaves two gateways and returns the `home` record that the
 * assertions read. Writing to that record directly stands for a change that somebody else made.
 * Special answers are set up before the step that sends the request, and `pass` moves the time on.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, tap, toasts } from "../../../../test/kit";

/**
 * The first gateway loses its name and version, so that the fallbacks "智能网关" and "1.0.0" have to
 * show. With the list held back for 5 seconds, the loading sign must be there after one, and the
 * empty view's "添加设备" mustn't.
 */
async function openGateways() {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  const [home] = phone.estate.home.groups;
  home.devices = home.devices.filter(({ deviceType }) => deviceType === "G001");
  Object.assign(home.devices[0], { deviceName: "", gatewayVersion: undefined });
  await tap("设置");
  phone.answer("queryDevice", { delay: 5000 });
  await tap("网关管理");
  await pass(1000);
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  expect(screen.queryByText("添加设备")).toBeNull();
  await pass(5000);
  return { phone, home };
}

test("a gateway's name is saved when its field is left, and the home shows it; a refused one gives way", async () => {
  const { phone, home } = await openGateways();
  expect(screen.getByText("1.0.0")).toBeTruthy();
  expect(screen.getAllByText("删除设备")).toHaveLength(1);
  await tap("主机NO.2名称");
  expect(screen.getAllByText("删除设备")).toHaveLength(2);

  const [name] = screen.getAllByLabelText("主机名称");
  expect(name.props).toMatchObject({ value: "智能网关", maxLength: 10 });
  const enter = async (text: string) => {
    fireEvent.changeText(name, text);
    fireEvent(name, "endEditing", { nativeEvent: { text } });
    await pass(500);
  };
  await enter("客厅主机");
  expect(home.devices[0].deviceName).toBe("客厅主机");
  phone.answer("updateDevName", { code: "500", msg: "名称已存在" });
  // The server refuses the first, and the field returns to the saved name. The blank and the
  // unchanged name send nothing, so the toasts below hold one success and one refusal.
  for (const text of ["阳台网关", " ", "客厅主机"]) {
    await enter(text);
    expect(name.props.value).toBe("客厅主机");
  }
  expect(toasts(phone)).toEqual(["修改成功", "名称已存在"]);
  await tap("主机NO.1名称");
  await tap("主机NO.1名称");
  expect(screen.getByDisplayValue("客厅主机")).toBeTruthy();

  await pressBackKey();
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("客厅主机")).toBeTruthy();
});

test("leaving a name as it is doesn't take back what somebody else has called the gateway", async () => {
  const { phone, home } = await openGateways();
  home.devices[0].deviceName = "客厅主机";
  phone.away(60);
  await pass(1000);
  const name = screen.getByLabelText("主机名称");
  // No typing came before, so `save` compares the text with itself and sends nothing.
  fireEvent(name, "endEditing", { nativeEvent: { text: name.props.value } });
  await pass(500);
  expect(home.devices[0].deviceName).toBe("客厅主机");
});

test("a name whose answer was lost stays in its field, and typing the former one by the way doesn't undo it", async () => {
  const { phone, home } = await openGateways();
  const name = screen.getByLabelText("主机名称");
  const leave = () => fireEvent(name, "endEditing", { nativeEvent: { text: name.props.value } });
  fireEvent.changeText(name, "客厅主机");
  phone.answer("updateDevName", { lost: "answer" });
  phone.answer("queryDevice", { delay: 5000, times: 2 });
  leave();
  await pass(32_000);
  // Without an answer the record still has its former name, and the new list is held back. Only
  // the typed text keeps the field right until then.
  expect(name.props.value).toBe("客厅主机");
  await pass(5000);
  expect(name.props.value).toBe("客厅主机");

  fireEvent.changeText(name, "客厅主机1");
  phone.away(60);
  home.devices[0].deviceName = "大主机";
  await pass(1000);
  // Typing began at "客厅主机", and the field is left with the same text. That counts as unchanged,
  // though the gateway is called "大主机" by now.
  fireEvent.changeText(name, "客厅主机");
  leave();
  await pass(500);
  expect(home.devices[0].deviceName).toBe("大主机");
});

test("deleting a gateway asks first; without any the way leads to the catalogue", async () => {
  const { phone, home } = await openGateways();
  const names = () => home.devices.map(({ deviceName }) => deviceName);
  await tap("删除设备");
  expect(screen.getByText(/“智能网关”.*连接的设备也会一并删除/)).toBeTruthy();
  await tap("取消");
  await pass(500);
  expect(names()).toEqual(["", "阳台网关"]);

  phone.answer("delDevById", { delay: 5000 });
  await tap("删除设备");
  await tap("删除");
  expect(phone.host.loading).toBe("blocking");
  await pass(6000);
  expect(phone.host.loading).toBe("none");
  expect(names()).toEqual(["阳台网关"]);

  // The remaining gateway has moved up to first place. Once it is gone too, the empty view offers
  // "添加设备".
  await tap("删除设备");
  await tap("删除");
  await pass(500);
  await tap("添加设备");
  await pass(1000);
  expect(screen.getByText("搜索电器 品牌")).toBeTruthy();
});
