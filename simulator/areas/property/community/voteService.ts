/*
 * Serves the community's votes to the app: a list by pages, the details of one vote, and casting.
 * Votes holds the data and decides on status and casting; row and record only shape a stored vote
 * into a reply. All three requests take the time from the same shifted clock, so that list,
 * details and casting agree on whether a vote is open.
 */
import { DateFormat } from "../../../../src/common/DateFormat";
import { COMMUNITY, RESIDENT } from "../../../estate/home/people";
import { pageOf } from "../../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../../estate/service";
import { HOUSEHOLDS, type StoredVote, VoteStatus, type Votes } from "./Votes";

const TOTAL_AREA = 46_180.5;

/**
 * Without a whole it gives 0.00% instead of dividing by zero; 1 of 3 gives 33.33%.
 */
const percent = (part: number, whole: number): string =>
  `${whole > 0 ? ((part / whole) * 100).toFixed(2) : "0.00"}%`;

/** By law two thirds of the households have to take part. */
const isValid = ({ voted }: StoredVote): boolean => voted * 3 >= HOUSEHOLDS * 2;

const row = (votes: Votes, vote: StoredVote, now: number) => ({
  id: vote.id,
  title: vote.title,
  content: vote.content,
  status: votes.statusOf(vote, now),
  beginTimeDesc: DateFormat.formatDate(vote.beginTime),
  endTimeDesc: DateFormat.formatDate(vote.endTime),
  scope: vote.ownerOnly ? "锦绣花园全体业主" : "锦绣花园全体住户",
  progressDesc: `已投票${vote.voted}户，共${HOUSEHOLDS}户`,
});

/**
 * The full reply for one vote. The choices show up twice: as selected on the vote, if there are
 * any, and on each chosen option. A vote without several sends enableMulselect 0 and no limits.
 */
function record(votes: Votes, vote: StoredVote, now: number) {
  const { id, title, detail, beginTime, endTime, ownerOnly, enableOption, several } = vote;
  const { options, voted, votedArea, chosen } = vote;
  // The agreement rates count the first option, 同意 in a plain motion, so options must not be empty
  // and their order matters.
  const [agreed] = options;
  return {
    id,
    unitId: COMMUNITY,
    title,
    detail,
    beginTime,
    endTime,
    ownerOnly,
    enableOption,
    enableWaiver: options.some(({ waiver }) => waiver) ? 1 : 0,
    enableMulselect: several ? 1 : 0,
    mulselectMin: several?.least,
    mulselectMax: several?.most,
    status: votes.statusOf(vote, now),
    selected: chosen.length > 0 ? 1 : 0,
    serverTimeStamp: now,
    voteOptions: options.map(option => ({
      ...option,
      voteId: id,
      selected: chosen.includes(option.id) ? 1 : 0,
    })),
    totalNum: HOUSEHOLDS,
    votedNum: voted,
    notVoteNum: HOUSEHOLDS - voted,
    totalAreaNum: TOTAL_AREA,
    votedAreaNum: votedArea,
    notVoteAreaNum: TOTAL_AREA - votedArea,
    voteRateDesc: percent(voted, HOUSEHOLDS),
    voteAreaRateDesc: percent(votedArea, TOTAL_AREA),
    agreeRateDesc: percent(agreed.voteCount, voted),
    agreeAreaRateDesc: percent(agreed.voteCount, voted),
    isValid: isValid(vote) ? 1 : 0,
  };
}

export const voteService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl/vote");
  // clockAhead moves the estate's time forward without touching the real clock; serverTimeStamp
  // carries the shifted time to the app.
  const now = () => Date.now() + state().clockAhead;

  function voteOf(xid: string, id: string | number): StoredVote {
    // Ids are compared as texts, so that 7 and "7" find the same vote. Somebody other than the
    // resident gets the same refusal as for an unknown id.
    const vote = state().votes.all.find(one => String(one.id) === String(id));
    if (!vote || xid !== RESIDENT) throw new Refusal("404", "投票不存在");
    return vote;
  }

  post("/list", ({ unitId, searchType, pageNo, pageSize }) => {
    const { votes } = state();
    const all = unitId === COMMUNITY ? votes.all.map(vote => row(votes, vote, now())) : [];
    // searchType 1 keeps votes that are ready or open, and any other value keeps the rest.
    // Filtering comes before paging, so that pages are cut from the matching votes alone.
    const current = all.filter(
      ({ status }) =>
        (status === VoteStatus.ready || status === VoteStatus.open) === (String(searchType) === "1"),
    );
    return pageOf(current, pageNo, pageSize);
  });

  post("/detail", ({ xid, id }) => record(state().votes, voteOf(xid, id), now()));

  post("/dovote", ({ xid, id, unitId, voteOptionIds }) => {
    if (unitId !== COMMUNITY) throw new Refusal("500", "您不在投票范围内");
    // The ids come as one text: "11,13," becomes 11 and 13, and the empty piece is dropped.
    state().votes.cast(voteOf(xid, id), String(voteOptionIds).split(",").filter(Boolean), now());
  });
};
