import type { CommunityRouteTable } from "./CommunityRouteTable";
import type { SmartHomeRouteTable } from "./SmartHomeRouteTable";

type Tables = typeof CommunityRouteTable & typeof SmartHomeRouteTable;

/** What the screen of a route declares as its parameters. */
type Declared<Entry> = Entry extends { screen(): new (props: never) => { params: infer P } } ? P : never;

declare module "../common/Navigation" {
  /** Screens open one another by name, and the compiler knows every name and what each screen takes. */
  interface Routes extends Screens {}
}

type Screens = { [Name in keyof Tables]: Declared<Tables[Name]> };
