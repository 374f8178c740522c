/*
 * Runs the product page and the brand list on a simulated phone, and checks what the resident sees
 * and what the phone is asked to do. Each test opens its own phone at a route, lets time go by
 * with `pass`, and then reads the screen, the counted events or the toasts. Opening a screen and
 * loading brands take time, so a `pass` comes before their results are looked for.
 */
import { fireEvent, screen, within } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { callsOf, open, pass, tap, toasts, type } from "../../../../../test/kit";

const PRODUCT = { route: "AIoTShopDetail", params: {} } as const;

// IPTV and the set-top boxes are the two sections whose order differs between the product page and
// the tabs, so an index taken from the wrong order fails here.
test("each section of the product page opens the brands of its own kind, and is counted", async () => {
  const phone = open(PRODUCT);
  await pass(1000);
  for (const [link, label, value] of [
    ["点击查看支持的IPTV品牌>", "IPTV", "4"],
    ["点击查看支持的机顶盒品牌>", "机顶盒", "5"],
  ]) {
    await tap(link);
    await pass(1000);
    const chosen = screen.getAllByRole("tab").filter(tab => tab.props.accessibilityState.selected);
    expect(chosen).toHaveLength(1);
    expect(within(chosen[0]).getByText(label)).toBeTruthy();
    // The calls of both rounds add up in one list, so only the last one is looked at.
    expect(callsOf(phone, "AIoTManager.setMobclickEvent").at(-1)).toEqual([
      "CheckMyDeviceBrandSeeWeatherSupportOrNot",
      value,
    ]);
    await tap("返回");
    await pass(1000);
  }
});

test("the dots follow the pictures, and the buy bar only counts", async () => {
  const phone = open(PRODUCT);
  await pass(1000);
  const [pictures] = screen.UNSAFE_getAllByType(ScrollView).filter(({ props }) => props.pagingEnabled);
  // An offset of 750 is two pages of 375, so the third picture has come to rest.
  fireEvent(pictures, "momentumScrollEnd", { nativeEvent: { contentOffset: { x: 750, y: 0 } } });
  expect(screen.getByLabelText("第3页，共4页")).toBeTruthy();
  await tap("即将上线");
  // Compares the whole list, so turning the pictures must not have been counted either.
  expect(callsOf(phone, "AIoTManager.setMobclickEvent")).toEqual([
    ["ClickOnBuyBtInWiFiInfraredTreasureProductsDetailsPage", ""],
  ]);
  expect(screen.getByText("即将上线")).toBeTruthy();
});

test("brands are found by a part of their name, and a tapped one is confirmed for a second", async () => {
  open({ route: "HouseholdList", params: { index: 1 } });
  await pass(1000);
  const field = "搜索我的电视机品牌";
  await type(field, "LDE");
  expect(screen.getByText("OLDEN")).toBeTruthy();
  expect(screen.queryByText("Norvik")).toBeNull();
  // The search heeds upper and lower case, so the same letters find nothing now.
  await type(field, "lde");
  expect(screen.queryByText("OLDEN")).toBeNull();
  expect(screen.getByText("没有找到相关品牌")).toBeTruthy();
  await tap("清空");

  await tap("Belmora");
  // Comes while the first brand is still being confirmed, and must not replace it.
  await tap("Tarven");
  const sentence = "万能遥控器已完美支持Belmora电视机的控制";
  expect(screen.getByText(sentence)).toBeTruthy();
  // Looks on both sides of the 1000 milliseconds: the sentence is still there after 900 and gone
  // after 1100.
  await pass(900);
  expect(screen.getByText(sentence)).toBeTruthy();
  await pass(200);
  expect(screen.queryByText(/已完美支持/)).toBeNull();
});

test("a kind without brands isn't taken for one whose brands didn't arrive", async () => {
  const phone = open({
    route: "HouseholdList",
    params: { index: 0 },
    prepare: simulator => {
      // The first two requests get these answers in turn: no data for the first tab, a refusal for
      // the second. Only the refusal shows up as a toast.
      simulator.answer("getBrandIndex", { data: null });
      simulator.answer("getBrandIndex", { code: "500", msg: "服务繁忙" });
    },
  });
  await pass(1000);
  expect(screen.getByText("空调控制功能即将上线，届时更新App即可使用")).toBeTruthy();
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  await tap("电视机");
  await tap("网络异常，请点击屏幕重试~");
  await pass(1000);
  expect(screen.getByPlaceholderText("搜索我的电视机品牌")).toBeTruthy();
});

test("without a network each tab says so, and no toast repeats it", async () => {
  const phone = open({
    route: "HouseholdList",
    // Enough lost answers for one request from each of the five tabs.
    prepare: simulator => simulator.answer("getBrandIndex", { lost: true, times: 5 }),
  });
  await pass(60_000);
  expect(screen.getAllByText("网络异常，请点击屏幕重试~")).not.toHaveLength(0);
  expect(toasts(phone)).toEqual([]);
});
