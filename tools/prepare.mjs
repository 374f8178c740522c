// @ts-check
// What every command needs first: settings, packages and pictures. Each step does only what is missing and says so.
import { spawnSync } from "node:child_process";
import { copyFileSync, existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { writeRooms } from "./rooms.mjs";
import { writeSettings } from "./settings.mjs";

// All commands name files from the project's folder.
process.chdir(fileURLToPath(new URL("..", import.meta.url)));

/**
 * Runs a command with its output shown; a failure ends the process with the command's own code.
 * @param {string} command
 * @param {string[]} args
 */
export function run(command, ...args) {
  console.log(`\n> ${[command, ...args].join(" ")}`);
  const { status, error } = spawnSync(command, args, {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs a package's own command. */
export const bin = (/** @type {string} */ name, /** @type {string[]} */ ...args) =>
  run("npx", "--no-install", name, ...args);

/** Answers which settings a build for phones lacks. */
export function prepare() {
  const missing = writeSettings();
  writeRooms();
  installPackages();
  run("node", "tools/pictures/draw.mjs");
  return missing;
}

/** Installs the locked packages where they are missing or older than the lock file. */
function installPackages() {
  const locked = "package-lock.json";
  const installed = "node_modules/.installed-lock.json";
  if (existsSync(installed) && readFileSync(installed, "utf8") === readFileSync(locked, "utf8")) return;
  console.log("Installing packages: the first time, or the list has changed.");
  run("npm", "ci", "--engine-strict");
  copyFileSync(locked, installed);
}
