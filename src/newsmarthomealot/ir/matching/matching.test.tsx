/*
 * Plays both ways to a new remote against a simulated cloud: trying code sets while a button is
 * held, and listening to the appliance's own remote. `hold` stands for the finger, and `sent`
 * reduces the recorded requests to the place of the code set and the key, so that a test can
 * compare the whole course of a trial. Several tests delay, refuse or lose an answer to check that
 * it changes neither the order of the trial nor what is bound or left behind.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, pressBackKey, sentTo, tap, toasts } from "../../../../test/kit";

const blaster = { deviceId: "blaster", deviceName: "红外宝", deviceType: "D001", groupId: "room-living" };
/** The estate has four code sets for it; the appliance reacts to the third. */
const brand = { brandName: "云帆", facDeviceType: "2", serialNum: 2007 };

/**
 * `prepare` is handed to `open`, so that its answers are set before the page asks for anything.
 * Without an `index` it is a television remote.
 */
async function openScreen(
  route: "PairControllerPage" | "MatchingControllerPage",
  { index = 2, prepare = (_: Simulator) => {} } = {},
) {
  const phone = open({ route, params: { wifiDevice: blaster, index, brand }, prepare });
  await pass(1000);
  return phone;
}

/** Holds the button. While the blaster sends a layer lies over it, which the finger doesn't notice. */
async function hold(milliseconds: number, meanwhile = () => {}): Promise<void> {
  const [button] = screen.getAllByText(/^按住发射/);
  fireEvent(button, "pressIn");
  await pass(milliseconds);
  // Runs while the finger is still down, for what can be seen only during a hold.
  meanwhile();
  fireEvent(button, "pressOut");
  await pass(20);
}

const isAsked = () => screen.queryByText(/您松开了按钮/) !== null;

/** Place of the code set, key, and the frame of an air conditioner. */
const sent = ({ requests }: Simulator, path = "/manualMatch"): unknown[][] =>
  requests
    .filter(({ url }) => url.endsWith(path))
    .map(({ body }) => {
      const { groupIndex, serialNumber, funcode } = body as Record<string, unknown>;
      // An index such as 2007001 gives place 1. Kinds without a frame give pairs, such as [1, 5].
      return [Number(groupIndex) % 100, serialNumber, ...(funcode ? [funcode] : [])];
    });
const places = (phone: Simulator) => sent(phone).map(([place]) => place);

/** The names of the blaster's remotes beyond the six that it has from the start. */
const newRemotes = ({ estate }: Simulator): string[] =>
  estate.home.groups[0].devices
    .filter(({ pDeviceId }) => pDeviceId === "blaster")
    .slice(6)
    .map(({ deviceName }) => deviceName);

// Each row has the kind, the name that its remote gets, and the keys sent in the first step, in
// the second and at the binding.
test.each([
  [0, "空调遥控器", [0, "1B010201010102"], [0, "1B010201010202"], [0, "1B010201010102"]],
  [1, "风扇遥控器", [1], [0], [0]],
  [2, "电视遥控器", [5], [6], [5]],
  [3, "机顶盒遥控器", [16], [14], [5]],
  [4, "IPTV遥控器", [9], [7], [5]],
])(
  "a remote of kind %i is found by holding the button until its appliance reacts",
  async (index, name, first, second, binding) => {
    const phone = await openScreen("PairControllerPage", { index });
    expect(screen.getByText("0/4")).toBeTruthy();
    await hold(5000, () => expect(screen.getByText("第3/4套指令")).toBeTruthy());
    // The latest signal stands first: the third code set reached the appliance, the two before it
    // didn't.
    expect(phone.estate.infrared.signals.map(({ reacts }) => reacts)).toEqual([true, false, false]);
    await tap("是");
    expect(screen.getByText("1/1")).toBeTruthy();
    // However long it is held, there is one code set to verify.
    await hold(5000);
    await tap("是");
    await pass(1000);
    expect(sent(phone)).toEqual([
      [1, ...first],
      [2, ...first],
      [3, ...first],
      [3, ...second],
    ]);
    expect(sent(phone, "/confirmControlCode")).toEqual([[3, ...binding]]);

    expect(screen.getByDisplayValue(name)).toBeTruthy();
    await pressBackKey();
    await pass(1000);
    expect(newRemotes(phone)).toEqual([name]);
  },
);

