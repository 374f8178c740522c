import type { Area } from "../../Area";

export const locks: Area = {};
