/*
 * Walks through the adding of remotes as a resident would, by taps and typed names, against a
 * simulated phone, home and repeater. One group starts at the home and goes through all the steps,
 * including refused and lost answers; the other opens the matching page directly and plays the
 * presses of the handheld remote. What counts is what the resident sees, the toasts, and the
 * remotes that the simulated home has registered in the end.
 */
import { screen } from "@testing-library/react-native";
import { ROOM } from "../../../../simulator/estate/home/people";
import { callsOf, open, pass, pressBackKey, tap, tapSlowly, toasts, type } from "../../../../test/kit";
import { FeebiDeviceBean } from "../../base/devices/FeebiDeviceBean";
import { DeviceType } from "../../base/FeebiConstants";

/**
 * The placeholder by which the name field is found.
 */
const NAME = "请输入（最多10个字）";
/**
 * The same words as in askForSecondTry of the matching page; the two have to be changed together.
 */
const AGAIN = "请再点一次“匹配”按钮";

type Os = "android" | "ios";

/** From the home to the types of remotes that its repeater in the living room can get. */
async function openTypes(os: Os) {
  // Leaves the phone at the choice of a type. Each step gets a second to load before the next tap
  // looks for its text.
  const phone = open({ keyPage: "feebismartHome", phone: { os } });
  await pass(3000);
  for (const step of ["设置", "设备管理", "编辑客厅红外转发器", "新增＋"]) {
    await tap(step);
    await pass(1000);
  }
  // A function, so that a test sees the register as it is at that moment.
  const remotes = () => phone.estate.gatewayHomes.register(ROOM).remotes;
  return { phone, remotes };
}

const choose = async (kind: string) => {
  await tap(kind);
  await tap("下一步");
  await pass(1000);
};

/**
 * Fills in the name that is asked for once a remote has been matched or is to be learned, and
 * confirms it.
 */
const give = async (name: string) => {
  await type(NAME, name);
  await tap("确 定");
  await pass(1000);
};

// `end` is the screen on which the steps close: the list of devices on Android, the repeater's own
// page on iOS.
test.each<[Os, end: string]>([
  ["android", "设备管理"],
  ["ios", "修改设备信息"],
])("on %s all kinds of remotes are added under a repeater, and the steps close", async (os, end) => {
  const { phone, remotes } = await openTypes(os);
  // Nothing is chosen yet, so this has to bring the toast and leave the page where it is.
  await tap("下一步");
  expect(toasts(phone)).toEqual(["请选择类型"]);

  const before = remotes().length;
  for (const kind of ["电视", "空调", "机顶盒", "自定义"]) {
    // The television comes first and finds the types already open. For the later kinds the way
    // back to them depends on the system: on Android the repeater has to be opened again from the
    // list.
    if (kind !== "电视") {
      if (os === "android") await tap("编辑客厅红外转发器");
      await pass(1000);
      await tap("新增＋");
      await pass(1000);
    }
    await choose(kind);
    // The set-top box is learned by hand, the custom remote skips matching anyway, and the
    // television and the air conditioner are matched by a press.
    if (kind === "机顶盒") await tap("手动学习 >");
    else if (kind !== "自定义") {
      await tap("一键匹配");
      await pass(500);
      phone.estate.repeaters.press();
      await pass(1000);
      await tap("保存");
    }
    await pass(500);
    await give(`新${kind}`);
    // These two were not matched, so their page of keys is still open after the naming and has to
    // be finished.
    if (kind === "机顶盒" || kind === "自定义") await tap("完成");
    await pass(2000);
    for (const text of [end, `新${kind}`]) expect(screen.getByText(text)).toBeTruthy();
  }
  // Compares just the remotes added here, in the order of adding. The last number is 0 for the
  // matched ones and 1 for those learned by hand.
  expect(
    remotes()
      .slice(before)
      .map(({ deviceName, deviceType, learnType }) => [deviceName, deviceType, learnType]),
  ).toEqual([
    ["新电视", DeviceType.IR_TV, 0],
    ["新空调", DeviceType.IR_AIR, 0],
    ["新机顶盒", DeviceType.IR_STB, 1],
    ["新自定义", DeviceType.IR_CUSTOM, 1],
  ]);
});

