import { SpacedDashLine } from "../../../common/widgets/SpacedDashLine";
import { device } from "../../../phone/device";

/** The margin of whatever stands on these screens. */
export const MARGIN = 15;

/** Parts the groups of a record. */
export const Dashes = () => (
  <SpacedDashLine
    width={device().width - 2 * MARGIN}
    dashColor="rgb(151,151,151)"
    style={{ marginVertical: 8, overflow: "hidden" }}
  />
);
