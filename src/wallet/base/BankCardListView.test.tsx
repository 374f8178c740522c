/*
 * Checks which card is marked, at first and after taps, by reading the radio rows' accessibility
 * state.
 */
import { screen } from "@testing-library/react-native";
import { show, shows, tap } from "../../../test/kit";
import type { BankCard } from "./BankCard";
import { BankCardListView } from "./BankCardListView";

const card = (orderId: string, bankCardNo: string, more?: Partial<BankCard>): BankCard => ({
  orderId,
  bankCardNo,
  bankName: "招商银行",
  phone: "",
  ...more,
});
/**
 * The first two both end in 5678, so only orderId tells them apart; the second also lacks a bank
 * name, and the third number is shorter than four digits.
 */
const cards = [
  card("1", "6225881234565678", { cardType: "信用卡" }),
  card("2", "6225880000005678", { bankName: undefined }),
  card("3", "123"),
];

const checked = () =>
  screen.getAllByRole("radio").map(({ props }) => Boolean(props.accessibilityState.checked));

test("one card is checked, also of two with the same last digits, and a tap chooses another", async () => {
  const choose = jest.fn();
  const { view } = show(<BankCardListView bankCardData={cards} choosePos={1} chooseBankCard={choose} />);
  expect(checked()).toEqual([false, true, false]);
  await tap("招商银行信用卡  (5678)");
  expect(checked()).toEqual([true, false, false]);
  expect(shows("(5678)")).toBe(true);
  await tap("招商银行  (123)");
  expect(choose.mock.calls).toEqual([[cards[0]], [cards[2]]]);

  // Place 9 lies outside the three cards, so no orderId is found and no row is checked.
  view.unmount();
  show(<BankCardListView bankCardData={cards} choosePos={9} chooseBankCard={choose} />);
  expect(checked()).toEqual([false, false, false]);
});
