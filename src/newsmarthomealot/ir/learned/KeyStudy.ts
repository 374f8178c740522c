import { makeStore } from "../../../common/makeStore";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { IrVirtualDevice } from "../remote/records";
import { listenForKey } from "../remote/remoteRequests";
import type { LearnedKeys } from "./LearnedKeys";

/** How long a key is waited for, in milliseconds, and the pause before each question whether it has come. */
const WINDOW = 25_000;
const PAUSE = 1000;

/** Learns one key at a time: the blaster listens, and the cloud is asked for the keys until there is a new one. */
export class KeyStudy {
  studying = false;
  /** Counts the studies, so that a late answer to an earlier one doesn't end this one. */
  private study = 0;
  /** How many keys there were when it began: a list may come without any. */
  private known = 0;
  private stopWindow = () => {};
  private stopPause = () => {};

  constructor(
    private readonly screen: AIoTBasePage,
    private readonly keys: LearnedKeys,
  ) {
    makeStore(this, { plain: ["screen", "keys", "study", "known", "stopWindow", "stopPause"] });
  }

  /** The keys must be those of this moment: whatever comes on top of them counts as learned. */
  begin({ deviceId }: IrVirtualDevice): void {
    if (this.studying) return;
    this.studying = true;
    this.study += 1;
    this.known = this.keys.buttons.data?.length ?? 0;
    const { life } = this.screen;
    life.until(listenForKey(deviceId)).then(answer => {
      if (answer.ok) this.askSoon();
      else this.screen.tell(answer);
    });
    this.stopWindow = life.after(WINDOW, this.end);
  }

  end(): void {
    this.studying = false;
    this.stopWindow();
  }

  private askSoon(): void {
    this.stopPause();
    this.stopPause = this.screen.life.after(PAUSE, this.ask);
  }

  private async ask(): Promise<void> {
    const { study } = this;
    const { buttons } = this.keys;
    await this.screen.life.until(buttons.load());
    if (buttons.hasFailed || study !== this.study) return;
    const found = buttons.data ?? [];
    if (found.length > this.known) {
      this.end();
      this.screen.showToast(`已学习到${found.at(-1)?.buttonName ?? ""}`);
    } else if (this.studying) this.askSoon();
  }
}
