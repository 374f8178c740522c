/*
 * Checks how groups open and close by taps, through the ref and after new data, with the same
 * steps for each layout. What is open is read from the screen through one row per group, and what
 * is redrawn from the calls of the header's render function. A second test leaves the headers out.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Text } from "react-native";
import { show, tap } from "../../../test/kit";
import { Touch } from "../Touch";
import { ExpandableList } from "./ExpandableList";

const months = ["一月", "二月", "三月"].map(groupHeaderData => ({
  groupHeaderData,
  groupListData: [`${groupHeaderData}水费`, `${groupHeaderData}电费`],
}));
/**
 * Closed groups keep their rows mounted under display "none", so this counts on the query passing
 * over hidden elements.
 */
const fees = () => screen.queryAllByText(/水费/).map(({ props }) => props.children);

test.each(["View", "ListView", "FlatList"] as const)(
  "groups of a %s open and close by themselves",
  async layout => {
    const list = createRef<ExpandableList<string, string>>();
    const drawn: string[] = [];
    // Index 3 lies beyond the three groups, so the list drops it at construction and only group 0
    // starts open.
    const bills = (data: typeof months) => (
      <ExpandableList
        ref={list}
        data={data}
        implementedBy={layout}
        initialOpenGroups={[0, 3]}
        renderGroupHeader={({ item, toggleStatus }) => {
          drawn.push(item);
          return (
            <Touch onPress={() => toggleStatus()}>
              <Text>{item}</Text>
            </Touch>
          );
        }}
        renderGroupListItem={({ item }) => <Text>{item}</Text>}
      />
    );
    const { view } = show(bills(months));
    expect(fees()).toEqual(["一月水费"]);

    // Forgets the first drawing, so that what follows shows that a toggle redraws the tapped group
    // alone.
    drawn.length = 0;
    await tap("三月");
    expect(fees()).toEqual(["一月水费", "三月水费"]);
    expect(drawn).toEqual(["三月"]);

    act(() => list.current?.toggleGroupStatus(1, true));
    expect(fees()).toEqual(["二月水费"]);
    // The state is read before the others are cleared, so a second call closes group 1 instead of
    // opening it again.
    act(() => list.current?.toggleGroupStatus(1, true));
    expect(fees()).toEqual([]);

    // A group that comes later is closed, even where an open one was wished for, and opens like the others.
    view.rerender(bills([...months, { groupHeaderData: "四月", groupListData: ["四月水费"] }]));
    expect(fees()).toEqual([]);
    await tap("四月");
    await tap("一月");
    expect(fees()).toEqual(["一月水费", "四月水费"]);
    act(() => list.current?.closeAll());
    expect(fees()).toEqual([]);
  },
);

test("a list without headers shows the rows of its open groups", () => {
  show(
    <ExpandableList
      data={[{ groupListData: [] }, ...months]}
      initialOpenGroups={[0, 1]}
      renderGroupListItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  // The empty group still takes index 0, so index 1 is the first month.
  expect(fees()).toEqual(["一月水费"]);
});
