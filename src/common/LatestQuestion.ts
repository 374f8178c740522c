/** Answers may cross: only that to the latest question counts. */
export class LatestQuestion {
  private asked = 0;

  /** Puts a question, and gives what tells later whether it is still the latest. */
  ask(): () => boolean {
    this.asked += 1;
    const own = this.asked;
    return () => own === this.asked;
  }

  /** Whatever is still on its way isn't wanted any more. */
  forget(): void {
    this.asked += 1;
  }
}
