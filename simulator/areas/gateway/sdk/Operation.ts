import type { Host } from "../../../host/Host";
import type { Gateway } from "../home/Gateway";

/** An error that the SDK itself tells, rather than the gateway. */
export class SdkError extends Error {}

// biome-ignore lint/suspicious/noExplicitAny: each request has parameters of its own
export type Parameters = any;

/** What the connected gateway does for a request of the SDK. */
export type Operation = (gateway: Gateway, told: Parameters, host: Host) => unknown;

/** By request code. */
export type Operations = Partial<Record<string, Operation>>;
