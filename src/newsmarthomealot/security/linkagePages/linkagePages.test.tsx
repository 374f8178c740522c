/*
 * Plays the linkage pages through against a simulated phone and its servers. Most tests open a
 * running service from the home screen, tap as an owner would, and then check the texts, the
 * toasts, the requests sent or the simulated home. Late, lost and refused answers are arranged for
 * a single request each, so the retry after them succeeds. The choice of a scene is opened
 * directly with its params.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import type { ReactTestInstance } from "react-test-renderer";
import { passings } from "../../../../simulator/areas/newsmarthomealot/scenes/running/passings";
import { open, pass, pressBackKey, sentTo, tap, toasts } from "../../../../test/kit";
import { GUIDE_SEEN } from "../../scenes/editor/CreateSceneGuideView";

type Phone = ReturnType<typeof open>;
type Prepare = Parameters<typeof open>[0]["prepare"];

/**
 * Must match the text that the rows show after a failure.
 */
const RETRY = "加载失败，点击重试";

/** The screen of a service that runs, as its owner opens it from the home. */
async function openService(service: string, prepare?: Prepare): Promise<Phone> {
  const phone = open({
    keyPage: "smartHome",
    // The common setup comes first, so a test's own `prepare` can still change it.
    prepare(simulator) {
      simulator.storage.values.set(GUIDE_SEEN, "true");
      simulator.estate.home.groups[0].entranceGuardRuns = true;
      prepare?.(simulator);
    },
  });
  await pass(1000);
  await tap("应用");
  await pass(1000);
  await tap(`${service}，正在运行`);
  await pass(1000);
  return phone;
}

const openCars = (prepare?: Prepare) => openService("车辆进出联动", prepare);

/**
 * Reads the simulated home and not the screen, so it shows what the servers really hold. Type 7 is
 * used for cars and 8 for the residents themselves.
 */
const linkagesOf = ({ estate }: Phone, type: number) =>
  estate.home.groups[0].scenes.filter(({ automaticType }) => automaticType === type);

async function swipeTo(page: number): Promise<void> {
  // The page scrolls in a ScrollView too, so the pager is picked out by its paging.
  const pager = screen.UNSAFE_getAllByType(ScrollView).findLast(({ props }) => props.pagingEnabled);
  // Only the end of the movement is sent. With pages 375 wide, page 1 rests at 375 and page 0 at
  // 0.
  fireEvent(pager as ReactTestInstance, "momentumScrollEnd", {
    nativeEvent: { contentOffset: { x: 375 * page } },
  });
  await pass(20);
}

