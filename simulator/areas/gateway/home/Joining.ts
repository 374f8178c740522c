import { makeAutoObservable } from "mobx";
import type { Gateway, GatewayDevice } from "./Gateway";
import type { KindName } from "./kinds";

/** How a gateway's search for new devices ends. */
export const searches = {
  joins: "finds what waits",
  empty: "finds nothing, and says so",
  failing: "fails",
};

type Found = (devices: GatewayDevice[] | null) => void;

/** Devices in pairing mode, and the search of a gateway. */
export class Joining {
  search: keyof typeof searches = "joins";
  waiting: KindName[] = ["door"];
  /** How long joining takes, in seconds: up to 90. */
  seconds = 3;
  private open?: () => void;

  constructor() {
    makeAutoObservable<this, "open">(this, { open: false });
  }

  /** While nothing waits, the gateway goes on searching, and answers nothing. Null: the search has failed. */
  start(gateway: Gateway, found: Found): void {
    setTimeout(() => this.finish(gateway, found), this.seconds * 1000);
  }

  /** Somebody holds a device's pairing key. */
  wait(kind: KindName): void {
    this.waiting.push(kind);
    this.open?.();
  }

  private finish(gateway: Gateway, found: Found): void {
    this.open = undefined;
    if (this.search === "failing") found(null);
    else if (this.search === "empty") found([]);
    else if (this.waiting.length > 0) found(this.waiting.splice(0).flatMap(kind => gateway.join(kind)));
    else this.open = () => this.finish(gateway, found);
  }
}
