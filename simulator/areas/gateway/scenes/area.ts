import type { Area } from "../../Area";

export const gatewayScenes: Area = {};
