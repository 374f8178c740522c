import type { Area } from "../Area";

export const lifepay: Area = {};
