/*
 * Checks a login by mobile number against one password shared by all accounts.
 */
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { answering, Refusal, type Service } from "../../../estate/service";

/** The password of every account here. */
const PASSWORD = "lumora2024";

/** The login with a community account. */
export const accountLogin: Service = (app, state) => {
  answering(app, "/tessel-app-api/app").get("/login", ({ name, password }) => {
    const user = state().home.users.find(({ mobile }) => mobile === name);
    // The app sends the MD5 of the password as lower-case hex, never the plain text. An unknown
    // number and a wrong password get the same refusal.
    if (!user || password !== bytesToHex(md5(utf8ToBytes(PASSWORD))))
      throw new Refusal("401", "账号或密码错误");
    // This is the host's id for the user, not the smart home's own.
    return { userId: user.hostUserId, username: user.username, telephone: user.mobile };
  });
};
