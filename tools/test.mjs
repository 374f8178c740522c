// @ts-check
// `npm test`: types, lint, screens and stores in Jest, and a few roads in a real browser.
import { chromium } from "./browser.mjs";
import { bin, prepare } from "./prepare.mjs";

prepare();
bin("tsc");
bin("biome", "check", ".");
bin("jest");
process.env.CHROMIUM = chromium() ?? "";
bin("playwright", "test");
