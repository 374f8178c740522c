// What the tests of the cashiers, and of the screens that lead to them, share.
import { screen } from "@testing-library/react-native";
import { resident } from "../simulator/phone/resident";
import type { Simulator } from "../simulator/Simulator";
import { bill } from "../src/common/payment/paidThings";
import { PageView } from "../src/phone/PageView";
import { pass, simulate, tap } from "./kit";

/** An Android phone, the newest fee that the resident's house owes, and by what name its payment is known again. */
export function phoneWithBill(prepare?: (simulator: Simulator) => void) {
  const simulator = simulate({ phone: { os: "android" }, prepare });
  const fee = simulator.estate.ledger.fees.find(one => one.roomCode === resident.roomCode && one.owed > 0);
  if (!fee) throw new Error("The house owes nothing");
  const { roomCode, dueName, dueId, owed } = fee;
  return { simulator, fee, paysFor: () => [bill(roomCode, { dueName, dueId, dueTotalAmount: owed / 100 })] };
}

/** Chooses a way to pay at life payment's cashiers, and confirms. */
export async function payBy(way: string | RegExp): Promise<void> {
  await tap(way);
  await tap("确认");
}

/** The address that the bank's page shows, in words. */
export const bankPage = (): string => decodeURIComponent(screen.UNSAFE_getByType(PageView).props.uri);

/** Types a pay password, and lets its answer arrive. */
export async function enter(digits: string): Promise<void> {
  for (const digit of digits) await tap(digit);
  await pass(100);
}
