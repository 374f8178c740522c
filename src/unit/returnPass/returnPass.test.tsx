/*
 * Drives the whole application form as a resident would, by labels and button texts, and checks
 * the notices, the fields and the requests sent to the host. The first test walks through all
 * three steps and their gaps, the second covers slow, failed and empty city lists, and the third
 * covers going back, a refused application and leaving. Each test opens its own form through
 * `openForm`; the steps inside a test build on one another and can't be reordered.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { choose } from "../../../test/forms";
import { open, pass, pressBackKey, sentTo, tap, toasts, turn, type } from "../../../test/kit";

type Phone = ReturnType<typeof open>;

/**
 * Months count from 0, so this is 6 May 2024 at 10:00 local time. The times in the sent
 * application are compared with it to the millisecond.
 */
const now = new Date(2024, 4, 6, 10);
beforeEach(() => jest.setSystemTime(now));

async function openForm(surroundings = {}): Promise<Phone> {
  const phone = open({ keyPage: "certificate", ...surroundings });
  await pass(500);
  // The text is on the screen more than once; the second match is the one to press.
  fireEvent.press(screen.getAllByText("个人申请")[1]);
  await pass(1000);
  return phone;
}

const goOn = async () => {
  await tap("下一步");
  await pass(400);
};

/**
 * The house has to come first: without one, the family row only answers with a notice.
 */
async function fillBasics(): Promise<void> {
  await choose("房屋", "锦绣花园3栋1201");
  await choose("来源地点", "确定");
  await choose("出发时间", "确定");
  await choose("返回时间", "确定");
  await choose("家庭成员", "赵玉兰");
}

test("somebody comes home: each step names its gaps, and one application with all three goes out", async () => {
  const phone = await openForm();
  const expected: string[] = [];
  // `toasts` gives every notice so far, so the whole history is compared. A press must bring
  // exactly one new notice, and an unexpected one in between fails the next check.
  const missing = async (text: string, button = "下一步") => {
    await tap(button);
    expected.push(text);
    expect(toasts(phone)).toEqual(expected);
  };
  // This notice comes from the row itself and not from the button, so it is added by hand and
  // checked along with the next gap.
  await tap("家庭成员");
  expected.push("请先选择房屋");
  await missing("请选择房屋");
  await choose("房屋", "锦绣花园3栋1201");
  await missing("请输入来源地");
  await choose("来源地点", "确定");
  await missing("请输入出发时间");
  await choose("出发时间", "确定");
  await missing("请输入返回时间");
  await choose("返回时间", "确定");
  await missing("请选择家庭成员");
  // Whoever leaves the sheet without a choice applies for the first one in it.
  await choose("家庭成员", "取消");
  screen.getByText("林建国");
  await choose("家庭成员", "赵玉兰");
  await goOn();

  await missing("请输入到达小区前中途停留的地点");
  await type("停留地点", "长沙南站");
  await missing("请输入起止时间");
  await choose("选择开始时间", "确定");
  await choose("选择结束时间", "确定");
  await tap("继续添加");
  // The first stop is complete, but the new one is empty. The check covers all stops, and a
  // missing place is named before a missing time.
  await missing("请输入到达小区前中途停留的地点");
  await tap("继续添加");
  // The second of two quick taps is on the stop that has moved up.
  const spot = { pageX: 340, pageY: 480 };
  await tap("删除", "02", spot);
  await tap("删除", "02", spot);
  // Three cards less one leaves two. If the second tap had counted, 02 would be gone as well and
  // the next deletion would find no card.
  expect(screen.queryByText("03")).toBeNull();
  await tap("删除", "02");
  expect(screen.queryByText("02")).toBeNull();
  // The last stop can't be deleted, so its text must still be there.
  await tap("删除");
  expect(screen.getByLabelText("停留地点").props.value).toBe("长沙南站");
  await goOn();

  await missing("请输入车牌号", "提交凭证");
  await type("车牌号", "粤B12345");
  await choose("是否驾驶车辆", "否");
  await missing("请输入车次号", "提交凭证");
  await type("交通工具（精确到车次）", "G1001");
  await missing("请输入上乘时间", "提交凭证");
  await tap("上乘时间");
  // Turning the hour makes the boarding time later than the one the dialog offers unturned, so the
  // leaving time confirmed below is refused.
  turn("时");
  await tap("确定");
  await missing("请输入上乘站点", "提交凭证");
  await type("上乘站点", "北京西");
  await choose("下乘时间", "确定");
  expected.push("下乘时间必须晚于上乘时间");
  // The refused time wasn't kept, so it still counts as missing.
  await missing("请输入下乘时间", "提交凭证");
  // Both ends now get the same moment, 10:00 and 10:00, which is accepted.
  await choose("上乘时间", "确定");
  await choose("下乘时间", "确定");
  await missing("请输入下乘站点", "提交凭证");
  await type("下乘站点", "深圳北");
  expect(sentTo(phone, "pass-voucher/add")).toEqual([]);

  phone.answer("pass-voucher/add", { delay: 3000 });
  await tap("提交凭证");
  await pass(1000);
  // The first request is still waiting for its answer of 3000 ms, so this tap must not send a
  // second application.
  await tap("提交凭证");
  await pass(5000);
  // The plate typed earlier is not among the fields, since the final answer was public transport.
  expect(sentTo(phone, "pass-voucher/add")).toEqual([
    {
      houseName: "锦绣花园3栋1201",
      unitId: "unit-7",
      buildingCode: "building-3栋",
      roomNo: "1201",
      roomCode: expect.any(String),
      passType: "2",
      applyType: "1",
      reason: "",
      destination: "北京市-北京市",
      remark: "",
      proveImg: "",
      familyMemberId: expect.any(String),
      outTime: now.getTime(),
      entryTime: now.getTime(),
      name: "赵玉兰",
      sex: "1",
      telephone: "13800001006",
      imgUrl: "",
      createBy: "user-1001",
      stayPlaceList: [{ stayPlace: "长沙南站", beginTime: now.getTime(), endTime: now.getTime() }],
      publicTrafficList: [
        {
          trafficNumber: "G1001",
          intoTime: now.getTime(),
          intoSite: "北京西",
          outTime: now.getTime(),
          outSite: "深圳北",
        },
      ],
    },
  ]);
  expect(toasts(phone).at(-1)).toBe("添加成功");
  screen.getByText("出入登记");
  screen.getByText(/赵玉兰/);
});

