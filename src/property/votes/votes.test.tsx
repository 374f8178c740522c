/*
 * Drives the vote screens through a simulated phone and server, from the list to the ballot and
 * the result. Most tests open a page, let time pass with pass(), tap texts, and then compare what
 * the screen shows with the requests sent and the votes that the simulator has stored. Answers
 * queued with phone.answer and changes made directly in the estate create the awkward moments: a
 * slow or failed request, a vote that ends while the resident decides. Two tables test the
 * ballot's rules and the wording of the time left without any screen.
 */
import { act, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../simulator/Simulator";
import { callsOf, open, pass, pressBackKey, reachEnd, sentTo, shows, tap, toasts } from "../../../test/kit";
import { PageView } from "../../phone/PageView";
import { formatDateStr } from "./formatDateStr";
import { VoteInfo } from "./VoteInfo";
import type { VoteRecord } from "./VoteRecord";

const MINUTE = 60_000;
/**
 * For the tests that press the back key, which iPhones don't have.
 */
const ANDROID = { os: "android" } as const;

/**
 * Reads the simulator's own store, so a test can tell what was really counted from what the screen
 * claims. An unknown id fails here, with its number.
 */
const voteOn = ({ estate }: Simulator, id: number) => {
  const vote = estate.votes.all.find(one => one.id === id);
  if (!vote) throw new Error(`There is no vote ${id}`);
  return vote;
};

/** From a message, which comes also while the host shows the resident's other estate. */
async function openVote(id: number, prepare?: (simulator: Simulator) => void) {
  const params = { id, unitId: "unit-9" };
  const phone = open({ keyPage: "communityVoteDetail", params, prepare, phone: ANDROID });
  await pass(1000);
  return phone;
}

test("a resident elects two candidates, one of them on her own page, and the list hears of it", async () => {
  const phone = open({ keyPage: "communityVote", phone: ANDROID });
  await pass(1000);
  await tap("业主委员会换届选举");
  await pass(1000);
  await tap("弃权");
  await tap("周敏");
  await tap("提交投票");
  // Choosing 周敏 dropped the abstention, or the ballot would have put a question instead. One
  // choice is left, short of the two required.
  expect(toasts(phone)).toEqual(["您至少要选择2项"]);

  await tap("林建国详情");
  await pass(1000);
  await tap("下一个");
  await tap("王芳", "下一个");
  await tap("下一个");
  // The abstention, which stands last, has no page.
  await tap("下一个");
  // As the page's title, and beside the mark.
  expect(screen.getAllByText("何志强").length).toBe(2);
  // What was chosen on the candidate's page has to last on the way back; the 13 in the request
  // below proves it.
  await pressBackKey();
  await pass(1000);

  // The slow answer leaves time for another tap on the button while the vote is on its way; the
  // single request below shows that it sends nothing more.
  phone.answer("dovote", { delay: 500 });
  await tap("提交投票");
  await tap("确定");
  await tap("提交投票");
  await pass(2000);
  expect(sentTo(phone, "vote/dovote")).toEqual([
    { xid: "xid-1001", id: 316, unitId: "unit-7", voteOptionIds: "11,13," },
  ]);
  expect(voteOn(phone, 316).chosen).toEqual(["11", "13"]);
  expect([shows("查看投票结果"), shows(/周敏\(\d+票\)/), shows("提交投票")]).toEqual([true, true, false]);
  // Once as the list opened, and once more after the vote.
  expect(sentTo(phone, "vote/list")).toHaveLength(2);
  await pressBackKey();
  await pass(1000);
  expect(shows("社区投票")).toBe(true);
});

const own = (id: number, selected = 0) => ({ id, title: `${id}`, voteCount: 0, selected });
/**
 * The two flags follow the spread, so they add to what own() gives and make it one of the server's
 * standard answers.
 */
const system = (id: number, waiver: 0 | 1, selected = 0) => ({ ...own(id, selected), sys: 1, waiver });
/**
 * One flag is a number and the other a text, as both forms have to work.
 */
const several = { enableOption: 1, enableMulselect: "1" };

// Each row gives a record, the places tapped in order, and the outcome: the ids to send or the
// complaint. In "and is cleared", tapping place 2 chooses the abstention 5, place 0 drops it for
// 1, and place 1 adds 2, which gives "1,2,". A standard answer is sent without the comma. In "no
// limit", the option -1 can't be chosen, so places 0 and 2 are 7 and 9.
test.each<[string, Partial<VoteRecord>, number[], unknown]>([
  ["one alone replaces the other", { enableOption: 1, voteOptions: [own(1), own(2)] }, [0, 1], "2,"],
  ["and can be dropped", { voteOptions: [own(1), own(2)] }, [1, 1], "您至少要选择1项"],
  ["too few", { ...several, mulselectMin: "2", voteOptions: [own(1), own(2)] }, [0], "您至少要选择2项"],
  [
    "too many",
    { ...several, mulselectMax: 2, voteOptions: [own(1), own(2), own(3)] },
    [0, 1, 2],
    "您最多可以选择2项",
  ],
  ["no limit", { ...several, voteOptions: [own(7), own(8), own(9), own(-1)] }, [0, 2], "7,9,"],
  ["an abstention clears the rest", { ...several, voteOptions: [own(1), system(5, 1)] }, [0, 1], "5"],
  ["and is cleared", { ...several, voteOptions: [own(1), own(2), system(5, 1)] }, [2, 0, 1], "1,2,"],
  ["a motion", { enableOption: 0, voteOptions: [system(1, 0), system(2, 0), system(3, 1)] }, [1], "2"],
  ["not open yet", { status: "1", voteOptions: [own(1)] }, [0], "您至少要选择1项"],
])("what can be chosen: %s", (_, record, taps, outcome) => {
  // The row's record comes last, so it can replace the open status, as "not open yet" does.
  const vote = new VoteInfo({ status: 2, beginTime: 0, endTime: 0, serverTimeStamp: 0, ...record });
  // Places count within choices, which leaves spoilt papers out; they aren't ids.
  for (const place of taps) vote.selectOption(vote.choices[place]);
  const { ballot } = vote;
  expect("wrong" in ballot ? ballot.wrong : ballot.voteOptionIds).toBe(outcome);
});

test("an owner's vote sends others to the host's verification first", async () => {
  const phone = await openVote(315, ({ host }) => host.changeHouses("tenant"));
  await tap("同意");
  await tap("提交投票");
  expect(shows("请您先完成业主身份验证")).toBe(true);
  await tap("确定");
  expect(callsOf(phone, "CommunityVoteManager.jumpToAuthHouse")).toHaveLength(1);
  expect(sentTo(phone, "vote/dovote")).toEqual([]);

  phone.host.changeHouses("owner");
  // 同意 isn't tapped again: the choice has to outlast the way to the verification.
  await tap("提交投票");
  await tap("确定");
  await pass(1000);
  expect(voteOn(phone, 315).chosen).toEqual(["1"]);
  await pressBackKey();
  // The host opened this page directly, so going back from it returns to the host.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["communityVoteDetail"]]);
});

test("a vote that was stored counts, though its answer or the reload got lost", async () => {
  const lostAnswer = await openVote(315);
  lostAnswer.answer("dovote", { code: "500", msg: "系统繁忙" });
  await tap("同意");
  await tap("提交投票");
  // Stores the vote behind the page's back, as if the request had arrived and just its answer had
  // failed.
  lostAnswer.estate.votes.cast(voteOn(lostAnswer, 315), ["1"], Date.now());
  await tap("确定");
  await pass(1000);
  expect([toasts(lostAnswer), shows("查看投票结果")]).toEqual([["系统繁忙"], true]);
  // The second phone's screen has to stand alone for the queries that follow.
  lostAnswer.view.unmount();

  const lostReload = await openVote(315);
  // It is asked for before the vote, and again after it.
  lostReload.answer("vote/detail", { delay: 1 });
  // With the reload refused, no new record tells of the vote, so the page has to note by itself
  // that it was cast.
  lostReload.answer("vote/detail", { code: "500" });
  await tap("同意");
  await tap("提交投票");
  await tap("确定");
  await pass(1000);
  expect(shows("查看投票结果")).toBe(true);
});

test("nobody agrees to what they haven't read", async () => {
  const phone = await openVote(315);
  const agree = async () => {
    for (const step of ["同意", "提交投票", "确定"]) await tap(step);
    await pass(1000);
  };
  // The question changes after the page has loaded it, so the first attempt must send nothing and
  // show the new text; the second, made with that text on the screen, counts.
  phone.partner("changes what an open vote asks", "315");
  await agree();
  expect([toasts(phone), sentTo(phone, "vote/dovote")]).toEqual([["投票内容已变更，请重新选择"], []]);
  expect(screen.UNSAFE_getByType(PageView).props.html).toContain("全体业主分摊");
  await agree();
  expect(voteOn(phone, 315).chosen).toEqual(["1"]);
});

test("a vote that has ended meanwhile shows so, and its question stands without a description", async () => {
  const phone = await openVote(315, simulator => {
    // Done before the page opens, so the description is empty from its first loading.
    voteOn(simulator, 315).detail = "";
  });
  expect(shows(voteOn(phone, 315).title)).toBe(true);
  await tap("同意");
  await tap("提交投票");
  // The vote ends between the question and its confirmation, when the page still takes it for
  // open.
  phone.estate.votes.endNow(voteOn(phone, 315), Date.now());
  await tap("确定");
  await pass(1000);
  expect([toasts(phone), shows("查看投票结果")]).toEqual([["当前不在投票时间内"], true]);
});

test("a vote that is over doesn't stay open in the list once its page has shown so", async () => {
  const phone = open({ keyPage: "communityVote", phone: ANDROID });
  await pass(1000);
  const vote = voteOn(phone, 316);
  // The list has loaded by now and still shows the vote as open; its page learns otherwise and
  // calls for the reload.
  phone.estate.votes.endNow(vote, Date.now());
  await tap(vote.title);
  await pass(1000);
  expect(shows("查看投票结果")).toBe(true);
  await tap("查看投票结果");
  await pass(1000);
  await pressBackKey();
  await pass(1000);
  await pressBackKey();
  await pass(1000);
  expect([shows("社区投票"), shows(vote.title)]).toEqual([true, false]);
  // The first loading and one reload: the result page, opened on top, must not cause a third.
  expect(sentTo(phone, "vote/list")).toHaveLength(2);
});

test("the list learns that a vote has ended also when the resident is back there before the refusal", async () => {
  const phone = open({ keyPage: "communityVote", phone: ANDROID });
  await pass(1000);
  const vote = voteOn(phone, 315);
  await tap(vote.title);
  await pass(1000);
  await tap("同意");
  await tap("提交投票");
  phone.estate.votes.endNow(vote, Date.now());
  // The refusal takes 2 seconds, so after 1 second back in the list the vote is still there; 3
  // more bring the message and the reload.
  phone.answer("dovote", { delay: 2000 });
  await tap("确定");
  await pressBackKey();
  await pass(1000);
  expect(shows(vote.title)).toBe(true);
  await pass(3000);
  expect([toasts(phone), shows(vote.title)]).toEqual([["当前不在投票时间内"], false]);
});

test("a link in a description leads to a page from which there is a way back", async () => {
  await openVote(316);
  const link = "https://community.estate.invalid/notice/water";
  // The handler is called directly rather than by a tap, so act() lets React finish its updates
  // first.
  act(() => screen.UNSAFE_getByType(PageView).props.onLink(link));
  await pass(1000);
  expect(screen.UNSAFE_queryAllByProps({ uri: link })).not.toEqual([]);
  await pressBackKey();
  await pass(1000);
  expect([shows("投票详情"), shows("提交投票")]).toEqual([true, true]);
});

test("the bar counts down on the server's clock, and asks until the vote has begun", async () => {
  const phone = await openVote(317, ({ estate }) => {
    // The server's clock runs a minute ahead. Reckoned by the phone's clock alone, the bar would
    // show one minute more.
    estate.clockAhead = MINUTE;
  });
  expect(shows("距离投票开始：0天0小时1分钟")).toBe(true);
  await pass(MINUTE);
  expect(shows("距离投票开始：0天0小时0分钟")).toBe(true);
  phone.answer("vote/detail", { code: "500", msg: "系统繁忙", times: 3 });
  // Less than a minute is left. After it, ticks 5 seconds apart bring three refusals and then an
  // answer within the 20 seconds, and the resident is told of the first refusal only.
  await pass(MINUTE + 20_000);
  expect([toasts(phone), shows("提交投票")]).toEqual([["系统繁忙"], true]);
  const asked = sentTo(phone, "vote/detail").length;
  await pass(MINUTE);
  // Once the vote has begun, a further minute brings no more requests.
  expect(sentTo(phone, "vote/detail")).toHaveLength(asked);
});

test("a vote whose beginning the server doesn't tell counts nothing down", async () => {
  // Without beginTime the instant is NaN, and the countdown draws nothing, not even its label.
  const data = { title: "更换电梯", status: 1, serverTimeStamp: Date.now() };
  await openVote(317, phone => phone.answer("vote/detail", { data }));
  expect([shows("更换电梯"), shows(/距离投票开始|NaN/)]).toEqual([true, false]);
});

// 90,061,000 is a day, an hour, a minute and a second, and the second is dropped. 59,999 falls
// just short of a minute, and a time that has passed reads as zero.
test.each([
  [90_061_000, "1天1小时1分钟"],
  [59_999, "0天0小时0分钟"],
  [-65 * MINUTE, "0天0小时0分钟"],
])("%d milliseconds read as %s", (left, text) => expect(formatDateStr(left)).toBe(text));

test("past votes page to their end, a failed page can be asked for again, and a pushed vote opens once", async () => {
  const phone = open({ keyPage: "communityVote" });
  await pass(1000);
  phone.answer("vote/list", { code: "500", msg: "系统繁忙" });
  await tap("历史投票");
  await pass(500);
  // A page that failed mustn't pass for an empty list.
  expect([toasts(phone), shows("暂无投票")]).toEqual([["系统繁忙"], false]);
  await tap(/点击屏幕/);
  await reachEnd();
  await reachEnd();
  // The first two requests are skipped: the current votes and the refused page. Reaching the end
  // twice asks for page 2 alone, as nothing follows it.
  expect(sentTo(phone, "vote/list").slice(2)).toMatchObject(
    ["1", "2"].map(pageNo => ({ keyPage: "communityVote", searchType: "2", pageNo, pageSize: "10" })),
  );
  phone.emit("notifyJsToMessage", 316);
  await pass(1000);
  // The first message's vote now covers the list, so this one must open nothing.
  phone.emit("notifyJsToMessage", 314);
  await pass(1000);
  expect(sentTo(phone, "vote/detail")).toEqual([{ xid: "xid-1001", id: 316 }]);
});

test("a result shows its bars, and a motion how many agree; it knows when the vote ends", async () => {
  const phone = open({ route: "CommunityResult", params: { xid: "xid-1001", id: 314 } });
  await pass(1000);
  // The width is the second entry of the bar's style array, so this depends on the order in
  // VoteResultRow.
  const widths = () => screen.getAllByTestId("bar").map(({ props }) => props.style[1].width);
  const counts = voteOn(phone, 314).options.map(({ voteCount }) => voteCount);
  expect(widths()).toEqual(counts.map(count => `${(count / Math.max(...counts)) * 100}%`));
  expect([shows(/^距离投票结束：0天0小时5分钟$/), shows(/同意率/)]).toEqual([true, false]);
  // Under 6 minutes are left, and the extra 10 seconds give the countdown a tick to notice the end
  // and reload.
  await pass(6 * MINUTE + 10_000);
  expect(shows("投票已结束")).toBe(true);
  phone.view.unmount();

  open({ route: "CommunityResult", params: { xid: "xid-1001", id: 310 } });
  await pass(1000);
  // A motion shows its rate of agreement, and the spoilt papers have a row among the results.
  expect([shows("无效"), shows("同意率（按人数）："), shows("无效票")]).toEqual([true, true, true]);
});
