// @ts-check
// Writes the values that differ from deployment to deployment:
// - simulator/settings.json for the browser phone and tests: made up, its secrets drawn once for this checkout;
// - src/shell/settings.json for the phone bundles: the same, with what the build's environment gives in its place.
import { generateKeyPairSync, randomBytes } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";

const defaults = {
  APP_ENVIRONMENT: "release",
  APP_DEV_HOST: "https://dev.estate.invalid/",
  APP_DEV_UPLOAD_HOST: "https://upload.dev.estate.invalid/",
  APP_RELEASE_SMART_HOME_HOST: "https://home.estate.invalid/",
  APP_RELEASE_COMMUNITY_HOST: "https://community.estate.invalid/",
  APP_PRERELEASE_SMART_HOME_HOST: "https://home.pre.estate.invalid/",
  APP_PRERELEASE_COMMUNITY_HOST: "https://community.pre.estate.invalid/",
  APP_TEST_SMART_HOME_HOST: "https://home.test.estate.invalid/",
  APP_TEST_COMMUNITY_HOST: "https://community.test.estate.invalid/",
  APP_TEST_BACK_OFFICE_HOST: "https://office.test.estate.invalid/",
  APP_DEMO_COMMUNITY_HOST: "https://community.demo.estate.invalid/",
  APP_MEDIA_HOST: "https://media.estate.invalid/",
  APP_UPDATE_HOST: "https://update.estate.invalid/",
  APP_MAP_HOST: "https://map.estate.invalid/",
  APP_LOGIN_ADDRESS: "https://community.estate.invalid/tessel-app-api/app/login",
  APP_SERVICE_HOTLINE: "4000000000",
};

/** Secrets and their length in bytes; nothing in the source tells their values. */
const secrets = { APP_SECRET: 16, APP_AES_KEY: 8, APP_LEGACY_AES_KEY: 8, APP_MAP_KEY: 16 };

/** @typedef {Record<string, string>} Values */

export function writeSettings() {
  const simulated = simulatorSettings();
  const { UPDATE_SIGNING_KEY, ...shared } = simulated;
  /** @type {Values} */
  const settings = {};
  for (const [name, value] of Object.entries(shared)) settings[name] = process.env[name] || value;
  // Without a login service of its own a build says that it can't log in; it never sends a password anywhere else.
  settings.APP_LOGIN_ADDRESS = process.env.APP_LOGIN_ADDRESS ?? "";
  for (const [name, value] of Object.entries(settings)) {
    if (name.endsWith("_HOST") && !/^https:\/\/[^/]+\/$/.test(value))
      throw new Error(`${name} must be an https address of a host, with "/" at its end`);
  }
  write("../src/shell/settings.json", settings);
  return Object.keys(shared).filter(name => !process.env[name]);
}

/** @returns {Values} */
function simulatorSettings() {
  const kept = read("../simulator/settings.json");
  /** @type {Values} */
  const settings = { ...defaults };
  for (const [name, bytes] of Object.entries(secrets))
    settings[name] = kept[name] ?? randomBytes(bytes).toString("hex");
  settings.APP_UPDATE_KEY = kept.APP_UPDATE_KEY;
  settings.UPDATE_SIGNING_KEY = kept.UPDATE_SIGNING_KEY;
  if (!settings.UPDATE_SIGNING_KEY) {
    const key = generateKeyPairSync("ed25519").privateKey.export({ format: "jwk" });
    settings.APP_UPDATE_KEY = Buffer.from(key.x ?? "", "base64url").toString("hex");
    settings.UPDATE_SIGNING_KEY = Buffer.from(key.d ?? "", "base64url").toString("hex");
  }
  write("../simulator/settings.json", settings);
  return settings;
}

/** @returns {Values} */
function read(/** @type {string} */ path) {
  const file = new URL(path, import.meta.url);
  return existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : {};
}

function write(/** @type {string} */ path, /** @type {Values} */ values) {
  const file = new URL(path, import.meta.url);
  const text = `${JSON.stringify(values, null, 2)}\n`;
  if (!existsSync(file) || readFileSync(file, "utf8") !== text) writeFileSync(file, text);
}
