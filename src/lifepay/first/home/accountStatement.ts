import type { Yuan } from "../../../common/payment/money";
import { type Answer, askHost } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import type { AccountStatementItem, ResultData } from "../../state/AccountStatement";
import { PAYMENT } from "../paymentService";

/** What a room owes by month, and which of it can be left out of a payment: fees by themselves, or whole months. */
export interface Statement {
  resultData: ResultData;
  canChooseItems: boolean;
  canChooseMonths: boolean;
}

interface Reply {
  /** 1: single fees. 3: all or nothing. Anything else: whole months. */
  paySelect?: number;
  list?: { month: string; amount: Yuan; list?: Omit<AccountStatementItem, "checked">[] }[];
}

export async function requestStatement(parameters: object): Promise<Answer<Statement>> {
  const answer = await askHost<Reply | undefined>(`${PAYMENT}/accountstatement/list`, parameters);
  return answer.ok ? { ...answer, data: read(answer.data ?? {}) } : answer;
}

const read = ({ paySelect, list }: Reply): Statement => ({
  resultData: new Map(
    listFrom(list).map(({ month, amount, list: items }) => [
      month,
      { amount, items: listFrom(items).map(item => ({ ...item, checked: false })), checked: false },
    ]),
  ),
  canChooseItems: Number(paySelect) === 1,
  canChooseMonths: Number(paySelect) !== 3,
});
