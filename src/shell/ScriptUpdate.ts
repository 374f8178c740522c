import { ed25519 } from "@noble/curves/ed25519.js";
import { hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { log } from "../common/log";
import { fromHost } from "../common/Requests";
import { ScriptUpdateManager } from "../host/ScriptUpdateManager";
import { device } from "../phone/device";
import { transfer } from "./network/NetworkKit";
import { environment, settings } from "./network/Settings";

/** What the update server tells of its newest script. */
interface Release {
  environment: string;
  platform: string;
  version: string;
  /** Where the zip archive of script and pictures lies, and the SHA-256 of its bytes in lower-case hex. */
  address: string;
  sha256: string;
}

let lastCheck = Promise.resolve();
/** The version that runs from the next start on, if one was installed for it. */
let prepared: string | undefined;

/**
 * Looks for a newer script and installs it: at once, or from the next start. Whatever is missing, unreadable or not
 * exactly what the holder of the update key signed leaves the running script in place. Checks run one after another,
 * so that no download writes over a package that was just found to be whole.
 */
export function updateScript(atOnce: boolean): Promise<void> {
  lastCheck = lastCheck.then(() => check(atOnce));
  return lastCheck;
}

async function check(atOnce: boolean): Promise<void> {
  try {
    const { result } = await fromHost(answer => ScriptUpdateManager.getVersion(answer));
    const running = (result as { version?: string } | null | undefined)?.version;
    const release = running && (await releaseAfter(running));
    if (!release || (!atOnce && release.version === prepared)) return;
    // What waits for the next start may be newer than what the server, or a cache on the way, offers now.
    if (prepared && isNewer(prepared, release.version)) return;

    const { result: found } = await fromHost(
      answer => ScriptUpdateManager.download(release.address, answer),
      { limit: 600_000 },
    );
    const { file, sha256 } = (found ?? {}) as { file?: string; sha256?: string };
    if (!file || !sha256 || sha256 !== release.sha256) {
      log(`The package of script ${release.version} is not the signed one`);
      return;
    }
    ScriptUpdateManager.install(file, release.version, atOnce);
    if (!atOnce) prepared = release.version;
  } catch (error) {
    log(`No script update: ${error instanceof Error ? error.message : "unknown"}`);
  }
}

/**
 * The newest release, if it is newer than the running script and for this phone. The server answers
 * `{ release, signature }`: the release as JSON text, and the Ed25519 signature over that text in hex.
 */
async function releaseAfter(running: string): Promise<Release | undefined> {
  const { os } = device();
  const { ok, text } = await transfer(`${settings.APP_UPDATE_HOST}${environment}/${os}.json`);
  if (!ok) return undefined;
  const { release: signed, signature } = JSON.parse(text) as { release: string; signature: string };
  const release = JSON.parse(signed) as Release;
  const forUs = release.environment === environment && release.platform === os;
  if (!forUs || !release.address.startsWith("https://") || !isNewer(release.version, running))
    return undefined;

  // Last, for it holds up a phone: most checks find nothing new.
  if (!ed25519.verify(hexToBytes(signature), utf8ToBytes(signed), hexToBytes(settings.APP_UPDATE_KEY)))
    throw new Error("The release is not signed with the update key");
  return release;
}

/** Compares versions such as "1.9.0" and "1.10.0" number by number. */
function isNewer(version: string, running: string): boolean {
  const [ours, theirs] = [running, version].map(text => text.split(".").map(Number));
  const place = theirs.findIndex((number, index) => number !== (ours[index] ?? 0));
  return place >= 0 && theirs[place] > (ours[place] ?? 0);
}
