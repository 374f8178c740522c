import { ed25519 } from "@noble/curves/ed25519.js";
import { hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { log } from "../common/log";
import { fromHost } from "../common/Requests";
import { ScriptUpdateManager } from "../host/ScriptUpdateManager";
import { device } from "../phone/device";
import { environment, settings } from "./Settings";

/** What the update server tells of its newest script. */
interface Release {
  environment: string;
  platform: string;
  version: string;
  /** Where the package lies, and the SHA-256 of its bytes in lower-case hex. */
  address: string;
  sha256: string;
}

/**
 * Looks for a newer script and installs it: at once, or from the next start. Whatever is missing, unreadable or not
 * exactly what the holder of the update key signed leaves the running script in place.
 */
export async function updateScript(atOnce: boolean): Promise<void> {
  try {
    const release = await newestRelease();
    const { result } = await fromHost(answer => ScriptUpdateManager.getVersion(answer));
    const running = (result as { version?: string } | undefined)?.version;
    if (!release || !running || !isNewer(release.version, running)) return;

    const { result: found } = await fromHost(
      answer => ScriptUpdateManager.download(release.address, answer),
      600_000,
    );
    const { file, sha256 } = (found ?? {}) as { file?: string; sha256?: string };
    if (file && sha256 === release.sha256) ScriptUpdateManager.install(file, release.version, atOnce);
    else log(`The package of script ${release.version} is not the signed one`);
  } catch (error) {
    log(`No script update: ${error instanceof Error ? error.message : "unknown"}`);
  }
}

/** Reads `{ release, signature }`: the release as JSON text, and the Ed25519 signature over that text in hex. */
async function newestRelease(): Promise<Release | undefined> {
  const { os } = device();
  const response = await fetch(`${settings.APP_UPDATE_HOST}${environment}/${os}.json`);
  if (!response.ok) return undefined;
  const { release: text, signature } = (await response.json()) as { release: string; signature: string };
  if (!ed25519.verify(hexToBytes(signature), utf8ToBytes(text), hexToBytes(settings.APP_UPDATE_KEY)))
    throw new Error("The release is not signed with the update key");

  const release = JSON.parse(text) as Release;
  const forUs = release.environment === environment && release.platform === os;
  return forUs && release.address.startsWith("https://") ? release : undefined;
}

/** Compares versions such as "1.9.0" and "1.10.0" number by number. */
function isNewer(version: string, running: string): boolean {
  const [ours, theirs] = [running, version].map(text => text.split(".").map(Number));
  const place = theirs.findIndex((number, index) => number !== (ours[index] ?? 0));
  return place >= 0 && theirs[place] > (ours[place] ?? 0);
}
