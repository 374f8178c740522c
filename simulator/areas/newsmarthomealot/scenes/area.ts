import type { Area } from "../../Area";
import { automateService } from "./automateService";

export const scenes: Area = { services: [automateService] };
