import { HOST_SESSION } from "../../estate/checkSender";
import type { Host } from "../Host";

/** Sends to the estate's servers with the login that the host holds, and gives the reply's text. */
export async function sendAsHost(host: Host, path: string, parameters: object): Promise<string> {
  const reply = await host.estate.fetch(
    new Request(new URL(path, "https://host.estate.invalid/"), {
      method: "POST",
      headers: { "Content-Type": "application/json", "X-Host-Session": HOST_SESSION },
      body: JSON.stringify(parameters),
    }),
  );
  return reply.text();
}

/** The `data` of a reply; a refused one is thrown. */
export async function fetchAsHost(
  host: Host,
  path: string,
  parameters: object,
): Promise<Record<string, string>> {
  const reply = JSON.parse(await sendAsHost(host, path, parameters));
  if (String(reply.code) !== "200") throw reply;
  return reply.data;
}

/** Uploads photos of the phone, and gives the keys under which the store keeps them. */
export async function uploadPhotos(
  host: Host,
  token: string,
  uploadDomain: string,
  paths: string[],
): Promise<string[]> {
  const { uploads } = host.handset;
  if (uploads === "fail") throw new Error("图片上传失败");
  const arriving = uploads === "short" ? paths.slice(0, -1) : paths;
  return Promise.all(
    arriving.map(async path => (await fetchAsHost(host, uploadDomain, { token, path })).key),
  );
}
