import { screen } from "@testing-library/react-native";
import { open, pass } from "../../test/kit";
import type { RouteName } from "../common/Navigation";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { SmartHomeRouteTable } from "./SmartHomeRouteTable";

const routes = Object.keys({ ...CommunityRouteTable, ...SmartHomeRouteTable }) as RouteName[];

test.each(routes)("%s opens", async route => {
  const phone = open({ route });
  await pass(1000);
  // console.info(route, screen.queryAllByText(/\S/).map(t => t.props.children).flat().join("|").slice(0, 200));
  process.stderr.write(route + ": " + screen.queryAllByText(/\S/).map(t => JSON.stringify(t.props.children)).flat().join("|").slice(0, 200) + " LABELS " + screen.queryAllByLabelText(/\S/).length + " open " + !!phone.host.opening + "\n");
  expect(screen.getAllByText(/\S/).length).toBeGreaterThan(0);
});
