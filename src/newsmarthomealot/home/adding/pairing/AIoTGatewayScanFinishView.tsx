import { AddedHeader } from "./AddedHeader";

/** Tells that the gateway was added. */
export function AIoTGatewayScanFinishView() {
  return <AddedHeader count={1} />;
}
