import { AddedHeader } from "../../../../smartHome/adding/AddedHeader";

/** The end of a scan: the gateway was added. */
export const AIoTGatewayScanFinishView = () => <AddedHeader count={1} />;
