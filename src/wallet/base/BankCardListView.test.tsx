import { screen } from "@testing-library/react-native";
import { show, tap } from "../../../test/kit";
import type { BankCard } from "./BankCard";
import { BankCardListView } from "./BankCardListView";

const card = (orderId: string, bankCardNo: string, cardType?: string): BankCard => ({
  orderId,
  bankCardNo,
  cardType,
  bankName: "招商银行",
  phone: "",
});
const cards = [card("1", "6225881234565678", "信用卡"), card("2", "6225880000005678"), card("3", "123")];

const checked = () =>
  screen.getAllByRole("radio").map(({ props }) => Boolean(props.accessibilityState.checked));

test("one card is checked, also of two with the same last digits, and a tap chooses another", async () => {
  const choose = jest.fn();
  const { view } = show(<BankCardListView bankCardData={cards} choosePos={1} chooseBankCard={choose} />);
  expect(checked()).toEqual([false, true, false]);
  await tap("招商银行信用卡  (5678)");
  expect(checked()).toEqual([true, false, false]);
  await tap("招商银行  (123)");
  expect(choose.mock.calls).toEqual([[cards[0]], [cards[2]]]);

  view.unmount();
  show(<BankCardListView bankCardData={cards} choosePos={9} chooseBankCard={choose} />);
  expect(checked()).toEqual([false, false, false]);
});
