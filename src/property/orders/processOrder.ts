import { any200, post } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";

/** What a resident does with an order; `ServiceOpType` has the kinds. */
interface ServiceProcessRequest {
  xid: string;
  /** The order's id. */
  cid: number | string;
  opType: number;
  payStatus?: number;
  /** The community. */
  areaId: string;
  projectType: number;
  star?: number;
  content?: string;
}

export function processOrder(request: ServiceProcessRequest) {
  const { xid, cid, opType, payStatus, areaId, projectType, star, content } = request;
  const body = { xid, cid, opType, payStatus, areaId, projectType, type: 2, star, content };
  const address = ServiceUrlTable.URL_WY2_SERVICE.custappServiceProcess;
  return post(address, { ...body, eventSourceChannel: 1 }, any200);
}
