import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { answered } from "../../family/answered";
import { aiotUserId } from "../../home/base/FB";
import type { SecurityServiceStore } from "../../home/base/family/SecurityServiceStore";

/** From now on the property office hears the home's alarms. Answers whether that was accepted. */
export async function startAlarmPush(
  screen: Pick<AIoTBasePage, "submit">,
  securityVM: SecurityServiceStore,
  groupId: string,
): Promise<boolean> {
  const body = { userId: aiotUserId(), groupId, isAllow: "0" } as const;
  const request = answered<true>(tell => securityVM.runService(body, done => tell(null, done ?? null)));
  const done = () => {
    securityVM.isRunning = "0";
  };
  return Boolean(await screen.submit(request, { text: "运行失败，请重试", done }));
}
