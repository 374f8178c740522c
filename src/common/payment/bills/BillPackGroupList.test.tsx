/*
 * Checks the monthly bill list, once with a holder that keeps the choice and once by itself. In
 * the first test, fetched bills pass through `billPacks` into `Bills`, where a tap on a mark flips
 * `isSelected` on a record and so changes the sum beneath the list. The second test renders
 * handmade records without a holder.
 */
import { render, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { Text } from "react-native";
import { pass, simulate, tap } from "../../../../test/kit";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { get } from "../../Requests";
import { type BillPack, billPacks, packsTotal } from "./BillPack";
import { BillPackGroupList } from "./BillPackGroupList";

const Bills = observer(({ packs }: { packs: BillPack[] }) => (
  <>
    <BillPackGroupList
      data={packs}
      listType={2}
      canMonthRowSelect
      selectCallback={(_, place) =>
        runInAction(() => {
          // The section is ignored, since this list gives "0" for each month. `place` is the index
          // in `data`, so it leads straight to the record.
          const pack = packs[Number(place)];
          pack.isSelected = !pack.isSelected;
        })
      }
    />
    <Text>实付{packsTotal(packs.filter(({ isSelected }) => isSelected))}</Text>
  </>
));

async function openBills() {
  simulate();
  const answer = get<BillPack[]>(ServiceUrlTable.URL_WY2_PAY.replacePay, { roomCode: "room-3-1201" });
  await pass(100);
  const reply = await answer;
  if (!reply.ok) throw new Error(reply.desc);
  const packs = billPacks(reply.data);
  render(<Bills packs={packs} />);
  return packs;
}

test("a resident looks into a month, and chooses what to pay", async () => {
  const [newest, second] = await openBills();
  const name = ({ year, month }: BillPack) => `${year}年${month}月账单`;
  expect(screen.getAllByText("487.45元")).toHaveLength(2);
  expect(screen.getByText("实付0")).toBeTruthy();

  await tap(`选择${name(newest)}`);
  await tap(`选择${name(second)}`);
  // Two months at 487.45 make 974.9. Choosing them opens neither, so no fee shows yet.
  expect(screen.getByText("实付974.9")).toBeTruthy();
  expect(screen.queryByText("水费")).toBeNull();

  await tap(name(newest));
  expect(screen.getByText("38.7元")).toBeTruthy();
  await tap(`选择${name(newest)}`);
  // 974.9 less the newest month's 487.45. Its fees stay in view, because opening and choosing are
  // independent.
  expect(screen.getByText("实付487.45")).toBeTruthy();
  expect(screen.getByRole("checkbox", { name: `选择${name(second)}` })).toBeChecked();
  expect(screen.getByText("38.7元")).toBeTruthy();
});

test("whole bills show what they came to, and which months are still open", async () => {
  simulate();
  const pack = (month: number, isPayTheFees: number, dueTotalAmount: number) => ({
    year: 2024,
    month,
    packTotalMoney: 100,
    isPayTheFees,
    dueList: [{ dueName: "水费", dueTotalAmount, recAmount: 80 }],
  });
  render(<BillPackGroupList listType={1} data={billPacks([pack(5, 1, 20.1), pack(4, 0, 0)])} />);
  expect(screen.getAllByText("未缴清")).toHaveLength(1);
  await tap("2024年5月账单");
  // This is `recAmount` 80 plus `dueTotalAmount` 20.1, not the `packTotalMoney` of 100.
  expect(screen.getByText("100.1元")).toBeTruthy();
});
