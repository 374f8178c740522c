/*
 * Runs HouseChoice against the simulated host, with a picker that stays open beside the current
 * address. The first test changes the housing between loads to see when a choice survives; the
 * second lets two loads overlap.
 */
import { render, screen } from "@testing-library/react-native";
import { observer } from "mobx-react";
import { Text } from "react-native";
import { pass, simulate, tap } from "../../../test/kit";
import { HouseChoice } from "./HouseChoice";
import { HousePickerDialog } from "./HousePickerDialog";

/**
 * As an observer it redraws when the store's houses or index change; the picker itself gets plain
 * values.
 */
const Houses = observer(({ houses }: { houses: HouseChoice }) => (
  <>
    <Text>当前：{houses.current?.address}</Text>
    <HousePickerDialog
      dialogIsShow
      dialogTitle="选择要缴费的房屋"
      dialogPickData={houses.addresses}
      dialogDefaultIndex={houses.currentHouseIndex}
      dialogOnItemChoiced={houses.choose}
    />
  </>
));

test("a resident changes between the houses of this community, and keeps the chosen one while it is theirs", async () => {
  const { host } = simulate();
  host.account.setHousing("several");
  const houses = new HouseChoice("unit-7");
  render(<Houses houses={houses} />);
  houses.load();
  await pass(100);
  expect(screen.getByText("当前：锦绣花园3栋1201")).toBeTruthy();
  expect(screen.queryByText(/云溪谷/)).toBeNull();

  await tap("锦绣花园8栋302");
  houses.load();
  await pass(100);
  expect(screen.getByText("当前：锦绣花园8栋302")).toBeTruthy();
  expect(screen.getByRole("radio", { checked: true })).toHaveTextContent("锦绣花园8栋302");

  // Index 1 is still held from the choice above, but the new list no longer reaches it, so load
  // goes back to index 0.
  host.account.setHousing("owner");
  houses.load();
  await pass(100);
  expect(screen.getByText("当前：锦绣花园3栋1201")).toBeTruthy();
});

test("a question that got lost doesn't take away the houses that were told since", async () => {
  const phone = simulate();
  const houses = new HouseChoice("unit-7");
  phone.answer("NetworkManager.fecthRoomList", { lost: true, times: 1 });
  // Both loads are under way at once, and only the first request is lost.
  const told = [houses.load(), houses.load()];
  await pass(35_000);
  // The lost load answers true as well, since a newer answer has been told. Had its failure
  // counted, it would have emptied the houses.
  expect(await Promise.all(told)).toEqual([true, true]);
  expect(houses.current?.address).toBe("锦绣花园3栋1201");
});
