/*
 * Puts the controls for passes and for thermometers together, both for the same phone.
 */
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { PassControls } from "./PassControls";
import { ThermometerControls } from "./ThermometerControls";

export const UnitControls = ({ phone }: { phone: BrowserPhone }) => (
  <>
    <PassControls phone={phone} />
    <ThermometerControls phone={phone} />
  </>
);
