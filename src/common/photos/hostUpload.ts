import { NetworkManager } from "../../host/NetworkManager";
import { dataEntries } from "../dataEntries";
import { type Answer, callBackKey, fromHost, UPLOAD_LIMIT } from "../Requests";
import { listFrom } from "../replies";

/** Where the host gets leave to upload photos. */
export const hasImageToUpload = {
  qnTokenUrl: "tessel-app-api/app/qiniu/getImgUploadTokenAndDomainNoXid",
  qnTokenWay: "0",
  qnTokenParams: { biz: "common" },
  nqTokenParse: "uploadToken",
} as const;

/** The code where photos couldn't be uploaded, for forms that keep silent about it. */
export const UPLOAD_FAILED = "upload";

/** Has the host upload photos of the phone. Answers the addresses of all of them, in their order. */
export async function uploadByHost(images: string[], parameters: object): Promise<Answer<string[]>> {
  if (images.length === 0) return { ok: true, data: [], reply: {} };
  const upload = {
    callBackKey: callBackKey(),
    way: "1",
    parameters: dataEntries(parameters),
    images,
  } as const;
  const { result } = await fromHost(
    answer => NetworkManager.QNUploadRequest({ ...upload, hasImageToUpload }, answer),
    { limit: UPLOAD_LIMIT },
  );
  const { images: uploaded, a } = (result ?? {}) as { images?: string[]; a?: string[] };
  const data = listFrom(uploaded ?? a);
  if (data.length === images.length) return { ok: true, data, reply: {} };
  const desc = "上传失败";
  return { ok: false, reply: { code: UPLOAD_FAILED, desc }, desc };
}
