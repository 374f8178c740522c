import { screen } from "@testing-library/react-native";
import type { RouteName } from "../src/common/Navigation";
import type { RouteTable } from "../src/common/RouteTable";
import { open, pass, toasts } from "./kit";

/** What nobody may go on claiming when it can't be asked for again. */
const CLAIMS = /布防|启动|正在运行/;

const texts = (): string[] =>
  screen.queryAllByText(/\S/).map(({ props }) => [props.children].flat().join("").replace(/\d+/g, "#"));

/**
 * Tests that each screen of an area opens by itself with the example of its route. Phones wake before their Wi-Fi: it then
 * keeps what it shows, and waits and tells of nothing.
 */
export function everyScreenOpens(routes: RouteTable): void {
  test.each(Object.keys(routes) as RouteName[])(
    "%s shows more than a title, and no failure, also when it is seen again offline",
    async route => {
      const phone = open({ route });
      await pass(1000);
      const readable = [
        ...screen.queryAllByText(/\S/),
        ...screen.queryAllByLabelText(/^(?!返回)/),
        ...screen.UNSAFE_queryAllByProps({ title: "网页" }),
      ];
      expect(readable.length).toBeGreaterThan(1);
      // Whatever stands for a failure offers another try, unless a toast tells it.
      const retries = screen.queryAllByText(/重试/).map(({ props }) => props.children);
      expect([...retries, ...toasts(phone)]).toEqual([]);

      await pass(5000);
      const before = texts();
      const told = toasts(phone).length;
      phone.host.handset.setReachable(false);
      phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
      await pass(300);
      const waits = phone.host.loading;
      await pass(4000);
      const after = texts();
      const gone = before.filter(text => !after.includes(text) && !CLAIMS.test(text));
      expect([toasts(phone).slice(told), waits, gone]).toEqual([[], "none", []]);
    },
  );
}
