/*
 * Sends requests over both channels of a simulated phone and checks that each ends in one answer
 * that its caller can judge. Most tests start a request and let simulated time pass through the
 * helper below, so a request that hangs shows as undefined instead of blocking the test. The last
 * ones check plain rules without a phone.
 */
import { pass, simulate } from "../../test/kit";
import type { HostCallback } from "../host/hostModule";
import { keyManager } from "../shell/network/KeyManager";
import { ServiceUrlTable } from "../shell/network/ServiceUrlTable";
import { withQuery } from "./query";
import { type Answer, any200, askHost, fromHost, get, NO_REPLY, post, text200 } from "./Requests";

/** Whoever asks there without a user gets an empty list. */
const address = ServiceUrlTable.GRUOP_URL.getGroupDetail;

/** What a request has answered after a while; nothing if it hasn't. */
async function after<T>(milliseconds: number, asked: Promise<T>): Promise<T | undefined> {
  let answer: T | undefined;
  // Not awaited, since a promise that never settles would hold up the test before time could pass.
  asked.then(value => {
    answer = value;
  });
  await pass(milliseconds);
  return answer;
}

test("the servers take what is signed with our secret, and nothing else", async () => {
  const { requests } = simulate();
  const known = await after(50, get(address, { xid: "a&b=c d", unitId: "7" }));
  expect(known?.reply?.code).toBe("200");
  expect(requests[0].url).toBe(`${address}?xid=a%26b%3Dc%20d&unitId=7`);
  // Half a surrogate pair makes encodeURIComponent throw, and get builds its query outside the try
  // in ask, so withQuery itself has to cope with such a name.
  expect((await after(50, get(address, { name: "O'Neil\uD83D" })))?.reply?.code).toBe("200");
  keyManager.initKey("", "0".repeat(32));
  expect(await after(50, post(address, {}))).toMatchObject({ ok: false, desc: "签名无效" });
});

test("a phone whose clock is off learns the servers' time, and the resident notices nothing", async () => {
  const phone = simulate();
  phone.estate.clockAhead = -6 * 60_000;
  const code = async () => (await after(50, get(address, {})))?.reply?.code;
  expect(await code()).toBe("200");
  expect(await code()).toBe("200");
  // Two calls made three requests: the time is learnt with one extra request, not with one for
  // each call.
  expect(phone.requests).toHaveLength(3);
  // Now what was learnt is out of date, and both services must still accept the requests that
  // follow.
  phone.estate.clockAhead = 0;
  const { GetPayParkList } = ServiceUrlTable.CAR_URL;
  expect((await after(50, post(GetPayParkList, {})))?.reply?.errcode).toBe("22000");
  expect(await code()).toBe("200");
});

test("whatever comes back, a request answers once and never throws", async () => {
  const cases: [string, object, Partial<Answer<unknown>>][] = [
    ["a refusal", { code: "500", msg: "繁忙" }, { ok: false, desc: "繁忙" }],
    ["no JSON", { text: "<html>" }, { ok: false, desc: NO_REPLY }],
    ["JSON that is no reply", { text: "null" }, { ok: false, desc: NO_REPLY }],
    ["silence", { lost: true }, { ok: false, desc: NO_REPLY }],
  ];
  for (const [name, order, expected] of cases) {
    const phone = simulate();
    // Twice, because each case is tried once on the app's own channel and once on the host's.
    phone.answer("", { ...order, times: 2 });
    const answers = [
      await after(31_000, post(address, {})),
      await after(31_000, askHost("tessel-app-api/x", {})),
    ];
    // The name is compared along with the answers so that a failure tells which case it was.
    expect([name, answers]).toMatchObject([name, [expected, expected]]);
  }
});

test("a host that answers twice, or not at all, is heard once", async () => {
  simulate();
  // A promise settles once, so the second call changes nothing. The exact match also shows that no
  // error and no further values were added.
  const twice = fromHost((answer: HostCallback) => {
    answer(null, '{"first":true}');
    answer('{"desc":"second"}');
  });
  expect(await after(10, twice)).toEqual({ result: { first: true } });
  // Silence ends with the timer, an exception in the outer catch, and an error text that holds no
  // record gets the same words in its place.
  const deaf = [
    () => {},
    () => {
      throw new Error("no such operation");
    },
    (answer: HostCallback) => answer('"broken"'),
  ];
  for (const call of deaf)
    expect(await after(31_000, fromHost(call))).toMatchObject({ error: { desc: NO_REPLY } });
});

test("the host's identity number and door codes travel with no request", async () => {
  const { calls } = simulate();
  const resident = { xid: "xid-1001", IDCard: "110101199003071234", passwordGroupArray: [{ code: "4711" }] };
  askHost("tessel-app-api/app/msg/queryNoViewMsgCount", resident);
  // Nothing is awaited: askHost reaches the host before its first pause, so the call is already
  // recorded.
  expect(calls.at(-1)?.args[0]).toMatchObject({ parameters: { xid: "xid-1001" } });
  expect(JSON.stringify(calls)).not.toMatch(/11010119|4711/);
});

test("what counts as a success is each caller's rule", () => {
  // text200 compares without conversion, so the number 200 fails there, while any200 turns the
  // code into text first.
  const codes = ["200", 200, "432", undefined];
  expect(codes.map(code => text200({ code }))).toEqual([true, false, false, false]);
  expect(codes.map(code => any200({ code }))).toEqual([true, true, false, false]);
});

test("a query keeps the order and what the address already asks", () => {
  expect(withQuery("https://e/p", {})).toBe("https://e/p");
  // An undefined value stays as an empty field instead of being left out, and an address that has
  // a question mark already is continued with an ampersand.
  expect(withQuery("https://e/p?a=1", { c: undefined, b: "二" })).toBe("https://e/p?a=1&c=&b=%E4%BA%8C");
});
