/*
 * Guides a Wi-Fi camera into pairing mode; `xmType` picks the texts for `CameraGuidePage`.
 */
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import { CameraGuidePage } from "./CameraGuidePage";

export class AIotXMCameraPage extends CameraGuidePage {
  protected readonly xmType = DeviceCategory.XM_WIFI_CAMERA;
}
