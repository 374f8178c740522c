// @ts-check
/** The product page of the infrared blaster. */
import { word } from "../../../../../letters.mjs";
import {
  bookshelf,
  cat,
  cloud,
  floorLamp,
  house,
  moon,
  phone,
  plant,
  roomWindow,
  sofa,
  stars,
  sun,
  tree,
} from "../../../../../scenery.mjs";
import {
  at,
  circle,
  colour,
  ellipse,
  ground,
  HOME,
  icon,
  picture,
  rect,
  stroke,
} from "../../../../../shapes.mjs";
import { things, waves } from "../../../../../things.mjs";

/**
 * Draws the pictures of a shop page as strings of SVG and exports them as one list, all while the
 * module loads. Small builders place a blaster, an appliance or a clock around a point, and the
 * scenes join the results with plus signs. What comes later in such a sum is painted over what
 * came before, so backgrounds stand first. A wall is 316 high unless it is given another height,
 * which has to agree with the size passed to picture at the end.
 */
const { green, greenLight, greenDeep, greenSoft, greenMist, white, amber, coral, blue, violet, slate } =
  colour;

/** The blaster on its shadow, around a point. @param {number} x @param {number} y @param {number} size */
const blaster = (x, y, size) =>
  at(ground(50, 86, 44, 8) + things.infrared, x - size / 2, y - size / 2, size / 100);

/** What it controls, around a point. @param {keyof typeof things} name @param {number} x @param {number} y */
const appliance = (name, x, y, size = 70) =>
  circle("#1c3a2f14", x, y + 3, size * 0.62) +
  circle(white, x, y, size * 0.62) +
  at(things[name], x - size * 0.42, y - size * 0.42, size * 0.0084);

/** @param {string} paint */
const wall = (paint, height = 316) => rect(paint, 0, 0, 375, height);

/**
 * The first picture puts a blaster of size 210 at 187,160 on this. Its box then begins at 82,55
 * and its shadow falls at 55 + 2.1 * 86, about 236, inside the pale ellipse that reaches from 210
 * to 278.
 */
const stage = wall(`linear(${greenMist},#cdeedd)`) + ellipse("#ffffff99", 187, 244, 150, 34);

const livingRoom =
  wall("linear(#fdf3e3,#fbe3c4)") +
  rect("linear(#e0b184,#c8956a)", 0, 236, 375, 80) +
  at(roomWindow(rect("linear(#a9d8fb,#e8f5fe)", 0, 0, 100, 90) + cloud(14, 20) + sun(74, 24, 9)), 24, 40) +
  at(things.airConditioner, 214, 0, 1.3) +
  at(sofa(greenLight, greenDeep), 20, 150, 1.15) +
  at(floorLamp(), 188, 130, 1) +
  at(things.television, 236, 128, 1.25) +
  rect("#a8734b", 232, 232, 138, 12, 3) +
  blaster(214, 262, 64);

/**
 * The dotted line ends at 262,138, on the left edge of the phone, which stands at x 262 and
 * reaches from y 96 to 246. Moving the phone means moving the end of the line too.
 */
const away =
  wall("linear(#d7ecfd,#f1f9ff)") +
  cloud(40, 40, 1.4) +
  cloud(250, 26, 1.1) +
  ellipse("#bfe6cf", 187, 330, 260, 74) +
  at(tree(), 20, 196, 1.1) +
  at(house(true), 50, 110, 1.7) +
  stroke("M214 150C232 130 250 128 262 138", blue, 3, 'stroke-dasharray="1 8"') +
  at(
    phone(
      78,
      150,
      appliancesOnPhone() +
        circle(`linear(${greenLight},${green})`, 39, 122, 12) +
        icon("power", white, 14, 32, 115),
    ),
    262,
    96,
  );

/**
 * This has to stay a function declaration: away calls it further up while the module loads. A
 * const in this place would not be initialised by then, and the import would throw.
 */
