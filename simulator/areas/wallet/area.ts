import type { Area } from "../Area";

export const wallet: Area = {};
