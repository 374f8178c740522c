/*
 * Drives the strips' screens as a resident would, by pulling, tapping and going back, on a phone
 * whose answers can be replaced and whose requests and host calls can be read afterwards. Each
 * screen test opens a phone of its own and lets time pass before it looks, because answers take a
 * while to arrive. The last test calls the role functions directly and needs no screen.
 */
import { screen } from "@testing-library/react-native";
import { callsOf, open, pass, pressBackKey, pull, reachEnd, sentTo, tap, toasts } from "../../../test/kit";
import type { HouseRecord } from "../../host/HouseRecord";
import { viewerRole } from "./detail/viewerRole";
import { approverRole } from "./stripCodes";

const list = { keyPage: "releaseStripList" };
const strip = (id: number) => ({ keyPage: "releaseStripDetail", params: { id } });
type Phone = ReturnType<typeof open>;

const pagesOf = (phone: Phone, path: string) => sentTo(phone, path).map(({ pageNo }) => pageNo);

// The second reachEnd must ask for nothing more, so the requests stay at "1" and "2". The strip
// looked for comes with page 2, and it must outlive the failed pull.
test("strips page to the end; a refresh that fails keeps them", async () => {
  const phone = open(list);
  await pass(200);
  expect(screen.queryByText("餐桌一张、餐椅六把")).toBeNull();
  await reachEnd();
  await reachEnd();
  expect(pagesOf(phone, "releasescrip/list")).toEqual(["1", "2"]);
  expect(screen.getByText("餐桌一张、餐椅六把")).toBeTruthy();

  phone.answer("releasescrip/list", { code: "500", msg: "服务繁忙" });
  await pull();
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(screen.getByText("餐桌一张、餐椅六把")).toBeTruthy();
});

// The retry gets the scenario's real, empty answer, and only then may the text for an empty list
// appear.
test("strips load under one indicator; those that can't be loaded don't read as none", async () => {
  const phone = open({ ...list, scenario: "first-time" });
  phone.answer("releasescrip/list", { lost: true });
  await pass(100);
  expect(phone.host.loading).toBe("blocking");
  expect(screen.queryByLabelText("加载中")).toBeNull();
  await pass(40_000);
  expect(screen.queryByText("暂无放行条")).toBeNull();
  await tap("网络异常，请点击屏幕重试~");
  await pass(200);
  expect(screen.getByText("暂无放行条")).toBeTruthy();
});

// `may` has to keep the order in which the names are filtered below, as toEqual compares order
// too.
test.each([
  { id: 60_012, what: "a relative's, to be approved", may: ["拒绝", "同意", "评论"] },
  { id: 60_011, what: "their own, to be approved", may: ["拒绝", "同意", "评论", "更多操作"] },
  { id: 60_007, what: "their own, refused by the office", may: ["评论", "更多操作"] },
  { id: 60_008, what: "their own, agreed to", may: ["评论"] },
])("what an owner may do about a strip: $what", async ({ id, may }) => {
  open(strip(id));
  await pass(200);
  const offered = ["拒绝", "同意", "评论", "更多操作"].filter(name => screen.queryByRole("button", { name }));
  expect(offered).toEqual(may);
});

// Both ways back are tried on the same screen, which is why two equal calls are expected.
test("a strip that can't be loaded is asked for again; both ways back lead to the host", async () => {
  const phone = open(strip(60_012));
  phone.answer("releasescrip/detail", { code: "500", msg: "服务繁忙" });
  await pass(200);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(screen.queryByText("评论")).toBeNull();
  await tap("网络异常，请点击屏幕重试~");
  await pass(200);
  await tap("呼叫陈默");
  expect(callsOf(phone, "NetworkManager.phoneCall")).toEqual([["13800001002"]]);
  await pressBackKey();
  await tap("返回");
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([
    ["releaseStripDetail"],
    ["releaseStripDetail"],
  ]);
});

// The log is reached by a tap on the strip's own screen, so its params are those that this screen
// hands over.
test("a strip's log tells each step, and whom a comment was meant for", async () => {
  const phone = open(strip(60_008));
  await pass(200);
  await tap("查看全部");
  await pass(1000);
  expect(screen.getByText("@赵国庆 @陈默")).toBeTruthy();
  await reachEnd();
  expect(pagesOf(phone, "releasescrip/log/list")).toEqual(["1", "2"]);
  expect(screen.getByText("发起申请")).toBeTruthy();
});

test("roles are read from the resident's houses, and an approver's from the applicant", () => {
  const house = { unit_name: "锦绣花园", building_name: "3栋", room_name: "1201" };
  // All houses share the one address that is asked for, so that nothing but their types can decide
  // the role.
  const roleIn = (...types: (number | string)[]) =>
    viewerRole(
      types.map(type => ({ ...house, type }) as HouseRecord),
      "锦绣花园3栋1201",
    );
  expect([6, "7", 12, 13, 2, 99].map(type => roleIn(type))).toEqual([1, 3, 12, 13, 2, 1]);
  expect(roleIn(2, 1)).toBe(2);
  expect(roleIn()).toBe(1);
  // 1 and "3" are at most 10 and not the owner's, which gives 2; 13 gives 12. The owner's 2 and
  // the manager's 12 give nothing, and neither does "?", which parses to NaN and fails both
  // comparisons.
  expect([1, "3", 13, 2, 12, "?"].map(approverRole)).toEqual([2, 2, 12, undefined, undefined, undefined]);
});
