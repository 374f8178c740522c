/*
 * Checks what happens to the app when something changes outside it. The first test runs each
 * partner's act by itself and compares the estate before and after. The next two make changes on
 * an open phone and look for them on the screen, after a new visit or a pull. The last one
 * measures the order and the minute in which timers and events arrive after the phone has been
 * away.
 */
import { events } from "../../src/host/events";
import { open, openOn, pass, pull, shows, simulate, tap } from "../../test/kit";
import type { Simulator } from "../Simulator";
import { acts } from "./areas";

/** What the servers, the gateways and the office hold. */
const held = ({ estate }: Simulator) => {
  const { home, locks, gatewayHomes, alarmSdk, ledger, serviceOrders, carPark, releaseStrips, votes } =
    estate;
  const office = [serviceOrders, releaseStrips, votes];
  // Turned into text because acts may change objects in place; comparing the objects themselves
  // would then find them equal to themselves.
  return JSON.stringify([home, locks, gatewayHomes, alarmSdk.rooms, ledger, carPark, office]);
};

// The cases come from the keys of `acts`, so a new act is tested without being listed here. It has
// to change something that `held` gathers, or its test fails.
test.each(Object.keys(acts))("the partner %s", act => {
  const phone = simulate();
  phone.servers.goOn();
  const before = held(phone);
  phone.partner(act);
  expect(held(phone)).not.toBe(before);
});

test("a resident finds at the next visit what became of their scenes", async () => {
  const phone = open({ keyPage: "smartHome" });
  const visit = async () => {
    await pass(1000);
    await tap("场景");
    await pass(500);
    return ["回家", "新回家", "离家"].filter(shows);
  };
  expect(await visit()).toEqual(["回家", "离家"]);
  phone.partner("deletes a scene", "离家");
  phone.partner("renames a scene");
  // The first view has to go before the same phone is opened again; this makes the second visit a
  // fresh one that still has the partner's changes.
  phone.view.unmount();
  openOn(phone, { keyPage: "smartHome" });
  expect(await visit()).toEqual(["新回家"]);
});

test("the copy on the server follows a gateway's automation", async () => {
  const phone = open({ route: "FeebiTaskManagePage" });
  await pass(1000);
  phone.partner("renames a gateway's automation", "阳台门打开");
  phone.partner("switches a gateway's automation off", "工作日离家");
  phone.partner("deletes a gateway's automation", "开门亮灯");
  // The screen was loaded before the changes, so it is pulled to refresh before the names are
  // looked for.
  await pull();
  expect(shows("新阳台门打开")).toBe(true);
  expect(shows("开门亮灯")).toBe(false);
});

test("what was due while the phone slept comes on its return", async () => {
  const phone = simulate();
  const start = Date.now();
  const told: [string, number][] = [];
  const tell = (what: string) => told.push([what, Math.round((Date.now() - start) / 60_000)]);
  // Falls due at minute 5, while the phone is away until minute 60, so it is expected at 60 and
  // ahead of `appBecomeActive`.
  setTimeout(() => tell("due"), 5 * 60_000);
  setTimeout(() => tell("due later"), 65 * 60_000);
  events.listen("nativeEventNotify", ({ nativeEventNotifyType }) => tell(nativeEventNotifyType));
  phone.away(60);
  // Six more minutes lead to minute 66, just past the second timer, which keeps its own time of
  // 65.
  await pass(6 * 60_000);
  expect(told).toEqual([
    ["due", 60],
    ["appBecomeActive", 60],
    ["due later", 65],
  ]);
});
