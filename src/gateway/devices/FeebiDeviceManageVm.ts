import { runInAction } from "mobx";
import { answerOf, type Failed, type Found, settle } from "../../common/callbacks";
import { Loaded } from "../../common/Loaded";
import { makeStore } from "../../common/makeStore";
import { NewestAnswer } from "../../common/NewestAnswer";
import type { Answer, Refused } from "../../common/Requests";
import { shared } from "../../common/shared";
import { withRooms } from "../base/devices/deviceKey";
import { FeebiUtils } from "../base/devices/FeebiUtils";
import type { FeebiDevice, FeebiScene } from "../base/records";
import { FeebiSceneModel } from "../base/requests/FeebiSceneModel";
import { serverDevices, serverRooms } from "../base/requests/houseLists";
import { underIndicator } from "../base/requests/underIndicator";
import { type FeebiIrDeviceCallback, FeebiIrDeviceVm } from "../ir/remotes/FeebiIrDeviceVm";
import type { FeebiIrRemote } from "../ir/remotes/FeebiIrRemote";
import { FeebiDeviceApi } from "./FeebiDeviceApi";

/** The tile after the scenes, which makes a new one. */
const ADD_SCENE = { sceneName: "add", icon: "" };

const isSame = (one: FeebiIrRemote, other: FeebiIrRemote): boolean =>
  String(one.deviceType) === String(other.deviceType) && one.id === other.id;

/** One device of the house, and what hangs on it. Each screen makes a store of its own. */
export class FeebiDeviceManageVm implements FeebiIrDeviceCallback {
  private readonly api = new FeebiDeviceApi();
  private readonly remoteVm = new FeebiIrDeviceVm(undefined, this);
  private readonly registers = new NewestAnswer();

  readonly roomData = new Loaded(serverRooms, answer => this.refused(answer));

  /** The remotes under an infrared repeater; nothing before they have arrived. */
  remoteControllersData?: FeebiIrRemote[] = undefined;
  haveRemotesFailed = false;

  /** The gateway's scenes, and after them the tile that adds one. */
  _resultData: (FeebiScene | typeof ADD_SCENE)[] = [];

  /** `refused` tells the resident of what couldn't be loaded. */
  constructor(private readonly refused: (answer: Refused) => void = () => {}) {
    makeStore(this, {
      plain: ["api", "remoteVm", "registers", "roomData", "refused"],
      ref: ["remoteControllersData"],
    });
  }

  /** Where the server has a device; nothing when it can't be asked, or has told something newer. */
  async roomOf(device: FeebiDevice): Promise<Pick<FeebiDevice, "roomId" | "roomName"> | undefined> {
    const counts = this.registers.ask();
    const answer = await serverDevices();
    if (!counts(answer.ok)) return undefined;
    if (answer.ok) return withRooms([device], answer.data, { last: true })[0];
    this.refused(answer);
    return undefined;
  }

  async getSceneList(done: () => void): Promise<void> {
    this._resultData = [];
    const scenes = answerOf<FeebiScene[]>((ok, fail) => new FeebiSceneModel().getAllSceneList({}, ok, fail));
    const answer = await underIndicator(scenes);
    runInAction(() => {
      this._resultData = [...(answer.ok ? answer.data : []), ADD_SCENE];
      if (answer.ok) done();
      else this.refused(answer);
    });
  }

  addDevice(success: Found<unknown>, fail: Failed): Promise<void> {
    return settle(this.api.addDevice(), success, fail);
  }

  /** Binds a scene to a key of a scene panel. */
  async modifySceneSwitchZCL(
    key: FeebiDevice & { senceId: FeebiScene["senceID"] },
    done: (isBound: boolean, answer: Answer<unknown>) => void,
  ): Promise<void> {
    const answer = await this.api.modifySceneSwitchZCL(key);
    runInAction(() => done(answer.ok, answer));
  }

  /** Only infrared repeaters have remotes. */
  async getAllIrDevice({ deviceId, IEEE }: FeebiDevice): Promise<void> {
    if (!FeebiUtils.isRrReperter(deviceId)) return;
    this.haveRemotesFailed = false;
    await this.remoteVm.getIrDevices(String(IEEE));
  }

  onGetIrDevicesSuccess(_: string, remotes: FeebiIrRemote[]): void {
    this.remoteControllersData = remotes.map(shared);
  }

  onGetIrDevicesFailure(): void {
    this.haveRemotesFailed = true;
  }

  onAddIrDeviceSuccess(remote?: FeebiIrRemote): void {
    if (remote) this.remoteControllersData = [...(this.remoteControllersData ?? []), shared(remote)];
  }

  onUpdateIrDeviceSuccess(remote: FeebiIrRemote): void {
    const known = this.remoteControllersData?.find(other => isSame(other, remote));
    if (known) known.deviceName = remote.deviceName;
  }

  /** All remotes of a repeater share their `deviceNo`. */
  onDeleteIrDeviceSuccess(remote?: FeebiIrRemote): void {
    if (remote)
      this.remoteControllersData = this.remoteControllersData?.filter(other => !isSame(other, remote));
  }
}
