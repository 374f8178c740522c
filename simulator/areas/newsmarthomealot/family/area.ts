import type { Area } from "../../Area";
import { permissionManagement } from "./permissionManagement";

export const family: Area = { services: [permissionManagement] };
