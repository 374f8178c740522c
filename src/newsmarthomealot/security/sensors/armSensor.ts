import { systemAlert } from "../../../common/dialogs/SystemAlert";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { events, HomeChange } from "../../../host/events";
import { isOffline, type SecurityDevice } from "./SecurityDevice";
import type { SecurityStore } from "./SecurityStore";

declare module "../../../host/events" {
  interface AppEvents {
    /**
     * These sensors have been armed or disarmed, or perhaps have: none after a refusal, when somebody else may have been
     * faster. Without a list it is all of them, and until they have told again nobody knows how they stand.
     */
    armingChanged: SecurityDevice[] | undefined;
  }
}

/** Arms or disarms a sensor, and tells the resident what follows from that. */
export async function armSensor(
  screen: Pick<AIoTBasePage, "submit" | "showToast" | "life">,
  store: SecurityStore,
  sensor: SecurityDevice,
  arm: boolean,
): Promise<void> {
  const failed = arm ? "布防失败" : "撤防失败";
  const { automaticIds, automaticName } = sensor;
  if (isOffline(sensor.online)) {
    systemAlert({
      title: failed,
      message: "\n原因：设备离线，请检查设备是否电池电量不足或离网关/路由距离过远",
      buttons: [{ text: "我知道了" }],
    });
    return;
  }
  // Without an automation there is nothing that could raise an alarm.
  if (!automaticIds?.length) {
    screen.showToast(`${failed}，请重试`);
    return;
  }
  const isHeard = store.isHeardByEstate();
  const agreed = await screen.submit(store.changeDeviceDeploy(sensor, arm ? 1 : 0), {
    text: `${failed}，请重试`,
    done: () => tellArming([sensor]),
    // A plain refusal has changed nothing, and a list may have come since the press.
    lookAgain: () => tellArming(sensor.isUnsure ? [sensor] : []),
  });
  if (!agreed) return;
  const heading = `${arm ? "已启动布防" : "已禁用布防"}【${automaticName ?? ""}】`;
  // Nobody waits long for what only chooses the last words.
  const hearers = (await Promise.race([isHeard, screen.life.pause(1000)]))
    ? "您的手机和物业告警中心"
    : "您的手机";
  screen.showToast(`${heading}\n\n该传感器被触发后将${arm ? "会" : "不会"}推送消息到\n${hearers}`);
}

/** The home's tiles, and the lists of sensors, say which of them are armed. */
export function tellArming(changed?: SecurityDevice[]): void {
  events.emit("armingChanged", changed);
  events.emit("updateMain", HomeChange.devices);
}
