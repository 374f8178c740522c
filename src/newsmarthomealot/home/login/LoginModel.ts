import { type Answer, any200, get } from "../../../common/Requests";
import { settings } from "../../../shell/network/Settings";

interface LoginQuery {
  name: string;
  /** The password's MD5 digest: the login service knows no other form. */
  password: string;
  imei: string;
}

/** What the login service answers; a payload with a `userId` means logged in. */
export type LoginData = { userId?: string; [field: string]: unknown } | null;

export class LoginModel {
  async requestLogin(query: LoginQuery): Promise<Answer<LoginData>> {
    const address = settings.APP_LOGIN_ADDRESS;
    // The digest travels in the address, so it goes nowhere but over https.
    if (!address.startsWith("https://")) return { ok: false, desc: "暂时无法登录" };
    return get<LoginData>(address, { ...query }, any200);
  }
}
