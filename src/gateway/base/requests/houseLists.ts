import { listed } from "../../../common/replies";
import { FeebiRequestCode } from "../FeebiRequestCode";
import type { FeebiDevice, FeebiServerDevice, FeebiServerRoom } from "../records";
import { feibitRequest } from "./feibitRequest";
import { sdkRequest } from "./sdkRequest";

/** The devices of the gateway. It knows no rooms. */
export const gatewayDevices = () => listed(sdkRequest<FeebiDevice[]>(FeebiRequestCode.GET_ADDED_DEVICE_LIST));

/** What the estate's server has of the house's devices, or of those in one room. */
export const serverDevices = (room?: { roomId: FeebiServerRoom["id"] }) =>
  listed(feibitRequest<FeebiServerDevice[]>("devices", room));

export const serverRooms = () => listed(feibitRequest<FeebiServerRoom[]>("rooms"));
