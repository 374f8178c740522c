import { screen } from "@testing-library/react-native";
import { Image, Text } from "react-native";
import { pass, show } from "../../test/kit";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { CommunityStackNavigator } from "./CommunityStackNavigator";
import { SmartHomeRouteTable } from "./SmartHomeRouteTable";

const pictures = ["https://media.estate.invalid/photo.png"];
const device = { deviceId: "device-1", deviceName: "客厅吊灯", deviceType: "L001" };

test.each([
  ...Object.keys(CommunityRouteTable).map(route => [route, CommunityRouteTable] as const),
  ...Object.keys(SmartHomeRouteTable).map(route => [route, SmartHomeRouteTable] as const),
])("%s opens", async (initialRouteName, screens) => {
  const opening = { initialRouteName, initialParams: { device, data: pictures }, screens };
  show(<CommunityStackNavigator {...opening} />);
  await pass(1000);
  const seen = [Text, Image].flatMap(kind => screen.UNSAFE_queryAllByType(kind as typeof Text));
  expect(seen.length).toBeGreaterThan(0);
});
