import type { Answer } from "../../common/Requests";
import { CatEyeXMManager } from "../../host/CatEyeXMManager";
import type { NativeSdkModule } from "../../host/NativeSdk";
import { XMRequestCode } from "../../host/XMRequestCode";
import { askCamera, UsedType } from "../askCamera";

/** Gives a camera that has just been added its access password. */
export const setFirstPassword = (
  module: NativeSdkModule,
  sn: string,
  newPsw: string,
): Promise<Answer<unknown>> =>
  askCamera(module, XMRequestCode.UPDATE_DEVICEPASSWORD, {
    oldPsw: "",
    newPsw,
    sn,
    usedType: module === CatEyeXMManager ? UsedType.cloud : UsedType.gateway,
  });
