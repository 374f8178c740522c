/*
 * Checks `PagedList` against an in-memory server whose rows can change between two pages or in the
 * middle of a request, and `PagedListView` by what it then draws. `served` links both sides: its
 * `remove` takes a row from the server and from the list, and `meanwhile` sets a step for the next
 * request alone.
 */
import { act, screen } from "@testing-library/react-native";
import { observable, runInAction } from "mobx";
import { Text } from "react-native";
import { pass, show, tap } from "../../../test/kit";
import { PagedList } from "./PagedList";
import { PagedListView } from "./PagedListView";

interface Row {
  id: number;
}

/** A server with some rows, in pages of ten. `during` happens while it counts a page, before or after. */
function served(count: number) {
  const rows: Row[] = Array.from({ length: count }, (_, id) => ({ id }));
  const asked: number[] = [];
  let during = (_: "before" | "after") => {};
  const list = new PagedList<Row>(
    async page => {
      asked.push(page);
      // The step is taken out before it runs, so the requests that the list adds by itself within
      // the same `loadMore` go undisturbed.
      const once = during;
      during = () => {};
      once("before");
      const found = rows.slice((page - 1) * 10, page * 10);
      await Promise.resolve();
      once("after");
      return found;
    },
    { key: ({ id }) => id },
  );
  const remove = (id: number) => {
    rows.splice(
      rows.findIndex(row => row.id === id),
      1,
    );
    list.remove(row => row.id === id);
  };
  return { list, rows, asked, remove, meanwhile: (step: typeof during) => (during = step) };
}

/**
 * Every page has to arrive: after a failed one `loadMore` asks for nothing while `haveMoreData`
 * stays true, and the loop wouldn't end.
 */
const toTheEnd = async (list: PagedList<Row>) => {
  while (list.haveMoreData) await list.loadMore();
  return list.listDataSource.map(({ id }) => id).sort((a, b) => a - b);
};

test("every row is held once, whatever is removed or added between and during the pages", async () => {
  const between = served(35);
  await between.list.reload();
  // 0 and 5 are held when they go, so nine known rows are left and page 1 comes again with one new
  // row. 12 isn't held yet, so ten stay known and page 2 follows.
  for (const id of [0, 5, 12]) {
    between.remove(id);
    await between.list.loadMore();
  }
  expect(await toTheEnd(between.list)).toEqual(between.rows.map(({ id }) => id));

  for (const moment of ["before", "after"]) {
    const crossing = served(35);
    await crossing.list.reload();
    // Removed before the page is cut, 3 lets row 10 slip from page 2 to page 1; after it, nothing
    // is missed. The list can't tell the two apart and asks for page 1 again in both.
    crossing.meanwhile(now => now === moment && crossing.remove(3));
    await crossing.list.loadMore();
    // Twelve new rows push held ones onto later pages, where the key drops the copies. New rows on
    // pages already passed may not come, so only ids below 100 are compared.
    crossing.rows.unshift(...Array.from({ length: 12 }, (_, id) => ({ id: 100 + id })));
    const held = (await toTheEnd(crossing.list)).filter(id => id < 100);
    expect(held).toEqual(Array.from({ length: 35 }, (_, id) => id).filter(id => id !== 3));

    const last = served(11);
    await last.list.reload();
    last.meanwhile(now => now === moment && last.remove(3));
    await last.list.loadMore();
    expect(last.list.listDataSource.map(({ id }) => id)).toEqual(last.rows.map(({ id }) => id));
  }
});

test("an end that comes into view while the first page is loaded anew brings the second one", async () => {
  const { list } = served(15);
  await list.reload();
  const reloading = list.reload();
  // `loadingFirst` holds this back, and `isEndSeen` keeps it until page 1 is there; otherwise only
  // ten rows would be held.
  await list.loadMore();
  await reloading;
  expect(list.listDataSource).toHaveLength(15);
});

