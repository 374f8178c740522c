import type { Area } from "../Area";

export const park: Area = {};
