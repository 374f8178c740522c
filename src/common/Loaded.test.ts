/*
 * Checks which answer a record keeps when several questions are under way, with hand-made answers
 * in place of a server.
 */
import { Loaded } from "./Loaded";
import type { Answer } from "./Requests";

const told = (data: string): Answer<string> => ({ ok: true, data, reply: {} });
const lost: Answer<string> = { ok: false, desc: "网络异常" };

test.each([
  { how: "the older answer comes last", older: told("旧"), newer: told("新"), shown: "新", refusals: 0 },
  {
    how: "the older one is lost, and that shows last",
    older: lost,
    newer: told("新"),
    shown: "新",
    refusals: 0,
  },
  { how: "only the older one arrives", older: told("旧"), newer: lost, shown: "旧", refusals: 1 },
  { how: "none arrives", older: lost, newer: lost, shown: undefined, refusals: 1 },
])("of two answers that cross, where $how", async ({ older, newer, shown, refusals }) => {
  // The first load takes the older answer while one is left, so it waits 1000 ms; the second
  // leaves none and waits 0 ms. The newer answer therefore arrives first.
  const answers = [older, newer];
  const refused = jest.fn();
  const record = new Loaded(async () => {
    const answer = answers.shift() ?? lost;
    await new Promise(done => setTimeout(done, answers.length * 1000));
    return answer;
  }, refused);
  record.load();
  record.load();
  await jest.runAllTimersAsync();
  expect([record.data, record.hasFailed]).toEqual([shown, shown === undefined]);
  expect(refused).toHaveBeenCalledTimes(refusals);
});

test("what the resident has made of a record isn't undone by an answer that was asked for before", async () => {
  // Each question puts its own resolver here, so a call answers the latest one.
  let answer = (_: Answer<string>) => {};
  const record = new Loaded(() => new Promise<Answer<string>>(resolve => (answer = resolve)));
  record.load();
  answer(told("旧"));
  await jest.runAllTimersAsync();
  // This is question 2; take then moves the count to 3 and marks it answered, so the late answer,
  // as 2 < 3, is dropped.
  record.lookAgain();
  record.take("新");
  answer(told("旧"));
  await jest.runAllTimersAsync();
  expect(record.data).toBe("新");
});
