import { execFileSync } from "node:child_process";

/** A picture that isn't drawn yet would fail the tests of each screen that shows it. */
export default function drawPictures(): void {
  execFileSync("node", ["tools/pictures/draw.mjs"], { stdio: ["ignore", "ignore", "inherit"] });
}
