import { runInAction } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import { random } from "../../../../phone/random";
import type { IrAnswer } from "../../remotes/FeebiIrBaseModel";
import type { FeebiIrRemote } from "../../remotes/FeebiIrRemote";
import { tell } from "../../remotes/tellOutcome";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { type FeebiIrKeyVm, isCustom } from "../keys/FeebiIrKeyVm";
import { type AirCommand, FeebiIrCodeModel, typeDigit } from "./FeebiIrCodeModel";
import { functionCode } from "./functionCode";
import { learnedPlaces } from "./learnedPlaces";

/** A repeater has places for so many codes of each kind of remote. */
const CODES = 1000;

/** How long the server may take to tell what a repeater has learned, in milliseconds. */
const PATIENCE = 2000;

/** "full": the repeater's memory takes no more codes. "ended": nobody waits for this key any more. */
type Learning = "learned" | "full" | "failed" | "ended";

/** Sends the keys of a remote, and learns them one at a time. */
export class FeebiIrCodeVm {
  operating = false;
  /** A late answer of a learning that was ended doesn't count for the next. */
  private readonly learnings = new LatestQuestion();
  private readonly model = new FeebiIrCodeModel();
  /** The places of the repeater's memory that its remotes of this kind have filled. */
  private taken: string[] = [];

  constructor() {
    makeStore(this, { plain: ["model", "learnings", "taken"] });
  }

  /** Comes before a key is learned. Should the server take too long, learning goes on without it. */
  async loadTaken(remote: FeebiIrRemote): Promise<void> {
    const late = new Promise<string[]>(done => setTimeout(done, PATIENCE, []));
    this.taken = await Promise.race([learnedPlaces(remote), late]);
  }

  /** Nobody hears whether an appliance obeyed, so nothing is told of the answer. */
  sendIrCode(remote: FeebiIrRemote, key: FeebiIrKey, learnType: string): void {
    const code = key.codeValue || functionCode(key.keyName);
    if (code) this.model.sendIrCode(remote, code, learnType);
    else tell("该按键暂无红外码，无法使用");
  }

  sendIrAirCode(remote: FeebiIrRemote, key: FeebiIrKey, air: AirCommand): Promise<IrAnswer<unknown>> {
    return this.model.sendIrAirCode(remote, key, air);
  }

  /** The repeater waits for a key of the resident's own remote. `keyVm` has all keys of this one. */
  async studyIrCode(remote: FeebiIrRemote, key: FeebiIrKey, keyVm: FeebiIrKeyVm): Promise<Learning> {
    if (this.isOperating()) return "ended";
    this.operating = true;
    const isLatest = this.learnings.ask();

    const taken = new Set([...keyVm.irKeys.map(({ codeValue }) => codeValue), ...this.taken]);
    const place = key.codeValue || freePlace(remote, key, taken);
    const heard = await this.model.studyIrCode(remote, place);
    if (!isLatest()) return "ended";
    if (heard.ok && heard.data === "full") {
      this.stopStudyIrCode();
      return "full";
    }
    // Somebody may have renamed the key, or taught it, too.
    if (heard.ok) await keyVm.loadFromServer(remote);
    const saved = heard.ok ? await this.model.saveIrCode(remote, key, place) : heard;
    if (saved.ok) runInAction(() => Object.assign(key, { id: saved.data, codeValue: String(place) }));
    if (!isLatest()) return "ended";
    this.stopStudyIrCode();
    tell(saved.ok ? "学习成功" : saved.desc);
    return saved.ok ? "learned" : "failed";
  }

  /** The repeater isn't told: it goes on listening, for nobody. */
  stopStudyIrCode(): void {
    this.learnings.forget();
    this.operating = false;
  }

  /** Tells the resident to wait while a key is learned. */
  isOperating(): boolean {
    if (this.operating) tell("学习红外码中，请稍后");
    return this.operating;
  }
}

/**
 * Where the repeater keeps a new code. The place follows from the kind of remote and the key's name. On an own remote
 * any name may come twice: there, for a name that isn't usual, and where another key holds the place already, it is any
 * free one.
 */
function freePlace(remote: FeebiIrRemote, { keyName }: FeebiIrKey, taken: Set<string>): number {
  const placeOf = (code: number) => Number(`${typeDigit(remote)}${10 * code}`);
  const usual = functionCode(keyName);
  if (usual && !isCustom(remote) && !taken.has(String(placeOf(usual)))) return placeOf(usual);
  const places = Array.from({ length: CODES }, (_, code) => placeOf(code));
  const free = places.filter(place => !taken.has(String(place)));
  const choice = free.length > 0 ? free : places;
  return choice[Math.floor(random() * choice.length)];
}
