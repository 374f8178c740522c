import { type HostCallback, hostModule } from "./hostModule";

/** The host's part in replacing the script: it holds the files, `shell/ScriptUpdate` decides. */
export interface ScriptUpdateManagerModule {
  /** Answers `{ version }`, the running script's. */
  getVersion(answer: HostCallback): void;
  /** Downloads a package without running any of it and answers `{ file, sha256 }`, the digest in lower-case hex. */
  download(address: string, answer: HostCallback): void;
  /** Runs the file from now on: at once, or from the next start of the script. */
  install(file: string, version: string, atOnce: boolean): void;
}

export const ScriptUpdateManager = hostModule<ScriptUpdateManagerModule>("ScriptUpdateManager");
