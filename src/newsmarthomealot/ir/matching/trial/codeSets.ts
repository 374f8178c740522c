import { type Answer, post } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import type { IrBrand } from "../../remote/IrBrand";

/** The code sets of a brand. Each is the cloud's own, and goes back to it as it came. */
export async function askCodeSets({ facDeviceType, serialNum }: IrBrand): Promise<Answer<unknown[]>> {
  const body = { type: facDeviceType, typeIndex: serialNum };
  const answer = await post<unknown[]>(ServiceUrlTable.DEVICE_URL.getIrDatas, body);
  return answer.ok ? { ...answer, data: listFrom(answer.data) } : answer;
}