test("a code set goes back as it came, also where the cloud has left something null", async () => {
  // The null must come back as null: the code set is compared as a whole.
  const codeSet = { group: 2007001, keys: [{ number: 5, frame: null }] };
  const phone = await openScreen("PairControllerPage", {
    prepare: simulator => simulator.answer("getIrDatas", { data: [codeSet] }),
  });
  await hold(500);
  expect(sentTo(phone, "manualMatch")).toMatchObject([{ groupIndex: codeSet }]);
});

test("a tap does nothing, a refusal goes on with the next code set, and the end of the list is the end", async () => {
  const phone = await openScreen("PairControllerPage");
  // Too short to count as a hold: nothing is sent, and no question follows.
  await hold(150);
  await pass(1000);
  expect(isAsked()).toBe(false);
  await hold(500);
  await tap("否");
  await hold(500);
  expect(places(phone)).toEqual([1, 2]);
  await tap("否");
  await tap("重新开始");
  // A quick new hold ends the chain of the one before.
  await hold(500);
  await tap("否");
  await hold(5000);
  // The first two holds send 1 and 2. After the restart a short hold sends 1, and the long one
  // goes on with 2, 3 and 4.
  expect(places(phone)).toEqual([1, 2, 1, 2, 3, 4]);
  await tap("否");
  // All four are denied, so this hold has nothing to send: it ends in the toast, and the page
  // closes with its remote.
  await hold(500);
  expect(toasts(phone)).toEqual(["抱歉，暂时不支持您的遥控器"]);
  await pass(1000);
  expect(isAsked()).toBe(false);
  expect(newRemotes(phone)).toEqual([]);
});

test("answers that come late change neither what is tried next nor what is bound", async () => {
  const phone = await openScreen("PairControllerPage");
  // The refusal is due 4 seconds after the first hold begins. The first two holds take about 1.5,
  // so it falls into the third.
  phone.answer("manualMatch", { delay: 4000, code: "500", msg: "红外宝繁忙", times: 1 });
  await hold(500);
  await tap("否");
  await hold(1000);
  await tap("否");
  // The refusal of the first code set comes during this hold, and doesn't end it.
  await hold(3500);
  expect(toasts(phone)).toEqual(["红外宝繁忙"]);
  expect(places(phone)).toEqual([1, 2, 3, 4]);

  await tap("重新开始");
  await pass(500);
  phone.answer("manualMatch", { delay: 3000, times: 1 });
  await hold(500);
  await tap("是");
  // The code set that the appliance has reacted to isn't known to be sent yet.
  await hold(4000);
  // Leaves out the four places of the first round. Both later signals carry code set 1, the one
  // that was answered with yes.
  expect(places(phone).slice(4)).toEqual([1, 1]);
  // The refused binding closes the question but keeps the trial where it was: one more hold and
  // yes bind the same code set.
  phone.answer("confirmControlCode", { code: "500", times: 1 });
  await tap("是");
  await pass(500);
  expect(toasts(phone).at(-1)).toBe("匹配指令失败，请重试");
  expect(isAsked()).toBe(false);
  await hold(500);
  await tap("是");
  await pass(1000);
  expect(sent(phone, "/confirmControlCode")).toEqual([
    [1, 5],
    [1, 5],
  ]);
  expect(screen.getByDisplayValue("电视遥控器")).toBeTruthy();
});

