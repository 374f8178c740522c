import { gatewaySigns } from "../../../estate/home/people";

const label = (sign: string): string => `FHA${sign}GT2105pass8842`;

/** What a resident may hold before the camera. */
export const qrCodes: Record<string, string> = {
  新网关: label(gatewaySigns.free),
  自己的网关: label(gatewaySigns.own),
  邻居的网关: label(gatewaySigns.neighbour),
  牛奶盒上的条码: "6901234567892",
};
