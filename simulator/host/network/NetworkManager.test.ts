/*
 * Checks how the host treats requests with photos and payments in WeChat, by calling it as screens
 * do. The photo tests compare the body that reached the servers with the one expected. The payment
 * tests put an area of their own into the shared list, pick a choice on the wallet's page and let
 * an hour pass, then count payments, answers and events.
 */
import { askHost, fromHost } from "../../../src/common/Requests";
import { events } from "../../../src/host/events";
import { type NativeRequest, NetworkManager } from "../../../src/host/NetworkManager";
import { pass, simulate } from "../../../test/kit";
import { areas } from "../../areas/areas";
import type { Simulator } from "../../Simulator";

const withPhotos = (...images: string[]) => ({
  requestUrl: "releasescrip/op",
  callBackKey: "",
  way: "1" as const,
  parameters: { id: 7 },
  hasImageToUpload: {
    qnTokenUrl: "tessel-app-api/app/qiniu/getImgUploadTokenAndDomainNoXid",
    qnTokenWay: "0" as const,
    qnTokenParams: { biz: "common" },
    nqTokenParse: "uploadToken",
  },
  images,
  imageParamerNames: "imageStr",
});

async function ask({ requestUrl, parameters, ...options }: NativeRequest) {
  const answer = askHost(requestUrl, parameters, options);
  await pass(0);
  return answer;
}

/**
 * Undefined when no such request went out, which the test without a token relies on.
 */
const sent = ({ requests }: Simulator) => requests.find(({ url }) => url.endsWith("releasescrip/op"))?.body;

test("A request takes photos along: new ones as fresh addresses, kept ones as they are, in order", async () => {
  const kept = "https://photos.estate.invalid/photos/old.jpg";
  const phone = simulate();
  phone.answer("releasescrip/op", { data: null });
  await ask(withPhotos("file:///new.jpg", kept, "file:///new.jpg"));
  // The same file chosen twice is uploaded twice, hence the numbers 1 and 2 around the kept
  // address.
  const fresh = (number: number) => `https://photos.estate.invalid/photos/new.jpg?${number}`;
  expect(sent(phone)).toEqual({ id: 7, imageStr: [fresh(1), kept, fresh(2)].join() });
});

test("Without photos nobody asks for a token; without a token the request isn't sent", async () => {
  const phone = simulate();
  phone.answer("releasescrip/op", { data: null });
  phone.answer("getImgUploadToken", { code: "500", msg: "图片服务繁忙" });
  await ask(withPhotos());
  expect(sent(phone)).toEqual({ id: 7, imageStr: "" });
  // The request without photos is still in the list, and `sent` would find it.
  phone.requests.length = 0;
  expect(await ask(withPhotos("file:///new.jpg"))).toMatchObject({ ok: false, desc: "图片服务繁忙" });
  expect(sent(phone)).toBeUndefined();
});

describe("A payment in WeChat", () => {
  const pay = jest.fn();
  const area = {
    // A wallet knows an order by its text alone, so this area answers to "text 1" and leaves
    // others to the rest.
    payable: (text: string) => (text === "text 1" ? { title: "物业费", amount: "12.50", pay } : undefined),
  };
  beforeAll(() => areas.push(area));
  afterAll(() => areas.pop());

  // Each row gives the choice, the answer that the screen gets and how often money moves. In the
  // last row the money is paid although the answer says it was cancelled.
  test.each([
    ["made", "立即支付", { result: { code: "200" } }, 1],
    ["given up", "取消支付", { error: { desc: "支付已取消" } }, 0],
    ["left for another app", "切到其他应用", { error: { desc: "支付已取消" } }, 0],
    ["made, and then left for another app", "支付后切到其他应用", { error: { desc: "支付已取消" } }, 1],
  ])("%s", async (_, choice, outcome, payments) => {
    pay.mockClear();
    const heard = jest.fn();
    const told = jest.fn();
    const { host } = simulate();
    const stop = events.listen("WX_PAY_RESULT_", told);
    const parameters = { orderNo: "1", payInfo: "text 1", payType: 4 };
    // Without a limit, as a wallet that was left answers only after 2 seconds away and 10 more
    // minutes.
    fromHost(
      answer => NetworkManager.startNativeAction({ callBackKey: "", parameters, action: "pay" }, answer),
      { limit: Number.POSITIVE_INFINITY },
    ).then(heard);
    await pass(0);
    expect(host.page).toMatchObject({ title: "微信支付", detail: "物业费 ¥12.50" });
    if (host.page?.kind === "plain") host.page.actions.find(({ text }) => text === choice)?.run();
    await pass(3_600_000);
    expect(host.page).toBeNull();
    expect(pay).toHaveBeenCalledTimes(payments);
    expect(heard.mock.calls).toMatchObject([[outcome]]);
    expect(told).toHaveBeenCalledTimes(1);
    stop();
  });
});
