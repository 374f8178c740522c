import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { answered } from "../../family/answered";
import { aiotUserId } from "../../home/base/FB";
import type { SecurityServiceStore } from "../../home/base/family/SecurityServiceStore";

/** Whether the property office hears the home's alarms from now on. Answers whether that was accepted. */
export async function switchAlarmPush(
  screen: Pick<AIoTBasePage, "submit">,
  securityVM: SecurityServiceStore,
  groupId: string,
  runs: boolean,
): Promise<boolean> {
  const body = { userId: aiotUserId(), groupId, isAllow: runs ? "0" : "1" } as const;
  const request = answered<true>(tell => securityVM.runService(body, done => tell(null, done ?? null)));
  const done = () => {
    securityVM.isRunning = runs ? 0 : 1;
  };
  const text = runs ? "运行失败，请重试" : "取消运行失败，请重试";
  return Boolean(await screen.submit(request, { text, done }));
}
