import type { Area } from "../Area";

export const unit: Area = {};
