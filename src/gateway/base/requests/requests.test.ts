/*
 * Runs the gateway requests against a simulated phone and estate, and checks both what the caller
 * gets and what was sent. Each test starts its own simulation, plants answers where it needs a
 * failure, and lets time pass through `soon` before it reads a result.
 */
import { RESIDENT, ROOM } from "../../../../simulator/estate/home/people";
import { gatewayHouses } from "../../../../simulator/host/houses";
import { askedSdk, pass, simulate } from "../../../../test/kit";
import { refusalText } from "../../../common/refusals";
import { replaceFB } from "../../../smartHome/FB";
import { FeebiRequestCode } from "../FeebiRequestCode";
import { FeebiSceneModel } from "./FeebiSceneModel";
import { gatewayDevices } from "./houseLists";
import { loadRoomsOf } from "./loadRoomsOf";
import { sdkRequest } from "./sdkRequest";
import { decrypted, encrypted, postToVendor } from "./vendorCloud";

/**
 * The request has already begun when it is handed over; the pass comes before the await so that
 * its answer can arrive.
 */
async function soon<T>(asked: Promise<T>): Promise<T> {
  await pass(500);
  return asked;
}

test("a refusal always has words for the resident", async () => {
  const phone = simulate();
  const ask = (defaultText?: string) =>
    soon(sdkRequest(FeebiRequestCode.SET_DEVICE_STATE, {}, { defaultText }));
  // With no planted answer the refusal brings its own words, and these win over the default text.
  expect(await ask("控制设备失败")).toMatchObject({ ok: false, desc: "未连接主机" });
  // `times: 1` uses the answer up, so that each following `ask` meets only the one planted just
  // before it.
  phone.answer("DevovuVazaroz.request 403", { error: { code: "-1" }, times: 1 });
  expect(await ask("控制设备失败")).toMatchObject({
    ok: false,
    reply: { code: "-1", desc: "控制设备失败" },
    desc: "控制设备失败",
  });
  phone.answer("DevovuVazaroz.request 403", { text: '{"code":"500","msg":"error 3"}', times: 1 });
  const busy = await ask("控制设备失败");
  // If the request succeeded, this would yield true and fail the comparison, so success can't slip
  // through.
  expect(busy.ok || refusalText(busy)).toBe("控制设备失败");
  phone.answer("DevovuVazaroz.request 403", { text: "<html>", times: 1 });
  expect(await ask("控制设备失败")).toMatchObject({ reply: { code: "201", desc: "控制设备失败" } });
});

test("what the gateway has told as null goes back so, and what is left out stays out", async () => {
  const phone = simulate();
  phone.answer("DevovuVazaroz.request 310", { data: [{ uId: 7, zoneType: null }] });
  const listed = await soon(gatewayDevices());
  const [device] = listed.ok ? listed.data : [];
  // `device` is passed on just as it was listed, null included, while `note` is undefined and has
  // to vanish on the way.
  await soon(sdkRequest(FeebiRequestCode.SET_DEVICE_STATE, { device, newState: 1, note: undefined }));
  const [sent] = askedSdk(phone, "DevovuVazaroz", FeebiRequestCode.SET_DEVICE_STATE);
  // The strict comparison matters: `toEqual` would also accept a `note` key that is undefined.
  expect(sent).toStrictEqual({ device: { uId: 7, zoneType: null }, newState: 1 });
});

test("the maker's cloud gets the plain password, whatever signs it has", async () => {
  const phone = simulate();
  const gateway = phone.estate.gatewayHomes.gatewayIn(ROOM);
  const userNo = gateway?.account ?? "";
  // These signs have a meaning of their own in form encoding: unescaped, "&" would split the field
  // and "+" would turn into a space.
  Object.assign(gateway ?? {}, { password: "a&b=c+d %é'" });
  const cipher = await soon(encrypted("a&b=c+d %é'"));
  expect(cipher).not.toContain("a&b");
  const userPass = (await soon(decrypted(cipher ?? ""))) ?? "";
  const write = { userNo, userPass, uid: 1, pushoption: 1 };
  expect(await soon(postToVendor("c2/jpush.php", write))).toEqual({ ErrorMsg: "Success" });
  // Text that can't be decrypted gives undefined instead of throwing, and so does a reply below
  // that isn't JSON.
  expect(await soon(decrypted("no cipher"))).toBeUndefined();
  phone.answer("c2/jpush.php", { text: "<html>" });
  expect(await soon(postToVendor("c2/jpush.php", write))).toBeUndefined();
});

test("a placeholder of a scene is deleted by its number", async () => {
  const phone = simulate();
  replaceFB({ xid: "x1", roomCode: ROOM, unitId: "7" });
  const ended: string[] = [];
  new FeebiSceneModel().deleteSystemScene(
    { id: "41" },
    () => ended.push("done"),
    ({ msg }) => ended.push(msg),
  );
  await pass(500);
  // Exactly one of the two callbacks may run; which one doesn't matter here.
  expect(ended).toHaveLength(1);
  // The text "41" goes out as the number 41, and of the house only `xid` is sent, though room code
  // and unit are set.
  expect(phone.requests.at(-1)?.body).toEqual({ xid: "x1", id: 41 });
});

test("devices stay in their rooms when the server isn't heard again, but in no other house", async () => {
  const phone = simulate();
  const { gateway } = phone.estate.gatewayHomes.own;
  // Switches the house before asking, because `loadRoomsOf` keeps one register for each room code.
  // The device carries only its `IEEE`, so a room name can come only from the register.
  const roomOf = async (roomCode: string) => {
    replaceFB({ xid: RESIDENT, roomCode, unitId: "7" });
    const [light] = await soon(loadRoomsOf([{ IEEE: gateway.devices[0].IEEE }]));
    return light.roomName;
  };
  // This first load has to succeed: it fills the register that the next step falls back on.
  expect(await roomOf(ROOM)).toBe("客厅");
  phone.answer("feibit/devices", { code: "500", times: 2 });
  // Both loads are refused. The first house still has its earlier register; the second never had
  // one, so its device comes back without a room.
  expect([await roomOf(ROOM), await roomOf(gatewayHouses.parents.rid)]).toEqual(["客厅", undefined]);
});
