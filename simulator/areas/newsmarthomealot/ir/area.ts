import type { Area } from "../../Area";

export const remotes: Area = {};
