import type { Area } from "../Area";

export const alarmGateway: Area = {};
