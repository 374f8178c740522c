/*
 * Opens web pages against a simulated host and servers, and checks the indicator, the retry, a
 * refused address and the way out. Most tests go through `open`; the one for the back key renders
 * the navigator itself, so that it can hand the screen a `popUri` function.
 */
import { render, screen } from "@testing-library/react-native";
import { callsOf, open, pass, pressBackKey, simulate, tap } from "../../../test/kit";
import { CommunityRouteTable } from "../../shell/CommunityRouteTable";
import { CommunityStackNavigator } from "../../shell/CommunityStackNavigator";

const page = (path: string) => `https://community.estate.invalid/${path}`;
const notice = { keyPage: "kfunction_manager_notice", type: 1 };

test("a slow page shows the host's indicator for one second, a quick one until it is there", async () => {
  const slow = open({ ...notice, url: page("notice/slow") });
  // 900 ms and then 1100 ms lie on either side of the 1000 after which `PageLoading` hides the
  // indicator, though the page is still on its way.
  await pass(900);
  expect(slow.host.loading).toBe("blocking");
  await pass(200);
  expect(slow.host.loading).toBe("none");
  await pass(5000);
  expect(screen.UNSAFE_getByProps({ title: "网页" }).props.srcDoc).toContain("五秒钟");

  const quick = open({ ...notice, url: page("notice/water") });
  // Set before any time passes, so that the first load fails; the tap further down then loads with
  // the servers back.
  quick.servers.isReached = () => false;
  await pass(100);
  expect(quick.host.loading).toBe("none");
  quick.servers.isReached = () => true;
  await tap("网页无法打开，点击重试");
  expect(screen.UNSAFE_getByProps({ title: "网页" }).props.srcDoc).toContain("停水");
});

test("an address that isn't of the web is never opened", async () => {
  const phone = open({ ...notice, url: "javascript:alert(1)" });
  await pass(100);
  expect(screen.getByText("网页无法打开")).toBeTruthy();
  expect(phone.requests.filter(({ url }) => url.includes("alert"))).toEqual([]);
});

test("the back key hands the current address to whoever opened the page, once", async () => {
  simulate();
  const popUri = jest.fn();
  const params = { title: "缴费", uri: page("notice/water"), popUri };
  render(
    <CommunityStackNavigator
      initialRouteName="WebPageScene"
      initialParams={params}
      screens={CommunityRouteTable}
    />,
  );
  // The load has to begin first: `popUri` gets the address noted at its start, which is an empty
  // string until then.
  await pass(100);
  await pressBackKey();
  // After the first press the screen counts as left and no longer handles the key, so `popUri`
  // isn't called again.
  await pressBackKey();
  expect(popUri.mock.calls).toEqual([[page("notice/water")]]);
});

test("closing a page that still loads ends the indicator", async () => {
  const phone = open({ ...notice, url: page("notice/slow") });
  await pass(100);
  phone.view.unmount();
  // Outlasts the 1000 ms timer that was pending at the unmount. Were it still running, it would
  // add a further `closeLoading` to the two expected.
  await pass(2000);
  expect(phone.host.loading).toBe("none");
  // The host's own had ended before.
  expect(callsOf(phone, "NetworkManager.closeLoading")).toHaveLength(2);
});
