import { makeObservable, observable, observableRef, runInAction } from "mobx";
import { NewestAnswer } from "../../../common/NewestAnswer";
import type { Answer } from "../../../common/Requests";
import { COMING, type LabFuncItem, type Linkage, RUNNING, ServiceTag, TO_TRY } from "./LabFuncItem";
import { LabModel, type LinkageState } from "./LabModel";

const RUNS = 0;
const STOPPED = 1;
const NOT_OPEN = 2;
const STATE_TITLES: Record<string, string | undefined> = { 0: RUNNING, 1: TO_TRY, 2: COMING };

/** How far the linkages of one home have got, and the rows that tell it. */
export abstract class LinkageStore {
  /** Whatever is true says that pairs of switches are set up. */
  doubleControlStatus: unknown = undefined;
  entranceGuardStatus: LinkageState = NOT_OPEN;
  parkStatus: LinkageState = NOT_OPEN;
  abstract readonly labFuncData: readonly LabFuncItem[];

  readonly model = new LabModel();
  private readonly services = new NewestAnswer();
  private readonly pairs = new NewestAnswer();

  constructor() {
    makeObservable(this, {
      doubleControlStatus: observableRef,
      entranceGuardStatus: observable,
      parkStatus: observable,
    });
  }

  stateOf(linkage: Linkage): LinkageState {
    return linkage === ServiceTag.carPark ? this.parkStatus : this.entranceGuardStatus;
  }

  runs(linkage: Linkage): boolean {
    return String(this.stateOf(linkage)) === String(RUNS);
  }

  isOpen(linkage: Linkage): boolean {
    return String(this.stateOf(linkage)) !== String(NOT_OPEN);
  }

  refreshFuncDataStatus<Field extends keyof LabFuncItem>(
    tag: ServiceTag,
    field: Field,
    value: LabFuncItem[Field],
  ): void {
    const row = this.labFuncData.find(item => item.tag === tag);
    if (row) runInAction(() => Object.assign(row, { [field]: value }));
  }

  async queryServiceStatus(groupId: string): Promise<void> {
    const counts = this.services.ask();
    const answer = await this.model.requestServiceStatus(groupId);
    if (!counts(answer.ok)) return;
    runInAction(() => {
      if (answer.ok) {
        // A linkage that was never started may have no state.
        this.parkStatus = answer.data?.parkStatus ?? STOPPED;
        this.entranceGuardStatus = answer.data?.entranceGuardStatus ?? STOPPED;
      }
      for (const linkage of [ServiceTag.carPark, ServiceTag.entranceGuard] as const)
        this.tellState(linkage, answer.ok, STATE_TITLES[String(this.stateOf(linkage))]);
    });
  }

  async queryDoubleControlStatus(groupId: string): Promise<void> {
    const counts = this.pairs.ask();
    const answer = await this.model.requestDoubleControlStatus(groupId);
    if (!counts(answer.ok)) return;
    runInAction(() => {
      if (answer.ok) this.doubleControlStatus = answer.data;
      this.tellState(ServiceTag.doubleControl, answer.ok, this.doubleControlStatus ? RUNNING : TO_TRY);
    });
  }

  /** Something has been started, or ended: what is still on its way doesn't know. */
  outdate(): void {
    this.services.outdate();
    this.pairs.outdate();
  }

  /** Starts a linkage. Its row says so when the states are asked again. */
  async agree(linkage: Linkage, groupId: string): Promise<Answer<unknown>> {
    const isCarPark = linkage === ServiceTag.carPark;
    const answer = isCarPark
      ? await this.model.requestAgreeAuthParkService(groupId)
      : await this.model.requestAgreeAuthEntranceGuardService(groupId);
    if (answer.ok) {
      this.services.outdate();
      runInAction(() => {
        this[isCarPark ? "parkStatus" : "entranceGuardStatus"] = RUNS;
      });
    }
    return answer;
  }

  /** What a row has told stays when it can't be asked for again, but not that something runs. */
  tellState(tag: ServiceTag, isAnswered: boolean, stateTitle?: string): void {
    const row = this.labFuncData.find(item => item.tag === tag);
    const stays = row?.hasFailed === false && row.stateTitle !== RUNNING;
    this.refreshFuncDataStatus(tag, "hasFailed", !isAnswered && !stays);
    if (isAnswered && stateTitle) this.refreshFuncDataStatus(tag, "stateTitle", stateTitle);
  }
}
