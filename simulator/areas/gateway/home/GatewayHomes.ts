import { makeAutoObservable } from "mobx";
import { ROOM } from "../../../estate/home/people";
import { Refusal } from "../../../estate/service";
import { houseOf } from "../../../host/houses";
import { HomeRegister } from "../register/HomeRegister";
import type { Gateway } from "./Gateway";
import { Joining } from "./Joining";

/** The ZigBee gateways in the flats, what the servers keep of them, and what the resident's phone does. */
export class GatewayHomes {
  /** The one that the phone's SDK has reached. Device requests go there. */
  connected?: Gateway;
  /** By the gateway's account: whether its alarms reach the phone. */
  alarms: Record<string, boolean> = {};
  /** The room code of the house that was chosen last. */
  lastHouse = "";
  /** Whether the resident has passed the welcome, and whether the community offers the gateways' home. */
  welcomed = true;
  offered = true;
  readonly joining = new Joining();
  /** Until when the gateways have followed the clock. */
  lookedAt = Date.now();

  constructor(
    readonly gateways: Gateway[],
    readonly registers: HomeRegister[],
  ) {
    makeAutoObservable(this, { lookedAt: false });
  }

  gateway(account: unknown): Gateway | undefined {
    return this.gateways.find(known => known.account === account);
  }

  /** What the server keeps of a house. */
  register(roomCode: string): HomeRegister {
    const known = this.registers.find(register => register.roomCode === roomCode);
    if (known) return known;
    if (!houseOf(roomCode)) throw new Refusal("404", "房屋不存在");
    this.registers.push(new HomeRegister(roomCode));
    return this.registers[this.registers.length - 1];
  }

  /** The gateway that is bound to a house. */
  gatewayIn(roomCode: string): Gateway | undefined {
    return this.gateway(this.register(roomCode).gateway?.account);
  }

  /** The resident's own home: its gateway, and what the server keeps of it. */
  get own(): { gateway: Gateway; register: HomeRegister } {
    const gateway = this.gatewayIn(ROOM);
    if (!gateway) throw new Refusal("404", "该房屋没有主机");
    return { gateway, register: this.register(ROOM) };
  }

  registerOfGateway({ account }: Gateway): HomeRegister | undefined {
    return this.registers.find(({ gateway }) => gateway?.account === account);
  }

  connect(gateway: Gateway | undefined): void {
    this.connected = gateway;
  }
}
