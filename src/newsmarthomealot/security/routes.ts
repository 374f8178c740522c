import type { RouteTable } from "../../common/RouteTable";
import { familyTabRoutes } from "./familyTab/routes";
import { linkageRoutes } from "./linkage/routes";
import { linkagePagesRoutes } from "./linkagePages/routes";
import { noticesRoutes } from "./notices/routes";
import { propertyServiceRoutes } from "./propertyService/routes";
import { sensorsRoutes } from "./sensors/routes";

export const homeSecurityRoutes = {
  ...sensorsRoutes,
  ...noticesRoutes,
  ...familyTabRoutes,
  ...propertyServiceRoutes,
  ...linkageRoutes,
  ...linkagePagesRoutes,
} satisfies RouteTable;
