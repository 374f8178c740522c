import { type Answer, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { IrRemoteKind } from "./IrRemoteKind";

/** A brand of appliances whose remotes the code library knows. */
export interface IrBrand {
  brandName: string;
  /** The library's own numbers, which the code sets are asked for with. */
  serialNum: string | number;
  facDeviceType: string | number;
}

export const askBrands = ({
  deviceType,
  productKey,
}: Pick<IrRemoteKind, "deviceType" | "productKey">): Promise<Answer<IrBrand[] | null>> =>
  post(ServiceUrlTable.DEVICE_URL.getBrandIndex, { type: deviceType, ...userInGroup(), productKey });
