/** Is told whether a question was answered, or a part of it, and tells whether that counts. */
export type Counts = (isAnswered: boolean) => boolean;

/**
 * Answers may cross: each counts, and so does a failure, unless a question that was put later has been answered already.
 * Where only the last of several attempts may go on, `LatestQuestion` tells.
 */
export class NewestAnswer {
  private asked = 0;
  /** The newest question that has been answered, by its number. */
  private answered = 0;

  /** Puts a question. */
  ask(): Counts {
    this.asked += 1;
    const own = this.asked;
    return isAnswered => {
      if (own < this.answered) return false;
      if (isAnswered) this.answered = own;
      return true;
    };
  }

  /** What the resident has done since, or a device has reported, is newer than whatever is still on its way. */
  outdate(): void {
    this.asked += 1;
    this.answered = this.asked;
  }
}