// The steps write type and name into the device they were given. This makes sure that the second
// pass doesn't reach the remote saved in the first.
test("a remote that was saved stays as it is when the resident goes back and adds another", async () => {
  const { remotes } = await openTypes("android");
  await choose("电视");
  await tap("手动学习 >");
  await pass(1000);
  await give("老电视");
  // The fallback to an empty object keeps the destructuring from throwing when nothing was
  // registered; the comparison at the end then fails instead.
  const { id } = remotes().at(-1) ?? {};
  await pressBackKey();
  await pressBackKey();
  await choose("机顶盒");
  await tap("手动学习 >");
  await pass(1000);
  await give("机顶盒子");
  expect(remotes().slice(-2)).toMatchObject([
    { id, deviceName: "老电视", deviceType: DeviceType.IR_TV },
    { deviceName: "机顶盒子", deviceType: DeviceType.IR_STB },
  ]);
});

// Covers both ways of adding: the custom remote reaches its page straight from the choice of type,
// the television by way of the matching page.
test.each(["电视", "自定义"])("a new remote (%s) that is refused leads back to its repeater", async kind => {
  const { phone } = await openTypes("android");
  phone.answer("device/infrared/add", { code: "500", msg: "系统忙" });
  await choose(kind);
  if (kind !== "自定义") await tap("手动学习 >");
  await pass(1000);
  await give("新遥控器");
  expect(toasts(phone)).toEqual(["系统忙"]);
  expect(screen.getByText("修改设备信息")).toBeTruthy();
  // Being back at the repeater isn't enough: the choice of types must not be on the screen any
  // more.
  expect(screen.queryByText("选择类型")).toBeNull();
});

test("a new remote whose answer was lost stands under its repeater", async () => {
  const { phone } = await openTypes("android");
  // Just the answer is lost, not the request, so the home has the remote although the phone was
  // never told.
  phone.answer("device/infrared/add", { lost: "answer" });
  await choose("电视");
  await tap("手动学习 >");
  await pass(1000);
  await give("卧室电视");
  // Long enough for the phone to give up waiting and look at the repeater's remotes again.
  await pass(31_000);
  expect(screen.getByText("修改设备信息")).toBeTruthy();
  expect(screen.getByText("卧室电视")).toBeTruthy();
});

test("after a deletion whose answer was lost the phone isn't blocked while the lists load anew", async () => {
  const phone = open({ keyPage: "feebismartHome" });
  await pass(3000);
  await tapSlowly("设置", "设备管理", "编辑客厅红外转发器", "客厅电视", "更多", "删除遥控");
  phone.answer("infrared/del", { lost: true });
  // Holds the lists back so that they are still loading after the deletion has been given up. The
  // phone must not stay blocked for them.
  phone.answer("device/infrareds", { delay: 20_000 });
  await tap("确定");
  expect(phone.host.loading).toBe("blocking");
  await pass(31_000);
  expect(phone.host.loading).toBe("open");
});

test("a host that tells the server's refusal as its own error has an unknown repeater registered, too", async () => {
  const { phone, remotes } = await openTypes("android");
  await choose("电视");
  await tap("手动学习 >");
  await pass(1000);
  // The refusal comes as an error of the host instead of a server's answer with that code. It must
  // lead to the same steps: register the repeater, then add the remote.
  phone.answer("NetworkManager.request", { error: { code: 432, desc: "红外转发器未登记" } });
  await give("卧室电视");
  // The refusal itself isn't told; the resident hears of the success alone.
  expect(toasts(phone)).toEqual(["添加成功"]);
  expect(remotes().map(({ deviceName }) => deviceName)).toContain("卧室电视");
});

/** One-key matching of a remote under the resident's repeater. */
async function openMatching(deviceType: number, deviceName: string, os: Os = "android") {
  const device = Object.assign(new FeebiDeviceBean(), { deviceType, deviceName });
  const phone = open({
    route: "AddIrMatchingPage",
    params: { device },
    phone: { os },
    // The device is already in the params. Its repeater's id is filled in on the same object,
    // because it comes from the simulated home.
    prepare({ estate }) {
      const devices = estate.gatewayHomes.gatewayIn(ROOM)?.devices ?? [];
      device.puid = devices.find(({ deviceName }) => deviceName === "客厅红外转发器")?.uId;
    },
  });
  await pass(1000);
  // One whole try: tap, half a second for the request to go out, the press, half a second for the
  // answer.
  const handheld = async (press: "received" | "unknown" | "silent") => {
    await tap("一键匹配");
    await pass(500);
    phone.estate.repeaters.press(press);
    await pass(500);
  };
  return { phone, handheld };
}

