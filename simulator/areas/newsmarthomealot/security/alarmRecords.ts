import type { Alarm } from "../../../estate/home/alarms";
import { deviceOf, membership, type SmartHome } from "../../../estate/home/SmartHome";
import { contentOf } from "../../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../../estate/service";

const PAGE = 15;
const LATEST = 5;

interface Concerned {
  userId: string;
  familyGroupId: string;
}

/** The alarms of sensors, page by page and the latest of several. */
export const alarmRecords: Service = (app, state) => {
  const { post } = answering(app, "/tessel-shadow-service/app/shadow");
  const home = () => state().home;

  post("/getAlarmRecord", ({ deviceId, pageNumber, ...asked }) =>
    contentOf(recordsFor(home(), asked, deviceId), pageNumber, PAGE),
  );

  // Those without an alarm aren't named.
  post("/getAlarmRecords", ({ deviceIds, ...asked }) => {
    const ids: string[] = deviceIds;
    const entries = ids.map(deviceId => ({ deviceId, records: recordsFor(home(), asked, deviceId) }));
    return {
      recordList: entries
        .filter(({ records }) => records.length > 0)
        .map(({ deviceId, records }) => ({ deviceId, records: records.slice(0, LATEST) })),
    };
  });

  post("/removeAlarmRecord", ({ deviceId, ...asked }) => {
    recordsFor(home(), asked, deviceId);
    home().alarms = home().alarms.filter(alarm => alarm.deviceId !== deviceId);
  });
};

/** A device's alarms, for whoever may know of them: the owner, and members whom the owner lets manage devices. */
function recordsFor(
  home: SmartHome,
  { userId, familyGroupId }: Concerned,
  deviceId: string,
): Omit<Alarm, "deviceId">[] {
  const { group, member } = membership(home, userId, familyGroupId);
  deviceOf(group, deviceId);
  const mayManage = member.identity === 0 || member.allowAddDevice === 0;
  if (!mayManage || member.withheld.includes(deviceId)) throw new Refusal("502", "您没有查看报警记录的权限");
  return home.alarms
    .filter(alarm => alarm.deviceId === deviceId)
    .map(({ timestamp, desc }) => ({ timestamp, desc }));
}
