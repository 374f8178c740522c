/*
 * Builds the car park as a household finds it at the start: plates in various card states and a
 * history of bills. The plates are bound first and then given their state, and the bills are
 * generated backwards from the present. Dates are reckoned from the current day, so cards keep the
 * same number of days left whenever this runs. A first-time household gets an empty car park.
 */
import { DateFormat } from "../../../src/common/DateFormat";
import type { Scenario } from "../../estate/state";
import { createBill } from "./bills";
import { CardState, CarPark, rates, SHARED, type StoredPlate } from "./CarPark";

const DAY = 24 * 3600;

/**
 * Taken by position: the first rate has to be the indoor one and the second the outdoor one.
 */
const [indoors, outdoors] = rates;

/** The end of a day, so many days from now, in seconds. */
const endOf = (days: number): number => Math.floor(new Date().setHours(23, 59, 59, 0) / 1000) + days * DAY;

/**
 * A card spans 365 days. With 38 days left it began 327 days ago; with -4 it ended four days ago,
 * yet its state stays `valid`, so expiry shows in `end` alone.
 */
const card = (chargename: string, rate: number, daysLeft: number): Partial<StoredPlate> => ({
  useState: CardState.valid,
  status: 1,
  chargename,
  rate,
  begin: endOf(daysLeft - 365),
  end: endOf(daysLeft),
});

/** One plate for each state that a card may be in. */
const plates: Record<string, Partial<StoredPlate>> = {
  粤B12345: card("A区室内月租", indoors.rate, 38),
  粤BD67890: card("B区室外月租", outdoors.rate, 6),
  粤A66B08: {},
  粤B3K590: { useState: CardState.waiting, status: 1, chargename: "B区室外月租", rate: outdoors.rate },
  粤BF20188: { useState: CardState.unpaid, status: 1, chargename: "A区室内月租", rate: indoors.rate },
  粤C77F12: { useState: CardState.failed, memo: "车位已满，请下月再申请" },
  粤B90V31: card("B区室外月租", outdoors.rate, -4),
  粤B88888: { type: SHARED, status: 1 },
};

const counts: Partial<Record<Scenario, number>> = { "first-time": 0, large: 500 };

/** The resident's cars, and what was paid for them in the last years. */
export function pastCarPark(household: Scenario): CarPark {
  const park = new CarPark();
  if (household === "first-time") return park;
  // `bind` hands back the plate's record, and the prepared state is laid over it; an empty state,
  // as for 粤A66B08, leaves it as bound.
  for (const [plate, state] of Object.entries(plates)) Object.assign(park.bind(plate), state);
  park.bills = Array.from({ length: counts[household] ?? 38 }, (_, index) => {
    // Bills lie nine days apart, the newest first: index 0 is a day old, index 1 ten days, index
    // 37 334 days. The paging in the car service relies on this order.
    const at = Date.now() - (index * 9 + 1) * DAY * 1000;
    const number = `TC${index + 1}`;
    // Of three bills in a row the first is for a monthly card and the other two for parking, at
    // 12.5 and 20 yuan.
    if (index % 3 > 0) {
      const paid = { carType: "小型车", minutes: 95 };
      return createBill(at, "粤A66B08", [5, 12.5, 20][index % 3], paid, number);
    }
    // Counted from the day of payment, so a card paid on 1 June is valid from 2 June to 2 July.
    const day = (ahead: number) => DateFormat.formatDate(at + ahead * DAY * 1000, "yyyy-MM-dd");
    const paid = {
      carType: `A区室内月租（${indoors.rate}元/月）`,
      validStartDate: day(1),
      validEndDate: day(31),
    };
    return createBill(at, "粤B12345", indoors.rate, paid, number);
  });
  // Gives the second bill, TC2, another order status than the 2 that `createBill` sets, so the
  // history holds both values.
  if (park.bills[1]) park.bills[1].detail.orderStatus = 1;
  return park;
}