test("each car has linkages of its own, also while the answer about another is late", async () => {
  // Only the first request for the plates is slow. The one sent by the tap below overtakes it.
  const phone = await openCars(simulator =>
    simulator.answer("getPlateListByUnitIdAndPhone", { delay: 2500, times: 1 }),
  );
  // Whoever taps before the cars are known asks for them again.
  await tap("车辆回到停车场");
  await pass(500);
  // The first car's linkage is there although the first list of plates is still on its way.
  expect(screen.getByText("车回来了")).toBeTruthy();
  expect(screen.getAllByText("进出【锦绣花园】小区")).toHaveLength(1);

  await swipeTo(1);
  // Slows the request for the first car, sent by the next swipe, while the second car's answer
  // comes quickly.
  phone.answer("getGarageLinkage", { delay: 2000, times: 1 });
  await swipeTo(0);
  await swipeTo(1);
  // Long enough for the first car's linkages and the slow list of plates to arrive, both while the
  // second car is shown.
  await pass(3000);
  // Neither late answer may bring back the first car or put its linkage on the second car's page.
  expect(screen.queryByText("车回来了")).toBeNull();
  await tap("触发记录");
  expect(toasts(phone)).toEqual(["暂无记录"]);

  await tap("车辆回到停车场");
  await pass(1000);
  expect(screen.getByText("车场联动场景")).toBeTruthy();
  await tap("添加动作+");
  await tap("设备", "推送");
  await tap("添加设备");
  await pass(500);
  for (const step of ["客厅吊灯", "开关", "打开"]) await tap(step);
  await pass(1000);
  await tap("完成");
  await tap("保存");
  fireEvent.changeText(screen.getByPlaceholderText("给场景取个名字吧"), "开灯");
  await tap("确 定");
  // Saving takes longer than the owner stays in the editor, so the callback comes when the page is
  // already in sight.
  phone.answer("createAutomatic", { delay: 3000, times: 1 });
  await tap("保存");
  await pressBackKey();
  await pass(1000);
  // The save is still under way after this second, so both sides are without a scene.
  expect(screen.getAllByText("选择联动场景")).toHaveLength(2);
  await pass(3000);
  expect(screen.getByText("开灯")).toBeTruthy();
  // The new linkage must carry the plate of the car that was shown, not that of the first one.
  expect(linkagesOf(phone, 7).at(-1)).toMatchObject({
    automaticName: "开灯",
    triggerConditions: [{ carLicense: "粤BD67890", triggerDevAttrs: [{ statusValue: 0 }] }],
  });

  passings(phone.estate)
    .find(({ title }) => title === "粤BD67890回到停车场")
    ?.happen();
  // Swiping away and back builds a new store for the car, and that one learns of the passage that
  // has just happened.
  await swipeTo(0);
  await swipeTo(1);
  await pass(500);
  // The row now shows the time of the last run, and the tap opens the records.
  await tap(/^\d\d月\d\d日 \d\d:\d\d$/);
  await pass(1500);
  expect(screen.getByText("【开灯】")).toBeTruthy();
});

test("no second linkage is made while the first one isn't known", async () => {
  const phone = await openCars(simulator => {
    // The two failures come one after the other: without plates, no linkages are asked for. The
    // first tap gets the plates and then loses the linkages.
    simulator.answer("getPlateListByUnitIdAndPhone", { code: "500", times: 1 });
    simulator.answer("getGarageLinkage", { lost: true, times: 1 });
  });
  // A list that couldn't be loaded must not read as having no car.
  expect(screen.queryByText("无认证车辆")).toBeNull();
  await tap("车辆回到停车场");
  // A lost answer is noticed only after a while, so the clock runs on for a minute.
  await pass(60_000);
  expect(toasts(phone)).toEqual(["获取车牌列表失败", "获取车辆联动信息失败"]);
  // Both sides offer the retry.
  expect(screen.getAllByText(RETRY)).toHaveLength(2);
  await tap("车辆回到停车场");
  await pass(500);
  // This tap only loaded the linkages again: the page is still there and no editor has opened.
  expect(screen.getByText("车辆进出联动")).toBeTruthy();
  await tap("车辆回到停车场");
  await pass(1000);
  // The next tap opens the linkage that exists, so the editor asks for its details and doesn't
  // start an empty one.
  expect(sentTo(phone, "automaticDetail")).toHaveLength(1);

  // It is deleted, but the editor never hears of that.
  phone.estate.home.groups[0].scenes.splice(0);
  // Coming back asks again, so the rows drop the deleted linkage without any word from the editor.
  await pressBackKey();
  await pass(1000);
  expect(screen.getAllByText("选择联动场景")).toHaveLength(2);
});

test("an owner without a certified car reads where to get one", async () => {
  const phone = await openCars(({ estate }) => {
    estate.communities["unit-7"].plates = {};
  });
  expect(screen.getByText("无认证车辆")).toBeTruthy();
  // A side of the gate and the record row both lead to the notice, since both go through
  // `whenKnown`.
  for (const row of ["车辆离开停车场", "触发记录"]) {
    await tap(row);
    expect(screen.getByText(/^请先到【锦绣花园】的物业管理处认证您的车辆为月租车/)).toBeTruthy();
    await tap("我知道了");
  }
  // Without a plate, `ask` ends before it reaches the linkages.
  expect(sentTo(phone, "getGarageLinkage")).toHaveLength(0);
  await tap("使用帮助");
  await pass(1000);
  expect(screen.getByText(/步骤三/)).toBeTruthy();
});

