import type { Area } from "../../Area";

export const gatewayPanels: Area = {};
