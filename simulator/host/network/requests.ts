/*
 * Sends the app's requests to the servers and answers through error-first callbacks. Where a
 * request names a parameter for photos, their addresses go into the body before it is sent; photos
 * still on the phone are uploaded first, with a token fetched for that. Both operations end in
 * `tell`, which turns the promise into a call of the callback.
 */
import type { HostCallback } from "../../../src/host/hostModule";
import type { NativeRequest, NetworkManagerModule, PhotoUpload } from "../../../src/host/NetworkManager";
import type { Host } from "../Host";
import { fetchAsHost, sendAsHost, uploadPhotos } from "./hostRequests";

type Upload = Pick<PhotoUpload, "hasImageToUpload" | "images">;

/** The host's channel to the servers, which takes photos along. */
export function requests(host: Host): Pick<NetworkManagerModule, "request" | "QNUploadRequest"> {
  /** The photos' addresses, in order. Without a photo on the phone itself nobody is asked. */
  async function uploaded({ hasImageToUpload, images }: Upload): Promise<string[]> {
    const files = images.filter(path => !isAddress(path));
    if (files.length === 0) return images;
    const { qnTokenUrl, qnTokenParams, nqTokenParse } = hasImageToUpload;
    const granted = await fetchAsHost(host, qnTokenUrl, qnTokenParams);
    // `nqTokenParse` names the field of the reply that holds the token, so the caller decides
    // where it is read.
    const keys = await uploadPhotos(host, granted[nqTokenParse], granted.uploadDomain, files);
    if (keys.length < files.length) throw new Error("图片上传失败");
    // `files` kept the order of `images`, so each local path takes the next key: for [address, A,
    // B] and keys [k1, k2], A gets k1 and B gets k2. `shift` uses `keys` up, so their number has
    // to be checked before this.
    return images.map(path => (isAddress(path) ? path : `${granted.accessDomain}${keys.shift()}`));
  }

  async function bodyOf(request: NativeRequest): Promise<object> {
    const { parameters, hasImageToUpload, images = [], imageParamerNames } = request;
    if (!hasImageToUpload || !imageParamerNames) return parameters;
    const addresses = await uploaded({ hasImageToUpload, images });
    return { ...parameters, [imageParamerNames]: addresses.join(",") };
  }

  return {
    request: (request, answer) =>
      tell(
        bodyOf(request).then(body => sendAsHost(host, request.requestUrl, body)),
        answer,
      ),
    QNUploadRequest: (upload, answer) =>
      tell(
        uploaded(upload).then(images => JSON.stringify({ code: "200", images })),
        answer,
      ),
  };
}

/** A failure is told in the server's own words where there are any. */
const tell = (result: Promise<string>, answer: HostCallback): Promise<void> =>
  result.then(
    text => answer(null, text),
    error => answer(JSON.stringify(error instanceof Error ? { code: "-1", desc: "网络连接失败" } : error)),
  );

const isAddress = (path: string): boolean => /^https?:/.test(path);
