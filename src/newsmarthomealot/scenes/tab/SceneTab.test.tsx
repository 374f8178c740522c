import { screen } from "@testing-library/react-native";
import { open, pass, tap } from "../../../../test/kit";

test("a resident runs a scene and switches an automation off", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("场景");
  await pass(500);

  phone.answer("execAutomatic", { delay: 300 });
  await tap("离家");
  await tap("离家");
  await pass(500);
  expect(phone.requests.filter(({ url }) => url.includes("execAutomatic"))).toHaveLength(1);
  expect(screen.getByText("\n离家 执行完毕\n")).toBeTruthy();
  await tap("我知道了");

  phone.answer("updateAutomaticState", { code: "500" });
  await tap("起夜灯的开关");
  await pass(500);
  expect(screen.getByText("执行失败")).toBeTruthy();
  await tap("我知道了");
  expect(screen.getByLabelText("起夜灯的开关")).toBeChecked();
  await tap("起夜灯的开关");
  await pass(500);
  expect(screen.getByLabelText("起夜灯的开关")).not.toBeChecked();
});

test("nothing is said of scenes that are still on their way, nor of one that ran in another home", async () => {
  const phone = open({ keyPage: "smartHome" });
  phone.answer("queryAutomaticList", { delay: 3000 });
  await pass(1000);
  await tap("场景");
  await pass(500);
  expect(screen.queryByText("暂无场景")).toBeNull();
  expect(phone.host.loading).toBe("open");
  await pass(3000);
  expect(phone.host.loading).toBe("none");

  phone.answer("execAutomatic", { delay: 2000 });
  await tap("离家");
  await tap(/切换家庭组/);
  await tap("爸妈家");
  await pass(3000);
  expect(screen.queryByText(/执行完毕/)).toBeNull();
});
