import type { Answer } from "../../common/Requests";
import { askStrips } from "../strips/askStrips";

/** Where the host gets leave to upload. */
const hasImageToUpload = {
  qnTokenUrl: "tessel-app-api/app/qiniu/getImgUploadTokenAndDomainNoXid",
  qnTokenWay: "0",
  qnTokenParams: { biz: "common" },
  nqTokenParse: "uploadToken",
} as const;

/** The most photos that go with a form. */
export const MOST_PHOTOS = 9;

/** A request about strips with photos, which the host uploads first. Those with an address are there already. */
export const askWithPhotos = (path: string, parameters: object, images: string[]): Promise<Answer<unknown>> =>
  askStrips(path, parameters, { hasImageToUpload, images, imageParamerNames: "imageStr" });
