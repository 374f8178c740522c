import type { NativeSdkModule } from "../../src/host/NativeSdk";
import type { VezavaManagerModule } from "../../src/host/VezavaManager";
import type { Host, HostModule } from "./Host";

/** No gateway answers yet: every request is refused, as without a gateway in reach. */
const noGateway: NativeSdkModule = {
  request: (_, answer) => answer(JSON.stringify({ code: "-1", desc: "未找到网关" })),
};

export const devovuVazaroz = (): NativeSdkModule & HostModule => ({ ...noGateway });

export const vezavaManager = (host: Host): VezavaManagerModule & HostModule => ({
  ...noGateway,
  showTabbar: () => host.setTabbar(true),
  hideTabbar: () => host.setTabbar(false),
  jumpToAuthHouse: () => host.identifyHouse(),
});
