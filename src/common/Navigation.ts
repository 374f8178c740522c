/** A screen's parameters: the host's identifiers, and the stores and callbacks of the screen before. */
// biome-ignore lint/suspicious/noExplicitAny: the host's record is open, and each screen names what it reads
export type Params = Record<string, any>;

/** A field for every screen. The shell, which knows them all, adds them. */
// biome-ignore lint/suspicious/noEmptyInterface: see above
export interface Routes {}
export type RouteName = keyof Routes;

/** What screens use of the navigator. */
export interface Navigation {
  navigate(route: RouteName, params?: Params): void;
  push(route: RouteName, params?: Params): void;
  replace(route: RouteName, params?: Params): void;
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
export function layeredCopy<P extends Params>(params: P | undefined): P {
  const record = params ?? ({} as P);
  const copy = Object.create(record);
  for (const name in record) copy[name] = record[name];
  return copy;
}