test("a code set that was denied isn't bound while the answer to the next one is still to come", async () => {
  const phone = await openScreen("PairControllerPage");
  await hold(500);
  await tap("否");
  phone.answer("manualMatch", { delay: 3000, times: 1 });
  await hold(500);
  await tap("是");
  await hold(500);
  // About a second has passed since code set 2 was sent, and its answer takes three. Nothing may
  // be bound yet, least of all code set 1, the last one known to be sent.
  await tap("是");
  await pass(3000);
  expect(sent(phone, "/confirmControlCode")).toEqual([]);
  await hold(500);
  await tap("是");
  await pass(1000);
  expect(sent(phone, "/confirmControlCode")).toEqual([[2, 5]]);
});

test("a code set that can't be sent is tried again at the next hold", async () => {
  const phone = await openScreen("PairControllerPage");
  phone.answer("manualMatch", { lost: true, times: 1 });
  // The overlay goes by itself once the request is given up, although the finger is still down.
  await hold(60_000, () => expect(screen.queryByText("正在尝试匹配指令")).toBeNull());
  await tap("否");
  await hold(500);
  // A lost code set doesn't count as tried: the denial leads back to it and not on to the second.
  expect(places(phone)).toEqual([1, 1]);
});

test("what the trial needs can be asked for again, and nothing is left behind by who goes early", async () => {
  const phone = await openScreen("PairControllerPage", {
    prepare: simulator => {
      simulator.answer("getIrDatas", { code: "500", msg: "繁忙", times: 1 });
      simulator.answer("createVirtualDev", { code: "500", msg: "繁忙", times: 1 });
    },
  });
  // Neither the code sets nor the remote have arrived, so a hold can't send anything.
  await hold(500);
  expect(places(phone)).toEqual([]);
  await tap("否");
  phone.answer("createVirtualDev", { delay: 3000 });
  await tap("加载失败，点击重试");
  await pass(1000);
  // The second creation still has about 2 seconds to go. The remote that it brings must be deleted
  // although the page is gone.
  await pressBackKey();
  await pass(5000);
  // One failed creation and one retry: leaving must not ask for a third.
  expect(phone.requests.filter(({ url }) => url.endsWith("createVirtualDev"))).toHaveLength(2);
  expect(newRemotes(phone)).toEqual([]);
});

test.each([
  ["refused", { code: "500", times: 2 }],
  ["lost", { lost: true, times: 2 }],
])("a remote that never came, its creation %s, isn't taken for the partner's new one", async (_, answer) => {
  const phone = await openScreen("PairControllerPage", {
    prepare: simulator => simulator.answer("createVirtualDev", answer),
  });
  await pass(31_000);
  // It appears between the two failed tries, when a new remote on the blaster could be mistaken
  // for the one asked for.
  phone.partner("adds an infrared remote");
  await hold(500);
  await tap("否");
  await tap("加载失败，点击重试");
  await pass(31_000);
  await pressBackKey();
  await pass(1000);
  // The partner's remote is the one that stays: closing the page must not delete it.
  expect(newRemotes(phone)).toHaveLength(1);
});

test("the appliance's own remote shows its code set within 30 seconds, or at another try", async () => {
  const phone = await openScreen("MatchingControllerPage", {
    prepare: ({ estate }) => Object.assign(estate.infrared, { ownRemotePressed: false }),
  });
  expect(screen.getByText("正在匹配...")).toBeTruthy();
  await pass(30_000);
  expect(toasts(phone)).toEqual(["匹配失败"]);
  phone.estate.infrared.ownRemotePressed = true;
  await tap("匹配失败，点击重试");
  // The signal is there from the start of this try, yet the page waits: nothing shows at 29
  // seconds, and the match comes by 31.
  await pass(29_000);
  expect(screen.getByText("正在匹配...")).toBeTruthy();
  await pass(2000);
  expect(toasts(phone).slice(1)).toEqual(["匹配成功"]);
  expect(screen.getByText("修改设备信息")).toBeTruthy();
  // Two tries, one remote: the second has used the one created by the first.
  expect(newRemotes(phone)).toHaveLength(1);
});
