import type { EstateState } from "../../../simulator/estate/state";
import { askForPhoto, choose } from "../../../test/forms";
import { open, pass, sentTo, shows, tap, tapOnHost, toasts, type } from "../../../test/kit";

type Phone = ReturnType<typeof open>;

interface Form {
  keyPage: string;
  add: string;
  path: string;
  fill(phone: Phone): Promise<void>;
  /** Agrees to what is asked after the press. */
  agree?: string;
  filed(estate: EstateState): object[];
}

const forms: Record<string, Form> = {
  complaint: {
    keyPage: "kfunction_manager_complaint",
    add: "新增投诉",
    path: "service/add",
    async fill() {
      await choose("投诉类型", "停车秩序");
      // As the resident has written before.
      await type(/请描述投诉内容/, "消防通道上总停着一辆白色轿车。");
    },
    filed: ({ serviceOrders }) => serviceOrders.all,
  },
  visitor: {
    keyPage: "kfunction_manager_visitorregistration",
    add: "添加访客",
    path: "visitor/add",
    async fill(phone) {
      await type("访客姓名", "周小满");
      await type("手机号码", "13900002009");
      await choose("开始时间", "确定");
      await choose("结束时间", "确定");
      await askForPhoto("相册");
      await tapOnHost(phone, "自拍");
    },
    filed: ({ visitors }) => visitors,
  },
  sheet: {
    keyPage: "kfunction_manager_releasepass",
    add: "新增放行申请",
    path: "releaseScrip/operation",
    async fill() {
      await choose("离开日期", "确定");
      await type("请输入放行事由", "搬家");
      await type(/请填写大件物品名称/, "书桌一张");
    },
    filed: ({ releaseSheets }) => releaseSheets.all,
  },
  strip: {
    keyPage: "releaseStripList",
    add: "申请放行条",
    path: "releasescrip/add",
    async fill() {
      await type("请输入放行事由（必填）", "搬家");
      await type(/请输入放行物品名称/, "书桌一张");
    },
    agree: "确定",
    filed: ({ releaseStrips }) => releaseStrips.all,
  },
};

test.each(Object.entries(forms))("a %s whose answer gets lost is filed once", async (_, form) => {
  const { keyPage, add, path, fill, agree, filed } = form;
  const phone = open({ keyPage });
  await pass(1000);
  const before = filed(phone.estate).length;
  await tap(add);
  await pass(1000);
  await fill(phone);
  for (const lost of [true, "answer", undefined] as const) {
    if (lost) phone.answer(path, { lost });
    await tap("提交");
    if (agree) await tap(agree);
    await pass(35_000);
  }
  expect(toasts(phone).slice(0, 2)).toEqual(Array(2).fill("网络异常，请检查后重试！"));
  expect([sentTo(phone, path).length, filed(phone.estate).length - before]).toEqual([2, 1]);
  expect(shows("提交")).toBe(false);
});
