import type { Area } from "../Area";

export const camera: Area = {};
