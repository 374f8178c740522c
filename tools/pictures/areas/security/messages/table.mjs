// @ts-check
import { circle, colour, icon, picture } from "../../../shapes.mjs";

/**
 * Draws a grey envelope whose coral dot keeps a white rim one point wide, 4.5 against 3.5.
 */
const { grey, white, coral } = colour;

export const pictures = [
  picture(
    "security/messages/images",
    "unread",
    20,
    icon("email-outline", grey, 17, 0, 2.5) + circle(white, 16, 5, 4.5) + circle(coral, 16, 5, 3.5),
  ),
];
