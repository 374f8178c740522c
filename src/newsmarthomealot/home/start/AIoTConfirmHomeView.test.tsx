/*
 * Drives the start of a first home through the whole app, from the welcome view's start button to
 * the created group. The tests share the two helpers below, which bring the app to the naming view
 * and submit a name there.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, sentTo, tap, toasts, type } from "../../../../test/kit";

const NAME = "请填写你喜欢的家名";

async function begin() {
  const phone = open({
    keyPage: "smartHome",
    scenario: "first-time",
    prepare: ({ host }) => host.account.setHousing("none"),
  });
  await pass(1000);
  await tap("开始");
  await pass(500);
  return phone;
}

async function name(text: string): Promise<void> {
  await type(NAME, text);
  await tap("下一步");
}

test("a typed name can be corrected until the home is being created; blanks are none", async () => {
  const phone = await begin();
  // Blanks leave the naming view up, so the next name goes into the same field.
  await name("  ");
  await name("半山小物");
  await tap("重新取名");
  await name("半山小乌");
  await pressBackKey();
  await name(" 半山小屋 ");

  // The delay keeps creation pending while the back key is pressed and the view is checked for its
  // rename button.
  phone.answer("createGroup", { delay: 500 });
  await tap("忽略");
  await pressBackKey();
  expect(screen.queryByText("重新取名")).toBeNull();
  expect(screen.getByText("半山小屋")).toBeTruthy();
  await pass(1500);
  expect(sentTo(phone, "/createGroup")).toMatchObject([{ familyGroupName: "半山小屋" }]);
});

test("a first home whose answer was lost opens", async () => {
  const phone = await begin();
  await name("半山小屋");
  phone.answer("/createGroup", { lost: "answer" });
  await tap("忽略");
  await pass(32_000);
  expect(toasts(phone)).toEqual([]);
  expect(screen.getByLabelText(/切换家庭组/)).toBeTruthy();
});
