import { screen } from "@testing-library/react-native";
import { housings } from "../../../simulator/host/houses";
import { open, pass, tap } from "../../../test/kit";

test("a resident tries again after a failure, and the form gets the chosen house as the host told it", async () => {
  const selectCallback = jest.fn();
  let working = false;
  open({
    route: "MyHouseListPage",
    params: { selectCallback },
    prepare({ host }) {
      const { NetworkManager } = host.modules;
      const { fecthRoomList } = NetworkManager;
      NetworkManager.fecthRoomList = (nothing, answer) =>
        working ? fecthRoomList(nothing, answer) : answer('{"desc":"网络连接失败"}');
      host.account.setHousing("several");
    },
  });
  await pass(100);
  working = true;
  await tap("网络异常，请点击屏幕重试~");
  await tap("8栋302");
  expect(selectCallback.mock.calls).toEqual([[housings.several[1]]]);
  await pass(1000);
  expect(screen.queryByText("8栋302")).toBeNull();
});

test("a resident without a house reads so", async () => {
  open({ route: "MyHouseListPage", prepare: ({ host }) => host.account.setHousing("none") });
  await pass(100);
  expect(screen.getByText("暂无房屋")).toBeTruthy();
});
