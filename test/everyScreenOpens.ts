import { screen } from "@testing-library/react-native";
import type { RouteName } from "../src/common/Navigation";
import type { RouteTable } from "../src/common/RouteTable";
import { open, pass, toasts } from "./kit";

/** Tests that each screen of an area opens by itself with the example of its route. */
export function everyScreenOpens(routes: RouteTable): void {
  test.each(Object.keys(routes) as RouteName[])("%s shows more than a title, and no failure", async route => {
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
  });
}
