import { reaction } from "mobx";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import type { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { type Answer, askHost } from "../../common/Requests";
import { VoteInfo } from "./VoteInfo";
import type { VoteRecord } from "./VoteRecord";

const SERVICE = "tessel-ecommunity-api/outapi/switchapi/app/wygl/vote";

export interface VoteParams extends Params {
  /** As the opener knows it. */
  status?: string | number;
  refreshList?(): void;
}

/** A request about votes, such as "list". */
export const askVotes = <T>(path: string, parameters: object): Promise<Answer<T>> =>
  askHost<T>(`${SERVICE}/${path}`, parameters, { way: "1" });

export async function requestVote({ xid, id }: Params): Promise<Answer<VoteInfo>> {
  const answer = await askVotes<VoteRecord>("detail", { xid, id });
  return answer.ok ? { ...answer, data: answer.data && new VoteInfo(answer.data) } : answer;
}

/**
 * The vote that a screen was opened for. Its countdown keeps asking until it hears of a change, so the resident is told
 * of the first failure only. The list, which hands on the status that it shows, reloads when the vote has another.
 */
export function loadedVote(page: CommunityBasePage<VoteParams>): Loaded<VoteInfo> {
  let told = false;
  const ask = async () => {
    const answer = await requestVote(page.params);
    if (answer.ok) told = false;
    return answer;
  };
  const vote = new Loaded(ask, refused => {
    if (!told) page.tell(refused);
    told = true;
  });
  const { status, refreshList } = page.params;
  const stop = reaction(
    () => vote.data?.voteStatus,
    (learned, known = status) => known !== undefined && learned !== String(known) && refreshList?.(),
  );
  page.life.whenClosed(stop);
  return vote;
}
