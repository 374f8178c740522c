/*
 * Drives the login page through its fields and buttons, then checks what reaches the listeners,
 * the stores and the request. Both tests share one helper, which also presses the button too early
 * on purpose.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { alertText, open, pass, tap, toasts } from "../../../../test/kit";
import { events } from "../../../host/events";

async function login(account: string, password: string) {
  const phone = open({ route: "LoginVarnuPage" });
  const result = jest.fn();
  events.listen("onLoginResult", result);
  await pass(50);
  // This press finds both fields empty and the next one only the password, which gives the two
  // toasts checked below, in that order.
  await tap("登录");
  const field = screen.getByPlaceholderText(/账号/);
  fireEvent.changeText(field, account.slice(0, field.props.maxLength));
  await tap("登录");
  fireEvent.changeText(screen.getByPlaceholderText(/密码/), password);
  // A double tap logs in once.
  fireEvent.press(screen.getByText("登录"));
  await tap("登录");
  await pass(500);
  return { phone, result };
}

test("a resident logs in; what came back lies in the protected store alone", async () => {
  const { phone, result } = await login("138 0000 １００１", "lumora2024");
  // The outer array holds exactly one call, so a second login event would fail the test.
  expect(result.mock.calls).toMatchObject([[{ userId: expect.any(String) }]]);
  expect(await phone.phone.secrets.getItem("varnuUserInfo")).toContain("userId");
  expect([...phone.storage.values.keys()]).not.toContain("varnuUserInfo");
  expect(toasts(phone)).toEqual(["请输入账号", "请输入密码"]);
});

test("a refusal says why, and neither tells nor logs the password's digest", async () => {
  const { phone, result } = await login("13800001001", "wrong");
  expect(result).not.toHaveBeenCalled();
  expect(alertText()).toBe("账号或密码错误");
  const sent = new URL(phone.requests.at(-1)?.url ?? "").searchParams.get("password") ?? "";
  // An MD5 digest written in hex has 32 characters, so the typed password itself would not pass.
  expect(sent).toHaveLength(32);
  expect(JSON.stringify(phone.calls)).not.toContain(sent);
  expect(phone.host.loading).toBe("none");
  await tap("确定");
  expect(alertText()).toBeUndefined();
});
