import { runInAction } from "mobx";
import { makeStore } from "../../../../common/makeStore";
import { listFrom } from "../../../../common/replies";
import { onReachable } from "../../../../phone/reachability";
import { type Kind, toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import { underIndicator } from "../../../base/requests/underIndicator";
import type { IrAnswer } from "../../remotes/FeebiIrBaseModel";
import { type FeebiIrRemote, remoteId } from "../../remotes/FeebiIrRemote";
import { tell, tellOutcome } from "../../remotes/tellOutcome";
import { FeebiIrKey } from "./FeebiIrKey";
import { FeebiIrKeyModel, type GatewayKey, LOADING_FAILED, type ServerKey } from "./FeebiIrKeyModel";
import { FeebiIrKeyUtils } from "./FeebiIrKeyUtils";

const startKeys: Record<number, () => FeebiIrKey[]> = {
  [DeviceType.IR_TV]: FeebiIrKeyUtils.generateTvKeys,
  [DeviceType.IR_STB]: FeebiIrKeyUtils.generateStbKeys,
  [DeviceType.IR_AIR]: FeebiIrKeyUtils.generateAirKeys,
  [DeviceType.IR_CUSTOM]: FeebiIrKeyUtils.generateCustomKeys,
};

export const isCustom = ({ deviceType }: FeebiIrRemote): boolean =>
  toNumber(deviceType) === DeviceType.IR_CUSTOM;

/**
 * The keys of one remote. They start as the set of its kind. The gateway then tells the codes that it knows, and the
 * server those that were learned; where both know one, the server's counts.
 */
export class FeebiIrKeyVm {
  irKeys: FeebiIrKey[] = [];
  /** The server's keys couldn't be loaded, so what is shown may lack some. */
  hasFailed = false;

  private readonly model = new FeebiIrKeyModel();
  private gatewayKeys: GatewayKey[] = [];
  private serverLoad: Promise<void> = Promise.resolve();
  private stopListening = () => {};

  /** With `hasAddKey` an own remote that has keys ends with the tile that adds one. */
  constructor(private readonly hasAddKey: boolean) {
    makeStore(this, {
      plain: ["model", "gatewayKeys", "serverLoad", "stopListening", "hasAddKey"],
      shallow: ["irKeys"],
    });
  }

  initIrKeys(deviceType: Kind): void {
    this.irKeys = startKeys[toNumber(deviceType)]?.() ?? this.irKeys;
  }

  async getIrKeys(remote: FeebiIrRemote): Promise<void> {
    if (isCustom(remote)) this.followNetwork(remote);
    await Promise.all([this.loadFromGateway(remote), this.loadFromServer(remote)]);
  }

  /** An own remote has no keys without the server: they come as soon as it can be reached again. */
  private followNetwork(remote: FeebiIrRemote): void {
    this.removeNetEventListener();
    this.stopListening = onReachable(reachable => {
      if (reachable && this.hasFailed) this.loadFromServer(remote);
    });
  }

  removeNetEventListener(): void {
    this.stopListening();
  }

  private async loadFromGateway(remote: FeebiIrRemote): Promise<void> {
    const answer = await underIndicator(this.model.getIrKeysFromLocal(remote));
    if (!answer.ok) return;
    runInAction(() => {
      this.gatewayKeys = listFrom(answer.data);
      this.fillFromGateway();
    });
  }

  loadFromServer(remote: FeebiIrRemote): Promise<void> {
    this.hasFailed = false;
    this.serverLoad = this.readServer(remote);
    return this.serverLoad;
  }

  private async readServer(remote: FeebiIrRemote): Promise<void> {
    // A remote that isn't saved yet has no keys there.
    if (remoteId(remote) === "") return;
    const answer = await underIndicator(this.model.getIrKeysFromServer(remote));
    runInAction(() => {
      this.hasFailed = !answer.ok;
      if (!answer.ok) return;
      this.removeNetEventListener();
      const records = listFrom<ServerKey>(answer.data);
      if (records.length === 0 && !this.irKeys.some(({ id }) => id)) return;
      if (isCustom(remote)) this.rebuildFrom(records);
      else this.takeIn(records);
      this.fillFromGateway();
    });
  }

  /** What was known stays the same record: the resident may be teaching it. */
  private rebuildFrom(records: ServerKey[]): void {
    const known = new Map(this.irKeys.map(key => [String(key.id), key]));
    const keys = records.map(({ id, deviceName = "", deviceInfraredId, deviceNo, keyCode, codeValue }) => {
      const key = known.get(String(id)) ?? new FeebiIrKey();
      return Object.assign(key, {
        id,
        keyName: deviceName,
        deviceId: deviceInfraredId,
        deviceNo,
        keyCode: Number(keyCode),
        codeValue: String(codeValue || key.codeValue),
      });
    });
    this.irKeys = this.hasAddKey ? [...keys, FeebiIrKeyUtils.getAddBtnKeys()] : keys;
  }

  private takeIn(records: ServerKey[]): void {
    const ids = new Set(records.map(({ id }) => id));
    for (const key of this.irKeys) if (key.id && !ids.has(key.id)) forgetCode(key);
    for (const { id, deviceName = "", keyCode, codeValue } of records) {
      const key = FeebiIrKeyUtils.getKey(this.irKeys, keyCode);
      if (key) Object.assign(key, { id, keyName: deviceName, codeValue: String(codeValue || key.codeValue) });
    }
  }

  private fillFromGateway(): void {
    for (const { keyCode, codeValue } of this.gatewayKeys) {
      const key = FeebiIrKeyUtils.getKey(this.irKeys, keyCode);
      if (key && !FeebiIrKeyUtils.hasIrCode(key)) key.codeValue = String(codeValue ?? "");
    }
  }

  /** Whether the remote's keys are all here: a new one must differ from them, and a learned one has a record there. */
  async areKeysKnown(remote: FeebiIrRemote): Promise<boolean> {
    await this.serverLoad;
    if (this.hasFailed) this.loadFromServer(remote);
    // Of several that wait, another one may have asked again.
    await this.serverLoad;
    if (this.hasFailed) tell(LOADING_FAILED);
    return !this.hasFailed;
  }

  /**
   * Comes before a key is written: the server takes its name and its code together, and somebody else may have given it
   * one of them meanwhile.
   */
  lookAgain(remote: FeebiIrRemote): Promise<boolean> {
    this.loadFromServer(remote);
    return this.areKeysKnown(remote);
  }

  /** Waits for a change. After a failure the keys are loaded anew: the server may have it, or somebody was faster. */
  private async change<T>(
    remote: FeebiIrRemote,
    request: Promise<IrAnswer<T>>,
    done?: string,
  ): Promise<IrAnswer<T>> {
    const answer = await tellOutcome(request, done);
    if (!answer.ok) this.loadFromServer(remote);
    return answer;
  }

  /** Answers whether there is a new key. */
  async addIrKey(remote: FeebiIrRemote, keyName: string): Promise<boolean> {
    const keyCode = FeebiIrKeyUtils.generateCustomKeyCode(this.irKeys);
    if (keyCode === undefined) {
      tell("添加按键失败");
      return false;
    }
    const key = new FeebiIrKey({ keyName, keyCode });
    const answer = await this.change(remote, this.model.addIrKey(remote, key));
    if (!answer.ok) return false;
    runInAction(() => {
      key.id = answer.data;
      this.enterEditMode();
      this.irKeys.push(key, FeebiIrKeyUtils.getAddBtnKeys());
    });
    return true;
  }

  async updateIrKeyName(remote: FeebiIrRemote, key: FeebiIrKey, name: string): Promise<void> {
    if (!(await this.lookAgain(remote))) return;
    const answer = await this.change(remote, this.model.updateIrKey(key, name), "修改按键成功");
    if (answer.ok)
      runInAction(() => {
        key.keyName = name;
      });
  }

  /** A key of an own remote goes; on the others it stays, and can be learned anew. */
  async deleteIrKey(remote: FeebiIrRemote, key: FeebiIrKey): Promise<void> {
    const answer = await this.change(remote, this.model.deleteIrKey(key), "删除按键成功");
    if (!answer.ok) return;
    runInAction(() => {
      forgetCode(key);
      if (isCustom(remote)) this.irKeys = this.irKeys.filter(other => other !== key);
    });
  }

  /** Empties the repeater's memory. The keys here still look learned: who agreed was told to learn them anew. */
  async clearIrKey(remote: FeebiIrRemote): Promise<void> {
    await tellOutcome(this.model.clearIrKey(remote), "清空成功！");
  }

  /** Without the tile that adds a key. */
  enterEditMode(): void {
    if (FeebiIrKeyUtils.isAddBtn(this.irKeys.at(-1)?.keyCode)) this.irKeys.pop();
  }
}

/** The key's record has gone with its code: what is learned next needs a new one. */
function forgetCode(key: FeebiIrKey): void {
  Object.assign(key, { id: 0, codeValue: "" });
}
