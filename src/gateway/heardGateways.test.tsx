import { gatewayHouses, housings } from "../../simulator/host/houses";
import { open, openOn, pass } from "../../test/kit";

type Phone = ReturnType<typeof open>;

/** How many gateways the phone hears once all answers are there. */
async function heard({ estate }: Phone) {
  await pass(3000);
  return Object.values(estate.gatewayHomes.alarms).filter(Boolean).length;
}

function openNext(phone: Phone, keyPage: string) {
  phone.view.unmount();
  openOn(phone, { keyPage });
}

// The phone goes on listening when no screen of a gateway is there any more.
test("the phone hears the gateways of whoever is logged in, whatever is open", async () => {
  const phone = open({ keyPage: "feebismartHome" });
  const { host } = phone;
  expect(await heard(phone)).toBe(2);

  // The host has begun anew, and answers late that nobody is there.
  phone.answer("DevovuVazaroz.getInitInfo", { result: '{"loginState":false}', delay: 1000 });
  openNext(phone, "feebismartHome");
  await pass(500);
  host.login(true);
  expect(await heard(phone)).toBe(2);
  phone.away(1);
  await pass(3000);
  phone.view.getByText("3栋1201");

  openNext(phone, "certificate");
  host.login(false);
  expect(await heard(phone)).toBe(0);

  // Another resident, who has none.
  phone.answer("feibit/gateways", { data: [] });
  host.login(true);
  expect(await heard(phone)).toBe(0);
  host.login(false);
  await pass(1000);
  phone.answer("feibit/gateways", { code: "500" });
  host.login(true);
  expect(await heard(phone)).toBe(0);
  phone.away(1);
  expect(await heard(phone)).toBe(2);

  phone.partner("takes the resident out of a gateway's home", gatewayHouses.parents.rid);
  expect(await heard(phone)).toBe(1);
  phone.partner("lets the resident into a gateway's home", gatewayHouses.parents.rid);
  expect(await heard(phone)).toBe(2);
  phone.answer("feibit/gateways", { data: [] });
  host.changeHouses("none");
  expect(await heard(phone)).toBe(0);
  host.changeHouses("owner");
  expect(await heard(phone)).toBe(2);

  // The cloud's home doesn't learn who is there.
  phone.answer("AIoTManager.getInitInfo", { error: { desc: "系统繁忙" } });
  openNext(phone, "smartHome");
  expect(await heard(phone)).toBe(2);

  // Another community, with a home there.
  const [, house] = housings.owner;
  const there = { ...host.account.baseInfo, unitId: house.uid, houseList: [house], isFirstOpen: false };
  host.login(false);
  expect(await heard(phone)).toBe(0);
  phone.answer("DevovuVazaroz.getInitInfo", { result: JSON.stringify(there), times: 9 });
  host.login(true);
  expect(await heard(phone)).toBe(2);
  openNext(phone, "feebismartHome");
  expect(await heard(phone)).toBe(2);
  phone.view.getByText("2栋1503");
});

test.each([
  ["DevovuVazaroz.getInitInfo", { error: { desc: "系统繁忙" } }],
  ["feibit/gateways", { code: "500" }],
])("no alarm is silenced when %s fails", async (question, answer) => {
  const phone = open({ keyPage: "feebismartHome" });
  await pass(3000);
  phone.answer(question, { ...answer, times: 9 });
  openNext(phone, "feebismartHome");
  expect(await heard(phone)).toBe(2);
});
