import type { Area } from "../../Area";

export const family: Area = {};
