/*
 * Fills in four kinds of order forms on a simulated phone, sends each one and counts what the
 * simulated estate then holds. The `forms` table tells how to reach a form, fill it in, change it
 * and read its records, so the same tests run over all of them. `begin` opens and fills a form and
 * hands back a `submit` that can be pressed again and again. Between the presses the tests make
 * the simulator lose a request or its answer.
 */
import type { EstateState } from "../../../simulator/estate/state";
import { housings } from "../../../simulator/host/houses";
import type { Simulator } from "../../../simulator/Simulator";
import { askForPhoto, choose } from "../../../test/forms";
import { open, pass, sentTo, shows, tap, tapOnHost, toasts, turn, type } from "../../../test/kit";

type Phone = ReturnType<typeof open>;

interface Form {
  keyPage: string;
  add: string;
  path: string;
  fill(phone: Phone): Promise<void>;
  /** Changes what the list doesn't tell, to something that can then be found in the record. */
  change(phone: Phone): Promise<void>;
  /**
   * Must turn up in the JSON of the newest record after `change`, and not before it.
   */
  changed: string;
  /**
   * Sets up the simulator before the page opens.
   */
  prepare?(phone: Simulator): void;
  /** Agrees to what is asked after the press. */
  agree?: string;
  /** The newest first. */
  filed(estate: EstateState): object[];
}

/**
 * Picks from the album by the name that the host shows for the picture.
 */
async function addPhoto(phone: Phone, what: string): Promise<void> {
  await askForPhoto("相册");
  await tapOnHost(phone, what);
  // Where the form takes several.
  if (phone.host.page) await tapOnHost(phone, "完成");
}

const forms: Record<string, Form> = {
  complaint: {
    keyPage: "kfunction_manager_complaint",
    add: "新增投诉",
    path: "service/add",
    // Adds no photo, so that `change` can add the first.
    async fill() {
      await choose("投诉类型", "停车秩序");
      // As the resident has written before.
      await type(/请描述投诉内容/, "消防通道上总停着一辆白色轿车。");
    },
    change: phone => addPhoto(phone, "楼道的自行车"),
    changed: "hallway.png",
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
      await tap("结束时间");
      // The start stays as the wheels offer it, so the end has to move on to come after it. With
      // the clock at the 20th, the day wheel has later days left.
      turn("日");
      await tap("确定");
      await addPhoto(phone, "坏了的路灯");
    },
    // Swaps the photo that `fill` has added, so the new record names another file.
    async change(phone) {
      await tap("删除照片1");
      await addPhoto(phone, "自拍");
    },
    changed: "lin-xiao.png",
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
    change: phone => addPhoto(phone, "旧沙发"),
    changed: "sofa.png",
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
    // Writes another reason in the same field: a record of the first try still says "搬家".
    change: () => type("请输入放行事由（必填）", "以旧换新"),
    changed: "以旧换新",
    agree: "确定",
    filed: ({ releaseStrips }) => releaseStrips.all,
  },
};

// On the last day of a month the wheel has no later one.
beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 10)));

/** Fills in a form, and gives what sends it. */
async function begin({ keyPage, prepare, add, fill, agree }: Form) {
  // `prepare` has to reach the simulator here, since the page may ask the host for houses as soon
  // as it opens.
  const phone = open({ keyPage, prepare });
  await pass(1000);
  await tap(add);
  await pass(1000);
  await fill(phone);
  // One whole press of the button, with the question after it if the form asks one. The 35 seconds
  // give a lost request the time to be reported, which the toasts in the first test depend on.
  const submit = async () => {
    await tap("提交");
    if (agree) await tap(agree);
    await pass(35_000);
  };
  return { phone, submit };
}

/** The host tells the code of the house as a number, and the office as a text. */
const numberedHouse = {
  // Spreads a known house and replaces only `rid` by a number, so a row would not be recognised by
  // a strict comparison with the office's text.
  prepare: (phone: Simulator) =>
    phone.answer("NetworkManager.fecthRoomList", { result: [{ ...housings.owner[0], rid: 1201 }] }),
};

test.each([
  ...Object.entries(forms),
  ["complaint from a numbered house", { ...forms.complaint, ...numberedHouse }] as const,
])("a %s whose answer gets lost is filed once", async (_, form) => {
  const { path, filed } = form;
  const { phone, submit } = await begin(form);
  // Counted before the first press, as the estate may hold records already; only the difference
  // matters.
  const before = filed(phone.estate).length;
  // Three presses: the request gets lost, then only its answer, then nothing is set to go wrong.
  for (const lost of [true, "answer", undefined] as const) {
    if (lost) phone.answer(path, { lost });
    await submit();
  }
  // Only the first two toasts are compared, one for each lost try; what the third press shows is
  // left open.
  expect(toasts(phone).slice(0, 2)).toEqual(Array(2).fill("网络异常，请检查后重试！"));
  // Two requests, one record: the first never got filed, the second was filed though its answer
  // was lost, and the third press finds that row in the list and sends nothing.
  expect([sentTo(phone, path).length, filed(phone.estate).length - before]).toEqual([2, 1]);
  // The button is gone once the form has closed, so finding the earlier row must count as success.
  expect(shows("提交")).toBe(false);
});

/**
 * Lays a text change over the visitor's photo change, so both kinds are tried on that form.
 */
const reason = { change: () => type(/填写来访事由/, "送家具"), changed: "送家具" };

test.each([...Object.entries(forms), ["visitor's reason", { ...forms.visitor, ...reason }] as const])(
  "a %s that was changed after a lost answer is filed anew",
  async (_, form) => {
    const { path, filed, change, changed } = form;
    const { phone, submit } = await begin(form);
    phone.answer(path, { lost: "answer" });
    await submit();
    // Shows that the newest record is still the one from before the change; without this the last
    // check could pass for the wrong reason.
    expect(JSON.stringify(filed(phone.estate)[0])).not.toContain(changed);
    await change(phone);
    // The content now differs from what was tried, so the row already in the list must not pass
    // for this one.
    await submit();
    expect(JSON.stringify(filed(phone.estate)[0])).toContain(changed);
    expect(shows("提交")).toBe(false);
  },
);

test("a strip is filed once though the host says that the request has failed", async () => {
  const { phone, submit } = await begin(forms.strip);
  const { NetworkManager } = phone.host.modules;
  // Kept to be put back before the second press.
  const { request } = NetworkManager;
  const before = phone.estate.releaseStrips.all.length;
  // The connection broke after the server had done its part.
  NetworkManager.request = (asked, answer) =>
    request(asked, () => answer(JSON.stringify({ code: "-1", desc: "网络连接失败" })));
  await tap("提交");
  await tap("确定");
  // A short wait is enough here, because the host does answer, if only with a failure.
  await pass(100);
  // From here the host tells the truth again, so the second press can reload the list and find the
  // strip there.
  NetworkManager.request = request;
  await submit();
  expect(toasts(phone)).toContain("网络连接失败");
  // The strip was filed at the first press, so the second must add none.
  expect(phone.estate.releaseStrips.all.length - before).toBe(1);
});
