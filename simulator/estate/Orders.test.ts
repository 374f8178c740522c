/*
 * Checks that orders given to the simulated phone replace the usual answers of servers and host
 * calls, one answer for each order here, and that the usual answers return afterwards.
 */
import { askSdk } from "../../src/common/Requests";
import { DoorBellManager } from "../../src/host/DoorBellManager";
import { pass, simulate } from "../../test/kit";

test("a refusal has its service's envelope, whether the service or an order refuses", async () => {
  const phone = simulate();
  const locate = async () =>
    (await fetch("https://map.estate.invalid/geocoder/v2/?ak=wrong")).json() as Promise<unknown>;
  expect(await locate()).toEqual({ status: 240, message: "APP服务被禁用" });
  phone.answer("geocoder", { code: 302, msg: "配额超限" });
  expect(await locate()).toEqual({ status: 302, message: "配额超限" });
  // Without a code the order counts as a success, so the envelope fills in its own good status, 0
  // for this service.
  phone.answer("geocoder", { data: { formatted_address: "湖边" } });
  expect(await locate()).toMatchObject({ status: 0, result: { formatted_address: "湖边" } });
});

test("calls of the host are answered as ordered, by operation and code, and otherwise as usual", async () => {
  const phone = simulate();
  const ask = async (requestId: string) => {
    let reply: unknown = "nothing yet";
    askSdk(DoorBellManager, { requestId, callBackKey: "", parameters: {} }).then(answer => {
      reply = answer.ok ? answer.data : answer.desc;
    });
    await pass(1000);
    return reply;
  };
  phone.answer("DoorBellManager.request 102", { data: ["bell"] });
  phone.answer("DoorBellManager.request 102", { error: { code: "-1", desc: "门铃没有响应" } });
  phone.answer("DoorBellManager.request", { result: { code: 200, data: "any" }, delay: 500 });
  phone.answer("DoorBellManager.request", { lost: true });
  // The first open order that matches is used up. 102 takes its own first order, 104 skips the one
  // left for 102 and gets the delayed answer, and 102 then gets its error. 103 meets the lost
  // order, and the last call finds none open.
  expect(await ask("102")).toEqual(["bell"]);
  expect(await ask("104")).toBe("any");
  expect(await ask("102")).toBe("门铃没有响应");
  expect(await ask("103")).toBe("nothing yet");
  expect(await ask("102")).toHaveLength(2);
});
