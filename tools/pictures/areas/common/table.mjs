// @ts-check
/** Pictures of the shared widgets, and what several areas show. */
import {
  arrow,
  back,
  chip,
  clearMark,
  comet,
  deleteMark,
  dots,
  emptyScene,
  plus,
  subjects,
  toggle,
  unfold,
} from "../../pieces.mjs";
import { at, COMMUNITY, circle, colour, HOME, icon, picture, rect, shape, stroke } from "../../shapes.mjs";

const { green, greenSoft, ink, grey, greyLight, mist, shadeDeep, white } = colour;

/** Head of a person in a round frame, on a grid of 100. */
const head =
  `<clipPath id="round"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#round)">` +
  circle("linear(#dff5ea,#b9e8d0)", 50, 50, 50) +
  circle("#ffffff", 50, 41, 18) +
  shape("M16 100C16 76 30 65 50 65S84 76 84 100Z", white) +
  "</g>";

/** Dimming mask with a clear window of 320 in its middle. @param {number} width @param {number} height */
function scannerMask(width, height) {
  const [x, y] = [(width - 320) / 2, (height - 320) / 2];
  const corner = stroke("M1.5 26V1.5H26", green, 3);
  return (
    shape(`M0 0H${width}V${height}H0ZM${x} ${y}v320h320v-320Z`, shadeDeep, 'fill-rule="evenodd"') +
    [0, 90, 180, 270]
      .map(
        turn =>
          `<g transform="rotate(${turn} ${width / 2} ${height / 2}) translate(${x} ${y})">${corner}</g>`,
      )
      .join("")
  );
}

/**
 * The smart-home screens and the community screens each have a folder, and a copy of these.
 * @type {[name: string, size: number | [number, number], art: string, grid?: number | [number, number]][]}
 */
const shared = [
  ["backIcon", 20, back(ink)],
  ["close_more", [10, 15], arrow(greyLight)],
  ["ic_clear", 20, clearMark()],
  [
    "ic_keyboard_del",
    [30, 22],
    stroke("M10 3.5H26a2 2 0 0 1 2 2V16.5a2 2 0 0 1-2 2H10L2.5 11Z M15 8l6 6M21 8l-6 6", ink, 1.7),
  ],
  ["image_delete", 22, deleteMark()],
  ["add_release_pass", 35, plus(35, greyLight)],
  ["switch_on", [50, 25], toggle(true)],
  ["switch_off", [50, 25], toggle(false)],
  ["iconDevice", 60, rect(mist, 4, 4, 52, 52, 14) + icon("home-automation", greyLight, 30, 15, 15)],
  ["default_image", 110, rect(mist, 0, 0, 110, 110) + icon("image-outline", greyLight, 44, 33, 33)],

  // The ring turns around the still centre.
  [
    "network_edge",
    40,
    circle("none", 20, 20, 18, `stroke="${greenSoft}" stroke-width="2.5"`) +
      comet(20, 20, 18, 2.5, green, 250),
  ],
  ["network_center", 25, icon("home-variant", green, 18, 3.5, 3)],

  // The sweep turns over the background and shares its centre.
  [
    "deviceAddLoadBg",
    250,
    circle("radial(#ffffff,#f3fbf7,#e4f6ed)", 125, 125, 122) +
      [118, 90, 62].map(r => circle("none", 125, 125, r, `stroke="${green}" stroke-opacity=".22"`)).join("") +
      chip("cellphone-wireless", 125, 125, 34),
  ],
  [
    "deviceAddLoad",
    250,
    comet(125, 125, 118, 3, green, 150) +
      comet(125, 125, 90, 56, green, 70, 0.16) +
      circle(green, 125, 7, 6) +
      circle(white, 125, 7, 2.5),
  ],

  ["accountDefault", 100, emptyScene(subjects.family)],
  ["community_vote_default", [150, 120], at(emptyScene(subjects.records), 12.5, 0), [125, 100]],
  ["empyt_view", [100, 80], at(emptyScene(subjects.box), 12.5, 0), [125, 100]],
  ["flagNetError", 100, emptyScene(subjects.offline)],

  ["headDefault", 70, head, 100],
  ["ic_close", 20, stroke("M4.5 4.5L15.5 15.5M15.5 4.5L4.5 15.5", grey, 1.6)],
  ["leftWhiteIcon", 20, back(white)],
  ["scanBgImg", [430, 1000], scannerMask(430, 1000)],
  ["ic_more_gray", [26, 6], dots(13, 3)],
  ["arrowDown", [10, 6], unfold(grey)],
  ["checkBoxSelect", 20, circle(green, 10, 10, 8.6) + stroke("M6 10.2L9 13L14.2 7.4", white, 1.8)],
  ["checkBoxUnselect", 20, circle(white, 10, 10, 7.9, `stroke="${greyLight}" stroke-width="1.4"`)],
  ["securityEye", 20, icon("eye-outline", grey, 20)],
  ["securityCloseEye", 20, icon("eye-off-outline", grey, 20)],
];

export const pictures = [COMMUNITY, HOME].flatMap(folder =>
  shared.map(([name, ...rest]) => picture(folder, name, ...rest)),
);
