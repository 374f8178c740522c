/*
 * Arms or disarms a whole group by sending the request that the app's service answers, so its
 * checks on rights apply here too.
 */
import type { Act } from "../../Area";
import { inHome } from "../inHome";

const switches =
  (automaticState: 0 | 1): Act =>
  ({ estate, servers }, which) => {
    const { asked } = inHome(estate, group => [group], which);
    const path = "/tessel-automate-service/app/v1.0/automatic/app/updateSecurityAutoState";
    servers.ask(path, { ...asked, automaticState });
  };

export const acts: Record<string, Act> = {
  "arms the home": switches(1),
  "disarms the home": switches(0),
};
