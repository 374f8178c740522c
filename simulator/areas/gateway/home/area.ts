/*
 * Binds the parts of the gateway area into one `Area`: its state, services, native module, tile,
 * link, acts and panel controls. The operation tables of the single features are merged into one,
 * which the module receives together with the host.
 */
import home from "@mdi/svg/svg/home-automation.svg?raw";
import type { Area } from "../../Area";
import { infraredOperations } from "../ir/infraredOperations";
import { deviceOperations } from "../panels/deviceOperations";
import { lockOperations } from "../panels/locks";
import { homeService } from "../register/homeService";
import { registerService } from "../register/registerService";
import { automationOperations } from "../scenes/automationOperations";
import { sceneOperations } from "../scenes/sceneOperations";
import { timerOperations } from "../scenes/timerOperations";
import { devovuVazaroz } from "../sdk/devovuVazaroz";
import { gatewayOperations } from "../sdk/gatewayOperations";
import { vendorCloud } from "../sdk/vendorCloud";
import { acts } from "./acts";
import { GatewayControls } from "./GatewayControls";
import type { GatewayHomes } from "./GatewayHomes";
import { MemberControls } from "./MemberControls";
import { pastHomes } from "./pastHomes";

/**
 * Adds the type of `estate.gatewayHomes` by declaration merging. It makes no value: that comes
 * from `state` below, under the same key.
 */
declare module "../../../estate/state" {
  interface EstateState {
    gatewayHomes: GatewayHomes;
  }
}

/**
 * Where two tables share a request code, the later spread wins, so their order matters.
 */
const operations = {
  ...gatewayOperations,
  ...deviceOperations,
  ...lockOperations,
  ...sceneOperations,
  ...timerOperations,
  ...automationOperations,
  ...infraredOperations,
};

const group = "智能家居";

/** The ZigBee gateways in the flats, and the houses that they serve. */
export const gatewayHome: Area = {
  // Each call builds new homes for the scenario, so changes made to earlier ones don't carry over.
  state: household => ({ gatewayHomes: pastHomes(household) }),
  services: [homeService, registerService, vendorCloud],
  modules: host => ({ DevovuVazaroz: devovuVazaroz(host, operations) }),
  tiles: {
    feebismartHome: { title: "网关智能家居", icon: home, colour: "#20bf7a", group },
  },
  links: [{ title: "赵玉兰申请加入您的智能家庭", opening: { keyPage: "userManager" } }],
  acts,
  controls: [GatewayControls, MemberControls],
};
