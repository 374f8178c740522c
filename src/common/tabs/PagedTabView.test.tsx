/*
 * Drives the paged tabs and the pager beneath them with made-up scroll events and checks which
 * page indexes reach the callbacks. The first two tests mount a whole `PagedTabView` through
 * `showTabs`, whose returned function empties the record at each read, so an expectation covers
 * just what came since the read before. The last two mount a `Pager` alone, for looping and for
 * pages that arrive late.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { pass, show, tap } from "../../../test/kit";
import { PagedTabView } from "./PagedTabView";
import { Pager } from "./Pager";

const Page = ({ title }: { title: string; defaultView?: boolean }) => <Text>{title}页</Text>;

function showTabs(os: "android" | "ios") {
  const shown = jest.fn();
  show(
    <PagedTabView
      subPages={[
        <Page key="1" title="设备" defaultView />,
        <Page key="2" title="场景" />,
        <Page key="3" title="应用" />,
      ]}
      topBarButtonOnPress={shown}
    />,
    { phone: { os } },
  );
  return () => shown.mock.calls.splice(0).flat();
}

const at = (page: number) => ({ nativeEvent: { contentOffset: { x: 375 * page } } });
/**
 * The first ScrollView on the screen is the row of titles, the second holds the pages.
 */
const pages = () => screen.UNSAFE_getAllByType(ScrollView)[1];
async function swipeTo(page: number) {
  fireEvent(pages(), "momentumScrollEnd", at(page));
  await pass(10);
}

test.each([
  ["ios", []],
  ["android", [2]],
] as const)("pages become current by title and by swipe (%s)", async (os, reportedAgain) => {
  const reported = showTabs(os);
  await pass(10);
  expect(reported()).toEqual([0]);

  await tap("设备");
  expect(reported()).toEqual([]);

  await tap("应用");
  expect(reported()).toEqual([2]);
  // The turn that the tap began comes to rest here. Android reports page 2 a second time, an
  // iPhone doesn't.
  await swipeTo(2);
  expect(reported()).toEqual(reportedAgain);

  // Back and forth, and a swipe that returns to where it began.
  for (const page of [1, 0, 0]) await swipeTo(page);
  expect(reported()).toEqual([1, 0, 0]);
  expect(screen.getByRole("tab", { name: "设备" })).toBeSelected();
  expect(screen.queryByText("场景页")).toBeNull();
});

test("a page counts as reached when it stays in place, where nobody tells that the swipe has ended", async () => {
  const reported = showTabs("android");
  await pass(10);
  reported();
  for (const page of [0.4, 0.9, 1]) {
    await pass(50);
    fireEvent.scroll(pages(), at(page));
  }
  // The moves are 50 ms apart, less than the 120 ms that the pager waits, so each calls off the
  // wait before it. After the last one, 120 and then 10 ms have to pass.
  await pass(500);
  expect(reported()).toEqual([1]);

  // A finger that rests between two pages is on its way.
  fireEvent.scroll(pages(), at(1.5));
  await pass(500);
  expect(reported()).toEqual([]);
});

test("in a loop the first page follows the last, and the pages tell where they rest", async () => {
  const rests = jest.fn();
  const pages = ["一", "二", "三"].map(name => <Text key={name}>{name}号页</Text>);
  show(<Pager pages={pages} loop onRest={rests} />);
  const pager = screen.UNSAFE_getByType(ScrollView);
  for (const [place, name] of [
    [0, "三"],
    [4, "一"],
    [2, "二"],
  ] as const) {
    fireEvent(pager, "momentumScrollEnd", at(place));
    expect(screen.getByText(/号页/)).toHaveTextContent(`${name}号页`);
  }
  // Three pages have five places: 0 shows the last page and 4 the first, as (4 - 1 + 3) % 3 = 0.
  expect(rests.mock.calls.flat()).toEqual([2, 0, 1]);
});

test("pages that come later than their pager begin at the first one, also in a loop", () => {
  const pages = ["一", "二"].map(name => <Text key={name}>{name}号页</Text>);
  const { view } = show(<Pager pages={[]} loop />);
  view.rerender(<Pager pages={pages} loop />);
  const pager = screen.UNSAFE_getByType(ScrollView);
  const { scrollTo } = pager.instance;
  scrollTo.mockClear();
  // Two pages and their two copies are four places wide. The first page stands at place 1, hence
  // the jump to 375.
  fireEvent(pager, "contentSizeChange", 4 * 375, 100);
  expect(scrollTo.mock.calls).toEqual([[{ x: 375, y: 0, animated: false }]]);
});
