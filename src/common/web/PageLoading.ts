import type { BasePage } from "../pages/BasePage";

/** The indicator is there to say that something happens, not to keep the resident from a slow page. */
const LONGEST = 1000;

/** The host's indicator while a screen loads a page of the web. */
export class PageLoading {
  private stopTimer = () => {};

  constructor(
    private readonly screen: Pick<BasePage, "life" | "showLoading" | "hideLoading">,
    private readonly blocking = false,
  ) {}

  readonly begin = (): void => {
    this.stopTimer();
    this.screen.showLoading(this.blocking);
    this.stopTimer = this.screen.life.after(LONGEST, this.screen.hideLoading);
  };

  readonly end = (): void => {
    this.stopTimer();
    this.screen.hideLoading();
  };
}
