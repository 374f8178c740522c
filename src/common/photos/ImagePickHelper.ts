import { choosePhotos, type PhonePhoto, takePhoto } from "../../phone/photos";
import { album, camera, mayUse, type Permission } from "../permissions";
import { ScreenLife } from "../ScreenLife";

/** Where a photo comes from, by its place in the sheet that asks. */
export const PhotoSource = { camera: 0, album: 1 } as const;
export type PhotoSource = (typeof PhotoSource)[keyof typeof PhotoSource];

export interface PickConfig {
  pickType: PhotoSource;
  /** Between the permission and the opening, in milliseconds: until then a sheet slides out. */
  timeout: number;
  pickConfig: { maxFiles: number };
  callback: { onPickImageSuccess?(images: PhonePhoto[]): void };
  /** For forms that ask for the camera in another way. */
  camera?: Permission;
  /** For forms that leave it to the phone who may choose from its album. */
  albumAtOnce?: boolean;
}

/** Gets photos from the phone. */
export class ImagePickHelper {
  private life = new ScreenLife();

  /** The latest pick counts. */
  async pickImage(config?: PickConfig): Promise<void> {
    if (!config) return;
    this.release();
    const { life } = this;
    const isAlbum = config.pickType === PhotoSource.album;
    const permission = isAlbum ? album : (config.camera ?? camera);
    const opens = (isAlbum && config.albumAtOnce) || (await life.until(mayUse(permission)));
    if (opens) life.after(config.timeout, () => this.open(config));
  }

  /** Ends a pick that hasn't opened anything yet. */
  release(): void {
    this.life.end();
    this.life = new ScreenLife();
  }

  private async open({ pickType, pickConfig, callback }: PickConfig): Promise<void> {
    try {
      const images =
        pickType === PhotoSource.camera ? [await takePhoto()] : await choosePhotos(pickConfig.maxFiles);
      const picked = images.filter(image => image !== undefined);
      if (picked.length > 0) callback.onPickImageSuccess?.(picked);
    } catch {
      // The phone has no camera, or its album failed: the resident has seen so.
    }
  }
}
