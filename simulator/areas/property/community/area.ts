/*
 * Joins the doors and the votes into one area, with their services, native modules, tiles,
 * partner's acts and controls. The services and controls share the `Doors` and `Votes` objects
 * that `state` creates. The modules are given the host, through which they reach the current state
 * and the screens.
 */
import door from "@mdi/svg/svg/door-open.svg?raw";
import code from "@mdi/svg/svg/key-variant.svg?raw";
import vote from "@mdi/svg/svg/vote-outline.svg?raw";
import type { Area } from "../../Area";
import { acts } from "./acts";
import { DoorControls } from "./DoorControls";
import type { Doors } from "./Doors";
import { remoteOpenDoorEmitter, rtModule } from "./doorModules";
import { createDoors, doorService } from "./doorService";
import { createVotes } from "./pastVotes";
import { VoteControls } from "./VoteControls";
import type { Votes } from "./Votes";
import { communityVoteManager } from "./voteManager";
import { voteService } from "./voteService";

/**
 * Adds both fields to the estate's state type for the whole program; `state` below has to return
 * them.
 */
declare module "../../../estate/state" {
  interface EstateState {
    doors: Doors;
    votes: Votes;
  }
}

const group = "物业服务";

/** What residents of one estate share: its doors, and the votes on what becomes of it. */
export const community: Area = {
  // The votes depend on the household, the doors don't. The link below opens vote 316: `Votes.ask`
  // numbers from 301, so that is the sixteenth vote put.
  state: household => ({ doors: createDoors(), votes: createVotes(household) }),
  services: [doorService, voteService],
  modules: host => ({
    RTModule: rtModule(host),
    RemoteOpenDoorEmitter: remoteOpenDoorEmitter(host),
    CommunityVoteManager: communityVoteManager(host),
  }),
  tiles: {
    doorVisitorOpenDoorEntry: { title: "远程开门", icon: door, colour: "#20bf7a", group, framed: true },
    DoorPasswordView: { title: "访客码", icon: code, colour: "#429bfa", group, framed: true },
    communityVote: { title: "社区投票", icon: vote, colour: "#f7b731", group },
  },
  links: [
    { title: "业主委员会换届选举开始投票", opening: { keyPage: "communityVoteDetail", params: { id: 316 } } },
  ],
  acts,
  controls: [DoorControls, VoteControls],
};
