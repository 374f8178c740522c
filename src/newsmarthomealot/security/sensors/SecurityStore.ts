import { runInAction } from "mobx";
import { type Loading, PagedList } from "../../../common/lists/PagedList";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, isUnanswered, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { currentGroupId } from "../../../smartHome/FB";
import { SecurityServiceStore } from "../../base/family/SecurityServiceStore";
import { isAllowed } from "../../base/isAllowed";
import { AIoTSecurityModel } from "./AIoTSecurityModel";
import { type AlarmRecord, hearArming, PERHAPS_ARMED, type SecurityDevice } from "./SecurityDevice";

/** As many alarms as the server puts on a page. */
const PAGE_SIZE = 15;

/** What tells one alarm of a sensor from another. */
export const alarmKey = ({ timestamp, desc }: AlarmRecord): string => `${timestamp} ${desc}`;

/** The user may not see the family group's alarms, which is no failure. */
const isWithheld = ({ reply }: Refused): boolean => String(reply?.code) === "502";

/** The sensors of the current family group with their latest alarms, or all alarms of one sensor. */
export class SecurityStore {
  /** The sensors that the user may use. */
  readonly sensors: PagedList<SecurityDevice> = new PagedList(() => this.readSensors(), { whole: true });
  /** The user may not see alarms. */
  isHideRecords = false;
  /** The alarms of one sensor, the newest first. */
  readonly alarmRecords: PagedList<AlarmRecord> = new PagedList(page => this.getAlarmRecord(page), {
    pageNum: PAGE_SIZE,
    key: alarmKey,
  });

  /** To the questions about one sensor. */
  readonly sensorAnswers = new NewestAnswer();

  private readonly model = new AIoTSecurityModel();
  private readonly service = new SecurityServiceStore();

  /** `refused` tells the resident what can't be read. A store for one sensor gets its id. */
  constructor(
    private readonly refused: (answer: Refused) => void,
    private readonly deviceId = "",
  ) {
    makeStore(this, {
      plain: ["sensors", "alarmRecords", "sensorAnswers", "model", "service", "refused", "deviceId"],
    });
  }

  /** Whether the estate is known to hear the alarms, too. Others may start and end that at any time. */
  async isHeardByEstate(): Promise<boolean> {
    await this.service.getIsRunning(currentGroupId());
    return this.service.state === "known" && this.service.runs;
  }

  private async readSensors(): Loading<SecurityDevice> {
    const { isWaiting } = this.sensors;
    const list = await this.model.requestSecurityList();
    if (!list.ok) return () => this.refused(list);
    const sensors = listFrom(list.data).filter(isAllowed);
    if (sensors.length === 0) return [];
    const alarms = await this.model.requestAllAlarmRecord(sensors.map(({ deviceId }) => deviceId));
    if (!alarms.ok && isWithheld(alarms)) runInAction(() => (this.isHideRecords = true));
    else if (!alarms.ok && isWaiting) this.refused(alarms);
    // Whoever has asked for new alarms isn't to take the old ones for them.
    const before = isWaiting ? [] : this.sensors.listDataSource;
    const known = alarms.ok ? listFrom(alarms.data?.recordList) : before;
    // Each sensor is observable by itself, so arming one redraws one row.
    return sensors.map(sensor => {
      const own = known.find(({ deviceId }) => String(deviceId) === String(sensor.deviceId));
      return shared({ ...sensor, records: own?.records ?? (alarms.ok ? [] : undefined) });
    });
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
    runInAction(() => {
      if (answer.ok) {
        this.sensorAnswers.outdate();
        Object.assign(sensor, { automaticState, isUnsure: false });
      } else if (isUnanswered(answer)) Object.assign(sensor, PERHAPS_ARMED);
    });
    return answer;
  }

  /** Hears `armingChanged`, from whatever screen. */
  followArming(changed?: SecurityDevice[]): void {
    const { listDataSource, isWaiting, reload, lookAgain } = this.sensors;
    for (const sensor of listDataSource) hearArming(sensor, changed);
    // A list that is on its way may be older.
    (isWaiting ? reload : lookAgain)();
  }

  /** Deletes all alarms of the sensor. */
  async clearAlarmRecord(): Promise<Answer<unknown>> {
    const answer = await this.model.clearAlarmRecord(this.deviceId);
    if (answer.ok) this.alarmRecords.clear();
    return answer;
  }

  private async getAlarmRecord(page: number): Loading<AlarmRecord> {
    const answer = await this.model.requestAlarmRecord(this.deviceId, page - 1);
    if (answer.ok) {
      const { content, totalPages = 0 } = answer.data ?? {};
      return { rows: listFrom(content), more: Number(totalPages) > page };
    }
    // What was shown before stays.
    if (isWithheld(answer)) return { rows: page === 1 ? this.alarmRecords.listDataSource : [], more: false };
    return page === 1 ? () => this.refused(answer) : undefined;
  }
}
