import { type Failed, type Found, settle } from "../../../common/callbacks";
import { any200, get, post, type SuccessRule } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { DeviceStateReply } from "../../home/base/devices/deviceState";
import type { IrButton, IrVirtualDevice } from "./records";

const { DEVICE_URL } = ServiceUrlTable;

const posting =
  <T>(address: string) =>
  (body: object, ok?: Found<T>, fail?: Failed): Promise<void> =>
    settle(
      post<T>(address, body),
      data => ok?.(data),
      reply => fail?.(reply),
    );

/** The requests about infrared blasters and their remotes. */
export class AIoTIRModel {
  readonly acquireDeviceState = posting<Partial<DeviceStateReply> | null>(DEVICE_URL.acquireDeviceState);
  readonly virtualDeviceControl = posting<unknown>(DEVICE_URL.virtualDeviceControl);
  readonly virtualDeviceReportState = posting<unknown>(DEVICE_URL.virtualDeviceReportState);
  readonly getButtonsByDev = posting<IrButton[] | null>(DEVICE_URL.getButtonsByDev);
  readonly manualMatch = posting<unknown>(DEVICE_URL.manualMatch);
  readonly confirmControlCode = posting<unknown>(DEVICE_URL.confirmControlCode);
  readonly createVirtualDev = posting<IrVirtualDevice[] | null>(DEVICE_URL.createVirtualDev);
  readonly updateButtonName = posting<unknown>(DEVICE_URL.updateButtonName);
  readonly requestDeviceDelete = posting<unknown>(DEVICE_URL.deviceDelete);

  /** Succeeds only when a code set has been found. */
  confirmMatch(virtualDeviceId: string, ok?: () => void, fail?: Failed): Promise<void> {
    const hasFound: SuccessRule = reply => any200(reply) && Boolean(reply.data);
    return settle(
      get(DEVICE_URL.confirmMatch, { virtualDeviceId }, hasFound),
      () => ok?.(),
      reply => fail?.(reply),
    );
  }
}
