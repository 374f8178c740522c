import { useEffect, useReducer } from "react";
import { Text } from "react-native";
import { oneAtATime } from "../../common/oneAtATime";
import { communityVoteStyle } from "./communityVoteStyle";
import { formatDateStr } from "./formatDateStr";
import type { VoteInfo } from "./VoteInfo";

const TICK = 5000;

interface Props {
  label: string;
  voteInfo: VoteInfo;
  /** An instant of the server's clock. */
  until: number;
  /** The server may take its time after the instant; then the vote isn't asked for again. */
  once?: boolean;
  /** Loads the vote again, as its time is over. */
  refreshData(): Promise<void>;
}

/** The time until a vote begins or ends; nothing where the server doesn't tell it. */
export function VoteCountdown({ label, voteInfo, until, once, refreshData }: Props) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const left = () => until - (Date.now() + voteInfo.voteTimeRemain);
  // Each vote that arrives starts its own countdown.
  useEffect(() => {
    if (once && left() <= 0) return;
    // A reload that fails brings no new vote, so the next tick tries again.
    const reload = oneAtATime(refreshData);
    const timer = setInterval(() => (left() < 0 ? reload() : redraw()), TICK);
    return () => clearInterval(timer);
  }, [voteInfo]);
  if (Number.isNaN(left())) return null;
  return (
    <Text style={communityVoteStyle.barText}>
      {label}
      {formatDateStr(left())}
    </Text>
  );
}
