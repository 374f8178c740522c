import { makeStore } from "../../../common/makeStore";
import type { ScreenLife } from "../../../common/ScreenLife";
import { toast } from "../../base/toasts";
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
  private stopWindow = () => {};
  private stopPause = () => {};

  constructor(
    private readonly life: ScreenLife,
    private readonly keys: LearnedKeys,
  ) {
    makeStore(this, { plain: ["life", "keys", "study", "stopWindow", "stopPause"] });
  }

  /** The keys must be those of this moment: whatever comes on top of them counts as learned. */
  begin({ deviceId }: IrVirtualDevice): void {
    if (this.studying) return;
    this.studying = true;
    this.study += 1;
    this.life.until(listenForKey(deviceId)).then(answer => {
      if (answer.ok) this.askSoon();
      else toast(answer.desc);
    });
    this.stopWindow = this.life.after(WINDOW, this.end);
  }

  end(): void {
    this.studying = false;
    this.stopWindow();
  }

  private askSoon(): void {
    this.stopPause();
    this.stopPause = this.life.after(PAUSE, this.ask);
  }

  private async ask(): Promise<void> {
    const { study } = this;
    const { buttons } = this.keys;
    const known = buttons.data?.length ?? 0;
    await this.life.until(buttons.load());
    if (buttons.hasFailed || study !== this.study) return;
    const found = buttons.data ?? [];
    if (found.length !== known) {
      this.end();
      toast(`已学习到${found.at(-1)?.buttonName ?? ""}`);
    } else if (this.studying) this.askSoon();
  }
}
