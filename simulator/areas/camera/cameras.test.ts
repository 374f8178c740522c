/*
 * Checks the simulated SDK through the product's own `askCamera`, so that callbacks, JSON and
 * error texts are covered too. `asked` sends a request, moves the clock on and tells what has come
 * by then. Within a test the steps build on each other, as the camera keeps its login, password
 * and card.
 */
import { askCamera } from "../../../src/camera/askCamera";
import type { Answer } from "../../../src/common/Requests";
import { CameraXMManager } from "../../../src/host/CameraXMManager";
import { XMRequestCode, type XMRequestId } from "../../../src/host/XMRequestCode";
import { pass, simulate } from "../../../test/kit";

const LOCKED = "摄像机需要验证访问密码";

/** What the SDK answers by then: the result, or the error's text. Nothing while it is still at work. */
async function asked(request: XMRequestId, parameters: object, time = 2500): Promise<unknown> {
  let answer: Answer<unknown> | undefined;
  const all = askCamera(CameraXMManager, request, { ...parameters });
  void all.then(told => {
    answer = told;
  });
  // The usual 2500 ms outlast formatting, the slowest request of a prompt camera, at 2000 ms.
  await pass(time);
  return answer?.ok ? answer.data : answer?.desc;
}

test("A camera lets in only who knows its password, and its serial may have the cloud's prefix", async () => {
  simulate();
  // This camera has a password that the SDK doesn't hold at first, so even the first request is
  // refused.
  const sn = "XM-IDc5d20a18";
  expect(await asked(XMRequestCode.VALIDATE_DEVICE_LOGIN, { sn })).toBe(LOCKED);
  expect(await asked(XMRequestCode.LOGININ_XMDEVICE, { sn, password: "wrong" })).toBe("密码错误");
  expect(await asked(XMRequestCode.GET_LIGHT_STATE, { sn })).toBe(LOCKED);
  await asked(XMRequestCode.LOGININ_XMDEVICE, { sn, password: "camera88" });
  expect(await asked(XMRequestCode.GET_LIGHT_STATE, { sn })).toEqual({ state: "1" });

  const change = (oldPsw: string) =>
    asked(XMRequestCode.UPDATE_DEVICEPASSWORD, { sn, oldPsw, newPsw: "garden99" });
  expect(await change("")).toBe("旧密码错误");
  await change("camera88");
  await asked(XMRequestCode.FORMAT_STORAGE, { sn });
  // All of the card is free again: 26.75 + 2.97 = 29.72, where 11.32 was left before.
  expect(await asked(XMRequestCode.GET_STORAGE_CONFIG, { sn })).toMatchObject({
    totalStorage: "29.72G",
    freeStorage: "29.72G",
  });
});

test("A new camera joins the phone's Wi-Fi with the right password alone, unless it is stopped", async () => {
  const { estate } = simulate();
  const add = (password: string, time?: number) =>
    asked(XMRequestCode.ADD_XMDEVICE, { password, usedType: "1", houseId: "room-3-1201" }, time);
  // Even a minute brings no answer, neither a camera nor an error.
  expect(await add("short", 60_000)).toBeUndefined();
  // Not awaited yet, so that the stop comes before the 5 s of pairing are over.
  const stopped = add("12345678", 60_000);
  CameraXMManager.stopQuickSetting();
  expect(await stopped).toBeUndefined();
  // The number 1 also shows that neither attempt before has added a camera.
  expect(await add("12345678", 6000)).toEqual({ sn: "d8f34401", name: "摄像机1" });
  expect(estate.cameras.find("d8f34401")).toMatchObject({ houseId: "room-3-1201", password: "" });
});
