import type { VezavaManagerModule } from "../../src/host/VezavaManager";
import type { Host, HostModule } from "./Host";

/** The older gateways are out of use: none answers. */
export const vezavaManager = (host: Host): VezavaManagerModule & HostModule => ({
  request: (_, answer) => answer(JSON.stringify({ code: "-1", desc: "未找到网关" })),
  showTabbar: () => host.setTabbar(true),
  hideTabbar: () => host.setTabbar(false),
  jumpToAuthHouse: () => host.identifyHouse(),
});
