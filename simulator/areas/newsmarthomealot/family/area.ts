import type { Area } from "../../Area";
import { helpPages } from "./helpPages";
import { permissionManagement } from "./permissionManagement";

export const family: Area = { services: [helpPages, permissionManagement] };
