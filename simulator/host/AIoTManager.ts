import type { AIoTManagerModule } from "../../src/host/AIoTManager";
import type { Host, HostModule } from "./Host";
import { screenCalls } from "./screenCalls";

export const aiotManager = (host: Host): AIoTManagerModule & HostModule => ({
  ...screenCalls(host),
  showTabbar: () => host.setTabbar(true),
  hideTabbar: () => host.setTabbar(false),
});
