import type { Bluetooth } from "./bluetooth";
import type { PhonePhoto } from "./photos";
import type { PhoneStorage } from "./storage";

/**
 * What the browser phone and tests put in the place of the phone's own facilities. The *.web.ts files of this
 * folder hand it on; nothing else reads it.
 */
export interface SimulatedPhone {
  storage: PhoneStorage;
  /** The store that a real phone keeps encrypted. */
  secrets: PhoneStorage;
  /** What a web view gets for an address. */
  openPage(address: string): Promise<{ html: string } | { failed: true }>;
  /** Where the phone is; null when it may not tell, or can't. Nobody is asked. */
  position(): Promise<{ longitude: number; latitude: number; altitude: number } | null>;
  /** Tells the text of each code that the camera sees, until the returned function is called. */
  onScan(listener: (text: string) => void): () => void;
  /** Tells each time that the phone finds or loses the network, until the returned function is called. */
  onReachable(listener: (reachable: boolean) => void): () => void;
  /** Asks for the camera where the phone may still ask. The words are Android's. */
  cameraPermission(): Promise<"granted" | "denied" | "never_ask_again">;
  /** The same for writing to Android's storage. */
  storagePermission(): Promise<"granted" | "denied" | "never_ask_again">;
  /** Opens the camera; nothing when the resident leaves it without a photo. */
  takePhoto(): Promise<PhonePhoto | undefined>;
  /** Opens the album, for so many photos at most; none when the resident leaves it. */
  choosePhotos(most: number): Promise<PhonePhoto[]>;
  /**
   * Android's dialog for a date, perhaps none before an earliest one; tells it in epoch milliseconds, or nothing when the
   * dialog is dismissed.
   */
  askDate(earliest?: number): Promise<number | undefined>;
  bluetooth: Bluetooth;
  /** Puts a text on the clipboard. */
  copy(text: string): void;
}

declare global {
  var simulatedPhone: SimulatedPhone;
}
