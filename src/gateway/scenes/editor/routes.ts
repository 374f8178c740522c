import type { RouteTable } from "../../../common/RouteTable";

export const editorRoutes = {} satisfies RouteTable;
