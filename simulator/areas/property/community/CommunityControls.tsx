/*
 * Stacks the door controls above the vote controls, handing both the same phone.
 */
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { DoorControls } from "./DoorControls";
import { VoteControls } from "./VoteControls";

export const CommunityControls = ({ phone }: { phone: BrowserPhone }) => (
  <>
    <DoorControls phone={phone} />
    <VoteControls phone={phone} />
  </>
);
