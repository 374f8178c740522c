/*
 * Checks how the store sorts devices into rooms and who gets to tell a refused change. Each test
 * simulates a phone, sets the server's replies by path, and then uses a fresh store as a screen
 * would.
 */
import { simulate, toasts } from "../../../../test/kit";
import { AloTDevicesManageVm } from "./AloTDevicesManageVm";

const inGroup = { userId: "aiot-1001", familyGroup: "group-home" };
const room = (groupId: unknown, groupName: string) => ({ groupId, groupName });
const device = (deviceId: string, groupId?: unknown, groupName?: string) => ({
  deviceId,
  groupId,
  groupName,
});

/**
 * Ids come as numbers and as texts on purpose: room 7 must match the device's "7", and room "8"
 * the device's 8.
 */
const replies = {
  queryDevGroupList: [room(7, "书房"), room("8", "车库"), room("9", "客厅"), room("10", "客厅")],
  queryDevice: [
    device("in 7", "7", "书房"),
    device("in 8", 8, "车库"),
    device("nowhere"),
    device("without a name", "9", ""),
    device("in a room that is gone", "11", "阳台"),
  ],
};

test("each device stands in its room, and the rooms to choose from begin with the usual ones", async () => {
  const phone = simulate();
  for (const [path, data] of Object.entries(replies)) phone.answer(path, { data });
  const vm = new AloTDevicesManageVm();
  await vm.load();

  // Of the two rooms named 客厅 the later one, "10", is offered. Usual rooms that don't exist yet
  // have no id, and "+" stands last for a new one.
  expect(vm.groupsDataSource.map(({ groupId, groupName }) => [groupName, groupId])).toEqual([
    ["客厅", "10"],
    ["主卧室", undefined],
    ["次卧室", undefined],
    ["办公室", undefined],
    ["书房", 7],
    ["车库", "8"],
    ["+", undefined],
  ]);
  const sections = vm.devGroupDataSource.map(section => [
    section.groupName,
    section.devices.map(({ deviceId }) => deviceId),
  ]);
  // The device without a room name appears twice: its id 9 matches a room, and its empty name also
  // puts it into the last section.
  expect(sections).toEqual([
    ["书房", ["in 7"]],
    ["车库", ["in 8"]],
    ["客厅", ["without a name"]],
    ["客厅", []],
    ["默认分组(待分组)", ["nowhere", "without a name", "in a room that is gone"]],
  ]);
});

test("a room's refused change is left to the caller to tell", async () => {
  const phone = simulate();
  phone.answer("updateDevGroup", { code: "500", msg: "服务繁忙" });
  const refused = jest.fn();
  await new AloTDevicesManageVm().updateDevGroup({ ...inGroup, ...room("7", "书房") }, undefined, refused);
  expect(refused).toHaveBeenCalledWith(expect.objectContaining({ code: "500", msg: "服务繁忙" }));
  expect(toasts(phone)).toEqual([]);
});
