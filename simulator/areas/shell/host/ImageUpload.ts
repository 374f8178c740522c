/*
 * Turns the promise of `uploadPhotos` into the callback that screens expect: keys come second on
 * success, and on failure a text comes first, `desc` before `message`.
 */
import type { ImageUploadModule } from "../../../../src/host/ImageUpload";
import type { Host, HostModule } from "../../../host/Host";
import { uploadPhotos } from "../../../host/network/hostRequests";

export const imageUpload = (host: Host): ImageUploadModule & HostModule => ({
  uploadImageWithToken: (token, uploadDomain, _, paths, answer) =>
    uploadPhotos(host, token, uploadDomain, paths).then(
      keys => answer(null, keys),
      error => answer(error.desc ?? error.message),
    ),
});
