import { ed25519 } from "@noble/curves/ed25519.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import settings from "../settings.json";
import type { Service } from "./service";

const goodPackage = "script 9.0.0";

/** The update server: a newer script, signed; its package may have been tampered with on the way. */
export const updates: Service = (app, state) => {
  app.get("/:environment/:file{(android|ios)\\.json}", context => {
    if (state().scriptUpdate === "none") return context.notFound();
    const release = JSON.stringify({
      environment: context.req.param("environment"),
      platform: context.req.param("file").replace(".json", ""),
      version: "9.0.0",
      address: `${settings.APP_UPDATE_HOST}packages/9.0.0`,
      sha256: bytesToHex(sha256(utf8ToBytes(goodPackage))),
    });
    const signature = bytesToHex(ed25519.sign(utf8ToBytes(release), hexToBytes(settings.UPDATE_SIGNING_KEY)));
    return context.json({ release, signature });
  });
  app.get("/packages/9.0.0", context =>
    context.text(state().scriptUpdate === "tampered" ? `${goodPackage}, and more` : goodPackage),
  );
};
