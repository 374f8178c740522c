import { answerOf } from "../../../common/callbacks";
import { Loaded } from "../../../common/Loaded";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { toasting } from "../../home/base/toasts";
import type { IrRemoteStore } from "../remote/IrRemoteStore";
import type { IrButton } from "../remote/records";

/** The keys that a remote has learned, as one of its screens shows and names them. */
export class LearnedKeys {
  readonly buttons = new Loaded(
    () => this.read(),
    refused => this.page.tell(refused),
  );

  constructor(
    private readonly page: AIoTBasePage,
    private readonly vm: IrRemoteStore,
    private readonly remote: () => AIoTDeviceRecord | undefined,
  ) {}

  private read(): Promise<Answer<IrButton[]>> {
    const remote = this.remote() ?? { deviceName: "", deviceType: "" };
    return answerOf((ok, fail) => this.vm.getButtonsByDev(remote, found => ok(listFrom(found)), fail));
  }

  /** Names a key anew, and shows the keys as the cloud then has them. */
  async rename({ virId }: IrButton, typed: string): Promise<void> {
    const deviceId = this.remote()?.deviceId;
    const name = typed.trim();
    if (!deviceId || !name) return;
    const reload = () => void this.page.waitFor(this.buttons.load());
    await this.page.waitFor(this.vm.updateButtonName(deviceId, virId, name, reload, toasting()));
  }
}
