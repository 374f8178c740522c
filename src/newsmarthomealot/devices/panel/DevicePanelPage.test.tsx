/*
 * Opens the lamp's page without any route params and checks that it draws no lamp switch, tells of
 * the missing device once, pops itself once and sends no request.
 */
import { screen } from "@testing-library/react-native";
import { pass, show, toasts } from "../../../../test/kit";
import { AloTLampControlPage } from "../lamp/AloTLampControlPage";

test("a panel without a device says so and closes", async () => {
  const pop = jest.fn();
  const navigation = { canGoBack: () => true, isFocused: () => true, pop } as never;
  const phone = show(<AloTLampControlPage navigation={navigation} route={{ key: "lamp", name: "lamp" }} />);
  expect(screen.queryByText("开灯")).toBeNull();
  await pass(1);
  expect(toasts(phone)).toEqual(["未找到设备"]);
  expect(pop).toHaveBeenCalledTimes(1);
  expect(phone.requests).toEqual([]);
});