function appliancesOnPhone() {
  return ["airConditioner", "television", "fan", "settopBox"]
    .map((name, place) => {
      // Places 0 to 3 fill two columns and two rows. Place 3 gives x = 10 + 30 = 40 and y = 24 +
      // 38 = 62, so its card ends at 67,94, clear of the power button that begins at 110.
      const [x, y] = [10 + (place % 2) * 30, 24 + Math.floor(place / 2) * 38];
      return (
        rect(greenSoft, x, y, 27, 32, 5) +
        at(things[/** @type {keyof typeof things} */ (name)], x + 2, y + 4, 0.23)
      );
    })
    .join("");
}

/**
 * The 55, 33 and 00 after violet are alpha digits, so that colour has to be a six-digit hex value.
 * The appliances' discs, about 43 in radius, lie across the dotted ring and come after it to hide
 * the dots behind them.
 */
const around =
  wall("linear(#ecebfd,#fbfaff)") +
  circle("none", 187, 160, 108, `stroke="${violet}55" stroke-width="2" stroke-dasharray="2 8"`) +
  circle(`radial(${violet}33,${violet}00)`, 187, 160, 96) +
  blaster(187, 158, 116) +
  appliance("airConditioner", 84, 84) +
  appliance("television", 292, 84) +
  appliance("settopBox", 84, 236) +
  appliance("fan", 292, 236);

/** Many remotes on the left become one blaster. */
const instead =
  wall(`linear(${white},${greenMist})`, 230) +
  [-28, -10, 8, 26]
    .map((turn, place) => at(things.remote, 18 + place * 26, 66 + place * 4, 0.95, turn / 3))
    .join("") +
  stroke("M196 116H236M224 102L238 116L224 130", green, 5) +
  blaster(304, 112, 110);

/**
 * One stroke draws both hands: from the tip of the long one down to the middle, then out to the
 * tip of the short one. With 17 to the right and 10 down, the short hand points to four o'clock.
 */
const clock = (/** @type {number} */ x, /** @type {number} */ y) =>
  circle("#1c3a2f1f", x, y + 3, 42) +
  circle(white, x, y, 41, `stroke="${greenSoft}" stroke-width="5"`) +
  stroke(`M${x} ${y - 24}V${y}L${x + 17} ${y + 10}`, slate, 4) +
  circle(green, x, y, 4);

/**
 * Day and night are 188 and 187 wide, which makes 375. The clock comes after both halves because
 * it sits on their seam.
 */
const timed =
  rect("linear(#ffe9c4,#fff6e6)", 0, 0, 188, 230) +
  rect("linear(#3c3a6b,#575391)", 188, 0, 187, 230) +
  sun(54, 52, 17) +
  at(stars(160, 120, 14), 206, 14) +
  moon(322, 52, 17) +
  clock(188, 84) +
  at(things.airConditioner, 34, 120, 1) +
  at(things.television, 242, 120, 1);

const spoken =
  wall("linear(#e4f0fd,#f6fbff)", 230) +
  at(ground(50, 90, 36, 6) + things.speaker, 40, 62, 1.2) +
  waves(190, 140, blue, 1.8, 90) +
  blaster(300, 124, 110);

const scene =
  wall("linear(#4b4570,#6d659b)", 230) +
  rect("linear(#3a3559,#2e2a48)", 0, 176, 375, 54) +
  at(bookshelf(), 14, 84, 1) +
  at(things.television, 128, 50, 1.3) +
  at(floorLamp("linear(#ffe2a0,#ffb547)"), 302, 86, 0.95) +
  at(cat("linear(#f3b57c,#dd9357)", "#ffe6c9", "#c97f45"), 262, 128, 0.8) +
  blaster(196, 198, 54);

/**
 * The appliances stand at 56 + place * 88, which is 56, 144, 232 and 320. The list for the dotted
 * lines repeats these numbers, so change both together. The lines meet at 188,160, and the blaster
 * comes last to cover their ends.
 */
