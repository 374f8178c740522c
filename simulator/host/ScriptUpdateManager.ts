/*
 * Plays the host's part in script updates: it names a fixed version, reports a downloaded file's
 * digest, and answers an install with a toast alone.
 */
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex } from "@noble/hashes/utils.js";
import type { ScriptUpdateManagerModule } from "../../src/host/ScriptUpdateManager";
import type { Host, HostModule } from "./Host";

export const scriptUpdateManager = (host: Host): ScriptUpdateManagerModule & HostModule => ({
  getVersion: answer => answer(null, JSON.stringify({ version: "1.0.0" })),
  async download(address, answer) {
    const reply = await host.estate.fetch(new Request(address));
    const bytes = new Uint8Array(await reply.arrayBuffer());
    // The name is whatever follows the last slash: `scripts/main.zip` gives `main.zip`.
    answer(null, JSON.stringify({ file: address.split("/").at(-1), sha256: bytesToHex(sha256(bytes)) }));
  },
  install: (_, version, atOnce) =>
    host.showToast(`脚本 ${version} 及其图片${atOnce ? "已安装" : "将在下次启动时安装"}`),
});
