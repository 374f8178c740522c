import { type HostCallback, hostModule } from "./hostModule";

/** The host's part in replacing the script: it holds the files, `shell/ScriptUpdate` decides. */
export interface ScriptUpdateManagerModule {
  /** Answers `{ version }`, the running script's. */
  getVersion(answer: HostCallback): void;
  /** Downloads a zip archive without unpacking it and answers `{ file, sha256 }`, the digest in lower-case hex. */
  download(address: string, answer: HostCallback): void;
  /**
   * Unpacks the downloaded archive into an empty folder and runs the script in it from now on: at once, or from the next
   * start. React Native looks for the pictures beside the script, so they stay where the archive has them.
   */
  install(file: string, version: string, atOnce: boolean): void;
}

export const ScriptUpdateManager = hostModule<ScriptUpdateManagerModule>("ScriptUpdateManager");
