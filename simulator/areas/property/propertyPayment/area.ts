import type { Area } from "../../Area";

export const propertyPayment: Area = {};
