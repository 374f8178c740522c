import type { Area } from "../../Area";

export const homeSecurity: Area = {};
