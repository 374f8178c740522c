import { Loaded } from "../../../common/Loaded";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { listed } from "../../../common/replies";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import type { IrButton } from "../remote/records";
import { askButtons, renameButton } from "../remote/remoteRequests";

/** The keys that a remote has learned, as one of its screens shows and names them. */
export class LearnedKeys {
  readonly buttons = new Loaded(
    () => listed(askButtons(this.remote()?.deviceId)),
    refused => this.page.tell(refused),
  );

  constructor(
    private readonly page: AIoTBasePage,
    private readonly remote: () => AIoTDeviceRecord | undefined,
  ) {}

  /** Names a key anew, and shows the keys as the cloud then has them. */
  async rename({ virId }: IrButton, typed: string): Promise<void> {
    const deviceId = this.remote()?.deviceId;
    const name = typed.trim();
    if (!deviceId || !name) return;
    const reload = this.page.life.whileOpen(() => void this.page.waitFor(this.buttons.load()));
    await this.page.submit(renameButton(deviceId, virId, name), { reload });
  }
}
