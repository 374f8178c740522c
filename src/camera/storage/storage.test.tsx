import { screen } from "@testing-library/react-native";
import { Path } from "react-native-svg";
import { askedSdk, open, pass, show, tap, toasts } from "../../../test/kit";
import type { NativeSdkModule } from "../../host/NativeSdk";
import { XMRequestCode } from "../../host/XMRequestCode";
import { askCamera } from "../askCamera";
import { storageShares } from "./storageShares";
import { XMStorageRingChart } from "./XMStorageRingChart";

async function atStorage(sn: string) {
  const phone = open({ route: "XMStorageManage", params: { sn } });
  await pass(2000);
  return { phone, camera: phone.estate.cameras.find(sn)! };
}

test("the choice for a full card goes to the camera with each 确定", async () => {
  const { phone, camera } = await atStorage("c5d20a17");
  screen.getByText("29.72G");
  await tap("录像满时");
  await tap("停止录像");
  await tap("取消");
  screen.getByText("循环录像");
  for (const _ of [1, 2]) {
    await tap("录像满时");
    await tap("确定");
    await pass(1000);
    screen.getByText("停止录像");
  }
  expect(camera.recordStyle).toBe("1");
  expect(askedSdk(phone, "CameraXMManager", XMRequestCode.CHANGE_RECORD_STYLE)).toEqual(
    Array(2).fill({ sn: "c5d20a17", recordStyle: "1" }),
  );
});

test.each([{ error: { desc: "设备忙" } }, { lost: "answer" } as const])(
  "what a full card does is what the camera says, also after a choice that failed (%j)",
  async order => {
    const { phone, camera } = await atStorage("c5d20a17");
    phone.answer(`CameraXMManager.request ${XMRequestCode.CHANGE_RECORD_STYLE}`, { ...order, times: 1 });
    await tap("录像满时");
    await tap("停止录像");
    await tap("确定");
    await pass(32_000);
    expect(camera.recordStyle).toBe("lost" in order ? "1" : "0");
    screen.getByText(["循环录像", "停止录像"][Number(camera.recordStyle)]);
  },
);

test("a choice isn't undone by what was asked after the one before had failed", async () => {
  const { phone } = await atStorage("c5d20a17");
  const request = "CameraXMManager.request";
  phone.answer(`${request} ${XMRequestCode.CHANGE_RECORD_STYLE}`, { error: { desc: "设备忙" } });
  phone.answer(`${request} ${XMRequestCode.GET_STORAGE_CONFIG}`, {
    result: { recordStyle: "0" },
    delay: 3000,
  });
  for (const _ of [1, 2]) {
    await tap("录像满时");
    await tap("停止录像");
    await tap("确定");
    await pass(1000);
  }
  await pass(3000);
  screen.getByText("停止录像");
});

test("formatting asks first and then shows the empty card", async () => {
  const { phone, camera } = await atStorage("c5d20a17");
  await tap("格式化");
  await tap("取消");
  await pass(3000);
  expect(camera.card?.free).toBe(11.32);
  await tap("格式化");
  await tap("确定");
  await pass(4000);
  expect(toasts(phone)).toEqual(["格式化成功"]);
  expect(screen.getAllByText("29.72G")).toHaveLength(2);
});

test("a formatting without an answer keeps nobody on the screen, which shows at last what it did", async () => {
  const { phone } = await atStorage("c5d20a17");
  phone.answer(`CameraXMManager.request ${XMRequestCode.FORMAT_STORAGE}`, { lost: "answer" });
  await tap("格式化");
  await tap("确定");
  expect(phone.host.loading).toBe("open");
  await pass(602_000);
  expect(screen.getAllByText("29.72G")).toHaveLength(2);
});

test("a large card may take minutes to format, and the camera may end it without a word", async () => {
  const slow: NativeSdkModule = {
    request: (_, answer) => void setTimeout(() => answer(null, ""), 180_000),
  };
  const formatted = askCamera(slow, XMRequestCode.FORMAT_STORAGE);
  await pass(180_000);
  expect((await formatted).ok).toBe(true);
});

test("a camera out of reach says so and is asked again", async () => {
  const { phone, camera } = await atStorage("c5d20a19");
  expect(toasts(phone)).toEqual(["设备不在线"]);
  expect([screen.getAllByText("--").length, screen.queryAllByText(/0.00K|循环录像/)]).toEqual([5, []]);
  expect(screen.UNSAFE_queryAllByType(Path)).toEqual([]);
  // Nobody chooses anew what they can't see.
  await tap("录像满时");
  expect(screen.queryByText("确定")).toBeNull();
  camera.reach = "prompt";
  await tap("重试");
  await pass(1000);
  expect(screen.queryByText("--")).toBeNull();
});

test.each([
  ["30", "10", "10", "75.00%", "25.00%"],
  ["30", "10", "0", "99.999%", "0.001%"],
  ["30", "10", "40", "0.00%", "100.00%"],
  ["30", "10", "41", "0.00%", "100.00%"],
  ["0", "0", "5", "0.001%", "99.999%"],
  ["30", "none", "10", "0.001%", "99.999%"],
  ["30", "10", "", "0.001%", "99.999%"],
])("of %s and %s with %s free, %s is used", (videoValue, imageValue, freeValue, used, free) => {
  expect(storageShares({ videoValue, imageValue, freeValue })).toEqual([used, free]);
});

test("arcs follow one another, and a whole one is a ring", () => {
  const paths = (percents: (number | string)[], more = {}) => {
    show(<XMStorageRingChart width={100} borderWidth={20} percents={percents} colors={["red"]} {...more} />);
    return screen.UNSAFE_getAllByType(Path).map(({ props }) => props.d);
  };
  expect(paths([0, "75.00%", 25])).toEqual([
    "M 50.000 90.000 A 40 40 0 1 1 90.000 50.000",
    "M 90.000 50.000 A 40 40 0 0 1 50.000 90.000",
  ]);
  expect(paths([25], { direction: "0", showStyle: "1" })).toEqual([
    "M 50 50 L 50.000 90.000 A 40 40 0 0 0 90.000 50.000 Z",
  ]);
  expect(paths(["100.00%"])).toEqual([
    "M 50.000 90.000 A 40 40 0 0 1 50.000 10.000 A 40 40 0 0 1 50.000 90.000 Z",
  ]);
});
