import type { ComponentType } from "react";
import type { SmartHomePushMessage } from "../../src/host/SmartHomePushMessage";
import type { EntryKey } from "../../src/shell/EntryKeyTable";
import type { Service } from "../estate/service";
import type { EstateState, Scenario } from "../estate/state";
import type { Host, HostModule, Opening } from "../host/Host";
import type { BrowserPhone } from "../phone/BrowserPhone";
import type { Simulator } from "../Simulator";

/** A function on the host's home page. */
export interface Tile {
  title: string;
  /** The text of an SVG file. */
  icon: string;
  colour: string;
  /** Under which heading it stands. */
  group: "智能家居" | "缴费" | "物业服务" | "出行";
  /** Its screens have no bar: the host draws one above them, with the way back. */
  framed?: boolean;
  /** Its screens lie over the host's page, which can still be seen. */
  over?: boolean;
  /** What the host hands over besides what every function gets. */
  launch?(estate: EstateState): Opening;
}

/** What a wallet or a bank shows of an order, and what the payment changes at the estate. */
export interface Payable {
  title: string;
  /** Yuan, as the resident reads them. */
  amount: string;
  pay(): void;
}

/** A message that the smart home pushes. */
export interface Push {
  title: string;
  /** Lets happen at the servers what the message tells of, and makes the message. */
  happen(estate: EstateState): SmartHomePushMessage;
}

/**
 * Something that the partner does: somebody else at the same home and estate, on a phone of their own. `which` is the id or
 * the name of a record, where there are several; the first one that suits is meant otherwise.
 */
export type Act = (simulator: Simulator, which?: string) => void;

/** What stands outside the product for one of its areas. Each part is joined with those of the other areas. */
export interface Area {
  /**
   * Its part of the estate's state, for a household. The area adds the type of its part to `EstateState`:
   * `declare module "../../estate/state" { interface EstateState { wallet: Wallet } }`.
   */
  state?(household: Scenario): Partial<EstateState>;
  /** Its addresses on the estate's servers; several areas may answer under one prefix. */
  services?: Service[];
  /**
   * Lets happen what its clocks and devices have done by themselves. The estate does so before and after each request,
   * and needs no timers for it.
   */
  goOn?(estate: EstateState): void;
  /** Its native modules of the host, and its operations of modules that others share. */
  modules?(host: Host): Record<string, HostModule>;
  /**
   * The order behind the text that this area's servers made for a wallet (`payInfo`), for the bank (`plain`) or for
   * the host's parking payment. Nothing for a text of another area, or once the order can't be paid any more.
   */
  payable?(payInfo: string, estate: EstateState): Payable | undefined;
  tiles?: Partial<Record<EntryKey, Tile>>;
  /** What the host opens from its own lists rather than from a tile. */
  links?: { title: string; opening: Opening & { keyPage: EntryKey } }[];
  /** Messages that reach the phone. */
  pushes?: Record<string, Push>;
  /** What the partner can do, by what one says of them: "deletes a scene". */
  acts?: Record<string, Act>;
  /** Its sections of the control panel. */
  controls?: ComponentType<{ phone: BrowserPhone }>[];
}
