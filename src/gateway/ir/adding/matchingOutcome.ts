import { repeaterAnswer } from "../remote/learning/repeaterAnswer";

/** "unknown": no set of codes belongs to the pressed key. "silent": no key was heard. */
export type MatchingOutcome = "matched" | "unknown" | "silent";

const outcomes: readonly MatchingOutcome[] = ["matched", "unknown", "silent"];

/** Markers of an Android phone's answers. The first leaves it to the outcome, the second is a match by itself. */
const COMPARED = -127;
const RECOGNISED = -120;

/** What a repeater made of the key that it waited for; nothing when its answer says nothing of that. */
export function matchingOutcome(data: unknown): MatchingOutcome | undefined {
  const { outcome = -1, marker = COMPARED } = repeaterAnswer(data);
  if (marker === RECOGNISED) return "matched";
  return marker === COMPARED ? outcomes[outcome] : undefined;
}
