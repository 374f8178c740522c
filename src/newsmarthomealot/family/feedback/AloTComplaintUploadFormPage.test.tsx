/*
 * Checks the feedback form from its field rules up to whole visits. The table tests at the top
 * call `allowedText` and `faultIn` directly; the others open the page, type and tap, and read the
 * screen, the toasts and the requests. Visits share one phone through `openOn`, so whatever one of
 * them stored is what the next one finds.
 */
import { screen } from "@testing-library/react-native";
import { open, openOn, pass, pressBackKey, sentTo, tap, toasts, type } from "../../../../test/kit";
import { allowedText, faultIn, type TextField } from "./fieldRules";

const form = { route: "AloTComplaintUploadFormPage" } as const;

test.each<[TextField, string, string]>([
  ["complaintContent", "灯不亮😀，\n请看“日志”…", "灯不亮，\n请看“日志”…"],
  ["contactName", "周\t敏\n 女士", "周敏 女士"],
  ["contactEmail", "zhou min+1@mail.test", "zhoumin1@mail.test"],
  ["contactPhone", "138 0013-8000转", "1380013-8000"],
])("%s keeps what may stand in it", (field, typed, kept) => {
  // The emoji is a surrogate pair, and both of its halves lie outside the permitted ranges, so
  // nothing of it is left behind.
  expect(allowedText(field, typed)).toBe(kept);
});

test.each([
  [{ complaintContent: " \n" }, "意见内容不能为空，请修改后再次提交"],
  [{ contactEmail: "zhoumin.test" }, "您填写的联系邮箱格式有误，请修改后再次提交"],
  [{ contactPhone: "1380013800" }, "你填写的联系电话格式有误，请修改后再次提交"],
  [{ contactPhone: "138-0013800" }, "你填写的联系电话格式有误，请修改后再次提交"],
  [{ contactEmail: "zhou.min@mail.test", contactPhone: "13800138000" }, undefined],
])("a form with %j", (part, fault) => {
  // Empty contacts pass, so a fault can only come from the part that the row puts in.
  const filled = { complaintContent: "好", contactName: "", contactEmail: "", contactPhone: "" };
  expect(faultIn({ ...filled, ...part })).toBe(fault);
});

test("an opinion is kept until it has been sent, and refused ones stay", async () => {
  const phone = open(form);
  await pass(500);
  await type("请在这里填写反馈意见", "窗帘关不严");
  await type("称呼", "  ");
  await tap("4星");
  await tap("严重缺陷");
  await pressBackKey();
  await pass(500);

  openOn(phone, form);
  await pass(500);
  expect(screen.getByText("5/500")).toBeTruthy();
  phone.answer("addFeedBack", { code: "500", msg: "" });
  await tap("提交");
  await pass(500);
  expect(toasts(phone)).toEqual(["服务繁忙，请稍后重试"]);
  await tap("提交");
  await pass(500);
  // The name was two spaces and the other contacts were empty, so none of them is sent. The second
  // kind gives type 2.
  expect(sentTo(phone, "addFeedBack")[1]).toEqual({
    userId: "aiot-1001",
    content: "窗帘关不严",
    type: 2,
    satisfaction: 4,
  });
  expect(screen.getByText("提交成功")).toBeTruthy();
  await pass(3500);
  expect(screen.queryByText("提交成功")).toBeNull();

  openOn(phone, form);
  await pass(500);
  expect(screen.getByText("0/500")).toBeTruthy();
});

test.each([
  ["another user of the phone", { userId: "somebody-else" }, null],
  ["an earlier version", {}, "只给物业看"],
])("a form that %s has left", async (_, owner, content) => {
  const saved = JSON.stringify({ complaintContent: "只给物业看", ...owner });
  open({ ...form, prepare: ({ storage }) => storage.values.set("AloTComplaintUploadForm", saved) });
  await pass(500);
  // An empty field becomes null here. A saved form without a `userId` counts as the reader's own,
  // one with another id is ignored.
  expect(screen.getByLabelText("意见内容").props.value || null).toBe(content);
});

test.each([
  ["200", "0/500"],
  ["500", "5/500"],
])("an opinion whose writer doesn't wait for the answer %s isn't sent twice", async (code, counter) => {
  const phone = open(form);
  await pass(500);
  await type("请在这里填写反馈意见", "窗帘关不严");
  phone.answer("addFeedBack", { code, msg: "繁忙", delay: 2000 });
  await tap("提交");
  phone.view.unmount();
  openOn(phone, form);
  await pass(500);
  // Sending has removed the stored copy, and closing during the request wrote none. This second
  // visit then saves an empty form, which a refusal after two seconds replaces with the opinion.
  expect(screen.getByText("0/500")).toBeTruthy();
  phone.view.unmount();
  await pass(3000);
  expect(toasts(phone)).toEqual(code === "200" ? [] : ["繁忙"]);
  openOn(phone, form);
  await pass(500);
  expect(screen.getByText(counter)).toBeTruthy();
});

test("a form that opens from a rating or from a log entry begins with it; an unsent opinion follows", async () => {
  const code = "日志唯一编码：A7";
  const phone = open({ ...form, params: { satisfaction: 2, snapshotTaskId: code } });
  await pass(500);
  expect(screen.getByText("评价：不满意")).toBeTruthy();
  expect(screen.getByDisplayValue(code)).toBeTruthy();
  await type("意见内容", "灯没亮");
  phone.view.unmount();
  // The first turn puts the code ahead of the kept text and saves both on closing. The second
  // finds the code already there and mustn't add it again.
  for (const _ of [1, 2]) {
    const { view } = openOn(phone, { ...form, params: { snapshotTaskId: code } });
    await pass(500);
    expect(screen.getByDisplayValue(`${code}\n灯没亮`)).toBeTruthy();
    view.unmount();
    // Nothing is written after another rating.
    openOn(phone, { ...form, params: { satisfaction: 1 } }).view.unmount();
  }
});
