import { AIoTManager, type AIoTManagerModule } from "../../host/AIoTManager";
import { cameraPermission } from "../../phone/cameraPermission";
import { isAndroid } from "../../phone/device";
import type { Question } from "../dialogs/Questions";

type ScanHost = NonNullable<Parameters<typeof cameraPermission>[0]> &
  Pick<AIoTManagerModule, "gotoSysSettingActivity">;

/**
 * Whether the camera may be used. After a refusal for good, a question leads to the phone's settings. Either smart home
 * asks the module of the host that is its own.
 */
export async function mayScan(
  page: { asks(question: Question): Promise<boolean> },
  host: ScanHost = AIoTManager,
): Promise<boolean> {
  const permission = await cameraPermission(host);
  // An iPhone asks only once.
  const forGood = permission === "never" || (permission === "refused" && !isAndroid());
  const text = "请授予相机权限，否则无法扫码添加设备。现在授权？";
  if (forGood && (await page.asks({ text }))) host.gotoSysSettingActivity();
  return permission === "granted";
}
