import { makeAutoObservable, runInAction } from "mobx";
import { indicate } from "../../../common/indicator";
import { NO_REPLY } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { NetworkManager } from "../../../host/NetworkManager";
import { FeebiIrDeviceModel } from "./FeebiIrDeviceModel";
import type { FeebiIrRemote } from "./FeebiIrRemote";

interface Failure {
  code: number | string;
  desc: string;
}

/** A view that hears how the store's requests end. */
export interface FeebiIrDeviceCallback {
  onGetIrDevicesSuccess?(deviceNo: string, remotes: FeebiIrRemote[]): void;
  onGetIrDevicesFailure?(deviceNo: string, failure: Failure): void;
}

/** The server knows no remotes of this repeater. */
const NONE = "432";

/** The virtual remotes of a repeater. One request runs at a time. */
export class FeebiIrDeviceVm {
  operating = false;
  /** What the resident is told to wait for. */
  operatingHint = "";
  private readonly model = new FeebiIrDeviceModel();

  constructor(
    _: unknown,
    private readonly viewCallback: FeebiIrDeviceCallback,
  ) {
    makeAutoObservable<this, "model" | "viewCallback">(
      this,
      { model: false, viewCallback: false },
      { autoBind: true },
    );
  }

  async getIrDevices(deviceNo: string): Promise<void> {
    if (this.isOperating()) return;
    const end = this.begin("加载遥控器中，请稍后");
    const answer = await this.model.getIrDevices(deviceNo);
    end();
    if (answer.ok || String(answer.reply?.code) === NONE) {
      this.viewCallback.onGetIrDevicesSuccess?.(deviceNo, answer.ok ? listFrom(answer.data) : []);
      return;
    }
    const { code = "201" } = answer.reply ?? {};
    const failure = { code, desc: answer.desc === NO_REPLY ? "加载遥控器失败" : answer.desc };
    NetworkManager.logErrorMsg(failure);
    this.viewCallback.onGetIrDevicesFailure?.(deviceNo, failure);
  }

  /** Tells the resident to wait while a request runs. */
  isOperating(): boolean {
    if (this.operating) NetworkManager.logErrorMsg({ code: "201", desc: this.operatingHint });
    return this.operating;
  }

  /** Gives what ends the operation. */
  private begin(hint: string): () => void {
    this.operating = true;
    this.operatingHint = hint;
    const end = indicate(NetworkManager, true);
    return () => {
      runInAction(() => {
        this.operating = false;
      });
      end();
    };
  }
}
