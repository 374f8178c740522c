import { runInAction } from "mobx";
import { indicate } from "../../../common/indicator";
import { makeStore } from "../../../common/makeStore";
import { post } from "../../../common/Requests";
import { AIoTManager } from "../../../host/AIoTManager";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../../smartHome/FB";
import { ratingReminder } from "../../base/ratingReminder";

const texts = [
  "",
  "非常不满意，各方面都很差",
  "不满意，比较差",
  "一般，还需改善",
  "比较满意，仍可改善",
  "非常满意，无可挑剔",
];

/** The resident's rating of the smart home, until it has been sent. */
export class RatingStore {
  /** Stars chosen, 0 to 5. */
  score = 0;
  /** The servers have taken the rating; the sheet says thanks. */
  hasCommit = false;

  private endWait = () => {};

  /** `tell` says to the resident why it wasn't sent. */
  constructor(private readonly tell: (reason: string) => void) {
    makeStore(this, { plain: ["tell", "endWait"] });
  }

  get satisfyStatus(): string {
    return texts[this.score];
  }

  restart(): void {
    this.endWait();
    this.score = 0;
    this.hasCommit = false;
  }

  rate(stars: number): void {
    this.score = stars;
  }

  async commit(): Promise<void> {
    if (this.score === 0) {
      this.tell("请选择评分");
      return;
    }
    this.endWait = indicate(AIoTManager);
    const rating = { userId: aiotUserId(), type: 0, grade: String(this.score) };
    const answer = await post(ServiceUrlTable.URL.addSatisfaction, rating);
    this.endWait();
    runInAction(() => {
      this.hasCommit = answer.ok;
    });
    if (answer.ok) ratingReminder.end();
    else this.tell("评价失败");
  }
}
