/*
 * Opens functions of the host on a simulated phone and checks what AppRoot makes of the request:
 * the first screen, the way back, the host's indicator, the code that has run and what remains of
 * an earlier resident. A test gives the launch values, lets time go by with `pass`, then reads the
 * screen or what the phone has recorded. Some tests put a DoorRemoteView of their own into the
 * shared CommunityRouteTable, before they open it; nothing takes it out again, so later tests find
 * it there.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { callsOf, open, pass, pressBackKey, shows, simulate, tap } from "../../test/kit";
import { CommunityBasePage } from "../common/pages/CommunityBasePage";
import { AppRoot } from "./AppRoot";
import { CommunityRouteTable } from "./CommunityRouteTable";

const page = "https://community.estate.invalid/notice/water";

test("back leads to the host from the first screen, by button and by key", async () => {
  const phone = open({ keyPage: "MyMSgCenter" });
  await pass(100);
  await tap("返回");
  // The second tap adds no call: the list below still holds one, and the key press after it makes
  // the second.
  await tap("返回");
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["MyMSgCenter"]]);
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toHaveLength(2);
});

test("parameters that aren't JSON count as none, and back still leads to the host", async () => {
  const phone = simulate();
  render(<AppRoot keyPage="kfunction_manager_notice" type={1} url={page} params="{oops" />);
  await pass(100);
  // This title comes from the notice entry, which goes by `type` and `url` and so gets by without
  // readable `params`.
  expect(screen.getByText("详情")).toBeTruthy();
  await tap("返回");
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["kfunction_manager_notice"]]);
});

test("a key that isn't known opens the doors, whichever area's screens come first", async () => {
  class DoorRemoteView extends CommunityBasePage {
    override renderView = () => <Text>我的门</Text>;
  }
  Object.assign(CommunityRouteTable, { DoorRemoteView: { screen: () => DoorRemoteView } });
  // EntryKeyTable has no such key, so AppRoot falls back to DoorRemoteView, here the class put in
  // above.
  open({ keyPage: "unknown" });
  await pass(100);
  expect(screen.getByText("我的门")).toBeTruthy();
});

test("the host's indicator ends with the first screen, but not that screen's own, nor with a later one", async () => {
  const complaints = jest.spyOn(console, "error").mockImplementation(() => {});
  class DoorRemoteView extends CommunityBasePage {
    override componentDidMount(): void {
      // The step does nothing; the load is there to keep an indicator of the screen's own up for
      // about a second.
      this.loadAfter(1000, () => {});
    }
    override renderView = () => <Text onPress={() => this.openScreen("UserMessageCenterPage")}>我的门</Text>;
  }
  class Broken extends CommunityBasePage {
    override renderView = () => {
      throw new Error("broken");
    };
  }
  const becomes = (screen: () => unknown) =>
    Object.assign(CommunityRouteTable, { DoorRemoteView: { screen } });
  becomes(() => DoorRemoteView);
  const phone = open({ keyPage: "doorVisitorOpenDoorEntry" });
  await tap("我的门");
  await pass(500);
  // Half a second after the tap the load is still under way, so neither the first drawing nor the
  // second screen may have ended its indicator.
  expect(phone.host.loading).toBe("blocking");
  await pass(1000);
  expect(phone.host.loading).toBe("none");
  becomes(() => Broken);
  const broken = open({ keyPage: "doorVisitorOpenDoorEntry" });
  await pass(100);
  expect([shows("页面出错了"), broken.host.loading]).toEqual([true, "none"]);
  complaints.mockRestore();
});

// Before any test that opens the smart home: what has run once counts for the whole file.
test("a start runs the code of the screen that opens, and of no other area", async () => {
  open({ keyPage: "MyMSgCenter" });
  await pass(100);
  const ours = Object.keys(require.cache).filter(path => !path.includes("node_modules"));
  // What lies outside `src` has no second part and drops out through the empty list.
  const ran = ours.flatMap(path => path.split("/src/")[1] ?? []);
  // Routes name the screens, and the simulated estate reads the forms of some records.
  const known =
    /(^|\/)(routes|FB|AutomationRecord|repeatDays|lockRecords|FeebiConstants|FeebiRequestCode|DoorbellRequestCode|keyCodes)\.ts$/;
  const areas = new Set(ran.filter(file => !known.test(file)).map(file => file.split("/")[0]));
  // EntryKeyTable reads CardDetailType as it loads, so "wallet" is among them whichever screen
  // opens.
  expect([...areas].sort()).toEqual(["common", "host", "images", "phone", "shell", "wallet"]);
});

test("the home of the resident before is not open to the next one", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  phone.view.unmount();
  // The smart home doesn't know who is logged in to the host now.
  phone.estate.home.users = [];
  const before = phone.requests.length;
  // A new AppRoot is needed, since its constructor is what clears the smart home's memory.
  render(<AppRoot keyPage="smartHome" params="{}" />);
  await pass(1000);
  const asked = phone.requests.slice(before).map(({ url, body }) => url + JSON.stringify(body));
  // Without this line the next one would also pass if the smart home had asked for nothing.
  expect(asked.join()).toContain("getGroupDetail");
  expect(asked.join()).not.toContain("aiot-1001");
});