const set =
  wall(`linear(${greenMist},${white})`, 230) +
  ["airConditioner", "television", "fan", "settopBox"]
    .map((name, place) => appliance(/** @type {keyof typeof things} */ (name), 56 + place * 88, 76, 62))
    .join("") +
  [56, 144, 232, 320]
    .map(x => stroke(`M${x} 120Q${x} 150 188 160`, greenLight, 2, 'stroke-dasharray="1 7"'))
    .join("") +
  blaster(188, 178, 80);

/** Marks of brands that don't exist. */
const marks = [
  ["triangle", "ZOFO", coral],
  ["hexagon", "POMZ", blue],
  ["leaf", "FOMOS", green],
  ["star-four-points", "WOBOZ", amber],
  ["sail-boat", "SOPPO", violet],
  ["feather", "BOWZ", slate],
  ["clover", "COBBO", greenDeep],
  ["butterfly", "MOZZ", coral],
  ["flower", "PFOW", violet],
  ["bird", "ZOMSO", blue],
];

/** Eight of them in two rows, beginning with another one each time. @param {number} first */
const brands = first =>
  Array.from({ length: 8 }, (_, place) => {
    // Steps of 3 through ten marks don't repeat within eight cards: from 0 they give 0, 3, 6, 9,
    // 2, 5, 8, 1. With nine or twelve marks the fourth or fifth card would show the first mark
    // again.
    const [glyph, name, paint] = marks[(first + place * 3) % marks.length];
    // The last card begins at 261,52 and ends at 344,99, which leaves one unit for its outline in
    // a picture of 345 by 100.
    const [x, y] = [(place % 4) * 87, Math.floor(place / 4) * 52];
    return (
      rect(white, x + 1, y + 1, 82, 46, 5, `stroke="${colour.line}"`) +
      icon(glyph, paint, 18, x + 8, y + 15) +
      word(name, x + 53, y + 19.5, 9, paint, 1.1)
    );
  }).join("");

/** The texts stand over its upper half. */
const learning =
  wall(`linear(${greenMist},#cdeedd)`, 240) +
  ellipse("#ffffff99", 187, 216, 140, 20) +
  blaster(120, 176, 88) +
  waves(190, 172, green, 1.3, -80) +
  at(things.remote, 214, 204, 0.95, -62) +
  at(plant(), 322, 168, 1);

/**
 * The white disc is one unit wider than the coloured one and parts a head from its neighbour.
 * Heads at 10, 26 and 42 are 20 wide, so they overlap by 4 and end at 52, the picture's width.
 */
const head = (/** @type {number} */ x, /** @type {string} */ paint) =>
  circle(white, x, 10, 10) +
  circle(paint, x, 10, 9) +
  circle(white, x, 7.6, 3.2) +
  ellipse(white, x, 15.4, 5.4, 3.6);

/**
 * Names come from the position in these arrays: instead becomes number 1 and scene number 5.
 * Reordering or inserting an entry therefore changes which name an art gets.
 */
export const pictures = [
  picture(HOME, "shop_iamge_a", [375, 316], stage + blaster(187, 160, 210)),
  picture(HOME, "shop_iamge_b", [375, 316], livingRoom),
  picture(HOME, "shop_iamge_c", [375, 316], away),
  picture(HOME, "shop_iamge_d", [375, 316], around),
  ...[instead, set, timed, spoken, scene].map((art, place) =>
    picture(HOME, `shop_iamge_${place + 1}`, [375, 230], art),
  ),
  ...[0, 1, 2, 4, 5].map((first, place) =>
    picture(HOME, `shop_iamge_dev${place + 1}`, [345, 100], brands(first)),
  ),
  picture(HOME, "shop_iamge_dev6", [375, 240], learning),
  picture(HOME, "shopViewers", [52, 20], head(10, amber) + head(26, greenLight) + head(42, violet)),
];
