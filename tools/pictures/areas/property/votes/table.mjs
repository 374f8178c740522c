// @ts-check
/** The state of a vote, in the corner of its card, and the marks of its options. */
import { circle, colour, icon, picture, shape, stroke } from "../../../shapes.mjs";

const IMAGES = "property/votes/images";
const { green, greenLight, grey, greyLight, amber, amberDeep, blue, azure, white } = colour;

/** @param {string} name @param {string} from @param {string} to @param {string} sign */
const corner = (name, from, to, sign) =>
  picture(
    IMAGES,
    `community_vote_${name}`,
    44,
    shape("M0 0H44V44Z", `linear(${from},${to})`) + icon(sign, white, 18, 22.5, 3.5),
  );

/** @param {string} name @param {string} sign */
const mark = (name, sign) => picture(IMAGES, `community_vote_${name}`, 13, icon(sign, grey, 13));

const ticked = circle(green, 10, 10, 8.6) + stroke("M6 10.2L9 13L14.2 7.4", white, 1.8);
const empty = circle(white, 10, 10, 7.9, `stroke="${greyLight}" stroke-width="1.4"`);

export const pictures = [
  corner("ready", amber, amberDeep, "clock-outline"),
  corner("start", greenLight, green, "vote"),
  corner("cancel", greyLight, grey, "close-thick"),
  corner("stop", blue, azure, "flag-checkered"),
  mark("date", "calendar-clock"),
  mark("scope", "account-group"),
  picture(IMAGES, "community_vote_vote", 20, icon("vote", green, 20)),
  // One of several may be ticked, and one alone is filled.
  picture(IMAGES, "icon_check", 20, ticked),
  picture(IMAGES, "icon_uncheck", 20, empty),
  picture(
    IMAGES,
    "community_vote_radio",
    20,
    circle(white, 10, 10, 7.9, `stroke="${green}" stroke-width="1.4"`) + circle(green, 10, 10, 4.8),
  ),
];
