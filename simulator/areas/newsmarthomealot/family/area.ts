/*
 * Joins the services for family groups, house binding, feedback and help with the acts on
 * invitations and homes.
 */
import type { Area } from "../../Area";
import { acts } from "./acts";
import { feedback } from "./feedback";
import { helpPages } from "./helpPages";
import { houseBinding } from "./houseBinding";
import { permissionManagement } from "./permissionManagement";

export const family: Area = {
  services: [feedback, helpPages, houseBinding, permissionManagement],
  acts,
};
