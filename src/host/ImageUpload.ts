import { hostModule } from "./hostModule";

export interface ImageUploadModule {
  /**
   * Uploads photos of the phone, which `file://` addresses name, and answers the keys under which they are stored, in
   * the same order. A photo's address is then the access domain followed by its key.
   */
  uploadImageWithToken(
    token: string,
    uploadDomain: string,
    accessDomain: string,
    paths: string[],
    answer: (error: string | null | undefined, keys?: string[] | null) => void,
  ): void;
}

export const ImageUpload = hostModule<ImageUploadModule>("ImageUpload");
