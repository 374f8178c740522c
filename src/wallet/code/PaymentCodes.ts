import { runInAction } from "mobx";
import { LatestQuestion } from "../../common/LatestQuestion";
import { makeStore } from "../../common/makeStore";
import type { Refused } from "../../common/Requests";
import type { BankCard } from "../base/BankCard";
import type { NewCode } from "./requestCode";

interface ShownCode {
  card: BankCard;
  /** Empty until a first one has come. */
  code: string;
}

/** The payment code and the card that it charges. They change together, so that the code never charges another card. */
export class PaymentCodes {
  /** Undefined until the first request has been answered. */
  shown: ShownCode | undefined = undefined;
  /** A till may charge a code that it read just before a newer one took its place. */
  private readonly everShown = new Set<string>();
  private wanted?: BankCard = undefined;
  private readonly questions = new LatestQuestion();

  /** `refused` tells the resident. */
  constructor(
    private readonly ask: (card: BankCard) => Promise<NewCode>,
    private readonly refused: (answer: Refused) => void,
  ) {
    makeStore(this, { plain: ["ask", "refused", "everShown", "wanted", "questions"], ref: ["shown"] });
  }

  hasShown(code: string): boolean {
    return this.everShown.has(code);
  }

  /** Asks for a new code, for another card if one is given. Only the answer to the latest request counts. */
  async renew(card = this.wanted): Promise<void> {
    if (!card) return;
    this.wanted = card;
    const isLatest = this.questions.ask();
    const answer = await this.ask(card);
    if (!isLatest()) return;
    runInAction(() => {
      if (answer.ok) this.shown = { card, code: answer.data };
      else if (!this.shown?.code) this.shown = { card, code: "" };
    });
    this.wanted = this.shown?.card;
    if (answer.ok) this.everShown.add(answer.data);
    if (!answer.ok) this.refused(answer);
  }
}
