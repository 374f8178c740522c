import type { HostParams } from "../host/HostLaunchProps";

/** What any screen may be opened with. A screen that reads more, such as a store or a callback, declares it on top. */
export interface Params extends HostParams {
  title?: string;

  // A function's first screen alone has these.

  /** The function, from which back leads to the host. */
  keyPage?: string | null;
  /** A message of the host has led to it. */
  isMessage?: boolean;
  /** The room code of the house that the host shows. */
  openRoomCode?: string;
}

/** The parameters of every screen, by its name. The shell, which knows them all, adds them. */
// biome-ignore lint/suspicious/noEmptyInterface: see above
export interface Routes {}
export type RouteName = keyof Routes;

/** What a screen can be given: a name that it doesn't declare doesn't compile. */
export type ParamsOf<Name extends RouteName> = Partial<Routes[Name]>;
/** Opens a screen by its name. */
export type OpenScreen = <Name extends RouteName>(route: Name, params?: ParamsOf<Name>) => void;

/** What screens use of the navigator. */
export interface Navigation {
  navigate: OpenScreen;
  push: OpenScreen;
  replace: OpenScreen;
  pop(count?: number): void;
  popToTop(): void;
  goBack(): void;
  canGoBack(): boolean;
  isFocused(): boolean;
  getState(): { key: string; index: number; routeNames: string[]; routes: Route[] };
  dispatch(action: { type: string; payload?: object; target?: string }): void;
  setOptions(options: object): void;
  // biome-ignore lint/suspicious/noExplicitAny: each event has a form of its own
  addListener(event: string, listener: (event: any) => void): () => void;
}

export interface Route<P = Params> {
  key: string;
  name: string;
  params?: P;
}

export interface ScreenProps<P = Params> {
  navigation: Navigation;
  route: Route<P>;
}

/**
 * A copy of parameters for the next screen. It reads through to the copied record: a field that is deleted from the
 * copy still shows the record's value, so clear a field by setting it to null.
 */
export function layeredCopy<P extends object>(params: P | undefined): P {
  const record = params ?? ({} as P);
  const copy: P = Object.create(record);
  for (const name in record) copy[name] = record[name];
  return copy;
}
