/*
 * Plays update checks against a simulated phone and update server, and judges them by the calls
 * that reach the host's ScriptUpdateManager. A helper covers a single check that installs at once.
 * The later tests run several checks on one phone, because what an earlier check has prepared
 * decides what the next one does.
 */
import { newestRelease, signed } from "../../simulator/estate/updates";
import { callsOf, pass, simulate } from "../../test/kit";
import { updateScript } from "./ScriptUpdate";

/** What the host is told to install when the update server answers so. */
async function installed(answer: object | string, offer: "good" | "tampered" = "good"): Promise<unknown[][]> {
  const phone = simulate();
  phone.estate.scriptUpdate = offer;
  phone.answer("android.json", { text: typeof answer === "string" ? answer : JSON.stringify(answer) });
  updateScript(true);
  // The check isn't awaited, so this time must be enough for it to end, or an empty list would
  // prove nothing.
  await pass(1000);
  return callsOf(phone, "ScriptUpdateManager.install");
}

test("a signed newer script is installed at once", async () => {
  expect(await installed(signed(newestRelease))).toEqual([["9.0.0.zip", "9.0.0", true]]);
});

test("anything else leaves the running script in place", async () => {
  const good = signed(newestRelease);
  // "0.10.9" is decided by its leading 0, so the 10 behind it isn't compared. The last two entries
  // make the check throw, which it catches and logs.
  const refused = {
    "no newer version": signed({ ...newestRelease, version: "1.0.0" }),
    "an older one whose digits look greater": signed({ ...newestRelease, version: "0.10.9" }),
    "another environment's": signed({ ...newestRelease, environment: "test" }),
    "another platform's": signed({ ...newestRelease, platform: "ios" }),
    "a package that isn't fetched over https": signed({
      ...newestRelease,
      address: "http://update.estate.invalid/9",
    }),
    "a text changed after signing": { ...good, release: good.release.replace("9.0.0", "9.9.9") },
    "no signature": { release: good.release },
    "no JSON": "<html>",
  };
  // The name stands on both sides so that a failure tells which case it was.
  for (const [name, answer] of Object.entries(refused))
    expect([name, await installed(answer)]).toEqual([name, []]);
  // The release itself is accepted here; the hash of the downloaded package then differs from the
  // signed one.
  expect(await installed(good, "tampered")).toEqual([]);
});

test("what waits for the next start isn't fetched again, but can still be had at once", async () => {
  const phone = simulate();
  phone.estate.scriptUpdate = "good";
  for (const atOnce of [false, false, true]) updateScript(atOnce);
  await pass(1000);
  // The first check downloads and prepares 9.0.0, the second stops at the prepared version, and
  // the third downloads again because it installs at once.
  expect(callsOf(phone, "ScriptUpdateManager.download")).toHaveLength(2);
  expect(callsOf(phone, "ScriptUpdateManager.install").map(([, , atOnce]) => atOnce)).toEqual([false, true]);
});

test("an older script doesn't replace a newer one that waits for the next start", async () => {
  const phone = simulate();
  phone.estate.scriptUpdate = "good";
  phone.answer("android.json", { text: JSON.stringify(signed({ ...newestRelease, version: "9.1.0" })) });
  // The answer above serves the first check only; the second is offered the older release and
  // stops.
  for (const atOnce of [false, true]) updateScript(atOnce);
  await pass(1000);
  expect(callsOf(phone, "ScriptUpdateManager.install").map(([, version]) => version)).toEqual(["9.1.0"]);
});
