import { makeStyles } from "../../../../common/perDevice";
import { homeStyles } from "./homeStyles";
import { sceneStyles } from "./sceneStyles";

/** What the screens of the gateway's smart home have in common. Several add a sheet of their own. */
export const feebiCommonStyle = makeStyles(phone => ({
  ...homeStyles(phone),
  ...sceneStyles(phone),
}));
