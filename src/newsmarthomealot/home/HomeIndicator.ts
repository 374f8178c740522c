import { indicate } from "../../common/indicator";
import { AIoTManager } from "../../host/AIoTManager";

/** The host's indicator as the home uses it: it stands for the latest load, and no longer for an earlier home's. */
export class HomeIndicator {
  private endLatest = () => {};

  async standFor(load: Promise<unknown>, blocking?: boolean): Promise<void> {
    const end = indicate(AIoTManager, blocking);
    this.end();
    this.endLatest = end;
    await load.finally(end);
  }

  end(): void {
    this.endLatest();
  }
}
