import { render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { gatewayHouses } from "../../simulator/host/houses";
import type { Simulator } from "../../simulator/Simulator";
import { pass, simulate, tap, toasts } from "../../test/kit";
import { AppRoot } from "./AppRoot";

const { parents } = gatewayHouses;

type Roots = Record<string, ComponentProps<typeof AppRoot>["keyPage"]>;

/** The host shows several functions in one engine, each a root of its own: what is left out of the next ones closes. */
function hostOn({ host }: Simulator) {
  const params = JSON.stringify(host.account.params);
  const rootsOf = (roots: Roots) => (
    <View>
      {Object.entries(roots).map(([view, keyPage]) => (
        <AppRoot key={view} keyPage={keyPage} params={params} />
      ))}
    </View>
  );
  const view = render(rootsOf({}));
  return async (roots: Roots, time = 3000) => {
    view.rerender(rootsOf(roots));
    await pass(time);
  };
}

test.each(["userManager", "feebismartHome"] as const)(
  "%s over the smart home, which is just loading, leaves that as it was",
  async over => {
    const phone = simulate();
    const show = hostOn(phone);
    phone.answer("getGroupDetail", { delay: 1000 });
    await show({ tab: "smartHome" }, 500);
    await show({ tab: "smartHome", over });
    await show({ tab: "smartHome" });
    await tap("客厅吊灯的开关");
    await pass(1000);
    expect(toasts(phone)).toEqual(["控制成功"]);
  },
);

test("a message for the smart home shows once, also when the opening that it waited for has closed", async () => {
  const phone = simulate();
  const show = hostOn(phone);
  const invitations = () => screen.queryAllByText("邀请你加入用户组").length;
  await show({ tab: "smartHome" });
  await show({ tab: "smartHome", over: "smartHome" });
  phone.push("invitation", true);
  await pass(500);
  expect(invitations()).toBe(1);
  await show({ tab: "smartHome" });
  phone.answer("findMapRelation", { lost: true });
  await show({ tab: "smartHome", again: "smartHome" });
  phone.push("alarm", true);
  await show({ tab: "smartHome" });
  expect([screen.queryAllByText("报警记录").length, toasts(phone)]).toEqual([1, []]);
});

test("the gateway's home goes on while the smart home opens and its resident is looked up", async () => {
  const phone = simulate();
  const show = hostOn(phone);
  phone.answer("feibit/checkgateway", { delay: 1000 });
  await show({ home: "feebismartHome" }, 500);
  await show({ home: "feebismartHome", tab: "smartHome" });
  await show({ home: "feebismartHome" });
  expect(screen.getByText("书房灯")).toBeTruthy();
});

test("the gateway's home opens anew before its old view has gone", async () => {
  const phone = simulate();
  const show = hostOn(phone);
  await show({ old: "feebismartHome" });
  phone.estate.gatewayHomes.lastHouse = parents.rid;
  phone.answer("feibit/checkgateway", { delay: 2000 });
  await show({ old: "feebismartHome", anew: "feebismartHome" }, 1000);
  await show({ anew: "feebismartHome" });
  expect(screen.getByText("爸妈家客厅灯")).toBeTruthy();
});
