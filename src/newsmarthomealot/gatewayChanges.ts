/** What the home of the gateway smart home loads anew when it shows again. */
export const GatewayChange = { devices: 1, rooms: 2, scenes: 3, automations: 4 } as const;
export type GatewayChange = (typeof GatewayChange)[keyof typeof GatewayChange];

const changed = new Set<GatewayChange>();

/** Screens tell of what they have changed. Several may do so before the home shows again. */
export function markChanged(kind: GatewayChange): void {
  changed.add(kind);
}

/** For the home: each kind counts once. */
export function takeChanges(): Set<GatewayChange> {
  const taken = new Set(changed);
  changed.clear();
  return taken;
}
