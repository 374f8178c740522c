import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, screen } from "@testing-library/react-native";
import { Alert } from "react-native";
import { callsOf, pass, show, tap } from "../../../../test/kit";
import { events } from "../../../host/events";
import { LoginVarnuPage } from "./LoginVarnuPage";

const Stack = createStackNavigator();
const page = (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="LoginVarnuPage" component={LoginVarnuPage} />
    </Stack.Navigator>
  </NavigationContainer>
);

async function login(account: string, password: string) {
  const phone = show(page);
  const alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  const result = jest.fn();
  events.listen("onLoginResult", result);
  await pass(50);
  await tap("登录");
  fireEvent.changeText(screen.getByPlaceholderText(/账号/), account);
  await tap("登录");
  fireEvent.changeText(screen.getByPlaceholderText(/密码/), password);
  // A double tap logs in once.
  fireEvent.press(screen.getByText("登录"));
  await tap("登录");
  await pass(500);
  return { phone, alert, result };
}

test("a resident logs in; what came back lies in the protected store alone", async () => {
  const { phone, result } = await login("13800001001", "lumora2024");
  expect(result.mock.calls).toMatchObject([[{ userId: expect.any(String) }]]);
  expect(await phone.phone.secrets.getItem("varnuUserInfo")).toContain("userId");
  expect([...phone.storage.values.keys()]).not.toContain("varnuUserInfo");
  const toasts = callsOf(phone, "AIoTManager.logErrorMsg");
  expect(toasts).toEqual([[{ desc: "请输入账号" }], [{ desc: "请输入密码" }]]);
});

test("a refusal says why, and neither tells nor logs the password's digest", async () => {
  const { phone, alert, result } = await login("13800001001", "wrong");
  expect(result).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(1);
  const sent = new URL(phone.requests.at(-1)?.url ?? "").searchParams.get("password") ?? "";
  expect(sent).toHaveLength(32);
  expect(JSON.stringify([alert.mock.calls, phone.calls])).not.toContain(sent);
  expect(phone.host.loading).toBe("none");
});
