import { colours } from "../../../common/colours";
import type { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { AIoTManager } from "../../../host/AIoTManager";
import { cameraPermission } from "../../../phone/cameraPermission";

/** Goes on once the camera may be used. After a refusal for good, an alert leads to the phone's settings. */
export async function withCamera(alert: CustomAlertView | null, step: () => void): Promise<void> {
  const permission = await cameraPermission();
  if (permission === "granted") step();
  if (permission !== "never") return;
  alert?.show({
    title: "温馨提示",
    messText: "请授予相机权限，否则无法扫码添加设备。现在授权？",
    buttons: [
      { txt: "取消", txtStyle: { color: colours.ink } },
      {
        txt: "确定",
        txtStyle: { color: colours.green },
        onPress: () => AIoTManager.gotoSysSettingActivity(),
      },
    ],
  });
}
