// @ts-check
/** A thread that draws one file after another, as `draw.mjs` hands them over. */
import { parentPort } from "node:worker_threads";
import { Resvg } from "@resvg/resvg-js";
import { packPng } from "./png.mjs";

parentPort?.on("message", ({ svg, width }) => {
  try {
    const image = new Resvg(svg, {
      fitTo: { mode: "width", value: width },
      font: { loadSystemFonts: false },
    }).render();
    parentPort?.postMessage({ png: packPng(image.pixels, image.width, image.height) });
  } catch (error) {
    parentPort?.postMessage({ problem: String(error) });
  }
});
