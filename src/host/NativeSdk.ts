import type { HostCallback } from "./hostModule";

/** A request to a device SDK of the host. */
export interface NativeSdkRequest {
  /** The operation's code in the module's own table, as text. */
  requestId: string;
  callBackKey: string;
  parameters: Record<string, unknown>;
  /** Only the ZigBee gateway's requests about family members have it. */
  way?: "0";
}

export interface NativeSdkModule {
  request(request: NativeSdkRequest, answer: HostCallback): void;
}
