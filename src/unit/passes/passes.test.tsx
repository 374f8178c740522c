/*
 * Drives the certificate screen and the code page on the test kit's phone, from the first load to
 * deletion, retries and the repeated check of an open code. Tests move time on with `pass` and
 * replace single answers with `answer`; once those are used up, the estate's own records answer
 * again. Most expectations are about visible texts and toasts, some about the requests sent.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { callsOf, open, openOn, pass, pressBackKey, pull, sentTo, tap, toasts } from "../../../test/kit";
import { PassStatus } from "../PassVoucher";

type Phone = ReturnType<typeof open>;

const certificate = { keyPage: "certificate" };
/**
 * Looks in the estate's records, not on the screen. The status is needed besides the name, because
 * one person may have several passes.
 */
const passOf = ({ estate }: Phone, name: string, status: number) =>
  estate.passes.all.find(one => one.name === name && one.entryRecordStatus === status);

/**
 * The half second lets the first answers arrive before a test looks at the screen.
 */
async function openList(surroundings: Partial<Parameters<typeof open>[0]> = {}): Promise<Phone> {
  const phone = open({ ...certificate, ...surroundings });
  await pass(500);
  return phone;
}

test("a resident sees what they may apply for, their valid passes, and how every other application ended", async () => {
  const phone = await openList();
  for (const offer of ["代家属申请", "返程凭证", "有效凭证", "历史申请"]) screen.getByText(offer);
  expect(screen.queryByText("复工出行")).toBeNull();
  screen.getByText("每天限出入2次");
  // `getByText` throws unless exactly one element matches, so each of these texts must stand once.
  // The two refusals need `getAllByText`, and just one of them has this reason.
  for (const status of ["审核中", "已删除", "失效", "来源地信息有误"]) screen.getByText(status);
  expect(screen.getAllByText("拒绝")).toHaveLength(2);

  await tap("代家属申请");
  await pass(1000);
  screen.getByText("出入小区凭证");
  // The first press leaves the application form, the second leaves the certificate screen itself,
  // which hands control back to the host.
  await pressBackKey();
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["certificate"]]);
});

test("a valid pass may stand in the history, too", async () => {
  // The same pass, with the same id, stands in both lists. Its null phone number must be masked to
  // an empty text.
  const valid = { id: 7, passType: 1, entryRecordStatus: PassStatus.valid, name: "陈默", telephone: null };
  const data = { validList: [valid], historyList: [valid] };
  await openList({ prepare: one => one.answer("pass-voucher/query", { data }) });
  expect(screen.getAllByText("有效")).toHaveLength(2);
});

test("a long press deletes a valid pass, once that is confirmed", async () => {
  const phone = await openList();
  const hold = async () => {
    // The text is the name, three spaces and the masked number, as PassCard joins them. The event
    // climbs from the text to the nearest long press handler, that of the Pressable around the
    // valid card.
    fireEvent(screen.getByText("陈默   138****1002"), "longPress");
    await pass(20);
  };
  // Leaves this person the valid pass alone, since `getByText` in `hold` would throw if several
  // cards bore the same name and number.
  phone.estate.passes.all = phone.estate.passes.all.filter(({ name, entryRecordStatus }) => {
    return name !== "陈默" || entryRecordStatus === PassStatus.valid;
  });
  await pull();
  await hold();
  await tap("取消");
  expect(passOf(phone, "陈默", PassStatus.valid)).toBeTruthy();

  // This answer holds for one request, so the first deletion is refused and the next one succeeds.
  // The refusal brings no toast and leaves the pass valid.
  phone.answer("pass-voucher/del", { code: "500", msg: "稍后再试" });
  await hold();
  await tap("确定");
  await pass(500);
  expect(toasts(phone)).toEqual([]);
  expect(passOf(phone, "陈默", PassStatus.valid)).toBeTruthy();

  await hold();
  await tap("确定");
  await pass(500);
  expect(toasts(phone)).toEqual(["删除成功"]);
  screen.getByText("已删除");
  // The card now belongs to the history, where nothing handles a long press, so the question must
  // not appear.
  await hold();
  expect(screen.queryByText("确定删除凭证信息？")).toBeNull();
});