test("a look that nobody asked for tells and takes nothing, and brings what is new on top", async () => {
  const ids = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));
  let rows: Row[] | undefined = ids(35);
  const tell = jest.fn();
  const list = new PagedList<Row>(async page => rows?.slice((page - 1) * 10, page * 10) ?? tell, {
    key: ({ id }) => id,
  });
  await list.lookAgain();
  await list.loadMore();
  rows = [{ id: 100 }, ...rows];
  // Ten rows arrive and nine of them are held, so they join onto the twenty: 21 in all.
  await list.lookAgain();
  expect(list.listDataSource).toEqual([{ id: 100 }, ...ids(20)]);
  rows = undefined;
  await list.lookAgain();
  expect([list.listDataSource.length, list.hasFailed]).toEqual([21, true]);
  // After a night more has come than a page holds, some of it told twice.
  rows = [{ id: 59 }, ...ids(60).reverse()];
  // 59 to 51 arrive, and none of these nine is among the 21 held, so rows may be missing between:
  // the new page replaces everything.
  await list.lookAgain();
  expect(await toTheEnd(list)).toEqual(ids(60).map(({ id }) => id));
  rows = [];
  await list.lookAgain();
  rows = undefined;
  await list.lookAgain();
  expect([list.listDataSource.length, list.hasFailed]).toEqual([0, false]);
  expect(tell).not.toHaveBeenCalled();
  await list.refresh();
  await list.lookAgain();
  expect([tell.mock.calls.length, list.hasFailed]).toEqual([1, true]);
});

test("rows that come without their key are no copies of each other", async () => {
  const list = new PagedList<Partial<Row>>(async () => [{}, { id: 1 }, {}], { key: ({ id }) => id });
  await list.reload();
  expect(list.listDataSource).toHaveLength(3);
});

test("a server that sends the same page for ever isn't asked for ever", async () => {
  const same = Array.from({ length: 10 }, (_, id) => ({ id }));
  const load = jest.fn(async () => same);
  const list = new PagedList<Row>(load, { key: ({ id }) => id });
  await list.reload();
  // Page 2 and five more tries add nothing, then the list gives up: seven requests with the first.
  await list.loadMore();
  expect(list.haveMoreData).toBe(false);
  expect(load.mock.calls.length).toBeLessThan(10);
});

test("pages of which a part is left out follow one another", async () => {
  // Each page counts as ten known rows while `more` is true, though two arrive; counting two would
  // ask for page 1 again.
  const list = new PagedList<Row>(async page => ({ rows: [{ id: page }, { id: -page }], more: page < 4 }));
  await list.reload();
  expect(await toTheEnd(list)).toEqual([-4, -3, -2, -1, 1, 2, 3, 4]);
});

test("a row follows the stores that it reads", async () => {
  const { list } = served(3);
  await list.reload();
  const chosen = observable.box(0);
  show(<PagedListView list={list} row={({ id }) => <Text>{chosen.get() === id ? "已选" : "可选"}</Text>} />);
  act(() => runInAction(() => chosen.set(2)));
  expect(screen.getAllByText(/选/).map(({ props }) => props.children)).toEqual(["可选", "可选", "已选"]);
});

test("loading, empty and failed look different; what failed can be asked for again, a further or a newer page too", async () => {
  const answers: (Row[] | Error | undefined)[] = [
    undefined,
    new TypeError("The reply holds no list"),
    Array.from({ length: 10 }, (_, id) => ({ id })),
    undefined,
    [{ id: 10 }],
    undefined,
    [{ id: 11 }],
  ];
  const list = new PagedList<Row>(async () => {
    await new Promise(done => setTimeout(done, 100));
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });
  list.reload();
  show(
    <PagedListView list={list} row={({ id }) => <Text>第{id}行</Text>} keyExtractor={({ id }) => `${id}`} />,
  );
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  await pass(100);
  for (const _ of [1, 2]) {
    await tap(/点击屏幕重试/);
    expect(screen.getByLabelText("加载中")).toBeTruthy();
    await pass(100);
  }
  expect(screen.getByText("第0行")).toBeTruthy();
  for (const _ of [1, 2]) {
    act(() => void list.loadMore());
    await pass(100);
  }
  // The second `loadMore` took no answer, since a failed further page waits for a retry: four were
  // left, and one was used.
  expect(answers).toHaveLength(3);
  await tap("加载失败，点击重试");
  await pass(100);
  expect(screen.getByText("没有更多记录啦~")).toBeTruthy();

  act(() => void list.refresh());
  await pass(100);
  expect(screen.getByText("第0行")).toBeTruthy();
  await tap("刷新失败，点击重试");
  await pass(100);
  expect(screen.getAllByText(/第|刷新/).map(({ props }) => props.children)).toEqual([["第", 11, "行"]]);
});
