import { choosePhotos, type PhonePhoto, takePhoto } from "../../phone/photos";
import { ScreenLife } from "../ScreenLife";
import { mayOpen, PhotoSource } from "./photoPermission";

export interface PickConfig {
  pickType: PhotoSource;
  /** Between the permission and the opening, in milliseconds: until then a sheet slides out. */
  timeout: number;
  pickConfig: { maxFiles: number };
  callback: { onPickImageSuccess?(images: PhonePhoto[]): void };
  /** Whether the camera or the album may open; for forms with questions of their own. */
  mayOpen?(source: PhotoSource): Promise<boolean>;
}

/** Gets photos from the phone. Whatever comes to nothing, such as a refused permission, ends silently. */
export class ImagePickHelper {
  private life = new ScreenLife();

  /** The latest pick counts. */
  async pickImage(config?: PickConfig): Promise<void> {
    if (!config) return;
    this.release();
    const { life } = this;
    const allowed = await life.until((config.mayOpen ?? mayOpen)(config.pickType));
    if (allowed) life.after(config.timeout, () => this.open(config));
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
