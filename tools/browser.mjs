// @ts-check
// Finds a Chromium for the browser tests, and installs one where there is none.
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { run } from "./prepare.mjs";

/** @returns {string | undefined} */
function findChromium() {
  const given = process.env.CHROMIUM;
  if (given) return given;
  for (const name of ["chromium", "chromium-browser", "google-chrome"]) {
    const { stdout } = spawnSync("which", [name], { encoding: "utf8" });
    if (stdout?.trim()) return stdout.trim();
  }
  return undefined;
}

/** The path of a Chromium; nothing where Playwright's own is used. */
export function chromium() {
  const found = findChromium();
  if (found) return found;
  console.log(
    "The browser tests need a Chromium; installing one. (CHROMIUM names one that you already have.)",
  );
  if (existsSync("/usr/bin/apt-get") && process.getuid?.() === 0) {
    run("apt-get", "update", "-q");
    run("apt-get", "install", "-y", "-q", "--no-install-recommends", "chromium", "fonts-noto-cjk");
    return findChromium();
  }
  run("npx", "--no-install", "playwright", "install", "chromium");
  return undefined;
}
