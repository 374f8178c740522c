/*
 * Checks the order in which years and months appear, what a check mark tells the holder, and when
 * the hint to pull goes away.
 */
import { screen } from "@testing-library/react-native";
import { pull, show, tap } from "../../../../test/kit";
import { yearlyBills } from "./BillPack";
import { LifeBillGroupList } from "./LifeBillGroupList";

const month = (monthBegin: string, isPayTheFees = 0) => ({
  monthBegin,
  isPayTheFees,
  packTotalMoney: 100,
  dueList: [{ dueName: `水费${monthBegin}`, dueTotalAmount: isPayTheFees * 20, recAmount: 80 }],
});

test("the newest month stands on top of its year, and a mark tells its place in the data", async () => {
  const selectCallback = jest.fn();
  // One year is an array, the other an object with the key 7. Integer keys are listed in ascending
  // order, so 2023 leads; within a year the list reverses them.
  const data = yearlyBills({ 2024: [month("2024-04"), month("2024-05", 1)], 2023: { 7: month("2023-12") } });
  const _onRefresh = jest.fn();
  show(
    <LifeBillGroupList
      data={data}
      listType={1}
      canMonthRowSelect
      canSubRowsSelect
      selectCallback={selectCallback}
      _onRefresh={_onRefresh}
    />,
  );
  expect(screen.getAllByText(/年$|月账单$/).map(({ children }) => children.join(""))).toEqual([
    "2023年",
    "2023-12月账单",
    "2024年",
    "2024-05月账单",
    "2024-04月账单",
  ]);
  expect(screen.getAllByText("未缴清")).toHaveLength(1);
  await tap("选择2024-05月账单");
  await tap("2023-12月账单");
  await tap("选择水费2023-12");
  // May is drawn first but has the key 1 in its year. -1 stands for the month as a whole, 0 for
  // its first fee.
  expect(selectCallback.mock.calls).toEqual([
    ["2024", "1", -1],
    ["2023", "7", 0],
  ]);

  expect(screen.getByText("下拉加载更多")).toBeTruthy();
  await pull();
  expect(_onRefresh).toHaveBeenCalled();
  // The list's own state hides the hint; `isRefreshing` isn't passed here.
  expect(screen.queryByText("下拉加载更多")).toBeNull();
});
