import { Loaded } from "../../../common/Loaded";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import type { IrButton } from "../remote/records";
import { askButtons, renameButton } from "../remote/remoteRequests";

/** The keys that a remote has learned, as one of its screens shows and names them. */
export class LearnedKeys {
  readonly buttons = new Loaded(
    () => this.read(),
    refused => this.page.tell(refused),
  );

  constructor(
    private readonly page: AIoTBasePage,
    private readonly remote: () => AIoTDeviceRecord | undefined,
  ) {}

  private async read(): Promise<Answer<IrButton[]>> {
    const answer = await askButtons(this.remote()?.deviceId);
    return answer.ok ? { ...answer, data: listFrom(answer.data) } : answer;
  }

  /** Names a key anew, and shows the keys as the cloud then has them. */
  async rename({ virId }: IrButton, typed: string): Promise<void> {
    const deviceId = this.remote()?.deviceId;
    const name = typed.trim();
    if (!deviceId || !name) return;
    if (await this.page.submit(renameButton(deviceId, virId, name)))
      await this.page.waitFor(this.buttons.load());
  }
}
