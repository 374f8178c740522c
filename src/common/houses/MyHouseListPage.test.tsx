/*
 * Follows a resident through the list of houses, first on the page alone and then from the forms
 * that open it. The first test covers failure, retry and choice. The second runs the same steps
 * for each form, to see that a house of another community never turns up there.
 */
import { screen } from "@testing-library/react-native";
import { housings } from "../../../simulator/host/houses";
import { open, pass, shows, tap, toasts } from "../../../test/kit";

const [home, next] = housings.owner;

test("a resident tries again after a failure, and the form gets the chosen house as the host told it", async () => {
  const selectCallback = jest.fn();
  let working = false;
  open({
    route: "MyHouseListPage",
    params: { selectCallback, unitId: home.uid },
    prepare({ host }) {
      const { NetworkManager } = host.modules;
      const { fecthRoomList } = NetworkManager;
      // Fails until working is set, so the first load ends in the retry text and the tap on it
      // gets through to the kept original.
      NetworkManager.fecthRoomList = (nothing, answer) =>
        working ? fecthRoomList(nothing, answer) : answer('{"desc":"网络连接失败"}');
      host.account.setHousing("several");
    },
  });
  await pass(100);
  working = true;
  await tap("网络异常，请点击屏幕重试~");
  await tap("8栋302");
  // Exactly one call, with the full record and not just the texts that the row shows.
  expect(selectCallback.mock.calls).toEqual([[housings.several[1]]]);
  await pass(1000);
  // The page has closed itself after the choice.
  expect(screen.queryByText("8栋302")).toBeNull();
});

test.each([
  ["kfunction_manager_repair", "新增报修", "我的房屋"],
  ["kfunction_manager_complaint", "新增投诉", "我的房屋"],
  ["kfunction_manager_report", "新增报事", "当前房屋"],
  ["kfunction_manager_praise", "新增表扬", "我的房屋"],
  ["kfunction_manager_visitorregistration", "添加访客", "当前房屋"],
  ["kfunction_manager_releasepass", "新增放行申请", "当前房屋"],
])("who has homes in two estates writes to an office about its own houses: %s", async (keyPage, add, row) => {
  // Opened for the second home's community, so a form that took the first house of all would show
  // the wrong one.
  const phone = open({ keyPage, params: { unitId: next.uid, unitName: next.unit_name } });
  await pass(1000);
  await tap(add);
  await pass(2000);
  expect([shows(/云溪谷-?2栋-?1503/), shows(/3栋-?1201/)]).toEqual([true, false]);
  await tap(row);
  await pass(1000);
  expect([shows("2栋1503"), shows("3栋1201")]).toEqual([true, false]);

  await tap("返回");
  await pass(1000);
  phone.host.account.setHousing("tenant");
  await tap(row);
  await pass(1000);
  // The empty text stands on the list page itself; no toast comes with it.
  expect([shows("您在本小区暂无房屋"), toasts(phone)]).toEqual([true, []]);
});
