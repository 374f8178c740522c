import type { Area } from "../../Area";
import { feedback } from "./feedback";
import { helpPages } from "./helpPages";
import { permissionManagement } from "./permissionManagement";

export const family: Area = { services: [feedback, helpPages, permissionManagement] };
