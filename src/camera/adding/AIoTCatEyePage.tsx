import { DeviceCategory } from "../../newsmarthomealot/home/base/devices/DeviceCategory";
import { CameraGuidePage } from "./CameraGuidePage";

export class AIoTCatEyePage extends CameraGuidePage {
  protected readonly xmType = DeviceCategory.CAT_EYE;
}