test("a service ends when its owner says so, and the home tells it at once", async () => {
  const phone = await openService("小区进出联动");
  const [home] = phone.estate.home.groups;
  expect(screen.getByText("用户：13800001001")).toBeTruthy();
  await tap("停用");
  // Declining leaves the service alone; the next request is the one that gets refused.
  await tap("继续运行");
  phone.answer("cancelEntranceGuardLinkage", { code: "500", times: 1 });
  await tap("停用");
  await tap("停止运行");
  await pass(500);
  expect(toasts(phone)).toEqual(["操作失败"]);
  // After a refusal the service still runs and can be stopped again.
  expect(home.entranceGuardRuns).toBe(true);

  await tap("停用");
  await tap("停止运行");
  await pass(500);
  expect(home.entranceGuardRuns).toBe(false);
  // A tap on the card itself must not close it; only one beside it or the back key does.
  await tap("已取消");
  expect(screen.getByText("已为您停用以下小区服务：")).toBeTruthy();
  // One press closes the card and the page together and leads to the home.
  await pressBackKey();
  await pass(1000);
  expect(screen.getByLabelText("小区进出联动，点击尝试")).toBeTruthy();
  // Stopping the service doesn't delete the linkage that was set up for it.
  expect(linkagesOf(phone, 8)).toHaveLength(1);
});

describe("the choice of a scene for a passage", () => {
  // The query throws if more than one row is checked, so it also shows that there is a single
  // mark.
  const checked = () => screen.queryByRole("radio", { checked: true })?.props.accessibilityLabel;

  /** "起夜灯" runs when the resident leaves. */
  async function openChoice() {
    const reloadData = jest.fn();
    const phone = open({
      route: "AIotCarScenePage",
      params: { ioType: 2, automaticId: "scene-night", newAutomaticId: "scene-gate-out", reloadData },
      // The existing scene is copied under another id and name, so there is a second one to
      // choose.
      prepare({ estate }) {
        const { scenes } = estate.home.groups[0];
        const night = scenes.filter(({ automaticId }) => automaticId === "scene-night");
        scenes.push(...night.map(one => ({ ...one, automaticId: "scene-dark", automaticName: "天黑了" })));
      },
    });
    await pass(500);
    return { phone, reloadData };
  }

  test("a new one takes the place of the one before", async () => {
    const { phone, reloadData } = await openChoice();
    phone.answer("createAutomatic", { code: "500", times: 1 });
    await tap("天黑了");
    await pass(500);
    expect(toasts(phone)).toEqual(["选择场景失败"]);
    // The mark had already moved to the new scene and has to come back after the refusal.
    expect(checked()).toBe("起夜灯");

    await tap("天黑了");
    await pass(500);
    // One call without arguments: the refused try before it told the opener nothing.
    expect(reloadData.mock.calls).toEqual([[]]);
    // An array has to match in length too, so this also proves that the earlier linkage is gone.
    expect(linkagesOf(phone, 8)).toMatchObject([
      {
        automaticName: "天黑了",
        outputValues: [{ outputType: 4, outputId: "scene-dark" }],
        triggerConditions: [{ triggerDevAttrs: [{ statusValue: 2 }] }],
      },
    ]);
  });

  test("a second tap takes it away", async () => {
    const { phone, reloadData } = await openChoice();
    await tap("起夜灯");
    await pass(500);
    // Only the linkage is deleted, and the mark goes with it.
    expect(linkagesOf(phone, 8)).toEqual([]);
    expect(checked()).toBeUndefined();
    expect(reloadData).toHaveBeenCalledWith({
      isDeSelect: true,
      ioType: 2,
      automaticId: "scene-night",
      newAutomaticId: "scene-gate-out",
    });
  });
});
