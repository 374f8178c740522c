import { ed25519 } from "@noble/curves/ed25519.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import settings from "../settings.json";
import type { Service } from "./service";

const goodPackage = "script 9.0.0 and its pictures";

/** The newest script for an Android phone. */
export const newestRelease = {
  environment: "release",
  platform: "android",
  version: "9.0.0",
  address: `${settings.APP_UPDATE_HOST}packages/9.0.0.zip`,
  sha256: bytesToHex(sha256(utf8ToBytes(goodPackage))),
};

/** A release with the signature of whoever holds the update key. */
export function signed(release: typeof newestRelease): { release: string; signature: string } {
  const text = JSON.stringify(release);
  return {
    release: text,
    signature: bytesToHex(ed25519.sign(utf8ToBytes(text), hexToBytes(settings.UPDATE_SIGNING_KEY))),
  };
}

/** The update server: a newer script, signed; its package may have been tampered with on the way. */
export const updates: Service = (app, state) => {
  app.get("/:environment/:file{(android|ios)\\.json}", context => {
    if (state().scriptUpdate === "none") return context.body(null, 404);
    const environment = context.req.param("environment");
    const platform = context.req.param("file").replace(".json", "");
    return context.json(signed({ ...newestRelease, environment, platform }));
  });
  app.get("/packages/9.0.0.zip", context =>
    context.text(state().scriptUpdate === "tampered" ? `${goodPackage}, and more` : goodPackage),
  );
};
