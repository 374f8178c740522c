import { settings } from "./Settings";

export const kAppKey = "";
/** Shared with the servers; never logged and never shown. */
export const kAppSecret = settings.APP_SECRET;
