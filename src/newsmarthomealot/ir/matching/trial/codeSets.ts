import { type Answer, post } from "../../../../common/Requests";
import { listed } from "../../../../common/replies";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import type { IrBrand } from "../../remote/IrBrand";

/** The code sets of a brand. Each is the cloud's own, and goes back to it as it came. */
export const askCodeSets = ({ facDeviceType, serialNum }: IrBrand): Promise<Answer<unknown[]>> =>
  listed(post(ServiceUrlTable.DEVICE_URL.getIrDatas, { type: facDeviceType, typeIndex: serialNum }));
