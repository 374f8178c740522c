import { DeviceEventEmitter } from "react-native";
import { open, openOn, pass } from "../../test/kit";

// The phone goes on listening to gateways when no screen is there any more to hear of the logout.

const heard = ({ estate }: ReturnType<typeof open>) =>
  Object.values(estate.gatewayHomes.alarms).filter(Boolean).length;

async function openAndClose() {
  const phone = open({ keyPage: "feebismartHome" });
  await pass(3000);
  phone.view.unmount();
  expect(heard(phone)).toBe(2);
  return phone;
}

test("a logout ends the alarms of all gateways, also when their home has closed", async () => {
  const phone = await openAndClose();
  phone.host.login(false);
  await pass(1000);
  expect(heard(phone)).toBe(0);
});

test("… or has never been open since the script began", async () => {
  const phone = await openAndClose();
  // No listener of that home is left from here on.
  DeviceEventEmitter.removeAllListeners();
  openOn(phone, { keyPage: "userManager" });
  await pass(1000);
  phone.host.login(false);
  await pass(1000);
  expect(heard(phone)).toBe(0);
});

test("… and at the latest the next opening does, after a logout that nobody heard of", async () => {
  const phone = await openAndClose();
  phone.host.account.setLoggedIn(false);
  openOn(phone, { keyPage: "feebismartHome" });
  await pass(3000);
  expect(heard(phone)).toBe(0);
});
