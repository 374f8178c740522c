import type { Question } from "../../../../common/dialogs/Questions";
import { AIoTManager } from "../../../../host/AIoTManager";
import { cameraPermission } from "../../../../phone/cameraPermission";
import { isAndroid } from "../../../../phone/device";

/** Whether the camera may be used. After a refusal for good, a question leads to the phone's settings. */
export async function mayScan(page: { asks(question: Question): Promise<boolean> }): Promise<boolean> {
  const permission = await cameraPermission();
  // An iPhone asks only once.
  const forGood = permission === "never" || (permission === "refused" && !isAndroid());
  const text = "请授予相机权限，否则无法扫码添加设备。现在授权？";
  if (forGood && (await page.asks({ text }))) AIoTManager.gotoSysSettingActivity();
  return permission === "granted";
}
