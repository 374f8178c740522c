import { hasImageToUpload } from "../../common/photos/hostUpload";
import type { Answer } from "../../common/Requests";
import { askStrips } from "../strips/askStrips";

/** The most photos that go with a form. */
export const MOST_PHOTOS = 9;

/** A request about strips with photos, which the host uploads first. Those with an address are there already. */
export const askWithPhotos = (path: string, parameters: object, images: string[]): Promise<Answer<unknown>> =>
  askStrips(path, parameters, { hasImageToUpload, images, imageParamerNames: "imageStr" });
