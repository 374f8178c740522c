import type { Area } from "../../Area";

export const gatewayHome: Area = {};
