/*
 * Declares the tiles and the link that lead into life payment. Launching the parking card tile
 * places an order in the ledger first, because the opening carries the number and amount of that
 * order.
 */
import car from "@mdi/svg/svg/car-clock.svg?raw";
import cash from "@mdi/svg/svg/cash-check.svg?raw";
import { yuan } from "../../estate/replies/money";
import type { EstateState } from "../../estate/state";
import type { Opening } from "../../host/Host";
import { resident } from "../../phone/resident";
import type { Area } from "../Area";
import { monthAt, thisMonth } from "../property/propertyPayment/fees";
import { placeOrder } from "../property/propertyPayment/orders";

/**
 * Counted in hundredths of a yuan, so 26000 is 260 yuan. The order takes its amount from here too,
 * which keeps it equal to its one fee.
 */
const CARD = { dueName: "停车月卡", owed: 26000, received: 0, discount: 0 };

/** The host renews a parking card: it makes the order, and the first edition's cashier is to take the money. */
function renewal({ ledger }: EstateState): Opening {
  const { roomCode, userId: payUserId } = resident;
  const { orderNo, amount } = placeOrder(ledger, {
    roomCode,
    fees: [{ ...CARD, roomCode, dueId: 0, ...monthAt(thisMonth()) }],
    amount: CARD.owed,
    payType: 0,
    title: "停车月卡续费",
  });
  return { params: { orderNo, amount: yuan(amount), payUserId } };
}

export const tiles = {
  lifePayList: { title: "生活缴费", icon: cash, colour: "#ff8a3c", group: "缴费" },
  carRenew: { title: "月卡续费", icon: car, colour: "#20bf7a", group: "出行", launch: renewal },
} satisfies Area["tiles"];

export const links: Area["links"] = [{ title: "您有物业费待缴纳", opening: { keyPage: "unPayList" } }];
