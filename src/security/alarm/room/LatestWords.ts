import type { SecurityGateway } from "../../SecurityGateway";

/** What a gateway has said of a field or two. Moments are counted, not timed. */
interface Word {
  sid: string;
  fields: Partial<SecurityGateway>;
  /** When it was asked. */
  asked: number;
  /** From when on it holds: lists that were asked for earlier may not know of it yet. */
  since: number;
}

/** What single gateways have said, beside the lists that all of them come in. */
export class LatestWords {
  private readonly words = new Map<string, Word>();

  /** Answers whether this is the latest of its kind. */
  keep(word: Word): boolean {
    const kind = [word.sid, ...Object.keys(word.fields)].join();
    const known = this.words.get(kind);
    if (known && known.asked > word.asked) return false;
    this.words.set(kind, word);
    return true;
  }

  /** A gateway out of a list, with what it has said since somebody asked for that list. */
  addedTo(gateway: SecurityGateway, asked: number): SecurityGateway {
    const later = [...this.words.values()].filter(({ sid, since }) => sid === gateway.sid && since > asked);
    return Object.assign({ ...gateway }, ...later.map(({ fields }) => fields));
  }
}
