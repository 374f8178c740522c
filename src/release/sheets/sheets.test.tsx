/*
 * Drives the sheet pages through a simulated phone and checks what the resident reads, which
 * toasts appear and what is sent. A test sets the phone's answer before the tap that asks for it,
 * and then lets time pass. The last test calls the model's functions directly, without a page.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, reachEnd, sentTo, tap, toasts, type } from "../../../test/kit";
import { type ReleaseSheetModel, sheetProgress, sheetStatus } from "./ReleaseSheetModel";

const sheets = { keyPage: "kfunction_manager_releasepass" };

test("a resident follows a sheet that the office has refused", async () => {
  const phone = open(sheets);
  await pass(1000);
  await reachEnd();
  await pass(1000);
  expect(screen.getByText("到底了~")).toBeTruthy();

  // This has to stand before the press, which starts the request. After 40 seconds there is still
  // no progress to see, and the tap on the retry text brings it.
  phone.answer("releaseScrip/", { lost: true });
  fireEvent.press(screen.getAllByText(/洗衣机一台/)[0]);
  await pass(40_000);
  expect(screen.queryByText("处理进度")).toBeNull();
  await tap(/重/);
  await pass(100);
  expect(screen.getByText("物业拒绝，请先缴清搬运押金")).toBeTruthy();
  expect(screen.getByText("以旧换新")).toBeTruthy();
});

test("a sheet is applied for once, and stands in the list when the form has been left", async () => {
  const phone = open(sheets);
  await pass(1000);
  await tap("新增放行申请");
  await pass(1000);
  await tap("提交");
  await tap("离开日期");
  await tap("确定");
  await tap("提交");
  await type("请输入放行事由", "搬家");
  await tap("提交");
  await type(/请填写大件物品名称/, "书桌一张");
  // The three earlier taps on the button stop at the missing day, reason and goods, so this
  // failure meets the first request and gives the fourth toast.
  phone.answer("operation", { code: 500, msg: "内部错误" });
  await tap("提交");
  await pass(100);
  expect(toasts(phone)).toEqual([
    "请选择离开日期",
    "请填写放行事由",
    "请填写大件物品名称",
    "网络异常，请检查后重试！",
  ]);

  phone.answer("operation", { delay: 2000 });
  await tap("提交");
  await tap("提交");
  await pressBackKey();
  await pass(4000);
  const sent = sentTo(phone, "operation");
  // One is the request that failed with 500, the other the delayed one. The second tap came within
  // its two seconds and sent nothing.
  expect(sent).toHaveLength(2);
  expect(sent[1]).toEqual({
    xid: "xid-1001",
    unitId: "unit-7",
    roomCode: expect.any(String),
    releaseDateStamp: new Date().setHours(0, 0, 0, 0),
    reason: "搬家",
    items: "书桌一张",
    imgList: [],
    userIcon: expect.stringContaining("lin-xiao.png"),
  });
  expect(screen.getByText("放行物品：书桌一张")).toBeTruthy();
});

test("a sheet isn't for yesterday, also where its form has been open since then", async () => {
  const phone = open(sheets);
  await pass(1000);
  await tap("新增放行申请");
  await pass(1000);
  await tap("离开日期");
  await tap("确定");
  // A day in minutes, after which the day confirmed above is yesterday.
  phone.away(24 * 60);
  await tap("提交");
  expect(toasts(phone)).toEqual(["请选择离开日期"]);
});

test("steps read as what was done and why, the newest first; what the app doesn't know stays unnamed", () => {
  const opTime = "2024-05-31 09:05:00";
  const sheet = {
    id: 1,
    status: 7,
    log: [
      { fromUserName: "林晓", content: "备注", opTime },
      { opType: 2, content: "", opTime },
      { opType: 3, content: "太晚", opTime },
      { opType: 99, content: "已改期", opTime },
    ],
  } satisfies ReleaseSheetModel;
  // The entry without an `opType` reads as the application and drops its content. The empty
  // content of step 2 leaves no trailing comma, and step 99 shows its content alone.
  expect(sheetProgress(sheet).map(({ content }) => content)).toEqual([
    "已改期",
    "业主拒绝，太晚",
    "业主同意",
    "林晓发起申请",
  ]);
  // Status 7 has no entry in the model's table.
  expect(sheetStatus(sheet)).toBe("");
});