// Four tries in a row: the silent one brings its own toast, the first unknown code the request for
// a second try, and the two after that the dialog. The padded name has to appear trimmed in the
// instruction.
test("a television that isn't recognised is tried again, and then learned by hand", async () => {
  const { phone, handheld } = await openMatching(DeviceType.IR_TV, "电视   ");
  expect(screen.getByText(/请按下电视遥控器上的开机电源键/)).toBeTruthy();
  await handheld("silent");
  await handheld("unknown");
  expect(toasts(phone)).toEqual(["没有收到红外数据", AGAIN]);
  await handheld("unknown");
  await tap("明白了");
  await handheld("unknown");
  expect(screen.getByText(/^1、可选择再次尝试匹配或改用手动学习方式 2、/)).toBeTruthy();
  // Nothing was recognised, so no remote's page with its name field may have opened.
  expect(phone.view.queryByText(NAME)).toBeNull();
  // The countdown of a try that was answered ends without another word.
  await pass(30_000);
  expect(toasts(phone)).toHaveLength(2);
});

test("an answer counts for its own try alone, and only the first wait that was in vain is told", async () => {
  const { phone } = await openMatching(DeviceType.IR_STB, "机顶盒");
  await tap("一键匹配");
  await pass(3000);
  expect(screen.getByText("22s")).toBeTruthy();
  await tap("取消");
  await tap("一键匹配");
  await pass(500);
  // This press answers the request of the cancelled try. Nothing is told, and the second try
  // counts on: one second after its start it shows 24.
  phone.estate.repeaters.press("silent");
  await pass(500);
  expect(screen.getByText("24s")).toBeTruthy();
  expect(toasts(phone)).toEqual([]);
  // Now the second request is answered, and its outcome is told.
  phone.estate.repeaters.press("silent");
  await pass(500);
  expect(toasts(phone)).toEqual(["没有收到红外数据"]);

  // Two waits in vain. After 24 seconds the overlay shows 1, a second later it is gone. Both end
  // the same way, but the request to try again appears once.
  for (const _ of [1, 2]) {
    await tap("一键匹配");
    await pass(24_000);
    expect(screen.getByText("1s")).toBeTruthy();
    await pass(1000);
    expect(screen.queryByText("取消")).toBeNull();
  }
  expect(toasts(phone)).toEqual(["没有收到红外数据", AGAIN]);
});

// The refusal stops the countdown, too. Otherwise the request for a second try would follow 25
// seconds after the tap.
test("a refused try ends at once, and nothing more is said of it", async () => {
  const { phone } = await openMatching(DeviceType.IR_TV, "电视   ");
  phone.answer("DevovuVazaroz.request 735", { code: "500", msg: "设备忙" });
  await tap("一键匹配");
  await pass(1000);
  expect(screen.queryByText("取消")).toBeNull();
  await pass(30_000);
  expect(toasts(phone)).toEqual(["设备忙"]);
});

test("an air conditioner can't be learned by hand", async () => {
  const onAndroid = await openMatching(DeviceType.IR_AIR, "空调   ");
  expect(screen.queryByText("手动学习 >")).toBeNull();
  // The first unknown code leads straight to the dialog on Android, with neither a second try nor
  // a button for learning.
  await onAndroid.handheld("unknown");
  expect(screen.getByText(/^1、可选择再次尝试匹配 2、/)).toBeTruthy();
  expect(screen.queryByText("手动学习")).toBeNull();
  // The device type goes out as a string, not as a number.
  expect(callsOf(onAndroid.phone, "DevovuVazaroz.request").at(-1)).toMatchObject([
    { requestId: "735", parameters: { deviceType: "1" } },
  ]);
  // Takes the first phone away, so that the queries below don't find its screen.
  onAndroid.phone.view.unmount();

  const onIPhone = await openMatching(DeviceType.IR_AIR, "空调   ", "ios");
  await onIPhone.handheld("unknown");
  // On iOS the same press brings a toast in place of the dialog.
  expect(toasts(onIPhone.phone)).toEqual(["红外码组匹配错误"]);
});
