import { hostModule, type PlainCallback } from "./hostModule";

/** What the host knows of the right to vote. */
export interface CommunityVoteManagerModule {
  /** Answers "1" when the resident is verified as the owner of a house. */
  isOwnerIdentifier(nothing: object, answer: PlainCallback): void;
  /** The host's pages on which a resident proves that a house is theirs. */
  jumpToAuthHouse(): void;
}

export const CommunityVoteManager = hostModule<CommunityVoteManagerModule>("CommunityVoteManager");
