import type { Area } from "../Area";

export const release: Area = {};
