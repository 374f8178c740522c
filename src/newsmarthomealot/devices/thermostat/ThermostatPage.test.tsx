import { fireEvent, screen } from "@testing-library/react-native";
import { open, pass, tap } from "../../../../test/kit";

async function openThermostat(state = {}) {
  const phone = open({ keyPage: "smartHome" });
  const thermostat = phone.estate.home.groups[0].devices.find(({ deviceId }) => deviceId === "thermostat");
  Object.assign(thermostat?.state ?? {}, state);
  await pass(1000);
  await tap("客厅温控");
  const sent = () =>
    phone.requests
      .filter(({ url }) => url.endsWith("shadow/update"))
      .map(({ body }) => (body as { controlParam: { state: object } }).controlParam.state);
  return { phone, thermostat, sent };
}

test("each press sends its change with what the thermostat has; switching off is sent alone", async () => {
  const { sent, phone } = await openThermostat();
  expect(screen.getByText("制冷中...")).toBeTruthy();
  for (const press of ["调高温度", "制热", "开关", "调低温度", "制冷", "开关", "调低温度"]) await tap(press);
  expect(sent()).toEqual([
    { status: true, mode: 3, set_temperature: 2700 },
    { status: true, mode: 4, set_temperature: 2700 },
    { status: false },
    { status: true, mode: 4, set_temperature: 2700 },
    { status: true, mode: 4, set_temperature: 2600 },
  ]);
  expect(phone.requests.at(-1)?.body).toMatchObject({
    userId: "aiot-1001",
    groupId: "group-home",
    controlParam: { code: "AirConditionerControl", deviceId: "thermostat", timestamp: 0 },
  });
  expect(screen.getByText("制热中...")).toBeTruthy();
});

test("quick presses add up and show at once; what was refused is taken back and told", async () => {
  const { phone, thermostat } = await openThermostat({ set_temperature: 2550 });
  phone.answer("shadow/update", { delay: 300, times: 2 });
  phone.answer("shadow/update", { code: "500", delay: 600 });
  await tap("调高温度");
  await tap("调高温度");
  await tap("制热");
  expect(screen.getByText("27.5")).toBeTruthy();
  expect(screen.getByText("制热中...")).toBeTruthy();
  await pass(1000);
  expect(thermostat?.state).toMatchObject({ status: true, mode: 3, set_temperature: 2750 });
  expect(screen.getByText("27.5")).toBeTruthy();
  expect(screen.getByText("制冷中...")).toBeTruthy();
  expect(phone.host.toast?.text).toBe("控制失败");
});

test("until the thermostat answers the device list tells its state", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  phone.answer("acquireDeviceState", { delay: 500 });
  const [home] = phone.estate.home.groups;
  await tap("客厅温控");
  expect(screen.getByText("26")).toBeTruthy();
  Object.assign(home.devices.find(({ deviceId }) => deviceId === "thermostat")?.state ?? {}, {
    status: false,
  });
  await pass(500);
  expect(screen.getByText("休眠中")).toBeTruthy();
  fireEvent.press(screen.getByLabelText("制热"));
  expect(phone.requests.filter(({ url }) => url.endsWith("shadow/update"))).toEqual([]);
});
