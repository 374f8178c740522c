// Runs the phone's script, as it is built for Android, up to the first screen of each function.
import { readFileSync } from "node:fs";
import { Script } from "node:vm";
import type { Opening } from "../../simulator/host/Host";
import { links, tiles } from "../../simulator/phone/functions";
import { EntryKeyTable } from "../../src/shell/EntryKeyTable";
import { PhoneRun } from "./PhoneRun";

/** Texts that some first screens must show; a function that isn't listed must show any, and none of a failure. */
const expected: Record<string, string> = { smartHome: "客厅吊灯", MyMSgCenter: "停水通知" };

/** The host opens a function from its tile, or from its lists with fields of the entry. */
const openings = Object.keys(EntryKeyTable).flatMap((keyPage): Opening[] => {
  const listed = links.map(({ opening }) => opening).filter(opening => opening.keyPage === keyPage);
  return listed.length > 0 && !(keyPage in tiles) ? listed : [{ keyPage }, ...listed];
});
openings.push({ keyPage: "lifePayList" }, { root: "EpidemicRegister", keyPage: "EpidemicRegister" });

// The host and the estate are written for browsers, where a timer is a number, and numbers can cross into the script.
const startTimer = globalThis.setTimeout;
Object.assign(globalThis, {
  setTimeout: (...args: Parameters<typeof startTimer>) => Number(startTimer(...args)),
});

const [path] = process.argv.slice(2);
const script = new Script(readFileSync(path, "utf8"), { filename: path });
let run: PhoneRun | undefined;
process.on("unhandledRejection", error => run?.fail(error));

for (const opening of openings) {
  const { keyPage = "", ...fields } = opening;
  const name = Object.keys(fields).length > 0 ? `${keyPage} ${JSON.stringify(fields)}` : keyPage;
  run = new PhoneRun(script, opening, expected[keyPage]);
  const faults = await run.open();
  if (faults.length === 0) {
    console.log(`✓ ${name}`);
    continue;
  }
  process.exitCode = 1;
  console.error(`✗ ${name} fails in the script for Android:\n\n${faults.join("\n\n")}\n`);
  console.error(`The script also looked for these, which aren't simulated: ${run.missing.join(", ")}\n`);
}
process.exit();
