/*
 * Answers requests about Wi-Fi locks. Requests that carry a password have it read by passwordIn
 * and handed to the lock, which returns a session id as the answer; getControlResult later looks
 * up that id and tells the outcome. Listing and renaming users work on the lock's users directly
 * and open no session.
 */
import { answering, Refusal, type Service } from "../../../estate/service";
import { wifiLock, wifiLocks } from "./lockOf";
import { passwordIn, textOf } from "./lockText";
import { resultOf, type WifiLock } from "./WifiLock";

/** Wi-Fi locks: their users and passwords. What the lock itself must do, a session tells later. */
export const smarthomeDeviceManage: Service = (app, state) => {
  const { get, post } = answering(app, "/tessel-smarthome-device-manage/app/v1.0");
  const lock = (deviceId: string) => wifiLock(state(), deviceId);

  // "0": the host may not skip choosing a Wi-Fi.
  get("/device/skipWifi", () => "0");

  get("/device/getControlResult", ({ sessionId }) => {
    // The request names no lock, so the sessions of all locks are searched; a session id must be
    // unique across them.
    const sessions = wifiLocks(state()).flatMap(known => known.sessions);
    const session = sessions.find(known => known.sessionId === sessionId);
    if (!session) throw new Refusal("404", "会话不存在");
    return resultOf(session);
  });

  post("/device/getTempPassword", ({ deviceId, doorPW, PWValidity }) => {
    // Yields 100000 to 999999, so there are six digits and no leading zero: a random 0.5 gives
    // 550000.
    const password = String(Math.floor(100_000 + Math.random() * 900_000));
    const created = { password, validity: Number(PWValidity) };
    return {
      sessionId: lock(deviceId).createPassword(passwordIn(doorPW), created),
      tempPW: textOf(password),
    };
  });

  get("/device/disableTemPW", ({ deviceId, doorPW }) => ({
    sessionId: lock(deviceId).invalidatePasswords(passwordIn(doorPW)),
  }));

  get("/user/list", ({ deviceId }) => lock(deviceId).users);

  get("/user/updateUserById", ({ deviceId, userId, userName }) => {
    userOf(lock(deviceId), userId).userName = userName;
  });

  post("/user/addUser", ({ deviceId, doorPW }) => ({
    sessionId: lock(deviceId).addUser(passwordIn(doorPW)),
  }));

  // userOf runs before deleteUser is called, so an unknown user is refused with 404 and opens no
  // session.
  post("/user/deleteUserById", ({ deviceId, doorPW, deleteUserID }) => ({
    sessionId: lock(deviceId).deleteUser(passwordIn(doorPW), userOf(lock(deviceId), deleteUserID).userId),
  }));

  get("/user/remoteModifyPW", ({ deviceId, origiPW, newPW }) => ({
    sessionId: lock(deviceId).changeAdminPassword(passwordIn(origiPW), passwordIn(newPW)),
  }));
};

/**
 * Ids are compared as text, so that a request with the number 3 finds the user "3".
 */
function userOf({ users }: WifiLock, userId: unknown) {
  const user = users.find(known => known.userId === String(userId));
  if (!user) throw new Refusal("404", "用户不存在");
  return user;
}
