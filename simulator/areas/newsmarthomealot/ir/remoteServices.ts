/*
 * Answers the app's requests about infrared remotes in two services. One lists a blaster's
 * remotes, the brands and the learned keys; the other sends keys, tries code sets and listens.
 * Both look up the remote in the home first and leave signals, keys and code sets to the shared
 * `infrared` state. Pairing runs from a brand's `serialNum` through its code sets and their trials
 * to the one that is confirmed.
 */
import { deviceRecord } from "../../../estate/home/devices";
import { kindOf } from "../../../estate/home/kinds";
import { commandedDevice, deviceOf, groupForDevices, membership } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";
import { brandsOf } from "./brands";
import { codeSetsOf } from "./Infrared";

/** The remotes of infrared blasters: their keys, and the code library behind them. */
export const remoteManagement: Service = (app, state) => {
  const { post } = answering(app, "/tessel-device-management/app/v1.0/device/app/virtual");

  post("/getVirtualByDev", ({ userId, familyGroup, deviceId }) => {
    const { group, member } = membership(state().home, userId, familyGroup);
    const blaster = deviceOf(group, deviceId);
    // A remote points to its blaster by `pDeviceId`; the blaster holds no list of its own.
    const remotes = group.devices.filter(({ pDeviceId }) => pDeviceId === blaster.deviceId);
    return remotes.map(remote => deviceRecord(group, member, remote));
  });

  post("/getBrandIndex", ({ userId, familyGroup, type, productKey }) => {
    membership(state().home, userId, familyGroup);
    if (kindOf(productKey) !== type) throw new Refusal("400", "产品不存在");
    return brandsOf(type);
  });

  post("/getButtonsByDev", ({ userId, familyGroup, deviceId }) => {
    const { group } = membership(state().home, userId, familyGroup);
    // A remote without learned keys answers an empty list, which `keysOf` creates on first use.
    return state().infrared.keysOf(deviceOf(group, deviceId).deviceId);
  });

  post("/updateButtonName", ({ userId, familyGroup, deviceId, virId, buttonName }) => {
    const remote = deviceOf(groupForDevices(state().home, userId, familyGroup), deviceId);
    const key = state()
      .infrared.keysOf(remote.deviceId)
      .find(known => known.virId === virId);
    if (!key) throw new Refusal("404", "按键不存在");
    if (!buttonName?.trim()) throw new Refusal("400", "请输入按键名称");
    // `key` is the object in the remote's own list, so later signals carry the new name too.
    key.buttonName = buttonName;
  });
};

/** What the blasters are told to send and to listen for. */
export const infraredControl: Service = (app, state) => {
  const { post, get } = answering(app, "/tessel-shadow-service/app/shadow");

  post("/virtualDeviceControl", ({ userId, groupId, productKey, controlParam }) => {
    const { deviceId, code, state: signal } = controlParam;
    const remote = commandedDevice(state().home, userId, groupId, deviceId);
    if (remote.productKey !== productKey) throw new Refusal("400", "产品不存在");
    // A command to learn may come without a `state`, so `signal` must not be read in that branch.
    if (code === "LearnIrCode") state().infrared.listen(remote);
    else state().infrared.press(remote, signal.virId, signal.airData);
  });

  // The app reports what its panel shows, since an appliance tells nothing.
  post("/virtualDeviceReportState", ({ deviceId, list }) => {
    const remote = state()
      .home.groups.flatMap(({ devices }) => devices)
      .find(device => device.deviceId === deviceId);
    if (!remote) throw new Refusal("404", "设备不存在");
    // Merges the report: values that `list` doesn't mention stay as they were.
    Object.assign(remote.state, list);
  });

  // `typeIndex` is a brand's `serialNum`. For 6000, 6000 % 9 is 6, which gives 4 + 6 = 10 sets,
  // 600001 to 600010.
  post("/getIrDatas", ({ typeIndex }) => codeSetsOf(Number(typeIndex)));

  post("/manualMatch", ({ userId, groupId, virtualDeviceId, groupIndex, serialNumber, funcode }) => {
    const remote = commandedDevice(state().home, userId, groupId, virtualDeviceId);
    // `groupIndex` is the code set, whose last two digits are its place: 600003 is at place 3.
    // `serialNumber` is the key to try, and a missing `funcode` becomes an empty frame.
    state().infrared.tryOut(remote, groupIndex, serialNumber, funcode);
  });

  post("/confirmControlCode", ({ userId, groupId, virtualDeviceId, groupIndex }) => {
    const remote = commandedDevice(state().home, userId, groupId, virtualDeviceId);
    state().infrared.codeSets[remote.deviceId] = groupIndex;
  });

  // Asking doesn't end the listening, so a remote that learns no keys gets the same answer again
  // until a blaster listens anew.
  get("/confirmMatch", ({ virtualDeviceId }) => state().infrared.hasHeard(virtualDeviceId));
};
