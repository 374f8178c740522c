import type { Params } from "../../../common/Navigation";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import type { IrBrand } from "../remote/IrBrand";
import { matchedKind } from "../remote/IrRemoteKind";
import { NewRemote } from "../remote/NewRemote";

/** What every screen on the way to a new remote is opened with. */
export interface NewRemoteParams extends Params {
  /** The infrared blaster. */
  wifiDevice: AIoTDeviceRecord;
}

/** What both screens that match a remote are opened with. */
export interface MatchingParams extends NewRemoteParams {
  /** The kind of the remote. */
  index: number;
  brand: IrBrand;
}

/** It goes with its screen, whatever closes that, unless it is kept. */
export function remoteToMatch(screen: AIoTBasePage<MatchingParams>): NewRemote {
  const { wifiDevice: blaster, index, brand } = screen.params;
  const { productKey } = matchedKind(index);
  const remote = new NewRemote(screen, { blaster, productKey, serialNum: brand.serialNum });
  screen.life.whenClosed(() => remote.discard());
  return remote;
}
