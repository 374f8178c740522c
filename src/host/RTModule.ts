import { hostModule } from "./hostModule";

/** What the host's share sheet hands on. */
export interface SharedText {
  content: string;
}

/** The host's part in opening the estate's doors. */
export interface RTModuleOperations {
  /** A door has opened, as the server says; the host had no word of it. */
  openDoorSuccess(): void;
  /** The share sheet for a visitor code: on an iPhone, and on Android. */
  showShareView(text: SharedText): void;
  showPasswordOpenDoorShareView(text: SharedText): void;
}

export const RTModule = hostModule<RTModuleOperations>("RTModule");
