import type { Yuan } from "../../../common/payment/money";
import { PAYMENT } from "../paymentService";

/** A room of the resident's, and what it owes. */
export interface Room {
  roomCode: string;
  roomName: string;
  amount: Yuan;
}

export interface Rooms {
  list?: Room[];
}

export const ROOMS = `${PAYMENT}/amount/list`;
