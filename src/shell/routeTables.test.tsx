import { screen } from "@testing-library/react-native";
import { open, pass } from "../../test/kit";
import type { RouteName } from "../common/Navigation";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { SmartHomeRouteTable } from "./SmartHomeRouteTable";

test.each(Object.keys({ ...CommunityRouteTable, ...SmartHomeRouteTable }) as RouteName[])(
  "%s opens with its example, and shows more than a title",
  async route => {
    open({ route });
    await pass(1000);
    const readable = [
      ...screen.queryAllByText(/\S/),
      ...screen.queryAllByLabelText(/^(?!返回)/),
      ...screen.UNSAFE_queryAllByProps({ title: "网页" }),
    ];
    expect(readable.length).toBeGreaterThan(1);
  },
);
