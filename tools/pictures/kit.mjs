// @ts-check
/** Pictures of the shared widgets; most lie in both picture folders. */
import {
  arrow,
  back,
  chip,
  clearMark,
  comet,
  deleteMark,
  emptyScene,
  plus,
  subjects,
  toggle,
} from "./pieces.mjs";
import { at, circle, colour, icon, inBothFolders, rect, stroke } from "./shapes.mjs";

/**
 * Lists the shared pictures as rows of name, size and art, which `inBothFolders` turns into the
 * exported `kit`. Simple signs come ready from `pieces.mjs`, while the rest is put together here.
 * Some rows belong in pairs that a screen lays over each other, so their radii and centres have to
 * change together.
 */
const { green, greenSoft, ink, greyLight, mist, white } = colour;

/**
 * A fourth entry gives the grid of the art where it differs from the size: a scene 100 wide, moved
 * by 12.5, is centred on 125 by 100, which grows 1.2 times to 150 by 120. In `deviceAddLoad` the
 * wide comet, radius 90 and width 56, reaches from 62 to 118, the inner and outer rings of its
 * background.
 */
export const kit = inBothFolders([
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
]);
