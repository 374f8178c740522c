/*
 * Carries the app's requests to the estate's servers in the simulator and hands the replies back
 * as text. A request with photos first has them turned into addresses, which takes a token and one
 * upload for each local photo, and only then is its body sent. `send` returns any reply unread,
 * while `fetched` parses it and throws a refusal; `tell` maps both ways of ending onto the
 * error-first callback.
 */
import type { HostCallback } from "../../src/host/hostModule";
import type { NativeRequest, NetworkManagerModule, PhotoUpload } from "../../src/host/NetworkManager";
import { HOST_SESSION } from "../estate/checkSender";
import type { Host } from "./Host";

type Upload = Pick<PhotoUpload, "hasImageToUpload" | "images">;

/** The host's channel to the servers, which takes photos along. */
export function requests(host: Host): Pick<NetworkManagerModule, "request" | "QNUploadRequest"> {
  async function send(path: string, parameters: object): Promise<string> {
    // The estate answers this itself. `Request` needs an absolute address, so the path gets a host
    // name under the reserved `.invalid`, which no real server can have.
    const reply = await host.estate.fetch(
      new Request(`https://host.estate.invalid/${path}`, {
        method: "POST",
        headers: { "Content-Type": "application/json", "X-Host-Session": HOST_SESSION },
        body: JSON.stringify(parameters),
      }),
    );
    return reply.text();
  }

  /** The `data` of a reply; a refused one is thrown. */
  async function fetched(path: string, parameters: object): Promise<Record<string, string>> {
    const reply = JSON.parse(await send(path, parameters));
    // The code may be the number 200 or the text "200". What is thrown is the plain reply and no
    // `Error`, so `tell` passes it on whole instead of reporting a failed connection.
    if (String(reply.code) !== "200") throw reply;
    return reply.data;
  }

  /** The photos' addresses, in order. Without a photo on the phone itself nobody is asked. */
  async function uploaded({ hasImageToUpload, images }: Upload): Promise<string[]> {
    // `every` also holds for an empty list, so a request without images fetches no token.
    if (images.every(isAddress)) return images;
    const { qnTokenUrl, qnTokenParams, nqTokenParse } = hasImageToUpload;
    const { [nqTokenParse]: token } = await fetched(qnTokenUrl, qnTokenParams);
    const addressOf = async (path: string) =>
      isAddress(path) ? path : (await fetched("photos/upload", { token, path })).url;
    // The uploads run side by side, yet `Promise.all` keeps the order of `images`. One failed
    // upload fails the whole request.
    return Promise.all(images.map(addressOf));
  }

  async function bodyOf(request: NativeRequest): Promise<object> {
    const { parameters, hasImageToUpload, images = [], imageParamerNames } = request;
    if (!hasImageToUpload || !imageParamerNames) return parameters;
    const addresses = await uploaded({ hasImageToUpload, images });
    return { ...parameters, [imageParamerNames]: addresses.join(",") };
  }

  return {
    // A refusal of the request itself arrives as a result, not as an error: `send` doesn't look at
    // the code, so the app has to.
    request: (request, answer) =>
      tell(
        bodyOf(request).then(body => send(request.requestUrl, body)),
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
