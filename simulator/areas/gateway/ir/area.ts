import type { Area } from "../../Area";

export const gatewayRemotes: Area = {};
