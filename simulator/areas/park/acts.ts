/*
 * Lets a partner renew a car's card for one month, by placing an order and paying it at once.
 */
import { DateFormat } from "../../../src/common/DateFormat";
import type { Act } from "../Area";
import { chosen } from "../chosen";
import { CardState } from "./CarPark";

const DAY = 24 * 3600;

export const acts: Record<string, Act> = {
  "renews a car's monthly card"({ estate: { carPark } }, which) {
    const { plate, end } = chosen(
      carPark.plates.filter(({ useState }) => useState === CardState.valid),
      which,
    );
    // The card's end is in seconds. An end of 30 June 23:59:59 plus a day falls on 1 July, and
    // cutting that to its date drops the time. `Date.parse` reads a bare date as midnight UTC, and
    // the division returns to seconds.
    const firstDay = Date.parse(DateFormat.formatDate((end + DAY) * 1000, "yyyy-MM-dd")) / 1000;
    carPark.pay(carPark.order(plate, firstDay, 1));
  },
};
