/** Only the last of several attempts may go on. Where answers may cross, `NewestAnswer` tells which of them count. */
export class LatestQuestion {
  private asked = 0;

  /** Begins an attempt, and gives what tells later whether it is still the last. */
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
