import values from "./palette.json";

/** The app's colours, each named once. The pictures of `tools/pictures` are drawn in the same ones. */
export const colours = values;
