// @ts-check
// Writes the values that differ from deployment to deployment:
// - simulator/settings.json for the browser phone and tests: made up, its secrets drawn once for this checkout;
// - src/shell/network/settings.json for the phone bundles: the same, with what the build's environment gives in its place.
import { generateKeyPairSync, randomBytes, randomInt } from "node:crypto";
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
  APP_HELP_HOST: "https://help.estate.invalid/",
  APP_UPDATE_HOST: "https://update.estate.invalid/",
  APP_MAP_HOST: "https://map.estate.invalid/",
  APP_GATEWAY_HOST: "https://gateway.estate.invalid/",
  APP_LOGIN_ADDRESS: "https://community.estate.invalid/tessel-app-api/app/login",
  APP_SERVICE_HOTLINE: "4000000000",
  APP_COMPANY_NAME: "Corvane智能科技有限公司",
  APP_PRODUCT_NAME: "Tessel社区",
  APP_SIGNING_PLACE: "本公司住所地",
};

/** Secrets and their length in bytes; nothing in the source tells their values. */
const secrets = { APP_SECRET: 16, APP_AES_KEY: 8, APP_LEGACY_AES_KEY: 8, APP_MAP_KEY: 16, APP_LOCK_KEY: 16 };

/** The environments, and the servers that each talks to. */
const environments = {
  release: /^APP_RELEASE_/,
  dev: /^APP_DEV_/,
  prerelease: /^APP_PRERELEASE_/,
  test: /^APP_TEST_/,
  demo: /^APP_(DEMO_COMMUNITY|PRERELEASE_SMART_HOME)_/,
};

/** What a value must look like, by the end of its name. A wrong one would only show on a phone. */
const forms = {
  _ENVIRONMENT: [new RegExp(`^(${Object.keys(environments).join("|")})$`), "one of the known environments"],
  _HOST: [/^https:\/\/[^/]+\/$/, 'an https address of a host, with "/" at its end'],
  _AES_KEY: [/^[!-~]{16}$/, "16 characters long"],
  _SECRET: [/^[\da-f]{32}$/i, "32 hexadecimal characters long"],
  _LOCK_KEY: [/^[\da-f]{32}$/i, "32 hexadecimal characters long"],
  _LOCK_SESSION: [/^\d{6}$/, "six digits"],
  _UPDATE_KEY: [/^([\da-f]{64})?$/i, "64 hexadecimal characters long"],
  _LOGIN_ADDRESS: [/^(https:\/\/.+)?$/, "an https address"],
  _HOTLINE: [/^\d+$/, "digits alone"],
};

/** @typedef {Record<string, string>} Values */

/** Answers which settings a build for phones lacks. */
export function writeSettings() {
  const { UPDATE_SIGNING_KEY, ...simulated } = simulatorSettings();
  /** @type {Values} */
  const settings = {};
  for (const [name, value] of Object.entries(simulated)) settings[name] = process.env[name] || value;
  // Nothing made up stands in here: without its own a build logs nobody in and takes no newer script.
  for (const name of ["APP_LOGIN_ADDRESS", "APP_UPDATE_KEY"]) settings[name] = process.env[name] ?? "";
  check(settings);
  write("../src/shell/network/settings.json", settings);

  const { APP_ENVIRONMENT, APP_LOGIN_ADDRESS, ...needed } = settings;
  const own = environments[/** @type {keyof typeof environments} */ (APP_ENVIRONMENT)];
  const foreign = (/** @type {string} */ name) =>
    !own.test(name) && Object.values(environments).some(servers => servers.test(name));
  return Object.keys(needed).filter(name => !process.env[name] && !foreign(name));
}

function check(/** @type {Values} */ settings) {
  const faults = Object.entries(settings).flatMap(([name, value]) =>
    Object.entries(forms)
      .filter(([end, [form]]) => name.endsWith(end) && !(/** @type {RegExp} */ (form).test(value)))
      .map(([, [, must]]) => `${name} must be ${must}.`),
  );
  if (faults.length === 0) return;
  console.error(faults.join("\n"));
  process.exit(1);
}

/** @returns {Values} */
function simulatorSettings() {
  const kept = read("../simulator/settings.json");
  /** @type {Values} */
  const settings = { ...defaults };
  for (const [name, bytes] of Object.entries(secrets))
    settings[name] = kept[name] ?? randomBytes(bytes).toString("hex");
  settings.APP_LOCK_SESSION = kept.APP_LOCK_SESSION ?? String(randomInt(100_000, 1_000_000));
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

/** Writes a file of JSON where it says something else. */
export function write(/** @type {string} */ path, /** @type {object} */ values) {
  const file = new URL(path, import.meta.url);
  const text = `${JSON.stringify(values, null, 2)}\n`;
  if (!existsSync(file) || readFileSync(file, "utf8") !== text) writeFileSync(file, text);
}
