// @ts-check
// `npm run build`: the script for both platforms as Hermes bytecode with its pictures, and the browser phone.
import { mkdirSync, renameSync, rmSync, statSync } from "node:fs";
import { createRequire } from "node:module";
import { join, relative } from "node:path";
import { bin, prepare, run } from "./prepare.mjs";

const missing = prepare();

const compilers = { linux: "linux64-bin/hermesc", darwin: "osx-bin/hermesc", win32: "win64-bin/hermesc.exe" };
const compiler = compilers[/** @type {keyof typeof compilers} */ (process.platform)];
const hermes = join(
  createRequire(import.meta.url).resolve("hermes-compiler/package.json"),
  "../hermesc",
  compiler,
);

// Each platform's script runs once before it becomes bytecode, as a phone would run it: every function and every screen.
bin("vite", "build", "--config", "test/phone/vite.config.mts");

for (const [platform, name] of [
  ["android", "index.android.bundle"],
  ["ios", "main.jsbundle"],
]) {
  // The bytecode tells the name of its source, so that name must not say where it was built.
  const folder = `dist/${platform}`;
  const script = `${folder}/${name}`;
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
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
  run("node", "node_modules/.vite/phone/start.mjs", script, platform);
  run(relative("", hermes), "-O", "-emit-binary", "-w", "-out", `${script}.hbc`, script);
  renameSync(`${script}.hbc`, script);
  console.log(`${script}: ${(statSync(script).size / 1e6).toFixed(1)} MB`);
}

bin("vite", "build");

if (missing.length > 0) {
  console.log(
    `\nThe bundles for phones only suit the simulator: the build's environment lacks ${missing.join(", ")}.`,
  );
}
