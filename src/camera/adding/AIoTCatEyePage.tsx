/*
 * Guides a cat-eye into pairing mode; `xmType` picks the texts for `CameraGuidePage`.
 */
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import { CameraGuidePage } from "./CameraGuidePage";

export class AIoTCatEyePage extends CameraGuidePage {
  protected readonly xmType = DeviceCategory.CAT_EYE;
}
