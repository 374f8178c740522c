import type { Area } from "../../Area";

export const scenes: Area = {};
