import { makeAutoObservable } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { SecurityServiceModel, type ServiceSwitch } from "./SecurityServiceModel";

const STOPPED = 1;

/**
 * Whether the estate's security service runs for a family group, and how its property office is reached. All screens of
 * one road share one store, so a switch made on one shows on the others at once.
 */
export class SecurityServiceStore {
  /** Of the last question. Until one is asked the service counts as not running. */
  state: "asking" | "known" | "failed" = "known";
  /** None until it is known; an office may have no number. */
  propertyInfo: { phone?: string | null } | undefined = undefined;

  readonly model = new SecurityServiceModel();
  private status: number | string = STOPPED;
  private groupId?: string = undefined;
  private unitId?: string = undefined;
  private readonly questions = new LatestQuestion();

  constructor() {
    makeAutoObservable<this, "questions" | "groupId" | "unitId">(
      this,
      { model: false, questions: false, groupId: false, unitId: false },
      { autoBind: true },
    );
  }

  /** 0 or "0" while it runs. */
  get isRunning(): number | string {
    return this.status;
  }

  /** A screen says so after a switch that was accepted. A reply that is still on its way tells of the time before. */
  set isRunning(status: number | string) {
    this.questions.ask();
    this.status = status;
    this.state = "known";
  }

  get runs(): boolean {
    return String(this.status) === "0";
  }

  /** `done` follows in any case. */
  async getIsRunning(groupId: string, done?: () => void): Promise<void> {
    const isLatest = this.questions.ask();
    const isNew = groupId !== this.groupId;
    if (isNew) this.status = STOPPED;
    // What is known of a group stays on its screens while it is asked for again.
    if (isNew || this.state === "failed") this.state = "asking";
    this.groupId = groupId;
    const take = (status?: number | string) => {
      if (!isLatest()) return;
      this.state = status === undefined ? "failed" : "known";
      if (status !== undefined) this.status = status;
    };
    await this.model.requestIsRunning(
      groupId,
      data => take(data?.runningStatus ?? undefined),
      () => take(),
    );
    done?.();
  }

  /** `done` follows in any case. What is known of the same community stays when it can't be asked again. */
  async getPropertyInfo(unitId: string, done?: () => void): Promise<void> {
    if (unitId !== this.unitId) this.propertyInfo = undefined;
    this.unitId = unitId;
    await this.model.getPropertyInfo(
      unitId,
      data => {
        if (data?.config && unitId === this.unitId) this.propertyInfo = { phone: data.config.mMngTelephone };
      },
      () => {},
    );
    done?.();
  }

  /**
   * `done` gets true once the switch was accepted. The screen then writes the new state. Where no answer came the
   * service may have been switched all the same, and is asked how it stands.
   */
  runService(body: ServiceSwitch, done: (accepted?: true) => void): Promise<void> {
    return this.model.runService(
      body,
      () => done(true),
      ({ code }) => {
        done();
        if (code === undefined) this.getIsRunning(body.groupId);
      },
    );
  }
}
