import { screen } from "@testing-library/react-native";
import type { OrderedAnswer } from "../../simulator/estate/Orders";
import { callsOf, open, pass, pressBackKey, shows, tap, toasts } from "../../test/kit";
import type { ScreenProps } from "../common/Navigation";
import { CommunityRouteTable } from "./CommunityRouteTable";

const EDITION = "payEdition/getPayEdition";
const RETRY = "网络异常，请点击屏幕重试~";

/** Both homes only write down what they get. */
function watchHomes() {
  const opened: [string, unknown][] = [];
  const homes = ["LifePayPage", "NewLifePayPage"].map(name => {
    const screen = () =>
      function Home({ route }: ScreenProps) {
        // Recorded at each drawing, so a list of one entry also shows that the home was drawn
        // once.
        opened.push([name, route.params]);
        return null;
      };
    return [name, { screen }];
  });
  Object.assign(CommunityRouteTable, Object.fromEntries(homes));
  return opened;
}

const openEntry = async (edition: OrderedAnswer) => {
  // The answer is ordered before the opening, because the entry asks as soon as it is mounted.
  const phone = open({ keyPage: "lifePayList", prepare: phone => phone.answer(EDITION, edition) });
  await pass(100);
  return phone;
};

// Only the text "1" opens the new home: the number 1, another text or no value leads to the old
// one.
test.each<[string, unknown]>([
  ["NewLifePayPage", "1"],
  ["LifePayPage", 1],
  ["LifePayPage", "2"],
  ["LifePayPage", undefined],
])("%s opens where the community's edition is %j, with all that the host has given", async (home, data) => {
  const opened = watchHomes();
  const phone = await openEntry({ code: "200", data });
  await pass(100);
  expect(opened).toEqual([[home, { ...phone.host.account.params, keyPage: "lifePayList" }]]);
  // The home gets all parameters, but the question must go out without these two.
  const { IDCard: _, passwordGroupArray: __, ...known } = phone.host.account.params;
  expect(phone.requests.find(({ url }) => url.includes(EDITION))?.body).toEqual(known);
});

test("a question that fails is put again when the resident taps, and back leads to the host", async () => {
  const opened = watchHomes();
  const phone = await openEntry({ code: "500", msg: "服务维护中" });
  phone.answer(EDITION, { lost: true });
  await tap(RETRY);
  // The failed view stays up while the second question is under way, so back still works.
  expect([phone.host.loading, shows(RETRY)]).toEqual(["blocking", true]);
  await pressBackKey();
  // Long enough for the lost request to be given up, which brings the second message.
  await pass(40_000);
  expect(toasts(phone)).toEqual(["服务维护中", "请求失败，请稍后重试"]);
  expect(phone.host.loading).toBe("none");
  await tap("返回");
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual(Array(3).fill(["lifePayList"]));
  // Both ordered answers are used up by now, and the estate's usual one opens the new home.
  await tap(RETRY);
  await pass(100);
  expect(opened.map(([home]) => home)).toEqual(["NewLifePayPage"]);
  expect(screen.queryByText(RETRY)).toBeNull();
});

test("who leaves while it starts hears no more of it", async () => {
  const phone = await openEntry({ lost: true });
  phone.view.unmount();
  expect(phone.host.loading).toBe("none");
  // The request fails in this time, after its screen has closed, and must not bring a message.
  await pass(40_000);
  expect(toasts(phone)).toEqual([]);
});
