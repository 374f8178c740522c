import { runInAction } from "mobx";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { type Page, PagedList } from "../../../common/lists/PagedList";
import { makeStore } from "../../../common/makeStore";
import type { Answer, Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { currentGroupId } from "../../../smartHome/FB";
import { SecurityServiceStore } from "../../base/family/SecurityServiceStore";
import { isAllowed } from "../../base/isAllowed";
import { AIoTSecurityModel } from "./AIoTSecurityModel";
import type { AlarmRecord, SecurityDevice } from "./SecurityDevice";

/** As many alarms as the server puts on a page. */
const PAGE_SIZE = 15;

/** What tells one alarm of a sensor from another. */
export const alarmKey = ({ timestamp, desc }: AlarmRecord): string => `${timestamp} ${desc}`;

/** The user may not see the family group's alarms, which is no failure. */
const isWithheld = ({ reply }: Refused): boolean => String(reply?.code) === "502";

/** The sensors of the current family group with their latest alarms, or all alarms of one sensor. */
export class SecurityStore {
  /** The sensors that the user may use. */
  securityList: SecurityDevice[] = [];
  /** Of the last load of the sensors. */
  listState: "asking" | "known" | "failed" = "asking";
  /** The sensors have come, and their latest alarms have not. */
  hasRecordsFailed = false;
  /** The user may not see alarms. */
  isHideRecords = false;
  /** The alarms of one sensor, the newest first. */
  readonly alarmRecords: PagedList<AlarmRecord> = new PagedList(page => this.getAlarmRecord(page), {
    pageNum: PAGE_SIZE,
    key: alarmKey,
  });

  private readonly model = new AIoTSecurityModel();
  private readonly service = new SecurityServiceStore();
  private readonly question = new LatestQuestion();
  /** Armings since the sensors were last asked for: an answer that is still on its way may not know of them. */
  private readonly switched = new Map<string, 0 | 1>();

  /** A store for one sensor gets its id, and what tells the resident of alarms that can't be read. */
  constructor(
    private readonly deviceId = "",
    private readonly refused: (answer: Refused) => void = () => {},
  ) {
    makeStore(this, {
      plain: ["alarmRecords", "model", "service", "question", "switched", "deviceId", "refused"],
      ref: ["securityList"],
    });
  }

  /** Whether the estate is known to hear the alarms, too. Others may start and end that at any time. */
  async isHeardByEstate(): Promise<boolean> {
    await this.service.getIsRunning(currentGroupId());
    return this.service.state === "known" && this.service.runs;
  }

  /** Loads the sensors with their latest alarms. Answers what couldn't be read, or nothing. */
  async getSecurityList(): Promise<Refused | undefined> {
    const isLatest = this.question.ask();
    this.switched.clear();
    if (this.listState === "failed") this.listState = "asking";
    const { sensors, failed } = await this.readSensors();
    if (isLatest())
      runInAction(() => {
        this.listState = sensors ? "known" : "failed";
        if (!sensors) return;
        this.hasRecordsFailed = Boolean(failed);
        this.keepSwitched(sensors);
        this.securityList = sensors;
      });
    return failed;
  }

  private async readSensors(): Promise<{ sensors?: SecurityDevice[]; failed?: Refused }> {
    const list = await this.model.requestSecurityList();
    if (!list.ok) return { failed: list };
    const sensors = listFrom(list.data).filter(isAllowed);
    if (sensors.length === 0) return { sensors };
    const alarms = await this.model.requestAllAlarmRecord(sensors.map(({ deviceId }) => deviceId));
    const recordList = alarms.ok ? listFrom(alarms.data?.recordList) : [];
    for (const sensor of sensors) {
      const own = recordList.find(({ deviceId }) => String(deviceId) === String(sensor.deviceId));
      if (own) sensor.records = own.records;
    }
    const withheld = !alarms.ok && isWithheld(alarms);
    if (withheld) runInAction(() => (this.isHideRecords = true));
    // Each sensor is observable by itself, so arming one redraws one row.
    return { sensors: sensors.map(shared), failed: alarms.ok || withheld ? undefined : alarms };
  }

  /** What the server knows of one sensor. */
  async getSecurityDevice(deviceId: string): Promise<Answer<SecurityDevice | undefined>> {
    const answer = await this.model.requestSecurityDevice([deviceId]);
    return answer.ok ? { ...answer, reply: {}, data: listFrom(answer.data).at(0) } : answer;
  }

  /** The arming of one sensor. The last of its automations names and counts for all. */
  async queryAutomaticId(
    deviceId: string,
  ): Promise<Answer<Pick<SecurityDevice, "automaticIds" | "automaticState" | "automaticName">>> {
    const answer = await this.model.requestAutomaticId(deviceId);
    if (!answer.ok) return answer;
    const automations = listFrom(answer.data);
    const { automaticState = 0, automaticName = "" } = automations.at(-1) ?? {};
    const automaticIds = automations.map(({ automaticId }) => automaticId);
    return { ok: true, reply: {}, data: { automaticIds, automaticState, automaticName } };
  }

  /** Arms (1) or disarms (0). The sensor's record changes once the server agrees. */
  async changeDeviceDeploy(sensor: SecurityDevice, automaticState: 0 | 1): Promise<Answer<unknown>> {
    const { deviceId = "", automaticIds = [] } = sensor;
    let answer: Answer<unknown> = await this.model.changeDeviceDeploy(automaticIds, automaticState);
    if (!answer.ok && !answer.reply) {
      // The server may have agreed, and nobody is to take a disarmed sensor for an armed one.
      const now = await this.getSecurityDevice(deviceId);
      if (now.ok && Number(now.data?.automaticState) === automaticState) answer = now;
    }
    if (answer.ok) {
      this.switched.set(deviceId, automaticState);
      runInAction(() => this.keepSwitched([sensor, ...this.securityList]));
    }
    return answer;
  }

  private keepSwitched(sensors: SecurityDevice[]): void {
    for (const sensor of sensors)
      sensor.automaticState = this.switched.get(sensor.deviceId ?? "") ?? sensor.automaticState;
  }

  /** Deletes all alarms of the sensor. */
  async clearAlarmRecord(): Promise<Answer<unknown>> {
    const answer = await this.model.clearAlarmRecord(this.deviceId);
    if (answer.ok) this.alarmRecords.clear();
    return answer;
  }

  private async getAlarmRecord(page: number): Promise<Page<AlarmRecord> | undefined> {
    const answer = await this.model.requestAlarmRecord(this.deviceId, page - 1);
    if (answer.ok) {
      const { content, totalPages = 0 } = answer.data ?? {};
      return { rows: listFrom(content), more: Number(totalPages) > page };
    }
    // What was shown before stays.
    if (isWithheld(answer)) return { rows: page === 1 ? this.alarmRecords.listDataSource : [], more: false };
    if (page === 1) this.refused(answer);
    return undefined;
  }
}
