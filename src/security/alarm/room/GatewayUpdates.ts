import type { SecurityGateway } from "../../SecurityGateway";

/** Fields that one gateway has told anew. Moments are counted, not timed. */
interface Update {
  sid: string;
  fields: Partial<SecurityGateway>;
  /** When it was asked. */
  asked: number;
  /** From when on it holds: lists that were asked for earlier may not know of it yet. */
  since: number;
}

/** What single gateways have told, beside the lists that all of them come in. */
export class GatewayUpdates {
  private readonly latest = new Map<string, Update>();

  /** Answers whether this is the latest of its kind. */
  keep(update: Update): boolean {
    const kind = [update.sid, ...Object.keys(update.fields)].join();
    const known = this.latest.get(kind);
    if (known && known.asked > update.asked) return false;
    this.latest.set(kind, update);
    return true;
  }

  /** A gateway out of a list, with what it has told since somebody asked for that list. */
  addedTo(gateway: SecurityGateway, asked: number): SecurityGateway {
    const later = [...this.latest.values()].filter(({ sid, since }) => sid === gateway.sid && since > asked);
    return Object.assign({ ...gateway }, ...later.map(({ fields }) => fields));
  }
}
