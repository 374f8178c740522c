import { observe } from "mobx";
import type { Host } from "../../host/Host";

/** Shows the texts that the servers send to the resident's phone. They send them while they answer a request. */
export function receiveTexts(host: Host): void {
  observe(host.estate.requests, () => {
    for (const text of host.estate.state.wallet.texts.splice(0))
      host.notify({ title: "短信", text, open: () => host.notify(null) });
  });
}
