// @ts-check
/** What a Wi-Fi lock offers, and the ring that opens it. */
import { panelButton } from "../../../../pieces.mjs";
import { circle, colour, HOME, icon, picture } from "../../../../shapes.mjs";

/**
 * Exports the buttons of a lock panel, some with a greyed twin, and the three layers of a round
 * opening button: glow, disc and finger.
 */
const { green, greenLight, greenMist, white, amber, amberDeep, blue } = colour;

/** The glow around the disc, which covers its middle. */
const mask = circle(`radial(${greenLight}99,${greenLight}99,${greenLight}99,${greenLight}00)`, 123, 123, 122);

/**
 * Mask and disc are separate pictures with their own middles, 123 and 98. Laid on one middle, the
 * glow of radius 122 shows 24 units beyond the disc of radius 98. Change either radius and that
 * rim changes.
 */
export const pictures = [
  picture(HOME, "lockRecords", 60, panelButton("clipboard-text-clock", true, "#83c0fa", blue)),
  picture(HOME, "lockTempPassword", 60, panelButton("key-chain-variant", true, amber, amberDeep)),
  picture(HOME, "lockTempPasswordOff", 60, panelButton("key-chain-variant", false)),
  picture(HOME, "lockChangePassword", 60, panelButton("lock-reset", true)),
  picture(HOME, "lockChangePasswordOff", 60, panelButton("lock-reset", false)),
  picture(HOME, "openLockMask", 246, mask),
  picture(HOME, "openLockDisc", 196, circle(`linear(#a8e6cb,${greenMist},${white})`, 98, 98, 98)),
  picture(HOME, "openLockFinger", 72, icon("gesture-tap-hold", `linear(${greenLight},${green})`, 72)),
];
