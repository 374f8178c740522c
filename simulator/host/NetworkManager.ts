/*
 * Posts the screens' requests to the estate under the host's session and passes the reply on as
 * unparsed text, next to the calls from `screenCalls`.
 */
import type { NetworkManagerModule } from "../../src/host/NetworkManager";
import { HOST_SESSION } from "../estate/checkSender";
import type { Host, HostModule } from "./Host";
import { screenCalls } from "./screenCalls";

export const networkManager = (host: Host): NetworkManagerModule & HostModule => ({
  ...screenCalls(host),
  async request({ requestUrl, parameters }, answer) {
    try {
      const reply = await host.estate.fetch(
        new Request(`https://host.estate.invalid/${requestUrl}`, {
          method: "POST",
          headers: { "Content-Type": "application/json", "X-Host-Session": HOST_SESSION },
          body: JSON.stringify(parameters),
        }),
      );
      // The status isn't looked at, so a refusal with a body arrives as an answer too.
      answer(null, await reply.text());
    } catch {
      answer(JSON.stringify({ code: "-1", desc: "网络连接失败" }));
    }
  },
  logMsg: () => {},
  backToHomePage: () => host.close(),
});