test("a city belongs to the province that is shown, however late the answers come", async () => {
  const phone = await openForm();
  const city = () => screen.getByLabelText("城市").props.accessibilityValue.text;
  // Holds back the cities of the first province. Those of the provinces turned to afterwards come
  // sooner.
  phone.answer("getCityByProvinceCode", { delay: 3000 });
  await tap("来源地点");
  // With the cities still on their way, confirming does nothing and the province wheel stays open.
  await tap("确定");
  screen.getByLabelText("省份");
  turn("省份");
  turn("省份");
  await pass(500);
  turn("城市");
  expect(city()).toBe("唐山市");
  // By now the late answer for the first province has come, and it must not replace the cities
  // shown.
  await pass(3000);
  expect(city()).toBe("唐山市");
  await tap("确定");
  screen.getByText("河北省-唐山市");

  phone.answer("getCityByProvinceCode", { code: "500", msg: "系统繁忙" });
  await tap("来源地点");
  await pass(500);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  await tap("加载失败，点击重试");
  await pass(500);
  expect(city()).toBe("北京市");
  // Cancelling keeps the place chosen before.
  await tap("取消");
  screen.getByText("河北省-唐山市");

  // An empty list leaves the province name alone, with no dash.
  phone.answer("getCityByProvinceCode", { data: [] });
  await choose("来源地点", "确定");
  screen.getByText("北京市");
});

test("nothing is lost by going back, by a refusal or by a second thought; a quick second tap counts once", async () => {
  const phone = await openForm({ prepare: ({ host }: Phone) => host.account.setHousing("several") });
  await fillBasics();
  await choose("房屋", "锦绣花园8栋302");
  // Another house clears the family member, who belonged to the first.
  expect(screen.queryByText("赵玉兰")).toBeNull();
  await tap("家庭成员");
  await pass(500);
  expect(toasts(phone)).toEqual(["该房屋下已有凭证，无法再次申请！"]);
  // Goes back to the first house, as the second already has a pass.
  await fillBasics();
  await goOn();
  await type("停留地点", "长沙南站");
  await choose("选择开始时间", "确定");
  await choose("选择结束时间", "确定");
  await tap("上一步");
  await pass(400);
  await tap("下一步");
  // If this second tap counted, the form would be past the stops and the field read below would be
  // missing.
  await tap("下一步");
  await pass(400);
  expect(screen.getByLabelText("停留地点").props.value).toBe("长沙南站");
  await goOn();
  await type("车牌号", "粤B12345");

  phone.answer("pass-voucher/add", { code: "500", msg: "系统繁忙" });
  await tap("提交凭证");
  await pass(500);
  expect(toasts(phone).at(-1)).toBe("系统繁忙");
  // The back key asks first; cancelling stays on the step with the plate intact. Confirming after
  // 返回 leaves it.
  await pressBackKey();
  await tap("取消");
  expect(screen.getByLabelText("车牌号").props.value).toBe("粤B12345");
  await tap("返回");
  await tap("确定");
  await pass(500);
  expect(screen.queryByLabelText("车牌号")).toBeNull();
});
