/*
 * Tests the room screen from the tap to the simulated server's register. `openRooms` opens it with
 * a mocked `refreshRoomList`, which stands for the screen beneath. The tests then compare three
 * things: the names that the server holds, the changes marked for other screens, and how often the
 * opener was told.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ROOM } from "../../../../../simulator/estate/home/people";
import { compose, open, pass, pressBackKey, tap, toasts, type } from "../../../../../test/kit";
import { takeChanges } from "../../../../smartHome/gatewayChanges";

/**
 * The field is found by its placeholder, so this has to match the page's text exactly.
 */
const FIELD = "请输入(最多6个字)";

async function openRooms(surroundings: Omit<Parameters<typeof open>[0], "route"> = {}) {
  const refreshRoomList = jest.fn();
  const phone = open({ route: "FeebiRoomManagePage", params: { refreshRoomList }, ...surroundings });
  await pass(1000);
  const names = () => phone.estate.gatewayHomes.register(ROOM).rooms.map(({ name }) => name);
  // Taking the changes also empties them, so each test starts without marks left by an earlier
  // one.
  takeChanges();
  return { phone, names, refreshRoomList };
}

test("rooms are added, renamed and deleted", async () => {
  const { phone, names, refreshRoomList } = await openRooms();
  await tap("添加房间 +");
  await type(FIELD, "客厅");
  await tap("确 定");
  expect(toasts(phone)).toEqual(["房间名称不能重复"]);
  // No tap on the adding tile is needed here: after the clash the page has opened the dialog again
  // by itself.
  await type(FIELD, "阳台");
  await tap("确 定");
  await pass(500);
  expect(names()).toEqual(["客厅", "主卧", "厨房", "书房", "阳台"]);
  expect([...takeChanges()]).toEqual([2]);

  await tap("书房");
  await type(FIELD, "琴房");
  await tap("确 定");
  await pass(500);
  expect(names()).toContain("琴房");
  expect(screen.getByText("琴房")).toBeTruthy();

  await tap("编辑");
  expect(screen.queryByText("添加房间 +")).toBeNull();
  for (const name of names()) {
    await tap(`删除${name}`);
    await pass(500);
  }
  expect(names()).toEqual([]);
  await tap("完成");
  // With no rooms left, edit mode can't be entered again. The adding tile, which edit mode would
  // hide, is therefore still there.
  await tap("编辑");
  expect(screen.getByText("添加房间 +")).toBeTruthy();
  await pressBackKey();
  expect(refreshRoomList).toHaveBeenCalledTimes(1);
});

test("on an iPhone letters may outgrow a name until they have become characters; what is saved may not", async () => {
  const { names } = await openRooms({ phone: { os: "ios" } });
  const shown = () => screen.getByPlaceholderText(FIELD).props.value;
  await tap("添加房间 +");
  // The letters "fangjian" are 8, over the limit of 6, but they become 2 characters, which makes 4
  // with those before.
  await compose(FIELD, ["ertong", "儿童"], ["fangjian", "房间"]);
  expect(shown()).toBe("儿童房间");
  // 阳台 fills the name up to 6 characters, so 大 would be the seventh and is dropped.
  await compose(FIELD, ["yangtai", "阳台"], ["da", "大"]);
  expect(shown()).toBe("儿童房间阳台");

  await type(FIELD, "Playroom");
  fireEvent(screen.getByPlaceholderText(FIELD), "endEditing", { nativeEvent: { text: "Playroom" } });
  expect(shown()).toBe("Playro");
  await type(FIELD, "Nursery");
  // Here editing hasn't ended before the tap, so confirming has to do the cutting itself: 7
  // letters go in and 6 are saved.
  await tap("确 定");
  await pass(500);
  expect(names()).toContain("Nurser");
});

test("what is refused changes nothing, and an answer after leaving still reaches the opener", async () => {
  const { phone, names, refreshRoomList } = await openRooms();
  phone.answer("room/update", { code: "500", times: 1 });
  await tap("书房");
  await type(FIELD, "琴房");
  await tap("确 定");
  await pass(500);
  expect(toasts(phone)).toEqual(["修改失败"]);
  expect(screen.getByText("书房")).toBeTruthy();
  expect([...takeChanges()]).toEqual([]);

  // The answer takes 3000 ms and the screen is left before it. The opener is told once at the
  // closing and a second time when the renaming has succeeded.
  phone.answer("room/update", { delay: 3000 });
  await tap("书房");
  await type(FIELD, "琴房");
  await tap("确 定");
  await pressBackKey();
  expect(refreshRoomList).toHaveBeenCalledTimes(1);
  await pass(4000);
  expect(names()).toContain("琴房");
  expect(refreshRoomList).toHaveBeenCalledTimes(2);
});

test("a list that didn't arrive says so and can be asked for again", async () => {
  const { phone } = await openRooms({
    prepare: simulator => simulator.answer("feibit/rooms", { code: "500", msg: "系统繁忙", times: 1 }),
  });
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  expect(screen.queryByText("编辑")).toBeNull();
  await tap(/重试/);
  await pass(500);
  expect(screen.getByText("主卧")).toBeTruthy();
  expect(screen.getByText("编辑")).toBeTruthy();
});

test("without a gateway there is nothing to put into rooms", async () => {
  const { phone } = await openRooms({
    prepare: ({ estate }) => estate.gatewayHomes.register(ROOM).unbind(),
  });
  // Not even the list of rooms was asked for, since a house known to have no gateway gets an empty
  // list without a request.
  expect(phone.requests).toEqual([]);
  await tap("添加房间 +");
  expect(screen.getByText("您还没有添加可分组设备，请先添加相关设备")).toBeTruthy();
});
