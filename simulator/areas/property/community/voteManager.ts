/*
 * Tells the app whether the resident owns a house here, and opens the identification of a house.
 * The autorun hands the same answer to the votes, again whenever observable data that it read
 * changes.
 */
import { autorun } from "mobx";
import type { CommunityVoteManagerModule } from "../../../../src/host/CommunityVoteManager";
import { VarnuUserType } from "../../../../src/host/VarnuUserType";
import type { Host, HostModule } from "../../../host/Host";

export function communityVoteManager(host: Host): CommunityVoteManagerModule & HostModule {
  const isOwner = () => host.account.housesHere.some(({ type }) => type === VarnuUserType.OWNER);
  // The estate looks it up by itself when somebody votes.
  autorun(() => host.estate.state.votes.setOwner(isOwner()));
  return {
    isOwnerIdentifier: (_, answer) => answer(null, isOwner() ? "1" : "0"),
    jumpToAuthHouse: () => host.identifyHouse(),
  };
}