test("passes that didn't arrive can be asked for again, and stay when a refresh fails", async () => {
  const phone = await openList({ prepare: one => one.answer("pass-voucher/query", { lost: true }) });
  // A lost answer counts as a failure only after the request has timed out, hence the long wait. A
  // failed load must not look like an empty list.
  await pass(60_000);
  expect(screen.queryByText("暂无凭证")).toBeNull();
  await tap(/请点击屏幕重试/);
  await pass(500);
  screen.getByText("有效凭证");

  phone.answer("pass-voucher/query", { code: "500" });
  await pull();
  screen.getByText("有效凭证");
  screen.getByText(/刷新失败/);
});

test("until a community tells what it offers, what it told last time counts", async () => {
  const phone = open({ ...certificate, params: { unitId: "unit-9" } });
  await pass(500);
  screen.getByText("复工出行");
  expect(screen.queryByText("代家属申请")).toBeNull();
  phone.view.unmount();

  // The first of these failures is used up by reopening the same community, the second by opening
  // another one below. The retry after that gets a real answer.
  phone.answer("illnesses-control/detail", { code: "500", times: 2 });
  openOn(phone, { ...certificate, params: { unitId: "unit-9" } });
  await pass(500);
  screen.getByText("复工出行");
  screen.getByText("加载失败，点击重试");
  phone.view.unmount();

  // Another one may offer something else.
  openOn(phone, certificate);
  await pass(500);
  // The kept answer names unit-9, so it isn't taken over here and the model stays at -1, which
  // offers neither kind of button.
  expect(screen.queryByText("复工出行")).toBeNull();
  await tap("加载失败，点击重试");
  screen.getByText("代家属申请");
});

test("a community that didn't tell what it offers can be asked again", async () => {
  const phone = await openList({
    prepare: one => one.answer("illnesses-control/detail", { code: "500", msg: "系统繁忙" }),
  });
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  await tap("加载失败，点击重试");
  screen.getByText("代家属申请");
});

test("the code of a pass closes once when the pass is no longer valid", async () => {
  const phone = await openList();
  await tap("查看二维码", "每天限出入2次");
  await pass(9000);
  expect(sentTo(phone, "query-detail")).toEqual([]);
  // Together with the nine seconds before, 30.5 seconds have passed, which makes three checks:
  // after 10, 20 and 30 seconds.
  await pass(21_500);
  const shown = passOf(phone, "陈默", PassStatus.valid);
  expect(sentTo(phone, "query-detail")).toEqual(Array(3).fill({ userId: "user-1001", id: shown?.id }));

  phone.answer("query-detail", { lost: true });
  await pass(10_000);
  // The two answers cross each other.
  phone.answer("query-detail", { times: 2, delay: 15_000, data: { entryRecordStatus: PassStatus.expired } });
  // The checks at about 50 and 60 seconds are answered at about 65 and 75. The first answer closes
  // the page, so the second must not bring another toast. The pass expires in the estate as well,
  // so that a reload no longer finds it valid.
  if (shown) phone.estate.passes.expire(shown);
  await pass(40_000);
  expect(toasts(phone)).toEqual(["凭证已失效"]);
  screen.getByText("出入登记");
  expect(screen.queryByText("每天限出入2次")).toBeNull();
});

test("a code that can't be checked stays, and says so after the second time, until a check succeeds", async () => {
  const phone = await openList();
  await tap("查看二维码", "每天限出入2次");
  phone.answer("query-detail", { code: "500", times: 2 });
  const isDoubted = () => screen.queryByText("暂时无法核实凭证是否有效") !== null;
  const said: boolean[] = [];
  for (let check = 0; check < 3; check += 1) {
    // The check goes out at the tenth second, and the half second after it lets the answer arrive.
    await pass(10_000);
    await pass(500);
    said.push(isDoubted());
  }
  // One failure is passed over, the second in a row shows the doubt, and the third check succeeds
  // and sets the count back to 0.
  expect([said, toasts(phone)]).toEqual([[false, true, false], []]);
});
