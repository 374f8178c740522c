import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { SecurityServiceStore } from "../../base/family/SecurityServiceStore";

/** Whether the property office hears the home's alarms from now on. Answers whether that was accepted. */
export async function switchAlarmPush(
  screen: Pick<AIoTBasePage, "submit">,
  securityVM: SecurityServiceStore,
  groupId: string,
  runs: boolean,
): Promise<boolean> {
  const text = runs ? "运行失败，请重试" : "取消运行失败，请重试";
  return Boolean(await screen.submit(securityVM.runService(groupId, runs), { text }));
}
