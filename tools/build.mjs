// @ts-check
// `npm run build`: the script for both platforms as Hermes bytecode with its pictures, and the browser phone.
import { mkdirSync, renameSync, rmSync, statSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { bin, prepare, root, run } from "./prepare.mjs";

const missing = await prepare();

const compilers = { linux: "linux64-bin/hermesc", darwin: "osx-bin/hermesc", win32: "win64-bin/hermesc.exe" };
const compiler = compilers[/** @type {keyof typeof compilers} */ (process.platform)];
const hermes = join(
  dirname(createRequire(import.meta.url).resolve("hermes-compiler/package.json")),
  "hermesc",
  compiler,
);

for (const [platform, name] of [
  ["android", "index.android.bundle"],
  ["ios", "main.jsbundle"],
]) {
  const folder = join(root, "dist", platform);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const script = join(folder, name);
  bin(
    "react-native",
    "bundle",
    ...["--platform", platform],
    ...["--dev", "false"],
    ...["--minify", "true"],
    ...["--entry-file", "src/index.ts"],
    ...["--bundle-output", script],
    ...["--assets-dest", folder],
  );
  run(hermes, "-O", "-emit-binary", "-w", "-out", `${script}.hbc`, script);
  renameSync(`${script}.hbc`, script);
  console.log(`dist/${platform}/${name}: ${(statSync(script).size / 1e6).toFixed(1)} MB`);
}

bin("vite", "build");

if (missing.length > 0) {
  console.log(
    `\nNot given in the build's environment, so these bundles only suit the simulator: ${missing.join(", ")}.`,
  );
}
