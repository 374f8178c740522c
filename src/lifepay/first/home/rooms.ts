import type { Yuan } from "../../../common/payment/money";

/** A room of the resident's, and what it owes. */
export interface Room {
  roomCode: string;
  roomName: string;
  amount: Yuan;
}

export interface Rooms {
  list?: Room[];
}

export const PAYMENT = "tessel-ecommunity-api/outapi/switchapi/app/wygl/payment";
export const ROOMS = `${PAYMENT}/amount/list`;
